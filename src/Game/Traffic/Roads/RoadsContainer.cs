namespace App.Traffic;

/// <summary>Knows all streets between the crossings.</summary>
// Right after all roads.
[CreationOrder(-28)]
public sealed class RoadsContainer : Component
{
    const int Tries = 16;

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
