namespace App.Vehicles;

/// <summary>Behind a wanted hero who flees in a vehicle: the way that he took.</summary>
sealed class TrailWay(Transform car, Manhunt hunt) : IWay
{
    /// <summary>Metres to the trail at which one joins it, and loses it.</summary>
    const float JoinDistance = 45, LostDistance = 70;

    /// <summary>Metres to a mark that count as there, and up to which one behind the car was passed.</summary>
    const float Reached = 5, Passed = 15;

    /// <summary>Metres a second.</summary>
    const float Slowest = 7, Fastest = 36;

    /// <summary>Metres behind him at which one drives no faster than he, and a second more for every metre beyond.</summary>
    const float Tailing = 8, CatchUp = 0.45f;

    static readonly Vector3 eyes = new(0, 1.2f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    VehicleComponents? quarry;
    int next;

    /// <summary>As fast as he, and faster the farther behind; whoever stands before his eyes isn't rammed.</summary>
    public float SpeedLimit => Math.Clamp(
        (quarry.Exists() ? quarry.Speed : 0) + (Distance(Goal) - Tailing) * CatchUp, hunt.IsSeen ? 0 : Slowest, Fastest);

    Vector3 Goal => hunt.IsSeen && quarry.Exists() ? quarry.Transform.Position : hunt.LastPlace;

    /// <summary>Looks for the trail around the car, the freshest mark first.</summary>
    public bool TryJoin(VehicleComponents quarry)
    {
        this.quarry = quarry;
        for (next = hunt.MarkCount - 1; next >= hunt.FirstMark; next -= 2)
            if (Distance(hunt.GetMark(next)) < JoinDistance
                && !PhysicsQuery.Line(car.Position + eyes, hunt.GetMark(next) + eyes, out _, walls, Triggers.Ignore))
                return true;
        return false;
    }

    public bool Follow()
    {
        next = Math.Max(next, hunt.FirstMark);
        while (next < hunt.MarkCount && IsBehind(hunt.GetMark(next)))
            next++;
        return next < hunt.MarkCount ? Distance(hunt.GetMark(next)) < LostDistance : hunt.IsSeen;
    }

    public Vector3 Ahead(float distance)
    {
        var from = car.Position;
        for (var mark = next; mark <= hunt.MarkCount; mark++)
        {
            var to = mark < hunt.MarkCount ? hunt.GetMark(mark) : Goal;
            var step = Vector3.Distance(from, to);
            if (step > distance)
                return from + (to - from) * (distance / step);
            (from, distance) = (to, distance - step);
        }
        return from;
    }

    public bool IsGoal(SceneObject found) => quarry.Exists() && found.IsBelow(quarry.Object);

    bool IsBehind(Vector3 mark) => Distance(mark) is var distance
        && (distance < Reached || distance < Passed && Vector3.Dot(mark - car.Position, car.Forward) < 0);

    float Distance(Vector3 place) => Maths.Flat(place - car.Position).Length();
}
