using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Two solid colliders that touch or are about to; a mesh touches with several triangles at once.</summary>
internal sealed class Touch
{
    /// <summary>
    /// Steps. A swept body is stopped a little before what it hits and reaches it in the next ones; two that hardly touch part
    /// and meet all the time. That is one touch.
    /// </summary>
    const int LongestGap = 3;

    /// <summary>Metres a second; slower hits end the bouncing.</summary>
    const float SlowestBounce = 0.5f;

    public readonly List<Arbiter> Arbiters = new(16);

    Vector3 relativeVelocity;
    Vector3 normal;
    ContactPoints points;
    float bounciness;
    bool hasBegun;
    int stepsApart;

    public ColliderPair Pair { get; private set; }

    bool IsSwept => Pair.One.Owner.OrNull()?.IsSwept == true || Pair.Other.Owner.OrNull()?.IsSwept == true;

    public bool IsOver => Arbiters.Count == 0 && (!hasBegun || stepsApart > LongestGap);

    public void Start(ColliderPair pair)
    {
        Pair = pair;
        relativeVelocity = SpeedOf(Pair.Other.Owner) - SpeedOf(Pair.One.Owner);

        static Vector3 SpeedOf(Body? body) => body.OrNull()?.FormerVelocity ?? default;
    }

    /// <summary>Keeps them in an order of their own: sums of small numbers depend on it.</summary>
    public void Add(Arbiter arbiter)
    {
        var key = arbiter.Handle.Data.Key;
        var place = Arbiters.Count;
        while (place > 0 && Arbiters[place - 1].Handle.Data.Key is var other
            && (other.Key1 > key.Key1 || other.Key1 == key.Key1 && other.Key2 > key.Key2))
            place--;
        Arbiters.Insert(place, arbiter);
    }

    public void Clear()
    {
        Arbiters.Clear();
        Pair = default;
        points = default;
        hasBegun = false;
        stepsApart = 0;
    }

    public void ApplyMaterials()
    {
        (var friction, bounciness) = PhysicsMaterial.Between(Pair.One.Surface, Pair.Other.Surface);
        friction = Pair.One.Owner.OrNull()?.GripFrom(friction) ?? friction;
        friction = Pair.Other.Owner.OrNull()?.GripFrom(friction) ?? friction;
        foreach (var arbiter in Arbiters)
            arbiter.Handle.Data.Friction = friction;
    }

    public void Report()
    {
        ApplyMaterials();
        stepsApart = Arbiters.Count > 0 ? 0 : stepsApart + 1;
        if (stepsApart is > 0 and <= LongestGap)
            return;
        var callback = IsOver ? Callbacks.CollisionExit : hasBegun ? Callbacks.CollisionStay : Callbacks.CollisionEnter;
        if (IsOver && !hasBegun)
            return;
        var impulse = TotalImpulse();
        // The simulation sees a hit coming a little early; it counts once the two press on each other.
        if (!hasBegun && impulse <= 0 && !IsForestalled())
            return;
        if (!hasBegun && bounciness > 0)
            Bounce();
        hasBegun = true;

        if (!ContactCalls.Listens(callback, Pair.One) && !ContactCalls.Listens(callback, Pair.Other))
            return;
        if (callback == Callbacks.CollisionStay)
            relativeVelocity = VelocityBetween();
        if (!IsOver)
            ReadPoints();
        if (callback == Callbacks.CollisionEnter)
            impulse += ImpulseToCome();
        // What stands hears of it first: it may give way, and then nobody has run into anything.
        var (first, second) = Pair.Other.Owner.Exists() ? (Pair.One, Pair.Other) : (Pair.Other, Pair.One);
        Tell(callback, first, second, impulse);
        if (Pair.IsValid)
            Tell(callback, second, first, impulse);
    }

    void Tell(Callbacks callback, Collider own, Collider other, float impulse)
    {
        if (!ContactCalls.Listens(callback, own))
            return;
        var sign = own == Pair.One ? 1 : -1;
        ContactCalls.Tell(callback, new Collision(own, other, other.Owner)
        {
            Points = points,
            Normal = normal * sign,
            RelativeVelocity = relativeVelocity * sign,
            Impulse = impulse,
        });
    }

