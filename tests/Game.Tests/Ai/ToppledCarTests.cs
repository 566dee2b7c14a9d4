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
        car.Transform.SetPose(car.Transform.Position + Vector3.UnitY * 2, Maths.Euler(0, 0, roll));
        Run(2);
        Assert.Equal(person.Transform, car.Driver);
        Run(12);
        Assert.Equal((false, false), (car.Driver.Exists(), person.Find<Health>()!.Dead()));
        Assert.InRange(person.Transform.Position.Y, -0.1f, 0.1f);
    }
}
