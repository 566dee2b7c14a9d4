namespace App.Traffic;

/// <summary>
/// How far beside its way a car gets past what stands there. Its driver drives it in his mind first, ever further to the side, and takes
/// the first line on which he hits nothing and no kerb.
/// </summary>
sealed class Sidestep
{
    /// <summary>Metres that are driven ahead in mind at a walking pace, and from one look to the next.</summary>
    const float Horizon = 13, Step = 0.8f;

    /// <summary>Metres beside the way: the next line to try, and the last.</summary>
    const float Finest = 0.35f, Furthest = 5;

    /// <summary>Metres before the bumper at which it steers, and more for every metre a second.</summary>
    const float Lookahead = 1, LookaheadSeconds = 0.75f;

    /// <summary>Metres that one gets on farther: for fewer nobody goes aside.</summary>
    const float Worthwhile = 1;

    /// <summary>Metres left free on either side, and where there is little room.</summary>
    const float Distance = 0.3f, LeastDistance = 0.1f;

    /// <summary>Metres of driving after which there has to be room on either side.</summary>
    const float DistanceFrom = 2;

    /// <summary>How soon steering slows a car down, and metres a second of one that turns sharply.</summary>
    const float CurveCaution = 1.5f, SlowestPassing = 2.5f;

    /// <summary>Metres a second of others who drive.</summary>
    const float Driving = 2;

    /// <summary>How many times farther a driver looks for every metre a second, and metres a second squared that hold in a bend.</summary>
    const float Foresight = 0.08f, Grip = 12;

    /// <summary>From the bumper on. The faster the car, the farther apart they are, so that these are enough at any speed.</summary>
    readonly Vector3[] points = new Vector3[(int)(Horizon + LookaheadSeconds / Foresight) + 3];

    readonly Footprint footprint;
    readonly Chassis chassis;

    /// <summary>Made before anybody needs it in the street.</summary>
    readonly Func<Collider, bool> isSpared;

    (float Offset, float Distance, float Track) chosen;
    (float Free, float Offset) farthest;
    SceneObject? goal;
    float before, speed, reach, horizon, lookahead, sharpest;

    public Sidestep(Footprint footprint) => (this.footprint, chassis, isSpared) = (footprint, footprint.Chassis, IsSpared);

    /// <summary>Metres to the right of the way.</summary>
    public float Offset => chosen.Offset;

    /// <summary>Within this share of the car's width nothing may touch a kerb; with 0 it drives over all.</summary>
    public float Track { get; set; }

    /// <summary>That of the line that was chosen.</summary>
    public float ChosenTrack => chosen.Track;

    /// <summary>Metres that the farthest line is free.</summary>
    public float Farthest => farthest.Free;

    /// <summary>What was in the way last.</summary>
    public Collider? Blocker => footprint.Blocker;

    /// <param name="speed">Metres a second: the faster, the farther it looks and the less it can turn.</param>
    public void Look(ICourse way, float speed = 0)
    {
        (goal, this.speed, reach, lookahead) = (way.Goal, speed, 1 + speed * Foresight, Lookahead + speed * LookaheadSeconds);
        horizon = MathF.Min(Horizon * reach, way.Length);
        sharpest = MathF.Min(Chassis.FullLock,
            MathF.Atan(chassis.Wheelbase * Grip / MathF.Max(0.1f, speed * speed)) * Maths.RadiansToDegrees);
        for (var i = 0; i < points.Length; i++)
            points[i] = way.Ahead(i * reach);
    }

    /// <summary>Straight on.</summary>
    /// <param name="isOpen">There is nothing in the way.</param>
    /// <returns>Metres that are free.</returns>
    public float GoStraight(out bool isOpen)
    {
        (before, chosen.Offset) = (Offset, 0);
        var free = Drive(0, Distance);
        farthest = (free, 0);
        isOpen = free >= horizon;
        return free;
    }

    /// <summary>Looks for a line beside the way.</summary>
    public bool TryPass() => TryKeep() || TrySides(Distance) || TrySides(LeastDistance);

    /// <summary>With the wheels of at most so much of its width between kerbs.</summary>
    public bool TryPass(float track)
    {
        Track = MathF.Min(Track, track);
        return TrySides(LeastDistance);
    }

