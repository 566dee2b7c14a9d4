namespace App.Vehicles;

/// <summary>
/// Keys steer fully or not at all, and tyres don't slide aside: against a post or a wall a vehicle would stand for good. Where something
/// holds it, it turns on the spot while its driver steers and keeps his foot down, until it gets past. Before an
/// <see cref="Obstruction"/> it also does so by itself.
/// </summary>
/// <param name="strength">Radians a second, of which the tyres take a part.</param>
/// <param name="pivot">
/// Metres from the middle to the rear wheel about which it turns: that of a motorbike would hold it. A car slides a little.
/// </param>
sealed class TurningOnTheSpot(Obstruction obstruction, float strength, float pivot)
{
    /// <summary>
    /// Metres a second, and seconds. Whoever has just started is faster by then, also uphill with a bus; where something firm is in his
    /// way, it takes less.
    /// </summary>
    const float Held = 0.15f, HeldFor = 0.4f, HeldThere = 0.2f;

    /// <summary>Metres a second up to which somebody creeps along a wall and isn't past it yet, and of one who pushes a bus.</summary>
    const float Creeping = 2.5f, Pushing = 3;

    /// <summary>
    /// Seconds for which it presses against whatever leaves it no room to turn: in the end a motorbike would get through a wall.
    /// It has no room where it turns at less than this share of the speed.
    /// </summary>
    const float LongestPress = 0.1f, LeastTurn = 0.5f;

    /// <summary>Metres a second by which the end goes aside that is held. The other end needs no room then.</summary>
    const float Aside = 4;

    /// <summary>The share of its strength with which it turns by itself: nobody wants to end up in another street.</summary>
    const float Unasked = 0.46f;

    /// <summary>The share of that with which it turns past another vehicle: it is still bound for the same street.</summary>
    const float Passing = 0.3f;

    /// <summary>Seconds for which its driver still wants to where he has steered.</summary>
    const float Remembered = 1.5f;

    readonly GlancingOff glancing = new();

    float heldFor, pressedFor;

    /// <summary>
    /// To which side it turns, without a leap, until it drives along the wall that it has run into: else it would do so again. 0 is none.
    /// </summary>
    int along;

    /// <summary>To which side its driver steers, or has steered just before.</summary>
    int wanted;

    float steeredAt = float.MinValue;

    /// <summary>The throttle of the last step.</summary>
    float formerThrottle;

    /// <summary>Radians a second, asked for in the last step.</summary>
    float turn;

    /// <summary>In each physics step.</summary>
    /// <param name="throttle">-1 to 1, negative backwards.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="wheel">In the air it turns nothing.</param>
    internal void Step(Body body, float steering, float throttle, float speed, Wheel wheel)
    {
        if (steering != 0)
            (wanted, steeredAt) = (MathF.Sign(steering), Time.PhysicsNow);
        else if (Time.PhysicsNow > steeredAt + Remembered)
            wanted = 0;
        // While it turns, it may have to go back a little.
        var patience = obstruction.IsFelt ? HeldThere : HeldFor;
        var slow = obstruction.IsHeavy ? Pushing : obstruction.IsFelt ? Creeping : Held;
        // Whoever has caught up with a bus drives as fast as that, and is held all the same.
        var gained = obstruction.IsHeavy ? speed - obstruction.Pace : speed;
        var isHeld = throttle != 0 && wheel.IsGrounded
            && (heldFor > patience ? gained * MathF.Sign(throttle) < Creeping : MathF.Abs(gained) < slow);
        heldFor = isHeld ? heldFor + Time.PhysicsStep : 0;
        pressedFor = turn != 0 && body.AngularVelocity.Y / turn < LeastTurn ? pressedFor + Time.PhysicsStep : 0;
        // Whoever backs off is no longer held.
        if (pressedFor > LongestPress || throttle * formerThrottle < 0)
            heldFor = 0;
        (formerThrottle, turn) = (throttle, 0);
        if (!wheel.IsGrounded || !obstruction.IsAhead(body, throttle))
            along = 0;
        else if (along * steering < 0)
            along = wanted;
        if (glancing.Step(body, obstruction, throttle, speed, wheel) is var way and not 0)
        {
            GoAside(body, way, way * throttle * Unasked);
            glancing.Lean(body);
        }
        // Whoever steers turns by himself as soon as nothing holds him.
        else if (along != 0 && (steering == 0 || isHeld))
            GoAside(body, steering != 0 && obstruction.IsSlanting(along) ? along : 0, along * throttle);
        else if (heldFor > patience && !glancing.IsPast)
            GetPast(body, steering, throttle, wheel);
        obstruction.Touches.Clear();
    }

    void GetPast(Body body, float steering, float throttle, Wheel wheel)
    {
        var way = obstruction.FindWay(body, throttle, wheel, steering, wanted, out var isWall);
        if (isWall)
            along = steering != 0 ? wanted : way;
        // Whoever steers round the farther end of a car gets there, too.
        else if (obstruction.IsHeavy && (steering * way >= 0 || obstruction.IsLorry))
            GoAside(body, way, way * throttle * Passing);
        else if (steering != 0 || way != 0)
            GoAside(body, steering * way < 0 ? 0 : way, (steering != 0 ? steering : way * Unasked) * throttle);
    }

    /// <param name="way">-1 is to the left, 1 to the right; with 0 it only turns.</param>
    /// <param name="turning">The share of its strength with which it turns.</param>
    void GoAside(Body body, int way, float turning)
    {
        turn = turning * strength;
        body.AngularVelocity = body.AngularVelocity with { Y = turn };
        var right = body.Transform.Right;
        if (way != 0 || pivot > 0)
            body.Velocity += right * ((way != 0 ? way * Aside : turn * pivot) - Vector3.Dot(body.Velocity, right));
        MakeRoom(body);
    }

    /// <summary>A corner that would turn into a wall pushes the vehicle away from there.</summary>
    void MakeRoom(Body body)
    {
        var spin = new Vector3(0, turn, 0);
        foreach (var (point, normal) in obstruction.Touches)
        {
            var approach = Vector3.Dot(body.Velocity + Vector3.Cross(spin, point - body.WorldCenterOfMass), normal);
            if (approach < 0)
                body.Velocity -= Maths.Flat(normal) * approach;
        }
    }
}
