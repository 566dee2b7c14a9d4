namespace App.Traffic;

/// <summary>
/// Something that stands in a lane. Those who come up to it go around it one after the other,
/// on the lane of those who come towards them, who
/// wait as long. Nobody waits for ever: after a while it's the others' turn.
/// </summary>
sealed class Obstruction
{
    /// <summary>Metres by which it has to be moved to be gone, and seconds after which it is
    /// forgotten when nobody has been there.</summary>
    const float Moved = 4, Memory = 30;

    /// <summary>Seconds for which somebody who asked has the room: for those who come towards him, and for those behind him.</summary>
    const float Asking = 1.5f, Turn = 0.3f;

    /// <summary>Seconds after which those behind him no longer wait for somebody who can't get past it.</summary>
    const float Longest = 15;

    /// <summary>Seconds of waiting after which it's the turn of those on the other lane, for how long,
    /// and in which a car that waits looks up.</summary>
    const float Patience = 10, OthersTurn = 9, Doze = 3;

    /// <summary>Seconds until it's clear that nobody else pulls out.</summary>
    const float Settling = 1.5f;

    /// <summary>Metres from the middle of the lane to that of the other one, and on either side of that.</summary>
    const float OtherLane = 4.7f, Beside = 2.2f;

    /// <summary>Metres from its middle to its end, on the way back to the lane, and before it where others need the other lane.</summary>
    const float HalfLength = 2.5f, Return = 3, Near = 9;

    /// <summary>Metres from its middle to where those stop who come towards it, as a bus needs
    /// them, and by which they may have gone on.</summary>
    const float StopLine = 14, Late = 2;

    /// <summary>Metres a second squared with which one stops in time, and metres a second of
    /// somebody who stands, and who sets out.</summary>
    const float Braking = 4, Standing = 0.5f, Rolling = 0.2f;

    Collider? thing;
    Vector3 thingAt, place;
    TrafficRoute? lane;
    RoadSeeker? by;
    float along, seenAt, askedAt, asksSince, waitsSince, waitedAt, passedAt, othersSince, othersUntil;
    bool isHisTurn, isOut;

    /// <summary>Of its lane.</summary>
    public Vector3 Heading { get; private set; }

    /// <summary>When somebody found it.</summary>
    public float Since { get; private set; }

    /// <summary>Somebody has found no simple way past it.</summary>
    public bool IsTight { get; set; }

    public bool IsOver => !thing.Exists() || !thing.Object.ActiveInHierarchy || Time.Now - seenAt > Memory
        || Vector3.DistanceSquared(thing.Object.Transform.Position, thingAt) > Moved * Moved;

    public void Begin(RoadSeeker finder, Collider thing)
    {
        (this.thing, thingAt, lane, by) = (thing, thing.Object.Transform.Position, finder.Route, null);
        IsTight = isOut = false;
        (Since, seenAt) = (Time.Now, Time.Now);
        askedAt = waitedAt = passedAt = othersSince = othersUntil = float.NegativeInfinity;
        var here = finder.GetForwardPosition(0).Position;
        Heading = Vector3.Normalize((finder.GetForwardPosition(1).Position - here) with { Y = 0 });
        var ahead = Vector3.Dot(thingAt - here, Heading);
        (along, place) = (finder.GetSeekPosition() + ahead, here + Heading * ahead);
    }

    /// <summary>Metres from a car's nose to its middle; endless on other lanes.</summary>
    public float Ahead(RoadSeeker seeker) => seeker.Route == lane ? along - seeker.GetSeekPosition() : float.PositiveInfinity;

    /// <summary>Metres from a car's nose to where it ends.</summary>
    public float EndAhead(RoadSeeker seeker) => seeker.Route == lane ? Ahead(seeker) + HalfLength : 0;

    public bool IsNear(RoadSeeker seeker) => Ahead(seeker) < Near;

    /// <summary>Its tail isn't past it yet.</summary>
    public bool IsBeforeOrBeside(RoadSeeker seeker) =>
        Ahead(seeker) is var ahead && ahead > -HalfLength - seeker.length && ahead < float.PositiveInfinity;

    /// <summary>Asked again and again by whoever wants to get past it: one at a time may.</summary>
    /// <param name="isOut">He is beside the lane already and goes through with it: nobody else gets by.</param>
    /// <param name="isUnderWay">He pulls out.</param>
    public bool LetsPass(RoadSeeker seeker, bool isOut, bool isUnderWay)
    {
        seenAt = Time.Now;
        isOut &= IsNear(seeker);
        isUnderWay = isOut || isUnderWay && IsNear(seeker) && by == seeker && isHisTurn;
        if (!isUnderWay && (Time.Now < othersUntil || IsTurnOfAnother(seeker)))
        {
            isHisTurn &= by != seeker;
            return false;
        }
        if (by != seeker)
            asksSince = Time.Now;
        (by, isHisTurn, askedAt, this.isOut) = (seeker, true, Time.Now, isOut);
        if (isUnderWay)
            passedAt = Time.Now;
        return true;
    }

    /// <summary>Metres to where somebody has to stop who comes towards those who get past it.</summary>
    public float RoomBefore(RoadSeeker seeker)
    {
        if (!by.Exists() || by == seeker || Time.Now - askedAt > Asking || IsOthersTurn || !ComesTowards(seeker))
            return float.MaxValue;
        var room = Vector3.Dot(seeker.Place - place, Heading) - StopLine;
        // Whoever is there already, or can't stop any more, drives on.
        if (room < seeker.Speed * seeker.Speed / (2 * Braking) - Late)
            return float.MaxValue;
        if (room < Return && seeker.Speed < Standing)
            Wait();
        return room;
    }

    /// <summary>He is beside it, or close before, and comes the other way.</summary>
    public bool IsTakenBy(RoadSeeker seeker) => ComesTowards(seeker)
        && Vector3.Dot(seeker.Place - place, Heading) is var before && before > -HalfLength - seeker.length && before < HalfLength + Return;

    /// <summary>He has waited before it and drives on.</summary>
    public bool IsSetOutFor(RoadSeeker seeker) => ComesTowards(seeker) && seeker.Speed > Rolling
        && Vector3.Dot(seeker.Place - place, Heading) is var before && before > 0 && before < StopLine + Late;

    /// <summary>Whoever drives beside it already still gets past, and whoever came along has stopped before it.</summary>
    bool IsOthersTurn => Time.Now < othersUntil && Time.Now - MathF.Max(passedAt, othersSince) > Settling;

    /// <summary>He was before him, or is out already.</summary>
    bool IsTurnOfAnother(RoadSeeker seeker) => by.Exists() && by != seeker && Time.Now - askedAt < Turn
        && (isOut || Time.Now - asksSince < Longest && Ahead(by) < Ahead(seeker));

    void Wait()
    {
        if (Time.Now - waitedAt > Doze)
            waitsSince = Time.Now;
        waitedAt = Time.Now;
        if (Time.Now - waitsSince <= Patience)
            return;
        if (Time.Now >= othersUntil)
            othersSince = Time.Now;
        othersUntil = Time.Now + OthersTurn;
    }

    bool ComesTowards(RoadSeeker seeker) =>
        seeker.Enabled && seeker.Object.ActiveInHierarchy && Vector3.Dot(seeker.ComponentsRoot.Forward, Heading) < -0.5f
        && MathF.Abs(Vector3.Dot(seeker.Place - place, new(-Heading.Z, 0, Heading.X)) - OtherLane) < Beside;
}
