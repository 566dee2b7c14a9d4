namespace App.Traffic;

/// <summary>
/// Finds out how a car gets somewhere by turning to and fro, like out of a parking space. Its driver takes small arcs ahead and back in
/// his mind and always goes on from where he seems to be closest. That takes a while: a little
/// in every physics step, for one car at a time.
/// </summary>
sealed class Manoeuvre
{
    /// <summary>Metres of an arc, degrees at the wheels, and metres in which all places count as one.</summary>
    const float Arc = 0.7f, Lock = 32, Cell = 0.4f;

    /// <summary>What an arc backwards costs more than one ahead, and a change from one to the other, in metres.</summary>
    const float Backwards = 0.4f, Change = 1.2f;

    /// <summary>Than what has been driven the way that is left counts more: any good way will do, soon.</summary>
    const float Haste = 1.6f;

    /// <summary>Metres and radians from the goal that will do.</summary>
    const float Close = 1.2f, Along = 0.5f;

    /// <summary>Places where it fits, and all that are looked at, and from how many he goes on in one physics step.</summary>
    const int Most = 6000, MostLooks = 30000, MostAtOnce = 80;

    /// <summary>Seconds after which somebody who doesn't think on has given up.</summary>
    const float Forgotten = 0.3f;

    /// <param name="Rear">Of the rear axle.</param>
    /// <param name="Heading">In radians.</param>
    /// <param name="Cost">Of the way there, in metres.</param>
    /// <param name="From">The place before it, by its number.</param>
    /// <param name="Gear">1 ahead, -1 back.</param>
    readonly record struct Place(Vector3 Rear, float Heading, float Cost, int From, int Gear);

    /// <summary>With room for the arcs from the last place: ahead and back, to either side and straight on.</summary>
    readonly List<Place> places = new(Most + 6);
    readonly PriorityQueue<int, float> open = new(Most + 6);

    /// <summary>The runtime would make what compares them when two are alike for the first time, in the middle of the street.</summary>
    readonly HashSet<(int, int, int)> known = new(MostLooks + 6, EqualityComparer<(int, int, int)>.Default);

    Func<Vector3, Vector3, bool> isFree = null!;
    object? driver;
    int vain;
    float thoughtAt, turn, goalHeading;
    Vector3 goal;

    /// <summary>Nobody else is thinking.</summary>
    public bool IsFor(object asking) => driver == asking || driver is null || Time.Now - thoughtAt > Forgotten;

    public bool IsThinking(object asking) => driver == asking && Time.Now - thoughtAt <= Forgotten;

    /// <param name="vain">It can't begin in this direction, 1 ahead, -1 back.</param>
    /// <param name="isFree">Whether the car could stand somewhere, by its rear axle and heading.</param>
    public void Begin(object driver, float wheelbase, (Vector3 Rear, Vector3 Heading) from, (Vector3 Rear, Vector3 Heading) to, int vain,
        Func<Vector3, Vector3, bool> isFree)
    {
        (this.driver, this.isFree, this.vain, thoughtAt) = (driver, isFree, vain, Time.Now);
        turn = MathF.Tan(Lock * Maths.DegreesToRadians) / wheelbase * Arc;
        (goal, goalHeading) = (to.Rear, MathF.Atan2(to.Heading.X, to.Heading.Z));
        places.Clear();
        open.Clear();
        known.Clear();
        Add(new(from.Rear, MathF.Atan2(from.Heading.X, from.Heading.Z), Cost: 0, From: -1, Gear: 1));
    }

    /// <summary>False when there is no way; null as long as he is thinking.</summary>
    /// <param name="way">Is filled with every arc's end.</param>
    public bool? Continue(List<Waypoint> way)
    {
        thoughtAt = Time.Now;
        for (var looks = 0; looks < MostAtOnce; looks++)
        {
            if (places.Count >= Most || known.Count >= MostLooks || !open.TryDequeue(out var index, out _))
            {
                driver = null;
                return false;
            }
            var place = places[index];
            if (Vector3.DistanceSquared(place.Rear, goal) < Close * Close && MathF.Abs(Between(place.Heading, goalHeading)) < Along)
            {
                driver = null;
                Tell(index, way);
                return true;
            }
            foreach (var gear in (ReadOnlySpan<int>)[1, -1])
                if (index > 0 || gear != vain)
                    foreach (var side in (ReadOnlySpan<int>)[-1, 0, 1])
                        Try(place, index, gear, side);
        }
        return null;
    }

    void Try(in Place from, int index, int gear, int side)
    {
        var heading = from.Heading + turn * side * gear;
        // The middle of the arc leads the way.
        var rear = from.Rear + Direction((from.Heading + heading) / 2) * (Arc * gear);
        var key = ((int)MathF.Round(rear.X / Cell), (int)MathF.Round(rear.Z / Cell), (int)MathF.Round(Between(heading, 0) / turn));
        if (!known.Add(key) || !isFree(rear, Direction(heading)))
            return;
        var cost = from.Cost + Arc + (gear < 0 ? Backwards : 0) + (gear != from.Gear && index > 0 ? Change : 0);
        Add(new(rear, heading, cost, index, gear));
    }

    void Add(in Place place)
    {
        open.Enqueue(places.Count, place.Cost + Haste * Vector3.Distance(place.Rear, goal));
        places.Add(place);
    }

    void Tell(int last, List<Waypoint> way)
    {
        way.Clear();
        for (var index = last; index > 0; index = places[index].From)
            way.Add(new(places[index].Rear, Direction(places[index].Heading), places[index].Gear));
        way.Reverse();
    }

    static Vector3 Direction(float heading) => new(MathF.Sin(heading), 0, MathF.Cos(heading));

    static float Between(float heading, float other) => MathF.IEEERemainder(heading - other, MathF.Tau);
}