    /// <summary>
    /// Only the foremost part of a swept body reaches what it hits. The parts behind it would have got there in the same step, and feel
    /// the blow as well. What is pushed along they reach later, if at all.
    /// </summary>
    bool IsForestalled()
    {
        if (Arbiters.Count == 0 || !IsSwept || Lightness(Pair.One.Owner) > 0 && Lightness(Pair.Other.Owner) > 0)
            return false;
        var (one, other) = (Pair.One.Holder, Pair.Other.Holder!);
        foreach (var arbiter in other.Contacts)
            if ((arbiter.Body1 == one || arbiter.Body2 == one) && ImpulseOf(arbiter) > 0)
                return true;
        return false;
    }

    /// <summary>The other one's velocity as seen from the first.</summary>
    Vector3 VelocityBetween() =>
        VelocityOf(Pair.Other.Owner) - VelocityOf(Pair.One.Owner);

    static Vector3 VelocityOf(Body? body) => body.OrNull()?.Velocity ?? default;

    /// <summary>
    /// Gives back part of the speed of the hit. The simulation has a way of its own, but loses it on bodies that are swept.
    /// </summary>
    void Bounce()
    {
        ReadPoints();
        var closing = Vector3.Dot(relativeVelocity, normal);
        var missing = Vector3.Dot(VelocityBetween(), normal) + closing * bounciness;
        var (one, other) = (Pair.One.Owner, Pair.Other.Owner);
        var (light, otherLight) = (Lightness(one), Lightness(other));
        if (closing < SlowestBounce || missing <= 0 || light + otherLight == 0)
            return;
        var push = normal * (missing / (light + otherLight));
        if (light > 0)
            one!.Velocity += push * light;
        if (otherLight > 0)
            other!.Velocity -= push * otherLight;
    }

    /// <summary>A swept body still goes the last bit of its way; what stops it there belongs to the same hit.</summary>
    float ImpulseToCome() => IsSwept
        ? MathF.Max(0, Vector3.Dot(VelocityBetween(), normal)) / (Lightness(Pair.One.Owner) + Lightness(Pair.Other.Owner))
        : 0;

    static float Lightness(Body? body) => !body.Exists() || body.isKinematic ? 0 : 1 / body.mass;

    float TotalImpulse()
    {
        var total = 0f;
        foreach (var arbiter in Arbiters)
            total += ImpulseOf(arbiter);
        return total;
    }

    static float ImpulseOf(Arbiter arbiter)
    {
        ref var data = ref arbiter.Handle.Data;
        var total = 0f;
        for (var slot = 0; slot < 4; slot++)
            if (IsUsed(data, slot))
                total += Slot(ref data, slot).Impulse;
        return total;
    }

    void ReadPoints()
    {
        points = default;
        normal = default;
        foreach (var arbiter in Arbiters)
        {
            ref var data = ref arbiter.Handle.Data;
            var firstIsOne = arbiter.Body1 == Pair.One.Holder;
            for (var slot = 0; slot < 4; slot++)
            {
                if (!IsUsed(data, slot))
                    continue;
                ref var contact = ref Slot(ref data, slot);
                points.Add(arbiter.Body1.Position + contact.RelativePosition1);
                // The simulation's normal pushes its second body.
                normal += firstIsOne ? -(Vector3)contact.Normal : contact.Normal;
            }
        }
        normal = Maths.SafeNormalize(normal);
    }

    /// <summary>Points that the last step worked with: the upper four bits.</summary>
    static uint Used(in ContactData data) => data.UsageMask >> 4 & ContactData.MaskContactAll;

    static bool IsUsed(in ContactData data, int slot) => (Used(data) >> slot & 1) != 0;

    static ref ContactData.Contact Slot(ref ContactData data, int slot)
    {
        switch (slot)
        {
            case 0: return ref data.Contact0;
            case 1: return ref data.Contact1;
            case 2: return ref data.Contact2;
            default: return ref data.Contact3;
        }
    }
}
