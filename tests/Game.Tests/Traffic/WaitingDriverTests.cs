using App.Spawn;
using Game.Tests.Law;

namespace Game.Tests.Traffic;

/// <summary>The hero wants a car in which somebody sits.</summary>
public sealed class WaitingDriverTests : EmergencyTest
{
    /// <summary>The arrow was over it until a moment ago, and the car that he has come in stands at his back.</summary>
    [Fact]
    public void A_driver_who_is_just_setting_off_stops_for_the_hero_who_looks_at_his_car_and_wants_it()
    {
        var car = SetOff();
        var driver = car.Driver;
        Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(car.Transform.TransformPoint(new(0, 0.1f, -8)), car.Transform.Rotation);
        RunUntil(() => car.Speed > 1.5f, 8);
        Press(Key.E);
        RunUntil(() => car.Driver != driver, 10);
    }

    [Fact]
    public void He_drives_on_when_the_hero_goes_elsewhere()
    {
        var car = SetOff();
        RunUntil(() => car.Speed > 1.5f, 8);
        Press(Key.E);
        RunUntil(() => car.Speed < 0.1f, 3);
        Hands.Hold(Key.S);
        RunUntil(() => car.Speed > 4, 10);
    }

    /// <summary>Nobody is pulled out, or the hero would stay beside the car. He waits until the door is free.</summary>
    [Theory]
    [InlineData("policeCar", EnemyType.Police)]
    [InlineData("ambulance", EnemyType.Rescuer)]
    [InlineData("bus", EnemyType.Civil)]
    public void Whoever_is_about_to_get_out_gets_out_before_the_hero_who_is_on_his_way_gets_in(string id, EnemyType kind)
    {
        var car = Put(id, 12);
        Crew(car, kind);
        Hero.Transform.Position = car.Transform.TransformPoint(new(4, 0.1f, 0));
        World.Find<CameraRigController>()!.TurnTo(car.Transform.Position);
        Run(0.3f);
        Press(Key.E);
        car.GetCurrentDriver()!.Stop();
        RunUntil(() => car.Driver == Hero.Transform, 15);
    }

    /// <summary>A car that has waited for the hero, who stands now beside its tail.</summary>
    VehicleComponents SetOff()
    {
        var ((place, _), (next, _)) = (Lane.GetPosition(8), Lane.GetPosition(9));
        var car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/saloon")!,
            place + new Vector3(0, 0.05f, 0), Maths.LookRotation(next - place))!.Find<VehicleComponents>()!;
        Run(1);
        Hero.Transform.Position = car.Transform.Position + car.Transform.Forward * 9;
        RunUntil(() => car.Speed < 0.1f, 5);
        Hero.Transform.Position = car.Transform.TransformPoint(new(-2.4f, 0.1f, -3));
        World.Find<CameraRigController>()!.Yaw = car.Transform.EulerAngles.Y;
        return car;
    }
}
