namespace App.Vehicles;

/// <summary>A car that lies on its side or on its roof rolls back onto its wheels while its driver presses any key.</summary>
sealed class BackOnItsWheels
{
    /// <summary>Metres a second, and seconds: until then it may still be rolling over.</summary>
    const float Slow = 2, Lying = 0.5f;

    /// <summary>Radians a second, and metres a second that its edge needs to get over.</summary>
    const float Roll = 2.2f, Lift = 1.2f;

    /// <summary>How much it looks up when it falls onto its wheels by itself.</summary>
    const float Over = 0.8f;

    float lyingFor;

    /// <summary>In each physics step.</summary>
    /// <param name="steering">On its roof it rolls to that side.</param>
    internal void Step(Body body, bool isUpright, float steering, bool isAnyKeyHeld)
    {
        var up = body.Transform.Up;
        if (lyingFor <= Lying ? isUpright || body.Velocity.Length() > Slow : up.Y > Over)
            lyingFor = 0;
        else
            lyingFor += Time.PhysicsStep;
        if (lyingFor <= Lying || !isAnyKeyHeld)
            return;
        var forward = body.Transform.Forward;
        var side = Vector3.Dot(Vector3.Cross(up, Vector3.UnitY), forward);
        body.AngularVelocity = forward * (Roll * (side != 0 && up.Y > -Over ? MathF.Sign(side) : steering > 0 ? -1 : 1));
        body.Velocity = body.Velocity with { Y = MathF.Max(body.Velocity.Y, Lift * (1 - MathF.Abs(up.Y))) };
    }
}
