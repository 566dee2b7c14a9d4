namespace App.Player;

/// <summary>
/// Which way the wall before a climber looks, smoothed over edges and remembered for a moment, so that he gets around corners.
/// </summary>
sealed class WallNormal(ClimbRaycasts rays)
{
    /// <summary>Seconds.</summary>
    const float Memory = 0.5f;

    /// <summary>Degrees within which a floor or a ceiling gives no direction.</summary>
    const float Level = 2;

    /// <summary>How far into its life a memory still holds a climber.</summary>
    const float FirmMemory = 0.7f;

    readonly DurationTimer timer = new();
    Vector3 cached;

    public bool IsFresh => timer.InProgress();

    public bool IsFirm => timer.InProgress() && timer.GetProgress() <= FirmMemory;

    /// <summary>Zero when there is no wall, nor was one a moment ago.</summary>
    public Vector3 Count()
    {
        var seen = See();
        if (seen == Vector3.Zero)
            return IsFresh ? cached : Vector3.Zero;
        // Straight up or down no heading is left: a little of the last wall keeps him facing it.
        foreach (var vertical in (ReadOnlySpan<Vector3>)[Vector3.UnitY, -Vector3.UnitY])
            if (Maths.Angle(seen, vertical) < Level)
                return IsFresh ? vertical + cached * 0.05f : Vector3.Zero;
        cached = seen;
        timer.Run(Memory);
        return seen;
    }

    Vector3 See()
    {
        if (rays.headRaycast.HitClimbable())
            return rays.headRaycast.GetRaycastHit().Normal;
        var (top, bottom, edge) = (rays.topRaycast, rays.bottomRaycast, rays.topEdgeRaycast);
        if (top.HitClimbable())
            return bottom.HitClimbable() ? Between(top, bottom) : top.GetRaycastHit().Normal;
        if (edge.HitClimbable())
            return bottom.HitClimbable() ? Between(edge, bottom) : edge.GetRaycastHit().Normal;
        return bottom.HitClimbable() ? bottom.GetRaycastHit().Normal : Vector3.Zero;
    }

    static Vector3 Between(ClimbRaycast one, ClimbRaycast other) =>
        Vector3.Lerp(one.GetRaycastHit().Normal, other.GetRaycastHit().Normal, 0.5f);
}
