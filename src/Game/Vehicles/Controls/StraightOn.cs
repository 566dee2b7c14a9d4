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

    /// <summary>Degrees up to which it settles fully, and from which somebody wants to go there.</summary>
    const float Slightly = 8, Meant = 18;

    /// <summary>Seconds that it takes, about, and after which it looks at the street again.</summary>
    const float Settling = 0.7f, Glance = 0.1f;

    IStreets? streets;
    float angle, lookedAt = float.MinValue;

    /// <summary>In each physics step.</summary>
    /// <param name="input">The keys' steering.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air it does nothing.</param>
    /// <returns>Degrees by which the front wheels have to be turned to the right.</returns>
    internal float Step(Body body, float input, float speed, Wheel wheel)
    {
        if (input != 0 || speed < Slowest || !wheel.IsGrounded)
            return 0;
        if (Time.PhysicsNow > lookedAt + Glance)
        {
            streets = streets.OrNull() ?? ServiceLocator.Get<IStreets>();
            (lookedAt, angle) = (Time.PhysicsNow, streets.OrNull()?.AngleFrom(body.Transform.Position, body.Transform.Forward) ?? 0);
        }
        var spin = body.AngularVelocity.Y;
        if (MathF.Abs(spin) > Slide)
            body.AngularVelocity = body.AngularVelocity with { Y = spin * (1 - Damping * Time.PhysicsStep) };
        var turn = angle / Settling * Math.Clamp((Meant - MathF.Abs(angle)) / (Meant - Slightly), 0, 1);
        return turn * wheelbase / speed;
    }
}
