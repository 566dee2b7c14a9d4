namespace App.Vehicles;

/// <summary>
/// What lies about doesn't hold a car for long: on a fallen lamp no wheel would touch the ground. While its driver keeps his foot down, it
/// gets through, and from then on the two leave each other alone until they are apart.
/// </summary>
sealed class LooseThings
{
    /// <summary>Metres a second of a car that is held, and for how many seconds.</summary>
    const float Held = 1, Patience = 0.7f;

    /// <summary>The share of the car's mass that something loose has at most, and metres at which the two are apart.</summary>
    const float Light = 0.5f, Apart = 12;

    readonly List<(Collider Own, Collider Other)> passed = [];
    float heldFor;

    /// <summary>In each physics step.</summary>
    internal void Step(Body car, float throttle)
    {
        heldFor = throttle != 0 && car.Velocity.Length() < Held ? heldFor + Time.PhysicsStep : 0;
        for (var i = passed.Count - 1; i >= 0; i--)
            if (passed[i] is var (own, other) && !(own.Exists() && other.Exists()))
                passed.RemoveAt(i);
            else if (!other.Object.ActiveInHierarchy || Vector3.Distance(other.Transform.Position, car.Transform.Position) > Apart)
            {
                own.IgnoreCollision(other, ignore: false);
                passed.RemoveAt(i);
            }
    }

    /// <summary>Call it for what the car touches.</summary>
    internal void Feel(Body car, in Collision touch)
    {
        if (heldFor < Patience || touch.OtherBody.OrNull() is not { isKinematic: false } thing || thing.Object.Tag == Tags.Vehicle
            || thing.Object.Layer == Layers.Enemy || thing.mass > car.mass * Light)
            return;
        foreach (var own in car.FindAllBelow<Collider>())
            foreach (var other in thing.FindAllBelow<Collider>())
                if (!own.isTrigger && !other.isTrigger)
                {
                    own.IgnoreCollision(other);
                    passed.Add((own, other));
                }
    }
}
