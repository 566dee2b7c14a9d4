namespace App.Vehicles;

/// <summary>
/// A car that has come to rest on a ledge or a low wall has wheels in the air. It slides off there, to where its driver wants to go.
/// </summary>
sealed class OffItsBelly
{
    /// <summary>Metres a second of a car that rests, and seconds: then it can't get away by itself.</summary>
    const float Slow = 0.3f, Resting = 0.4f;

    /// <summary>Metres a second by which it gets faster in a second, and up to which it is helped.</summary>
    const float Pull = 9, Free = 2.5f;

    float restsFor;

    /// <summary>In each physics step.</summary>
    /// <param name="throttle">-1 to 1, negative backwards.</param>
    /// <param name="speed">Metres a second along the car.</param>
    internal void Step(Body body, Wheel[] wheels, float throttle, float speed)
    {
        var (isHelped, way) = (restsFor > Resting, MathF.Sign(throttle));
        var isSlow = isHelped ? speed * way < Free : body.Velocity.Length() < Slow;
        restsFor = way != 0 && isSlow && Array.Exists(wheels, static wheel => !wheel.IsGrounded) ? restsFor + Time.PhysicsStep : 0;
        if (isHelped)
            body.AddForce(body.Transform.Forward * (way * Pull), ForceMode.Acceleration);
    }
}
