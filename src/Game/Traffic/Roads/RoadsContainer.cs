using App.Vehicles;

namespace App.Traffic;

/// <summary>Knows all streets between the crossings.</summary>
// Right after all roads.
[CreationOrder(-28)]
public sealed class RoadsContainer : Component, IStreets
{
    const int Tries = 16;

    /// <summary>Metres from the kerb: who drives on the pavement follows the street as well.</summary>
    const float Beside = 3;

    /// <summary>
    /// Metres from the middle of a lane to those who park, and to a strip in the middle of the street; and from a car's middle to what it
    /// passes at the kerb, for there are lamps and pillars.
    /// </summary>
    const float Lane = 3.2f, InnerLane = 2.5f, HalfCar = 1.4f;

    /// <summary>Metres before a crossing from which on somebody may be turning there.</summary>
    const float Crossing = 8;

    /// <summary>Metres from the kerb within which houses stand, and all of a crossing lies.</summary>
    const float Houses = 12;

    /// <summary>
    /// Metres within which a street is found that turns off, and behind the corner at which it must have begun; and how square to the way
    /// it leads at least, as a cosine.
    /// </summary>
    const float TurnAhead = 15, TurnReach = 25, Beyond = 22, Square = 0.75f;

    static readonly int roadMask = Layers.Mask(Layers.Road);
    readonly Collider[] near = new Collider[32];

    public IReadOnlyList<Road> Roads { get; private set; } = [];

    /// <summary>A place for a damaged car, somewhere farther from the player than the given distance.</summary>
    public bool GetCarInFirePosition(Vector3 playerPosition, float minDistance, out LanePose pose)
    {
        for (var attempt = 0; attempt < Tries && Roads.Count > 0; attempt++)
        {
            var road = Roads[Chance.Range(0, Roads.Count)];
            for (var segment = road.firstRoadSegment; segment.Exists(); segment = segment.nextSegment)
            {
                var middle = (segment.Transform.Position + segment.EndPosition) / 2;
                if (Vector3.Distance(middle, playerPosition) <= minDistance)
                    continue;
                pose = OnAnyLane(road, segment, middle);
                return true;
            }
        }
        pose = new(null, null, Vector3.Zero, Quaternion.Identity);
        return false;
    }

    public (float Angle, float Left, float Right)? Along(Vector3 place, Vector3 heading)
    {
        var (least, best) = (float.MaxValue, default((float, float, float)?));
        var count = PhysicsQuery.OverlapSphere(place, Beside, near, roadMask);
        for (var i = 0; i < count; i++)
        {
            if (near[i].Find<RoadSegment>().OrNull() is not { } segment || segment.FindAbove<RoadsContainer>() != this
                || EndsBefore(segment, place + heading * Crossing))
                continue;
            var (right, ahead) = (segment.GetDistance(place).X, segment.Transform.InverseTransformDirection(heading));
            if (MathF.Abs(right) >= least)
                continue;
            least = MathF.Abs(right);
            var (angle, (from, to)) = (-MathF.Atan(ahead.X / ahead.Z) * Maths.RadiansToDegrees, Lanes(segment, near[i], right));
            best = ahead.Z > 0 ? (angle, right - from, to - right) : (angle, to - right, right - from);
        }
        return best;
    }

    public bool AreNear(Vector3 place) => PhysicsQuery.OverlapSphere(place, Houses, near, roadMask) > 0;

    public (Vector3 Place, Vector3 Way, float Distance)? FindTurn(Vector3 place, Vector3 heading, int side, float usual)
    {
        var best = default((Vector3, Vector3, float Distance)?);
        var count = PhysicsQuery.OverlapSphere(place + heading * TurnAhead, TurnReach, near, roadMask);
        for (var i = 0; i < count; i++)
            if (near[i].Find<RoadSegment>().OrNull() is { } segment && segment.FindAbove<RoadsContainer>() == this)
                foreach (var route in segment.FindAbove<Road>()!.routes)
                    if (TurnInto(segment, route, place, heading, side) is { } lane
                        && !(MathF.Abs(best?.Distance - usual ?? float.MaxValue) <= MathF.Abs(lane.Distance - usual)))
                        best = lane;
        return best;
    }

    static (Vector3 Place, Vector3 Way, float Distance)? TurnInto(RoadSegment segment, TrafficRoute route, Vector3 place, Vector3 heading,
        int side)
    {
        var (way, lane) = (route.GetHeading(segment), segment.Transform.Position + segment.Transform.Right * route.offset);
        if (Vector3.Dot(way, Vector3.Cross(Vector3.UnitY, heading)) * side < Square)
            return null;
        var across = Vector3.Cross(way, Vector3.UnitY) * side;
        var distance = Vector3.Dot(lane - place, across) / Vector3.Dot(heading, across);
        var there = segment.GetDistance(place + heading * distance + way * Beyond).Z;
        return there > 0 && there < segment.Length ? (lane, way, distance) : null;
    }

    /// <summary>At a crossing everybody goes where he wants to.</summary>
    static bool EndsBefore(RoadSegment segment, Vector3 place) => segment.GetDistance(place).Z is var along
        && (along > segment.Length && !segment.nextSegment.Exists() || along < 0 && !segment.previousSegment.Exists());

    /// <summary>Between which places a car's middle may be there, in metres to the right of the middle of the street.</summary>
    /// <param name="street">From kerb to kerb.</param>
    /// <param name="right">The same for its driver: nobody wants to get across a strip.</param>
    static (float From, float To) Lanes(RoadSegment segment, Collider street, float right)
    {
        var (innermost, outermost) = (float.MaxValue, 0f);
        foreach (var route in segment.FindAbove<Road>()!.routes)
            (innermost, outermost) = (MathF.Min(innermost, MathF.Abs(route.offset)), MathF.Max(outermost, MathF.Abs(route.offset)));
        var kerb = MathF.Min(outermost + Lane, ((BoxCollider)street).size.X / 2) - HalfCar;
        var strip = innermost > InnerLane ? innermost - InnerLane + HalfCar : -kerb;
        return right > 0 ? (strip, kerb) : (-kerb, -strip);
    }

    protected override void OnCreated()
    {
        Roads = FindAllBelow<Road>();
        // Cars ask these only when they have lost their way.
        FirstUse.Prepare(typeof(NearestLane));
        FirstUse.Prepare(typeof(Wayfinder));
    }

    static LanePose OnAnyLane(Road road, RoadSegment segment, Vector3 middle)
    {
        var route = road.routes[Chance.Range(0, road.routes.Length)];
        var angles = segment.Transform.EulerAngles;
        if (route.polarity == TrafficRoutePolarity.Opposite)
            angles.Y += 180;
        return new(segment, route, middle + segment.Transform.Right * route.offset, Maths.Euler(angles));
    }
}
