namespace App.Traffic;

/// <summary>Drives a car along its lane and around what stands there, one after the other, as long as nobody comes towards it.</summary>
sealed class Passing
{
    /// <summary>Metres beside the lane from which on one has pulled out and goes through with it; and
    /// metres and degrees within which one is back.</summary>
    const float PulledOut = 1, BackOnLane = 0.8f, AlongLane = 10;

    /// <summary>Metres a second of one that backs a little, or rolls over a kerb.</summary>
    const float BackingSpeed = 1.5f, RoughSpeed = 2;

    /// <summary>Metres ahead where it will be beside the lane, and seconds in which whoever comes towards it would be there.</summary>
    const float PullingOut = 5, Oncoming = 4.5f;

    /// <summary>Metres left to whoever gets past something before it, needed to go back for that, and from
    /// its end to the rear axle of who is past.</summary>
    const float RoomAhead = 6, RoomBehind = 1, Gap = 2;

    /// <summary>Metres before a crossing at which one gives way, and metres a second squared with which one stops there.</summary>
    const float StopDistance = 1.5f, Braking = 4;

    /// <summary>Metres a second of a car that stands, and seconds for which one backs that pushes against something.</summary>
    const float Standing = 0.1f, BackDuration = 0.8f;

    readonly Retreat retreat = new(StuckSensor.StuckDuration, BackDuration, BackingSpeed);

    /// <summary>Physics steps from one plan to the next, while there is a way and while there is none.</summary>
    readonly FrameCounter openCounter = new(4, 4), blockedCounter = new(29, 29);
    readonly RoadSeeker seeker;
    readonly VehicleStuckManager stuckManager;
    readonly VehiclesManager? others;
    readonly Footprint footprint;
    readonly Detour detour;
    readonly ToAndFro? toAndFro;

    /// <summary>Made before anybody needs it in the street.</summary>
    readonly Func<Collider, bool> isNoTraffic = IsNoTraffic;

    Obstruction? obstruction;
    bool givesWay, waits, isFullBeyond;

    public Passing(RoadSeeker seeker, VehicleStuckManager stuckManager, VehiclesManager? others)
    {
        (this.seeker, this.stuckManager, this.others) = (seeker, stuckManager, others);
        footprint = new(seeker);
        detour = new(seeker, footprint);
        toAndFro = others.Exists() ? new(seeker, others, footprint) : null;
    }

    bool IsOnLane => MathF.Abs(seeker.GetSegmentRemainDistance().X) < PulledOut;

    public void Forget()
    {
        retreat.Forget();
        toAndFro?.Forget();
        obstruction = null;
        openCounter.PrepareToTrueFetch();
        blockedCounter.PrepareToTrueFetch();
    }

    /// <summary>Called in every physics step.</summary>
    /// <param name="speed">Metres a second, less than none backwards.</param>
    /// <param name="limit">Metres a second.</param>
    /// <param name="brakes">Somebody makes it stop.</param>
    public Pedals Drive(float speed, float limit, bool brakes)
    {
        if (obstruction?.IsBeforeOrBeside(seeker) == false)
        {
            obstruction = null;
            toAndFro?.Forget();
        }
        waits = obstruction is not null && (detour.IsObstructed || detour.IsQueueing || !IsOnLane)
            && (isFullBeyond && IsOnLane || !obstruction.LetsPass(seeker, isOut: !IsOnLane, IsUnderWay(speed)));
        if (toAndFro?.IsDriving == true)
            return toAndFro.Drive(speed);
        // Where there is no way, there won't be one so soon.
        if ((detour.IsOpen || MathF.Abs(speed) > Standing ? openCounter : blockedCounter).Fetch())
            Plan();
        ThinkOfTurns(speed);
        var pedals = brakes ? new(detour.Steering, 0, 1) : retreat.IsOn ? retreat.Drive(0, speed) : Advance(speed, limit);
        retreat.Watch(pedals.Throttle, speed);
        return pedals;
    }

