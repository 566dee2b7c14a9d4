namespace App.Player;

/// <summary>Swings a climber around an outer corner of a house, head first, onto the next wall.</summary>
sealed class CornerSwing(Transform body, int mask)
{
    const float Duration = 0.3f;

    /// <summary>
    /// Metres from the feet to beyond the head, from where he looks back at the corner; from his middle line into the depth of the wall;
    /// and back along his body.
    /// </summary>
    const float Overhead = 1.9f, Depth = 0.6f, Length = 1.5f;

    /// <summary>Metres from his middle line to a wall, how far he leans out while he turns, and what he needs behind his back.</summary>
    const float Clearance = 0.28f, Lean = 0.4f, Back = 0.5f;

    /// <summary>Of a normal that leads up: nothing steeper is a wall. Of one that leads where he goes: less is no corner.</summary>
    const float SteepestWall = 0.3f, BluntestCorner = 0.5f;

    (Vector3 Position, Quaternion Rotation) start, goal;
    Vector3 outward;
    float progress = 1;

    public bool IsOn => progress < 1;

    /// <summary>False where no wall goes on behind an edge before him, or something stands too close to it.</summary>
    public bool TryBegin()
    {
        var (up, ahead) = (body.Up, body.Forward);
        if (!PhysicsQuery.Ray(body.Position + up * Overhead + ahead * Depth, -up, out var wall, Length, mask, Triggers.Ignore)
            || wall.Collider.Object.Layer != Layers.Climbable || MathF.Abs(wall.Normal.Y) > SteepestWall
            || Vector3.Dot(wall.Normal, up) < BluntestCorner)
            return false;
        var turn = Maths.FromTo(-ahead, wall.Normal);
        var way = Vector3.Transform(up, turn);
        var feet = wall.Point + wall.Normal * Clearance - way * (Depth - Clearance);
        if (PhysicsQuery.Ray(feet, way, out _, Overhead, mask, Triggers.Ignore)
            || PhysicsQuery.Ray(feet + way, wall.Normal, out _, Back, mask, Triggers.Ignore))
            return false;
        (start, goal) = ((body.Position, body.Rotation), (feet, Quaternion.Normalize(turn * body.Rotation)));
        outward = (wall.Normal - ahead) * Lean;
        progress = 0;
        return true;
    }

    /// <summary>Every physics step.</summary>
    public void Advance()
    {
        progress = MathF.Min(1, progress + Time.PhysicsStep / Duration);
        body.SetPose(Vector3.Lerp(start.Position, goal.Position, progress) + outward * MathF.Sin(progress * MathF.PI),
            Quaternion.Slerp(start.Rotation, goal.Rotation, progress));
    }

    public void End() => progress = 1;
}
