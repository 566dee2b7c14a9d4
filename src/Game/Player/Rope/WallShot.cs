namespace App.Player;

/// <summary>
/// Whoever hangs on a wall or stands before it has no use for a rope to the bricks at his nose: it goes up along the wall, to the side to
/// which he looks.
/// </summary>
static class WallShot
{
    /// <summary>Metres to a target that is too near, and along the wall to the farthest and the nearest other one.</summary>
    const float TooNear = 4, Farthest = 24, Nearest = 4;

    /// <summary>Metres from the wall in which the way must be free.</summary>
    const float Gap = 0.8f;

    /// <summary>Of a wall's normal, and of the look of somebody who wants down.</summary>
    const float Steep = 0.3f, Down = -0.5f;

    /// <param name="hit">What he looks at; afterwards, where the rope goes.</param>
    public static void Lengthen(Vector3 from, Vector3 look, ref RayHit hit)
    {
        if (!hit.Collider.Exists() || hit.Collider.Object.Layer != Layers.Climbable || MathF.Abs(hit.Normal.Y) > Steep || look.Y < Down
            || Vector3.Distance(from, hit.Point) > TooNear)
            return;
        var along = Vector3.Normalize(Vector3.UnitY + look - hit.Normal * Vector3.Dot(look, hit.Normal));
        var start = hit.Point + hit.Normal * Gap;
        var free = PhysicsQuery.Ray(start, along, out var barrier, Farthest, CameraObstacles.Walls, Triggers.Ignore)
            ? barrier.Distance - Gap : Farthest;
        for (; free >= Nearest; free -= Nearest / 4)
            if (PhysicsQuery.Ray(start + along * free, -hit.Normal, out var higher, Gap * 2, 1 << Layers.Climbable, Triggers.Ignore)
                && MathF.Abs(higher.Normal.Y) < Steep)
            {
                hit = higher;
                return;
            }
    }
}
