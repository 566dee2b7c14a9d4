namespace App.Vehicles;

/// <summary>Whatever a car pushes along before its nose slides off to the nearer side, and does not ride with it for a block.</summary>
sealed class ShovedAside
{
    /// <summary>Seconds for which it is pushed straight on, and without a touch after which it is another push.</summary>
    const float Patience = 0.4f, Pause = 0.2f;

    /// <summary>Metres a second of a car that is under way, and by how much faster the thing goes aside in a second.</summary>
    const float Slowest = 3, Acceleration = 9;

    /// <summary>How much a touch looks up at most: nothing is shoved on which it stands.</summary>
    const float Upright = 0.5f;

    Body? shoved;
    float since, feltAt = float.MinValue;

    /// <summary>Call it in each physics step for what the car touches.</summary>
    internal void Feel(Body car, in Collision touch)
    {
        if (touch.OtherBody.OrNull() is not { isKinematic: false } thing || MathF.Abs(touch.Normal.Y) > Upright)
            return;
        var speed = Vector3.Dot(car.Velocity, car.Transform.Forward);
        var place = car.Transform.InverseTransformPoint(thing.WorldCenterOfMass);
        if (MathF.Abs(speed) < Slowest || place.Z * speed < 0)
            return;
        var isNew = thing != shoved || Time.PhysicsNow > feltAt + Pause;
        // Several parts may touch.
        if (!isNew && feltAt == Time.PhysicsNow)
            return;
        if (isNew)
            (shoved, since) = (thing, Time.PhysicsNow);
        feltAt = Time.PhysicsNow;
        if (Time.PhysicsNow > since + Patience)
            thing.Velocity += car.Transform.Right * ((place.X < 0 ? -1 : 1) * Acceleration * Time.PhysicsStep);
    }
}
