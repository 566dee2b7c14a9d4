namespace App.Vehicles;

/// <summary>Felled street furniture on the ground. It holds nobody, and vehicles that drive into it knock it out of their way.</summary>
public sealed class Felled : Component
{
    /// <summary>Metres a second up to which a vehicle leaves it where it is.</summary>
    const float Slow = 3;

    /// <summary>
    /// The shares of a vehicle's speed with which it flies on ahead, aside and up, and radians a second by which it swings round.
    /// </summary>
    const float Ahead = 1.1f, Aside = 0.5f, Upwards = 0.2f, Swing = 3;

    /// <summary>Seconds after which it may lie again, and metres a second up to which it does.</summary>
    const float Flight = 0.6f, Still = 0.5f;

    readonly List<Collider> parts = [];
    Body body = null!;

    protected override void OnCreated()
    {
        body = Find<Body>()!;
        foreach (var part in FindAllBelow<Collider>())
            if (part.Enabled && !part.isTrigger)
                parts.Add(part);
        Set(lies: true);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!body.isKinematic || !contact.OtherBody.Exists() || contact.OtherBody.Object.Tag != Tags.Vehicle)
            return;
        var velocity = Maths.Flat(contact.OtherBody.Velocity);
        if (velocity.Length() > Slow)
            FlyBefore(contact.OtherBody.Transform.Position, velocity);
    }

    void FlyBefore(Vector3 vehicle, Vector3 velocity)
    {
        Set(lies: false);
        var aside = Vector3.Cross(Vector3.UnitY, velocity);
        var side = Vector3.Dot(body.WorldCenterOfMass - vehicle, aside) < 0 ? -1 : 1;
        body.Velocity = velocity * Ahead + aside * (side * Aside) + Vector3.UnitY * (Upwards * velocity.Length());
        body.AngularVelocity = Vector3.UnitY * (side * Swing);
        Invoke(Settle, Flight);
    }

    void Settle()
    {
        if (body.Velocity.Length() > Still)
            Invoke(Settle, Flight);
        else
            Set(lies: true);
    }

    /// <summary>While it flies only what stands there for good stops it, like splinters.</summary>
    void Set(bool lies)
    {
        body.isKinematic = lies;
        foreach (var part in parts)
            (part.isTrigger, part.Object.Layer) = (lies, lies ? Layers.IgnoreRaycast : Layers.Splinters);
    }
}
