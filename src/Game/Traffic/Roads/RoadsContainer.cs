using App.Vehicles;

namespace App.Traffic;

/// <summary>Knows all streets between the crossings.</summary>
// Right after all roads.
[CreationOrder(-28)]
public sealed class RoadsContainer : Component, IStreets
{
    const int Tries = 16;

    /// <summary>Metres from the kerb: who drives on the pavement follows the street as well.</summary>
    const float Beside = 2;

    static readonly int roadMask = Layers.Mask(Layers.Road);
    readonly Collider[] near = new Collider[16];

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

    public float? AngleFrom(Vector3 place, Vector3 heading)
    {
        var (least, angle) = (float.MaxValue, (float?)null);
        var count = PhysicsQuery.OverlapSphere(place, Beside, near, roadMask);
        for (var i = 0; i < count; i++)
            if (near[i].Find<RoadSegment>().OrNull() is { } segment && segment.FindAbove<RoadsContainer>() == this
                && MathF.Abs(segment.GetDistance(place).X) is var aside && aside < least)
            {
                var ahead = segment.Transform.InverseTransformDirection(heading);
                (least, angle) = (aside, -MathF.Atan(ahead.X / ahead.Z) * Maths.RadiansToDegrees);
            }
        return angle;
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
