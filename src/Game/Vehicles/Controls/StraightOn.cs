namespace App.Vehicles;

/// <summary>
/// Keys turn a vehicle by steps, and hardly anybody ends exactly along the street. Whoever lets go of them drives straight on: no spin is
/// left over, and a vehicle that is only a little off settles along the street before it gets to the kerb.
/// </summary>
/// <param name="wheelbase">Metres, about.</param>
sealed class StraightOn(float wheelbase)
{
    /// <summary>Metres a second; a slower one is being parked.</summary>
    const float Slowest = 5;

    /// <summary>Radians a second: a slide turns it faster. And the share of that which is lost in a second, about.</summary>
    const float Slide = 0.4f, Damping = 4;

    /// <summary>Radians a second with which a key turns it at most: slowed down in a bend, its tail would swing round.</summary>
    const float Sharpest = 1.75f;

    /// <summary>
    /// Seconds after the keys were let go in which the turn ends that they began, and the share of it which is lost in a second, about.
    /// </summary>
    const float Ending = 0.3f, Stopping = 30;

    /// <summary>Degrees up to which it settles fully, and from which somebody wants to go there.</summary>
    const float Slightly = 20, Meant = 36;

    /// <summary>Seconds that it takes, about, and after which it looks at the street again.</summary>
    const float Settling = 0.7f, Glance = 0.1f;

    /// <summary>
    /// Metres a second from which somebody who has swerved at a crossing goes straight on across it, and seconds that this takes. A slower
    /// one may be turning there.
    /// </summary>
    const float Across = 10, Crossing = 2;

    float angle, lookedAt = float.MinValue, steeredAt = float.MinValue;

    /// <summary>Where the last street led, in degrees, and when he was on it.</summary>
    float street, streetAt = float.MinValue;

    /// <summary>In each physics step.</summary>
    /// <param name="isSteering">A steering key is down.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air it does nothing.</param>
    /// <returns>Degrees by which the front wheels have to be turned to the right.</returns>
    internal float Step(Body body, bool isSteering, float speed, Wheel wheel)
    {
        if (isSteering)
            steeredAt = Time.PhysicsNow;
        if (!wheel.IsGrounded)
            return 0;
        var spin = body.AngularVelocity.Y;
        if (isSteering)
        {
            body.AngularVelocity = body.AngularVelocity with { Y = Math.Clamp(spin, -Sharpest, Sharpest) };
            return 0;
        }
        var loss = Time.PhysicsNow < steeredAt + Ending ? Stopping : MathF.Abs(spin) > Slide && speed > Slowest ? Damping : 0;
        body.AngularVelocity = body.AngularVelocity with { Y = spin * (1 - loss * Time.PhysicsStep) };
        if (speed < Slowest)
            return 0;
        if (Time.PhysicsNow > lookedAt + Glance)
            Look(body.Transform, speed);
        var turn = angle / Settling * Math.Clamp((Meant - MathF.Abs(angle)) / (Meant - Slightly), 0, 1);
        return turn * wheelbase / speed;
    }

    void Look(Transform vehicle, float speed)
    {
        lookedAt = Time.PhysicsNow;
        var heading = vehicle.EulerAngles.Y;
        if (ServiceLocator.Get<IStreets>().OrNull()?.AngleFrom(vehicle.Position, vehicle.Forward) is { } seen)
            (angle, street, streetAt) = (seen, heading + seen, lookedAt);
        else
            angle = speed > Across && lookedAt < MathF.Min(steeredAt, streetAt) + Crossing ? Maths.DeltaAngle(heading, street) : 0;
    }
}
