namespace App.Traffic;

/// <summary>Along the lanes to the road seeker's destination.</summary>
sealed class LaneWay(RoadSeeker seeker) : IWay
{
    /// <summary>Metres a second, and over crossings on which others drive.</summary>
    const float Fastest = 22, SlowCrossing = 7;

    /// <summary>Metres a second less for every metre to such a crossing.</summary>
    const float Foresight = 0.5f;

    /// <summary>Metres beside the lane from which it counts as lost.</summary>
    const float LostDistance = 14;

    readonly FrameCounter updateCounter = new(2, 2);
    Vector3 remaining;

    public float SpeedLimit => seeker.IsOnLastSegment() && seeker.NextRoute.OrNull() is { CanEnter: false }
        ? MathF.Min(Fastest, SlowCrossing + MathF.Max(0, remaining.Z) * Foresight) : Fastest;

    public bool Follow()
    {
        if (!seeker.Route.Exists())
            return false;
        if (!updateCounter.Fetch())
            return true;
        seeker.UpdateStates();
        remaining = seeker.GetSegmentRemainDistance();
        return MathF.Abs(remaining.X) < LostDistance;
    }

    public Vector3 Ahead(float distance) => seeker.GetForwardPosition(distance).Position;
}
