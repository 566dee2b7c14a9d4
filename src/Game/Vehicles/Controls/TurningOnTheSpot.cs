namespace App.Vehicles;

/// <summary>
/// Keys steer fully or not at all, and tyres don't slide aside: against a post a vehicle would stand for good. Where something holds it,
/// it turns on the spot while its driver steers and keeps his foot down, until it gets past. Past the corner of a house it also gets by
/// itself.
/// </summary>
/// <param name="strength">Radians a second, of which the tyres take a part.</param>
sealed class TurningOnTheSpot(float strength)
{
    /// <summary>Metres a second, and seconds. Whoever has just started is faster by then, also uphill with a bus.</summary>
    const float Held = 0.15f, HeldFor = 0.4f;

    /// <summary>Metres a second of somebody who gets past it.</summary>
    const float Free = 0.5f;

    /// <summary>
    /// Seconds for which it presses against whatever leaves it no room to turn: in the end a motorbike would get through a wall.
    /// It has no room where it turns at less than this share of the speed.
    /// </summary>
    const float LongestPress = 0.1f, LeastTurn = 0.5f;

    /// <summary>Metres a second by which the end goes aside that a corner holds. The other end needs no room then.</summary>
    const float Aside = 1.5f;

    /// <summary>Metres that have to be free before its middle: what it is held by is a corner, and no wall.</summary>
    const float WayPast = 0.3f;

    /// <summary>How much a touch pushes along the vehicle at least that holds it, and doesn't scrape its side.</summary>
    const float Holding = 0.5f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    float heldFor, pressedFor;

    /// <summary>Radians a second, asked for in the last step.</summary>
    float turn;

    /// <summary>Where something built holds it, seen from the vehicle.</summary>
    Vector3? hold;

    /// <summary>In each physics step.</summary>
    /// <param name="throttle">-1 to 1, negative backwards.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air it turns nothing.</param>
    internal void Step(Body body, float steering, float throttle, float speed, Wheel wheel)
    {
        var isHeld = throttle != 0 && wheel.IsGrounded && MathF.Abs(speed) < (heldFor > HeldFor ? Free : Held);
        heldFor = isHeld ? heldFor + Time.PhysicsStep : 0;
        pressedFor = turn != 0 && body.AngularVelocity.Y / turn < LeastTurn ? pressedFor + Time.PhysicsStep : 0;
        if (pressedFor > LongestPress)
            heldFor = 0;
        if (heldFor == 0)
            hold = null;
        var away = heldFor > HeldFor ? AwayFromCorner(body, throttle) : 0;
        if (steering == 0)
            steering = away;
        turn = heldFor > HeldFor ? steering * throttle * strength : 0;
        if (turn == 0)
            return;
        body.AngularVelocity = body.AngularVelocity with { Y = turn };
        var right = body.Transform.Right;
        if (steering * away > 0)
            body.Velocity += right * (steering * Aside - Vector3.Dot(body.Velocity, right));
    }

    /// <summary>Call it for what the vehicle touches.</summary>
    internal void Feel(Body body, in Collision touch)
    {
        if (!touch.OtherBody.Exists() && touch.Points.Count > 0 && (walls & 1 << touch.Other.Object.Layer) != 0
            && MathF.Abs(Vector3.Dot(touch.Normal, body.Transform.Forward)) > Holding)
            hold = body.Transform.InverseTransformPoint(touch.Points[0]);
    }

    /// <summary>-1 is to the left, 0 is neither: it is driven away from there, or there is a wall.</summary>
    int AwayFromCorner(Body body, float throttle)
    {
        if (hold is not { } place || place.Z * throttle <= 0)
            return 0;
        var middle = body.Transform.InverseTransformPoint(body.WorldCenterOfMass);
        // No higher than what holds it, or every low wall would be a corner.
        var from = body.Transform.TransformPoint(middle with { Y = MathF.Min(middle.Y, place.Y) });
        var isWall = PhysicsQuery.Ray(from, body.Transform.Forward * MathF.Sign(place.Z), out _, MathF.Abs(place.Z) + WayPast, walls,
            Triggers.Ignore);
        return isWall ? 0 : -MathF.Sign(place.X);
    }
}