    /// <summary>Over all kerbs, for whoever was hurled to the other side of one.</summary>
    public bool TryCross()
    {
        Track = 0;
        return Try(0, Distance) || TrySides(LeastDistance);
    }

    /// <summary>Mostly the line chosen before still holds. One nearer to the way is only for when it
    /// doesn't: else a car turns in too early.</summary>
    bool TryKeep()
    {
        if (before == 0)
            return false;
        var (track, distance) = (Track, chosen.Distance);
        Track = MathF.Min(Track, chosen.Track);
        if (Try(before, distance) || Try(Maths.MoveTowards(before, 0, Finest), distance))
            return true;
        Track = track;
        return false;
    }

    bool TrySides(float distance)
    {
        for (var aside = Finest * reach; aside <= Furthest; aside += Finest * reach)
            if (Try(-aside, distance) || Try(aside, distance))
                return true;
        return false;
    }

    /// <summary>-1 to 1: leads there in an arc.</summary>
    public float Steer()
    {
        var (rear, heading) = Pose();
        return SteerTo(rear, heading, 0, Offset) / Chassis.FullLock;
    }

    /// <summary>Metres a second with which one may steer so, where there is little room.</summary>
    public static float GetPace(float steering, float limit) =>
        Maths.Lerp(limit, MathF.Min(limit, SlowestPassing), MathF.Abs(steering) * CurveCaution);

    /// <summary>As it stands now, on the road.</summary>
    public (Vector3 Rear, Vector3 Heading) Pose()
    {
        var (rear, heading) = chassis.Pose();
        return (rear with { Y = points[0].Y }, heading);
    }

    /// <summary>Where no line is free, the one that leads on farthest; always false: there may be a better one soon.</summary>
    public bool TakeFarthest()
    {
        chosen = (farthest.Offset, LeastDistance, Track);
        return false;
    }

    bool Try(float offset, float distance)
    {
        var free = Drive(offset, distance);
        if (free > farthest.Free + Worthwhile)
            farthest = (free, offset);
        if (free < horizon)
            return false;
        chosen = (offset, distance, Track);
        return true;
    }

    /// <summary>Metres that can be driven on the way to a line beside it, and along it.</summary>
    float Drive(float offset, float distance)
    {
        var (rear, heading) = Pose();
        var (along, step) = (0f, Step * reach);
        for (var driven = step; driven < horizon; driven += step)
        {
            var turn = MathF.Tan(SteerTo(rear, heading, along, offset) * Maths.DegreesToRadians) / chassis.Wheelbase * step;
            heading = Vector3.Transform(heading, Maths.Euler(0, turn * Maths.RadiansToDegrees));
            rear += heading * step;
            along += step * MathF.Max(0, Vector3.Dot(heading, DirectionAt(along)));
            if (!footprint.IsFree(rear, heading, distance * MathF.Min(1, driven / DistanceFrom), isSpared)
                || Track > 0 && footprint.TouchesKerb(rear, heading, Track))
                return driven;
        }
        return horizon;
    }

    /// <summary>What it drives to, and for a fast car whoever drives along beside it.</summary>
    bool IsSpared(Collider thing)
    {
        if (goal.Exists() && thing.Object.IsBelow(goal))
            return true;
        var (rear, heading) = chassis.Pose();
        return speed > 0 && thing.TryFindAbove(out Body? other) && other.Velocity.LengthSquared() > Driving * Driving
            && Vector3.Dot(other.Transform.Position - rear, heading) < 2 * chassis.Wheelbase;
    }

    float SteerTo(Vector3 rear, Vector3 heading, float along, float offset)
    {
        var at = along + lookahead;
        var direction = DirectionAt(at);
        var goal = PointAt(at) + new Vector3(direction.Z, 0, -direction.X) * offset;
        return Math.Clamp(chassis.SteerTo(goal, rear, heading), -sharpest, sharpest);
    }

    Vector3 PointAt(float along) => points[(int)(along / reach)] + DirectionAt(along) * (along % reach);

    Vector3 DirectionAt(float along)
    {
        var index = (int)(along / reach);
        var way = (points[index + 1] - points[index]) with { Y = 0 };
        return way.LengthSquared() > 1e-4f ? Vector3.Normalize(way) : chassis.Pose().Heading;
    }
}
