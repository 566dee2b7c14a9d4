using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class SunkenVehicleTests : HeroTest
{
    [Fact]
    public void Whoever_walks_a_mech_into_the_sea_has_to_swim()
    {
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(0, 5, 30) },
            Components = { new BoxCollider { isTrigger = true, size = new(80, 10, 40) }, new Water(), new WaterSplashesDetector() },
        });
        var hero = Meet();
        var mech = Resources.Load<SceneObject>("Vehicles/mech")!.Instantiate(Vector3.Zero, Quaternion.Identity);
        Run(0.5f);
        Of<MechDriver>(hero).RunDirectlySitting(mech.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        Until(() => !mech.Find<MechManager>()!.IsActive);
        Until(Of<SwimController>(hero).Running);
        Assert.Equal(Vector3.One, hero.Transform.LocalScale);
    }
}
