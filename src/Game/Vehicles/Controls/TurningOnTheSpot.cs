namespace App.Vehicles;

/// <summary>
/// Keys steer fully or not at all, and tyres don't slide aside: against a post a vehicle would stand for good. Where something holds it,
/// it turns on the spot while its driver steers and keeps his foot down, until it gets past.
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

    float heldFor, pressedFor;

    /// <summary>Radians a second, asked for in the last step.</summary>
    float turn;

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
        turn = heldFor > HeldFor ? steering * throttle * strength : 0;
        if (turn != 0)
            body.AngularVelocity = body.AngularVelocity with { Y = turn };
    }
}
