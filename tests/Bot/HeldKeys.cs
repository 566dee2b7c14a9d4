using App.AirTracks;

namespace Bots;

/// <summary>Drives towards the next gate with four keys and no finesse: full speed, but for platforms.</summary>
public sealed class HeldKeys(ScriptedInput hands, VehicleComponents car, TrackManager track)
{
    /// <summary>Metres a second squared, as he judges it.</summary>
    const float Braking = 6;

    const float Straight = 4;

    /// <summary>Seconds.</summary>
    const float Patience = 2;

    readonly CheckPoint[] gates = [.. track.FindAllBelow<CheckPoint>()];
    readonly LerpPositionPlatform[] platforms = [.. track.FindAllBelow<LerpPositionPlatform>()];
    readonly Body body = car.Find<Body>()!;
    float stuck;

    /// <summary>Moves his hands for the next frame.</summary>
    public void Play()
    {
        var waits = Array.Exists(platforms, WaitsFor);
        Press(Key.W, !waits);
        Press(Key.S, waits && Vector3.Dot(body.Velocity, car.Transform.Forward) > 0.5f);
        // In a loop he lets the wheel alone.
        var goal = Array.Find(gates, static gate => gate.IsNextToTake);
        var turn = goal.Exists() && car.Transform.Up.Y > 0.6f ? AngleTo(goal.Transform.Position) : 0;
        Press(Key.A, turn < -Straight);
        Press(Key.D, turn > Straight);
        // On its roof, or before a wall.
        stuck = car.Speed > 1.5f || waits ? 0 : stuck + Time.PhysicsStep;
        if (stuck > Patience)
        {
            hands.Tap(Key.R);
            stuck = 0;
        }
        // He says no to a way past.
        if (InputUtils.GetIsGamePaused())
            hands.Tap(Key.Escape);
    }

    void Press(Key key, bool isHeld)
    {
        if (isHeld)
            hands.Hold(key);
        else
            hands.Release(key);
    }

    float AngleTo(Vector3 point)
    {
        var way = car.Transform.InverseTransformPoint(point);
        return MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;
    }

    /// <summary>He stops in the middle of it until it is on the other side.</summary>
    bool WaitsFor(LerpPositionPlatform platform)
    {
        var place = platform.Transform.InverseTransformPoint(car.Transform.Position);
        var isNear = MathF.Abs(place.X) < 8 && place.Z is > -70 and < 8;
        var isAcross = Vector3.Distance(platform.Transform.Position, platform.movePoints[^1].Position) < 0.5f;
        return isNear && !isAcross && body.Velocity.LengthSquared() / (2 * Braking) > -2.5f - place.Z;
    }
}
