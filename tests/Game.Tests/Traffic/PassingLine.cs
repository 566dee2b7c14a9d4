using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>A car that stands in a lane, and three that have to get past it.</summary>
sealed class PassingLine
{
    /// <summary>Metres along the lane.</summary>
    const float Obstacle = 42;

    /// <summary>Seconds until all have passed.</summary>
    const float Longest = 60;

    static readonly float[] queue = [28, 17, 6];

    readonly string name;
    readonly Vector3 place;
    readonly Quaternion heading;
    readonly SceneObject left;
    readonly SceneObject[] cars;
    readonly float halfWidth;
    readonly List<SceneObject> passed = [];
    Vector3 leftAt;

    /// <param name="near">The lane whose obstacle is nearest to this is taken.</param>
    /// <param name="aside">Metres that it stands to the right of the lane.</param>
    /// <param name="askew">Degrees.</param>
    /// <param name="isNarrow">Between it, the parked cars and the green strip there is no room for four wheels on the asphalt.</param>
    public PassingLine(string kind, Vector3 near, float aside = 0, float askew = 0, bool isNarrow = false)
    {
        var lane = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 75)
            .MinBy(lane => Vector3.Distance(lane.GetPosition(Obstacle).Position, near))!;
        var spawner = World.Find<VehicleSpawner>()!;
        (name, halfWidth) = ($"{kind} near {near}", isNarrow ? 0.1f : 0.8f);
        (place, heading) = Pose(lane, Obstacle);
        left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>("Vehicles/saloon"))!;
        left.Transform.SetPose(place + Vector3.Transform(Vector3.UnitX, heading) * aside, heading * Maths.Euler(0, askew));
        cars = [.. queue.Select(distance => Pose(lane, distance))
            .Select(pose => spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, pose.Position, pose.Heading)!)];
        // Far from the hero they would be taken away.
        foreach (var car in cars.Append(left))
            car.BelongsToTraffic = false;
    }

    public bool IsOver => passed.Count == cars.Length;

    public void Begin() => leftAt = left.Transform.Position;

    /// <summary>Called after every frame.</summary>
    public void Look(float time)
    {
        if (IsOver)
            return;
        Assert.True(time < Longest, $"Only {passed.Count} have passed: {name}.");
        foreach (var car in cars.Except(passed).ToArray())
        {
            Assert.False(TouchesKerb(car), $"A car drives over a kerb at {car.Transform.Position} after {time:0.0} s: {name}.");
            if (Along(car) > 5 && car.FindBelow<AIVehicleModesHandler>()!.Mode == AIVehicleMode.Common)
                passed.Add(car);
        }
        if (!IsOver)
            return;
        Assert.Equal(cars, passed);
        Assert.InRange(Vector3.Distance(leftAt, left.Transform.Position), 0, 0.05f);
    }

    float Along(SceneObject car) => Vector3.Dot(car.Transform.Position - place, Vector3.Transform(Vector3.UnitZ, heading));

    bool TouchesKerb(SceneObject car) => PhysicsQuery.OverlapBox(car.Transform.Position with { Y = 0.12f },
        new(halfWidth, 0.02f, 1.7f), car.Transform.Rotation, new Collider[1], Layers.Mask(Layers.Ground), Triggers.Ignore) > 0;

    static (Vector3 Position, Quaternion Heading) Pose(TrafficRoute lane, float distance)
    {
        var position = lane.GetPosition(distance).Position;
        return (position, Maths.LookRotation(lane.GetPosition(distance + 0.5f).Position - position));
    }
}
