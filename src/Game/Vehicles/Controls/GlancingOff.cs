namespace App.Vehicles;

/// <summary>
/// Whoever catches a post or the corner of a house with a part of his nose gets off it at once and drives on. It costs him speed, and more
/// of it the more he has caught. A wall still stops him.
/// </summary>
sealed class GlancingOff
{
    /// <summary>Metres a second that a hit takes at least, and that the hardest braking takes in a second.</summary>
    const float Hit = 2, HardestBraking = 40;

    /// <summary>
    /// The share of its speed that is left to a vehicle, the seconds in which its way aside uses that up, and the metres a second that
    /// remain in any case.
    /// </summary>
    const float Kept = 0.6f, UsedUp = 0.5f, Least = 3.5f;

    /// <summary>Metres a second with which it leans on what it has hit, to feel where that ends.</summary>
    const float Leaning = 0.5f;

    /// <summary>Metres a second by which it gets faster in a second, once it is past.</summary>
    const float Recovery = 20;

    /// <summary>Seconds in which there has to be a way past, and in which all is over.</summary>
    const float Search = 0.2f, Longest = 1.2f;

    /// <summary>Metres a second along the vehicle: before the hit, and those that it will have again.</summary>
    float former, kept;

    float hitFor, steppedAt;
    int side;

    /// <summary>Nothing is in its way any more, and it gets faster.</summary>
    internal bool IsPast { get; private set; }

    /// <summary>In each physics step.</summary>
    /// <param name="throttle">-1 to 1, negative backwards.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air nothing is hit.</param>
    /// <returns>Where it has to go now: -1 is to the left, 1 to the right, 0 is neither.</returns>
    internal int Step(Body body, Obstruction obstruction, float throttle, float speed, Wheel wheel)
    {
        // Its driver has been away.
        if (Time.PhysicsNow > steppedAt + Search)
            (former, kept) = (speed, 0);
        steppedAt = Time.PhysicsNow;
        former = MathF.Abs(speed) > MathF.Abs(former) ? speed : Maths.MoveTowards(former, speed, HardestBraking * Time.PhysicsStep);
        if (wheel.IsGrounded && obstruction.IsFelt && !obstruction.IsHeavy && MathF.Abs(former - speed) > Hit)
            Begin(speed);
        hitFor += Time.PhysicsStep;
        if (kept * throttle <= 0 || hitFor > (side == 0 ? Search : Longest))
            (kept, side, IsPast) = (0, 0, false);
        else if (side == 0)
            side = obstruction.FindWayRound(body, wheel);
        if (side == 0)
            return 0;
        IsPast = IsPast || !obstruction.IsFelt;
        if (IsPast)
            GoOn(body, speed);
        else if (MathF.Abs(kept) > Least)
            kept *= 1 - Time.PhysicsStep / UsedUp;
        return IsPast ? 0 : side;
    }

    /// <summary>Call it after the vehicle was moved aside, which takes it back a little.</summary>
    internal void Lean(Body body)
    {
        var ahead = body.Transform.Forward;
        body.Velocity += ahead * (MathF.Sign(kept) * Leaning - Vector3.Dot(body.Velocity, ahead));
    }

    void Begin(float speed)
    {
        var before = MathF.Abs(former);
        // It may touch the same post twice.
        kept = MathF.CopySign(MathF.Max(MathF.Abs(kept), MathF.Max(before * Kept, MathF.Min(before, Least))), former);
        (former, hitFor, side, IsPast) = (speed, 0, 0, false);
    }

    /// <summary>Its way aside turns into one ahead.</summary>
    void GoOn(Body body, float speed)
    {
        var missing = Maths.Flat(body.Transform.Forward * kept - body.Velocity);
        var most = Recovery * Time.PhysicsStep;
        if (missing.Length() < most || speed / kept > 1)
            kept = 0;
        else
            body.Velocity += Vector3.Normalize(missing) * most;
    }
}
