namespace App.Vehicles;

/// <summary>
/// Whoever wants to turn off and is still beside the last house holds the key against its wall. His wheels then stay straight for a while:
/// turned into the wall, they would brake him. And whoever backs off from there has room for his nose, which swings out.
/// </summary>
sealed class BesideWall(Obstruction obstruction)
{
    /// <summary>Seconds after which he rather wants to turn round, for the wall doesn't end.</summary>
    const float Patience = 6;

    /// <summary>Metres a second by which he gets away from the wall while he backs off.</summary>
    const float Leaving = 1.8f;

    /// <summary>
    /// Metres from the middle of a motorbike to a house front that its rider keeps free, for pillars and sills stand out from that; the
    /// metres a second by which he goes aside for each that lacks, and that he gains in a second at most.
    /// </summary>
    const float Elbows = 0.8f, GivingWay = 1, Gently = 70;

    /// <summary>Metres above the ground at which he feels for it.</summary>
    const float ElbowHeight = 1;

    float pressedFor;

    /// <summary>In each physics step.</summary>
    /// <param name="steering">-1 to 1.</param>
    /// <returns>What of it is left for the wheels.</returns>
    internal float Ease(float steering)
    {
        if (steering * obstruction.Side <= 0)
            pressedFor = 0;
        else if (obstruction.IsBeside)
            pressedFor += Time.PhysicsStep;
        return steering * obstruction.Side > 0 && obstruction.IsBeside && pressedFor < Patience ? 0 : steering;
    }

    /// <summary>In each physics step of a motorbike.</summary>
    /// <param name="isSteering">Else its tyres must not turn it while it goes aside.</param>
    internal static void KeepElbowsFree(Body body, bool isSteering)
    {
        var (from, right) = (body.Transform.Position + Vector3.UnitY * ElbowHeight, Maths.SafeNormalize(Maths.Flat(body.Transform.Right)));
        foreach (var way in (ReadOnlySpan<Vector3>)[right, -right])
            if (PhysicsQuery.Ray(from, way, out var front, Elbows, 1 << Layers.Climbable, Triggers.Ignore))
            {
                var lacking = Vector3.Dot(body.Velocity, way) + (Elbows - front.Distance) * GivingWay;
                body.Velocity -= way * Math.Clamp(lacking, 0, Gently * Time.PhysicsStep);
                if (!isSteering)
                    body.AngularVelocity = body.AngularVelocity with { Y = 0 };
            }
    }

    /// <summary>In each physics step.</summary>
    /// <param name="speed">Metres a second along the vehicle.</param>
    internal void MakeRoom(Body body, float speed, float steering)
    {
        var right = body.Transform.Right;
        if (speed < 0 && steering * obstruction.Side < 0 && obstruction.IsBeside)
            body.Velocity -= right * (obstruction.Side * Leaving + Vector3.Dot(body.Velocity, right));
    }
}
