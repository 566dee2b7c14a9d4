/*
 * Drops a car with the hero in it to 25 below zero and checks that he comes back to street level
 * without the car.
 */
namespace Game.Tests.City;

public sealed class BelowTheCityTests : GameTest
{
    [Fact]
    public void Whoever_falls_through_the_ground_in_his_car_stands_in_the_city_again_without_it()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        var place = hero.Transform.Position + hero.Transform.Forward * 8 + Vector3.UnitY * 0.3f;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle("sportsCar"))!;
        Run(1);
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.5f);

        car.Transform.Position = place with { Y = -25 };
        // Sitting in the car gives him a parent, so having none means that he is out.
        RunUntil(() => !hero.Parent.Exists());
        Run(0.2f);
        Assert.InRange(hero.Transform.Position.Y, -0.1f, 1);
    }
}
