using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class TurnedRoundTests : GameTest
{
    /// <summary>Metres that it has got on then.</summary>
    const float Way = 25;

    /// <summary>The street is too narrow for it to turn back.</summary>
    [Theory]
    [InlineData("ambulance", 180)]
    [InlineData("garbageTruck", 150)]
    [InlineData("bus", -120)]
    public void Whom_something_has_turned_round_on_his_lane_drives_on_the_other_way(string kind, float turn)
    {
        LoadQuietCity();
        Vector3 middle = new(600, 0, 592.5f);
        var lane = World.FindAll<TrafficRoute>().MinBy(lane => Vector3.Distance(lane.GetClosestPosition(middle).Position, middle))!;
        var heading = Maths.LookRotation(lane.EndPosition - lane.BeginPosition) * Maths.Euler(0, turn);
        var car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, middle, heading)!;

        RunUntil(() => Vector3.Distance(car.Transform.Position, middle) > Way);
        Assert.Equal(lane.road, car.FindBelow<RoadSeeker>()!.Road);
        Assert.NotEqual(lane, car.FindBelow<RoadSeeker>()!.Route);
    }

    /// <summary>There is no room to turn in one go.</summary>
    [Fact]
    public void A_bus_that_something_has_put_across_the_street_turns_to_and_fro_until_it_can_drive_on()
    {
        LoadQuietCity();
        Vector3 middle = new(700, 0, 490);
        var bus = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/bus")!, middle, Quaternion.Identity)!;

        RunUntil(() => Vector3.Distance(bus.Transform.Position, middle) > Way);
        Assert.Equal(AIVehicleMode.Common, bus.FindBelow<AIVehicleModesHandler>()!.Mode);
    }

    /// <summary>At several places of the avenue, before lamps and palms, too.</summary>
    [Fact]
    public void Whom_something_has_hurled_over_the_green_strip_rolls_back_over_it()
    {
        LoadQuietCity();
        var lanes = World.FindAll<TrafficRoute>();
        var cars = Array.ConvertAll([(540, 0), (637, -70), (832, -40), (470, 60)], ((float Z, float Turn) one) =>
        {
            Vector3 start = new(650.7f, 0, one.Z), end = new(659.3f, 0.1f, one.Z);
            var lane = lanes.MinBy(lane => Vector3.Distance(lane.GetClosestPosition(start).Position, start))!;
            var heading = Maths.LookRotation(lane.EndPosition - lane.BeginPosition);
            var car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/saloon")!, start, heading)!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            Run(0.1f);
            car.Transform.SetPose(end, heading * Maths.Euler(0, one.Turn));
            return (Car: car, From: end);
        });
        Run(45);
        // One may get caught between a lamp and a palm.
        Assert.InRange(cars.Count(static one => Vector3.Distance(one.Car.Transform.Position, one.From) > 15), 3, 4);
    }
}