    /// <summary>Across the lane it would still feel what it has just passed.</summary>
    /// <param name="isThere">It has come as far along the lane as it was to.</param>
    public bool IsOver(bool isThere) => obstruction is null && toAndFro?.IsDriving != true
        && MathF.Abs(seeker.GetSegmentRemainDistance().X) < BackOnLane
        && MathF.Abs(seeker.GetDistanceAngle(seeker.ComponentsRoot.Forward)) < AlongLane
        && (detour.IsQueueing || detour is { IsOpen: true, Offset: 0 } && (givesWay || isThere));

    void Plan()
    {
        seeker.UpdateStates();
        detour.Plan(waits, obstruction?.IsTight == true);
        stuckManager.Blocker = detour.Blocker;
        LookAhead();
        if (waits && IsTooClose())
            retreat.Begin();
    }

    /// <summary>Tells others what stands in the lane, or learns it from them. Whoever is out already goes on with what he passes.</summary>
    void LookAhead()
    {
        if (others.Exists() && (obstruction is null || IsOnLane))
            obstruction = detour.IsObstructed ? others.Report(seeker, detour.Blocker!) : others.ObstructionBefore(seeker);
        isFullBeyond = obstruction is not null && IsFullBeyond(obstruction.EndAhead(seeker) + Gap);
        if (obstruction is not null)
            obstruction.IsTight |= detour.IsRough || !detour.IsOpen && detour.IsObstructed;
    }

    /// <summary>Others stand there: whoever pulled out now wouldn't get back into his lane.</summary>
    bool IsFullBeyond(float ahead)
    {
        var rear = seeker.GetForwardPosition(ahead).Position;
        var way = seeker.GetForwardPosition(ahead + 1).Position - rear;
        // Where the lanes end there is none.
        return way.LengthSquared() > 0.01f && !footprint.IsFree(rear, Vector3.Normalize(way), 0, isNoTraffic);
    }

    static bool IsNoTraffic(Collider thing) => !thing.TryFindAbove(out VehicleComponents? hub) || !hub.Driver.Exists();

    /// <summary>Whoever gets past it before this car may need room behind him.</summary>
    bool IsTooClose()
    {
        var (rear, heading) = footprint.Chassis.Pose();
        return seeker.GetSeekPosition() > seeker.length + RoomAhead && !footprint.IsFree(rear + heading * RoomAhead, heading, 0)
            && footprint.IsFree(rear - heading * RoomBehind, heading, 0);
    }

    void ThinkOfTurns(float speed)
    {
        if (!waits && obstruction is not null && !detour.IsOpen && detour.IsObstructed && MathF.Abs(speed) < Standing
            && !retreat.IsOn)
            toAndFro?.Think(obstruction, detour.Blocker);
    }

    bool IsUnderWay(float speed) => toAndFro?.IsDriving == true || MathF.Abs(speed) > Standing && (!IsOnLane || detour.Offset != 0);

    Pedals Advance(float speed, float limit)
    {
        givesWay = IsOnLane && seeker.GetSegmentRemainDistance().Z < StopDistance + speed * speed / (2 * Braking)
            && seeker.IsOnLastSegment() && seeker.GetNextTresholdSpeed(limit) == 0;
        if (waits || !detour.IsOpen || givesWay || detour.Offset != 0 && IsOnLane && IsSomebodyComing())
            return new(detour.Steering, 0, 1);
        var wanted = detour.IsRough && obstruction?.IsNear(seeker) != false ? RoughSpeed
            : Sidestep.GetPace(detour.Steering, limit);
        return Pedals.For(detour.Steering, speed, wanted);
    }

    /// <summary>Nobody pulls out in front of somebody else.</summary>
    bool IsSomebodyComing()
    {
        var beside = seeker.GetForwardPosition(PullingOut).Position + seeker.ComponentsRoot.Right * detour.Offset;
        return others.Exists() && (others.IsAnyComing(beside, Oncoming) || obstruction is not null && others.IsAnySetOutFor(obstruction));
    }
}
