namespace App.Vehicles;

/// <summary>
/// Whoever wants to turn off and is still beside the last house holds the key against its wall. His wheels then stay straight for a while:
/// turned into the wall, they would brake him. And whoever backs off from there has room for his nose, which swings out.
/// </summary>
sealed class BesideWall
{
    /// <summary>Seconds for which a touch counts: a vehicle bounces a little, and farther off a lorry that it has pushed against.</summary>
    const float Lasting = 0.15f, OffLorry = 0.8f;

    /// <summary>Seconds after which he rather wants to turn round, for the wall doesn't end.</summary>
    const float Patience = 6;

    /// <summary>How much a touch pushes aside at least; less, and he has run into it.</summary>
    const float Aside = 0.5f;

    /// <summary>Metres a second by which he gets away from the wall while he backs off.</summary>
    const float Leaving = 1.8f;

    /// <summary>Kilograms from which a vehicle is a lorry, and stands like a wall to any other.</summary>
    internal const float Lorry = 5000;

    /// <summary>How many times as heavy another vehicle is that does so, too.</summary>
    const float Heavier = 3;

    /// <summary>
    /// Metres from the middle of a motorbike to a house front that its rider keeps free, for pillars and sills stand out from that; the
    /// metres a second by which he goes aside for each that lacks, and that he gains in a second at most.
    /// </summary>
    const float Elbows = 0.8f, GivingWay = 1, Gently = 70;

    /// <summary>Metres above the ground at which he feels for it.</summary>
    const float ElbowHeight = 1;

    float touchedAt = float.MinValue, pressedFor;

    /// <summary>-1 is to the left, 1 to the right.</summary>
    int side;
    bool isLorry;

    bool IsTouched => Time.PhysicsNow <= touchedAt + (isLorry ? OffLorry : Lasting);

    /// <summary>Call it for what touches the vehicle.</summary>
    internal void Feel(Body vehicle, in Collision touch)
    {
        if (touch.Points.Count == 0)
            return;
        var push = Vector3.Dot(touch.Normal, vehicle.Transform.Right);
        var isWall = touch.OtherBody.Exists() ? touch.OtherBody.mass > MathF.Min(vehicle.mass * Heavier, Lorry)
            : Obstruction.IsBuilt(touch.Other, touch.Points[0].Y);
        if (isWall && MathF.Abs(push) > Aside)
            (touchedAt, side, isLorry) = (Time.PhysicsNow, -MathF.Sign(push), touch.OtherBody.Exists());
    }

    /// <summary>In each physics step.</summary>
    /// <param name="steering">-1 to 1.</param>
    /// <returns>What of it is left for the wheels.</returns>
    internal float Ease(float steering)
    {
        if (steering * side <= 0)
            pressedFor = 0;
        else if (IsTouched)
            pressedFor += Time.PhysicsStep;
        return steering * side > 0 && IsTouched && pressedFor < Patience ? 0 : steering;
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
        if (speed < 0 && steering * side < 0 && IsTouched)
            body.Velocity -= right * (side * Leaving + Vector3.Dot(body.Velocity, right));
    }
}
