using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in a lane of the real city, and three others come along behind it.</summary>
public sealed class PassingTests : GameTest
{
    /// <summary>Metres along the lane.</summary>
    const float Obstacle = 42;

    static readonly float[] queue = [28, 17, 6];

    /// <param name="aside">Metres that it stands to the right of the lane.</param>
    /// <param name="askew">Degrees.</param>
    /// <param name="isNarrow">Between it, the parked cars and the green strip there is no room for four wheels on the asphalt.</param>
    [Theory]
    [InlineData("hatchback", 300, 300, 0, 0, false)]
    [InlineData("hatchback", 450, 600, -0.6f, -10, false)]
    [InlineData("hatchback", 500, 500, 0, 90, false)]
    [InlineData("hatchback", 661, 730, 0.3f, 10, true)]
    [InlineData("fireTruck", 500, 500, 0.3f, 10, false)]
    public void The_line_passes_it_one_after_the_other_and_touches_neither_it_nor_a_kerb(
        string kind, float x, float z, float aside, float askew, bool isNarrow)
    {
        LoadQuietCity();
        var lane = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 75)
            .MinBy(lane => Vector3.Distance(lane.GetPosition(Obstacle).Position, new(x, 0, z)))!;
        var spawner = World.Find<VehicleSpawner>()!;
        var (place, heading) = Pose(lane, Obstacle);
        var left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>("Vehicles/saloon"))!;
        left.Transform.SetPose(place + Vector3.Transform(Vector3.UnitX, heading) * aside, heading * Maths.Euler(0, askew));
        var cars = queue.Select(distance => Pose(lane, distance))
            .Select(pose => spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, pose.Position, pose.Heading)!).ToArray();
        // Far from the hero they would be taken away.
        foreach (var car in cars.Append(left))
            car.Find<DestroyGameObject>()!.Enabled = false;
        Run(1);
        var leftAt = left.Transform.Position;

        List<SceneObject> passed = [];
        for (var time = 0f; passed.Count < cars.Length; time += Time.PhysicsStep)
        {
            Assert.True(time < 60, $"Only {passed.Count} have passed.");
            Loop.Frame(Time.PhysicsStep);
            foreach (var car in cars.Except(passed).ToArray())
            {
                Assert.False(TouchesKerb(car, isNarrow ? 0.1f : 0.8f), $"A car drives over a kerb at {car.Transform.Position} after {time:0.0} s.");
                if (Along(car) > 5 && car.FindBelow<AIVehicleModesHandler>()!.Mode == AIVehicleMode.Common)
                    passed.Add(car);
            }
        }
        Assert.Equal(cars, passed);
        Assert.InRange(Vector3.Distance(leftAt, left.Transform.Position), 0, 0.05f);

        float Along(SceneObject car) => Vector3.Dot(car.Transform.Position - place, Vector3.Transform(Vector3.UnitZ, heading));
    }

    static bool TouchesKerb(SceneObject car, float halfWidth) => PhysicsQuery.OverlapBox(car.Transform.Position with { Y = 0.12f },
        new(halfWidth, 0.02f, 1.7f), car.Transform.Rotation, new Collider[1], Layers.Mask(Layers.Ground), Triggers.Ignore) > 0;

    static (Vector3 Position, Quaternion Heading) Pose(TrafficRoute lane, float distance)
    {
        var position = lane.GetPosition(distance).Position;
        return (position, Maths.LookRotation(lane.GetPosition(distance + 0.5f).Position - position));
    }
}
