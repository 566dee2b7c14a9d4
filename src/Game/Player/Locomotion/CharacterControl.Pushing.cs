namespace App.Player;

/// <summary>
/// Steps have no end of strength; without this, everybody would push cars about by walking against them. And nobody stands on
/// somebody else's head: whoever lands there slips off, and the one below steps aside instead of being pressed into the ground.
/// Whoever stands in the hero's way is shouldered aside, gently by one who walks; somebody who can't give way doesn't hold him up either.
/// </summary>
public sealed partial class CharacterControl
{
    /// <summary>Kilograms that one can push away on foot.</summary>
    const float HeaviestPush = 200;

    /// <summary>Metres a second.</summary>
    const float SlipSpeed = 3;

    /// <summary>Metres a second to the side: as fast as the other comes, but between these.</summary>
    const float SlowestShove = 2, FastestShove = 4.5f;

    /// <summary>Metres to the side.</summary>
    const float ShoveWay = 0.9f;

    /// <summary>Share of the runner's own speed that somebody gets who is shoved, so as not to hold him up.</summary>
    const float ShoveAhead = 0.9f;

    /// <summary>Metres a second of one who wants to get past, and not only nearer.</summary>
    const float OnTheWay = 0.8f;

    /// <summary>Metres a second of a car that doesn't stand.</summary>
    const float Leaning = 0.2f;

    /// <summary>Metres from which on two touch again, one of whom has run past the other.</summary>
    const float ArmsLength = 0.8f;

    /// <summary>
    /// Physics steps for which people may keep the hero from the ground. In a dense crowd no way leads off their heads: he slides down
    /// between them.
    /// </summary>
    const int LongestCarry = 15;

    /// <summary>Seconds from the bump against a step until one stands on it.</summary>
    const float StepDuration = 0.3f;

    readonly DurationTimer stepTimer = new(useFixedTime: true), shoveTimer = new(useFixedTime: true);
    readonly List<(Collider Own, Collider Other)> passed = new(4);
    Vector3 slip, shove;
    (Vector3 Normal, Vector3 Velocity) heavyThing;
    int carried;

    /// <summary>Against something firm, and in the air.</summary>
    bool hasBumped;

    protected override void OnCollisionEnter(Collision collision) => Feel(collision);

    protected override void OnCollisionStay(Collision collision) => Feel(collision);

    /// <summary>Nobody is pushed out of a fight at a walk.</summary>
    bool GoesPast => IsInHurry || stride.Length() > OnTheWay && m_IsGrounded && !IsFighting;

    bool IsFighting => IsStrafing || fists.OrNull()?.Running() == true;

    void Feel(in Collision collision)
    {
        if (collision.OtherBody.Exists() && !collision.OtherBody.isKinematic && collision.OtherBody.mass > HeaviestPush)
        {
            heavyThing = (Maths.SafeNormalize(Maths.Flat(collision.Normal)), collision.OtherBody.Velocity);
            // A car leans on him.
            if (optimizedForAI && Vector3.Dot(heavyThing.Velocity, heavyThing.Normal) > Leaning)
                MakeWay(collision.OtherBody.Transform, heavyThing.Velocity);
        }
        if (!collision.OtherBody.Exists() && MathF.Abs(collision.Normal.Y) < 0.5f && collision.OtherObject.Layer == Layers.Ground)
            stepTimer.Run(StepDuration);
        var isUpright = MathF.Abs(collision.Normal.Y) <= 0.5f;
        hasBumped |= isUpright && !m_IsGrounded && !collision.OtherBody.Exists();
        if (!isUpright && collision.OtherObject.Tag is Tags.Enemy or Tags.Player)
            StepAside(Transform.Position - collision.OtherObject.Transform.Position, isAbove: collision.Normal.Y > 0);
        if (optimizedForAI || collision.OtherObject.Tag != Tags.Enemy)
            return;
        if (!m_IsGrounded)
            carried++;
        if ((isUpright && GoesPast || carried > LongestCarry) && AsksWay(collision.OtherObject))
            GoPast(collision);
    }

    void GoPast(in Collision collision)
    {
        if (passed.Contains((collision.Own, collision.Other)))
            return;
        passed.Add((collision.Own, collision.Other));
        collision.Own.IgnoreCollision(collision.Other);
    }

    /// <summary>Answers whether the other lets him pass. Somebody who belongs to a place has felt it by himself.</summary>
    bool AsksWay(SceneObject person)
    {
        if (!person.TryFind(out CharacterControl? other))
            return person.TryFind<GivesWay>(out _);
        if (m_IsGrounded && !IsInHurry && other.IsFighting)
            return false;
        other.MakeWay(Transform, stride);
        return true;
    }

    void MakeWay(Transform other, Vector3 velocity)
    {
        var speed = Math.Clamp(velocity.Length(), SlowestShove, FastestShove);
        shove = GivesWay.PastShoulder(Transform, other) * speed + velocity * ShoveAhead;
        shoveTimer.Run(ShoveWay / speed);
    }

    /// <summary>Somebody who stands and listens is moved by his place only; he will find it again.</summary>
    void StumbleAside()
    {
        var way = Maths.SafeNormalize(Maths.Flat(shove));
        if (!animatorHandler.SitDown && !PhysicsQuery.Ray(Transform.Position + Vector3.UnitY, way, out _, ArmsLength, groundRaycastMask,
            Triggers.Ignore))
            Transform.Position += way * (MathF.Min(FastestShove, shove.Length()) * Time.PhysicsStep);
    }

    void TouchThoseAgainWhoAreBehind()
    {
        for (var i = passed.Count - 1; i >= 0; i--)
        {
            var (own, other) = passed[i];
            if (own.Exists() && other.Exists())
                if ((GoesPast || carried > 0) && Maths.Flat(other.Transform.Position - Transform.Position).Length() < ArmsLength)
                    continue;
                else
                    own.IgnoreCollision(other, ignore: false);
            passed.RemoveAt(i);
        }
    }

    void StepAside(Vector3 fromOther, bool isAbove)
    {
        var way = Maths.SafeNormalize(Maths.Flat(fromOther));
        // Exactly on the same spot, they go to opposite sides.
        slip = (way != Vector3.Zero ? way : isAbove ? Vector3.UnitX : -Vector3.UnitX) * SlipSpeed;
    }

    Vector3 TakeSlip()
    {
        var taken = shoveTimer.InProgress() ? shove : slip;
        slip = default;
        return taken;
    }

    /// <summary>
    /// A fence that stands slanting to his way leads him along it. As soon as his feet are above it he gets ahead there, too, as if he had
    /// jumped squarely at it.
    /// </summary>
    void GetOverHurdle()
    {
        var lost = Transform.Forward * runUp - Maths.Flat(body.Velocity);
        var way = Maths.SafeNormalize(lost);
        if (Vector3.Dot(way, Transform.Forward) > 0 && !footing.IsBefore(way, groundRaycastMask))
            body.Velocity += way * Math.Clamp(AirborneSpeed - Vector3.Dot(body.Velocity, way), 0, lost.Length());
    }

    /// <summary>What is left of a velocity beside something heavy that was touched in the last step.</summary>
    Vector3 WithoutPushing(Vector3 velocity)
    {
        var push = Vector3.Dot(velocity - heavyThing.Velocity, heavyThing.Normal);
        if (push < 0)
            velocity -= heavyThing.Normal * push;
        heavyThing = default;
        return velocity;
    }
}
