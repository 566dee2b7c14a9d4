namespace App.Traffic;

/// <summary>Behind a wanted hero who flees in a vehicle: the way that he took.</summary>
sealed class TrailWay(Transform car, Manhunt hunt) : IWay
{
    /// <summary>Metres to the trail at which one joins it, and loses it.</summary>
    const float JoinDistance = 25, LostDistance = 70;

    /// <summary>Metres to a mark that count as there, and up to which one behind the car was passed.</summary>
    const float Reached = 5, Passed = 15;

    /// <summary>Metres a second.</summary>
    const float Slowest = 7, Fastest = 36;

    /// <summary>Metres behind him at which one drives no faster than he, and a second more for every metre beyond.</summary>
    const float Tailing = 8, CatchUp = 0.45f;

    static readonly Vector3 eyes = new(0, 1.2f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly Reception reception = new(car);
    VehicleComponents? quarry;
    int next;
    bool isAwaiting;

    /// <summary>As fast as he, and faster the farther behind; whoever stands before his eyes isn't rammed.</summary>
    public float SpeedLimit => isAwaiting ? reception.SpeedLimit : Math.Clamp(
        (quarry.Exists() ? quarry.Speed : 0) + (Distance(LastSeen) - Tailing) * CatchUp, hunt.IsSeen ? 0 : Slowest, Fastest);

    public SceneObject? Goal => quarry.OrNull()?.Object;

    Vector3 LastSeen => hunt.IsSeen && quarry.Exists() ? quarry.Transform.Position : hunt.LastPlace;

    /// <summary>Looks for the trail around the car, the freshest mark first.</summary>
    public bool TryJoin(VehicleComponents quarry)
    {
        this.quarry = quarry;
        if (IsComing && IsInView(quarry.Transform.Position))
        {
            next = hunt.MarkCount;
            return true;
        }
        // Every second mark will do: they lie close together.
        for (next = hunt.MarkCount - 1; next >= hunt.FirstMark; next -= 2)
            if (Distance(hunt.GetMark(next)) < JoinDistance && IsInView(hunt.GetMark(next)))
                return true;
        return false;
    }

    public bool Follow()
    {
        next = Math.Max(next, hunt.FirstMark);
        isAwaiting = IsComing;
        while (next < hunt.MarkCount && (IsBehind(hunt.GetMark(next)) || LeadsBack))
            next++;
        return next < hunt.MarkCount ? Distance(hunt.GetMark(next)) < LostDistance : hunt.IsSeen;
    }

    public Vector3 Ahead(float distance)
    {
        if (isAwaiting)
            return reception.Ahead(distance);
        var from = car.Position;
        for (var mark = next; mark <= hunt.MarkCount; mark++)
        {
            var to = mark < hunt.MarkCount ? hunt.GetMark(mark) : LastSeen;
            var step = Vector3.Distance(from, to);
            if (step > distance)
                return from + (to - from) * (distance / step);
            (from, distance) = (to, distance - step);
        }
        return from;
    }

    bool IsComing => hunt.IsSeen && quarry.Exists() && reception.IsDue(quarry);

    bool IsInView(Vector3 place) => !PhysicsQuery.Line(car.Position + eyes, place + eyes, out _, walls, Triggers.Ignore);

    bool IsBehind(Vector3 mark) => Distance(mark) is var distance
        && (distance < Reached || distance < Passed && Vector3.Dot(mark - car.Position, car.Forward) < 0);

    /// <summary>He comes this way, and there is no need to go where he was.</summary>
    bool LeadsBack => Distance(next + 1 < hunt.MarkCount ? hunt.GetMark(next + 1) : LastSeen) < Distance(hunt.GetMark(next));

    float Distance(Vector3 place) => Maths.Flat(place - car.Position).Length();
}
