namespace App.Vehicles;

/// <summary>
/// What lies about doesn't hold a car for long: on a fallen lamp no wheel would touch the ground. While its driver keeps his foot down, it
/// gets through, and from then on the two leave each other alone until they are apart.
/// </summary>
sealed class LooseThings
{
    /// <summary>
    /// Seconds in which a car gets so many metres that isn't held. Its speed tells less: what lies between it and a wall bounces.
    /// </summary>
    const float Patience = 0.45f, Way = 0.3f;

    /// <summary>Metres until it has got through: in a heap one piece lies behind the other.</summary>
    const float Heap = 1.5f;

    /// <summary>The share of the car's mass that something loose has at most, and metres at which the two are apart.</summary>
    const float Light = 0.5f, Apart = 12;

    readonly List<(Collider Own, Collider Other)> passed = [];
    Vector3 heldAt;
    float heldSince;

    bool IsHeld => Time.PhysicsNow > heldSince + Patience;

    /// <summary>In each physics step.</summary>
    internal void Step(Body car, float throttle)
    {
        if (throttle == 0 || Vector3.Distance(car.Transform.Position, heldAt) > (IsHeld ? Heap : Way))
            (heldAt, heldSince) = (car.Transform.Position, Time.PhysicsNow);
        for (var i = passed.Count - 1; i >= 0; i--)
            if (passed[i] is var (own, other) && !(own.Exists() && other.Exists()))
                passed.RemoveAt(i);
            else if (!other.Object.ActiveInHierarchy || Vector3.Distance(other.Transform.Position, car.Transform.Position) > Apart)
            {
                own.IgnoreCollision(other, ignore: false);
                passed.RemoveAt(i);
            }
    }

    /// <summary>Vehicles are not, nor people unless they lie: then each limb is a body of its own.</summary>
    internal static bool IsLoose(Body car, Body? thing) => thing.Exists() && !thing.isKinematic && thing.Object.Tag != Tags.Vehicle
        && (thing.Object.Layer != Layers.Enemy || thing.Object.Parent.Exists()) && thing.mass <= car.mass * Light;

    /// <summary>Call it for what the car touches.</summary>
    internal void Feel(Body car, in Collision touch)
    {
        if (!IsHeld || !IsLoose(car, touch.OtherBody))
            return;
        var thing = touch.OtherBody!;
        foreach (var own in car.FindAllBelow<Collider>())
            foreach (var other in thing.FindAllBelow<Collider>())
                if (!own.isTrigger && !other.isTrigger)
                {
                    own.IgnoreCollision(other);
                    passed.Add((own, other));
                }
    }
}
