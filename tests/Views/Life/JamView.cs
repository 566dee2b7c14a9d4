/*
 * Blocks a lane with a driverless car, sends three driven ones up behind it and films twelve
 * pictures of how the jam dissolves. All distances are metres along the same lane, which is chosen
 * anew from the world whenever it is asked for.
 */
using App.Spawn;
using App.Traffic;
using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>Somebody has left a car in the middle of a lane. Those who come behind it wait, and then find their way around.</summary>
public sealed class JamView : View
{
    /// <summary>Metres along the lane.</summary>
    const float Obstacle = 42;

    /// <summary>
    /// The first stands 14 m behind the obstacle and becomes the taxi; the last marks where the
    /// camera's line of sight begins.
    /// </summary>
    static readonly float[] queue = [28, 17, 6];

    static readonly Vector3 place = new(661, 0, 730);

    public override string Scene => "SmallCity (Simple)";

    /// <summary>
    /// Above is called inside a step, so the lane is looked up when that step runs and not while
    /// the list is built.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Do(Block), stage => Above()(stage), Film("dissolving", frames: 12, secondsBetween: 3.5f),
    ];

    /// <summary>
    /// More than 55 m leaves at least 13 m of lane beyond the obstacle at 42.
    /// </summary>
    static TrafficRoute Lane => World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 55)
        .MinBy(static lane => Vector3.Distance(lane.GetPosition(Obstacle).Position, place))!;

    static Step Above()
    {
        var (from, to) = (Lane.GetPosition(queue[^1]).Position, Lane.GetPosition(Obstacle).Position);
        var way = Vector3.Normalize(to - from);
        var yaw = MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;
        // On a straight lane 36 m back from the obstacle is the 6 m mark, level with the last car.
        return Watch(to - way * 36 + Vector3.Cross(Vector3.UnitY, way) * 2 + new Vector3(0, 7, 0), yaw, pitch: 13);
    }

    static void Block()
    {
        var spawner = World.Find<VehicleSpawner>()!;
        var lane = Lane;
        var left = spawner.SpawnVehicle(lane.GetPosition(Obstacle).Position, Resources.Load<SceneObject>("Vehicles/saloon"))!;
        left.Transform.Position += Vector3.Transform(Vector3.UnitX, Heading(lane, Obstacle)) * 0.8f;
        left.Transform.Rotation = Heading(lane, Obstacle) * Maths.Euler(0, 14);
        foreach (var distance in queue)
            spawner.SpawnAIVehicle(Resources.Load<SceneObject>(distance == queue[0] ? "Vehicles/taxi" : "Vehicles/hatchback")!,
                lane.GetPosition(distance).Position, Heading(lane, distance));
    }

    static Quaternion Heading(TrafficRoute lane, float distance) =>
        Maths.LookRotation(lane.GetPosition(distance + 0.5f).Position - lane.GetPosition(distance).Position);
}
