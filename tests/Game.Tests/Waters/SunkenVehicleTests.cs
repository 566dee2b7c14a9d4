using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class SunkenVehicleTests : HeroTest
{
    [Fact]
    public void Whoever_walks_a_mech_into_the_sea_has_to_swim()
    {
        PlaceSea();
        var hero = Meet();
        var mech = Resources.Load<SceneObject>("Vehicles/mech")!.Instantiate(Vector3.Zero, Quaternion.Identity);
        Run(0.5f);
        Of<MechDriver>(hero).RunDirectlySitting(mech.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => !mech.Find<MechManager>()!.IsActive);
        RunUntil(Of<SwimController>(hero).Running);
        Assert.Equal(Vector3.One, hero.Transform.LocalScale);
    }

    [Fact]
    public void A_car_that_comes_out_of_the_sea_without_a_driver_is_silent()
    {
        PlaceSea();
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 1, 30), Quaternion.Identity);
        Run(1);
        Assert.True(car.Find<VehicleUnderwater>()!.IsUnderWater);
        car.Transform.Position = new(0, 0.1f, -30);
        Run(0.5f);
        Assert.False(car.Find<VehicleUnderwater>()!.IsUnderWater || car.Find<CarAudio>()!.Enabled);
    }

    static void PlaceSea() => World.Place(new SceneObject("Sea")
    {
        Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(0, 5, 30) },
        Components = { new BoxCollider { isTrigger = true, size = new(80, 10, 40) }, new Water(), new WaterSplashesDetector() },
    });
}
