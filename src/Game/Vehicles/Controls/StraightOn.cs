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

    /// <summary>Seconds up to which a key is only tapped, to change lanes.</summary>
    internal const float Tap = 0.5f;

    /// <summary>
    /// After a tap it looks aside no farther than would take it to the edge of the lanes in so many seconds, and loses about such a share
    /// of the rest in a second.
    /// </summary>
    const float Drifting = 0.4f, TurningBack = 20;

    /// <summary>Degrees by which it looks aside at most after a tap at a crossing.</summary>
    const float AtCrossing = 2;

    /// <summary>Degrees that lead back from the pavement for each metre on it, and at most.</summary>
    const float BackPerMetre = 6, MostBack = 10;

    /// <summary>
    /// Metres a second from which somebody who has swerved at a crossing goes straight on across it, and seconds that this takes. A slower
    /// one may be turning there, unless he has only tapped the key.
    /// </summary>
    const float Across = 10, Crossing = 2;

    /// <summary>Where the last street led, in degrees, and when he was on it.</summary>
    float street, streetAt = float.MinValue;

    /// <summary>Degrees to the right of it, between which he stays on its lanes.</summary>
    float least, most;
    float lookedAt = float.MinValue, steeredAt = float.MinValue, steeredFor;

    /// <summary>It drives along that street, or across the crossing behind it.</summary>
    bool follows;

    bool HasTapped => steeredFor < Tap;

    /// <summary>In each physics step.</summary>
    /// <param name="isSteering">A steering key is down, or its corner isn't over.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air it does nothing.</param>
    /// <returns>Degrees by which the front wheels have to be turned to the right.</returns>
    internal float Step(Body body, bool isSteering, float speed, Wheel wheel)
    {
        if (isSteering)
        {
            steeredFor = Time.PhysicsNow < steeredAt + Time.PhysicsStep * 1.5f ? steeredFor + Time.PhysicsStep : 0;
            steeredAt = Time.PhysicsNow;
        }
        if (!wheel.IsGrounded)
            return 0;
        var spin = body.AngularVelocity.Y;
        if (isSteering)
        {
            body.AngularVelocity = body.AngularVelocity with { Y = Math.Clamp(spin, -Sharpest, Sharpest) };
            return 0;
        }
        if (speed > Slowest && Time.PhysicsNow > lookedAt + Glance)
            Look(body.Transform, speed);
        var isEnding = Time.PhysicsNow < steeredAt + Ending;
        var off = speed > Slowest && follows ? Maths.DeltaAngle(street, body.Transform.EulerAngles.Y) : 0;
        var back = isEnding && HasTapped && off != 0 ? (Math.Clamp(off, least, most) - off) * TurningBack : 0;
        var loss = isEnding ? Stopping : MathF.Abs(spin) > Slide && speed > Slowest ? Damping : 0;
        body.AngularVelocity += new Vector3(0, (back * Maths.DegreesToRadians - spin) * loss * Time.PhysicsStep, 0);
        if (off == 0)
            return 0;
        body.Velocity = Vector3.Transform(body.Velocity, Maths.Euler(0, back * Time.PhysicsStep));
        var left = Math.Clamp(0, least, most) - off;
        var turn = left / Settling * Math.Clamp((Meant - MathF.Abs(left)) / (Meant - Slightly), 0, 1);
        return (turn + back) * wheelbase / speed;
    }

    void Look(Transform vehicle, float speed)
    {
        lookedAt = Time.PhysicsNow;
        if (ServiceLocator.Get<IStreets>().OrNull()?.Along(vehicle.Position, vehicle.Forward) is { } seen)
        {
            var perMetre = Maths.RadiansToDegrees / (speed * Drifting);
            (street, streetAt, follows) = (vehicle.EulerAngles.Y + seen.Angle, lookedAt, true);
            least = -Aside(seen.Left, perMetre);
            // A narrow street may have no room for a car between its kerb and its strip.
            most = MathF.Max(least, Aside(seen.Right, perMetre));
        }
        else
        {
            follows = (speed > Across || HasTapped) && lookedAt < MathF.Min(steeredAt, streetAt) + Crossing;
            (least, most) = (-AtCrossing, AtCrossing);
        }
    }

    /// <summary>Degrees by which it may look to a side where so many metres of its lanes are left.</summary>
    static float Aside(float room, float perMetre) => room > 0 ? room * perMetre : MathF.Max(room * BackPerMetre, -MostBack);
}
