/*
 * Turns cars over with somebody inside and watches what becomes of them. A civilian has to climb
 * out alive and stand on the ground; a hero under a war machine's fire finds no shelter, for the
 * car itself is destroyed. In both tests the driver is seated directly and given half a second
 * before the car is rolled.
 */
namespace Game.Tests.Ai;

public sealed class ToppledCarTests : StreetLifeTest
{
    [Theory]
    [InlineData("saloon", 90)]
    [InlineData("saloon", -90)]
    [InlineData("saloon", 180)]
    [InlineData("garbageTruck", 90)]
    [InlineData("garbageTruck", -90)]
    [InlineData("bus", 90)]
    [InlineData("bus", 180)]
    public void Whoever_sits_in_a_toppled_car_gets_out_and_walks_away(string kind, float roll)
    {
        var car = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var person = Citizen("Civilian", new(4, 0, 20));
        person.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        // Makes sure that he really sat at the wheel; otherwise the empty seat at the end would
        // prove nothing.
        Assert.Equal(person.Transform, car.Driver);
        // Lifted by two metres first, so that the rolled body doesn't start inside the ground. The
        // 14 seconds cover the fall, the getting out and the walk.
        car.Transform.SetPose(car.Transform.Position + Vector3.UnitY * 2, Maths.Euler(0, 0, roll));
        Run(14);
        Assert.Equal((false, false), (car.Driver.Exists(), person.Find<Health>()!.Dead()));
        // A height near zero shows that he stands on the street and is neither on the car nor sunk
        // into the ground.
        Assert.InRange(person.Transform.Position.Y, -0.1f, 0.1f);
    }

    [Theory]
    [InlineData("enemyMech")]
    [InlineData("enemyTank")]
    public void Nobody_is_safe_from_a_war_machine_in_a_car_that_lies_on_its_roof(string kind)
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        car.Transform.SetPose(new(0, 1.6f, 0), Maths.Euler(0, 0, 180));
        Run(2);
        var machine = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0, 28), Maths.Euler(0, 180))
            .Find<WarMachineController>()!;
        machine.Initialize();
        machine.Spawn(new(0, 0, 28));
        // The wait is itself the check: nothing more is asked once the car is gone.
        RunUntil(() => !car.Exists());
    }
}
