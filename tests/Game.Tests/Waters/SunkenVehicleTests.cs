/*
 * Lets vehicles drive, fall or stand in a sea and checks driver, sinking, fire and sound. PlaceSea
 * comes first in each test, then the vehicle is made at a chosen place and given time to notice
 * the water. The tests read the results from its components, and one also from the hero who had to
 * leave it.
 */
using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class SunkenVehicleTests : HeroTest
{
    [Theory]
    [InlineData("mech")]
    [InlineData("tank")]
    public void Whoever_takes_a_machine_into_the_sea_has_to_swim(string id)
    {
        PlaceSea();
        var hero = Meet();
        var machine = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(Vector3.Zero, Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Run(0.5f);
        VehicleDrivers.Of(hero, machine.type)!.RunDirectlySitting(machine);
        Run(0.5f);
        Hands.Hold(Key.W);
        // The machine starts at the origin, 10 before the water, and W drives it in. First the
        // driver's seat must become empty, then he must swim.
        RunUntil(() => !machine.Driver.Exists());
        RunUntil(Of<SwimController>(hero).Running);
        Assert.Equal(Vector3.One, hero.Transform.LocalScale);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("bus")]
    [InlineData("motorbike")]
    [InlineData("mech")]
    [InlineData("propellerPlane")]
    [InlineData("tank")]
    public void A_vehicle_that_falls_into_the_sea_comes_to_rest_on_its_bed(string id)
    {
        PlaceSea();
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new(0, 11, 30), Quaternion.Identity);
        Run(3);
        // It starts 1 above the surface at 10. Still above 3 after three seconds, it sinks slowly,
        // and 15 more bring its lowest point near the bed at 0.
        Assert.True(vehicle.Transform.Position.Y > 3, "It goes down like a stone.");
        Run(15);
        Assert.InRange(vehicle.Find<Collider>()!.Bounds.Min.Y, -0.5f, 1.5f);
    }

    [Theory]
    [InlineData("tank")]
    [InlineData("enemyTank")]
    public void No_engine_burns_under_water(string id)
    {
        PlaceSea();
        var tank = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new(0, 0.1f, 30), Quaternion.Identity);
        Run(1);
        var health = tank.Find<Health>()!;
        // Four fifths of the full health are taken, after a second in which the tank could notice
        // the water.
        health.ApplyDamage(health.maxHealth * 0.8f, DamageTypes.Shot, null);
        Run(2);
        Assert.False(tank.Find<VehicleExplosion>()!.IsInFire);
    }

    [Fact]
    public void A_car_that_comes_out_of_the_sea_without_a_driver_is_silent()
    {
        PlaceSea();
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 1, 30), Quaternion.Identity);
        Run(1);
        // Checked first, or the car that is dry later would prove nothing.
        Assert.True(car.Find<VehicleUnderwater>()!.IsUnderWater);
        car.Transform.Position = new(0, 0.1f, -30);
        Run(0.5f);
        Assert.False(car.Find<VehicleUnderwater>()!.IsUnderWater || car.Find<CarAudio>()!.Enabled);
    }

    /// <summary>
    /// Centred at height 5 and 10 high, the water reaches from 0 to 10, and from z 10 to 50. So z
    /// -30 is well outside.
    /// </summary>
    static void PlaceSea() => World.Place(new SceneObject("Sea")
    {
        Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(0, 5, 30) },
        Components = { new BoxCollider { isTrigger = true, size = new(80, 10, 40) }, new Water(), new WaterSplashesDetector() },
    });
}
