namespace Game.Tests.Vehicles;

public sealed class StreetFurnitureTests : GameTest
{
    [Theory]
    [InlineData("City/Props/Lamp", true)]
    [InlineData("City/Props/Bench", true)]
    [InlineData("City/Props/Bin", true)]
    [InlineData("Plants/Linden", true)]
    [InlineData("City/Props/Dumpster", false)]
    public void A_car_breaks_what_stands_by_the_road_and_drives_on(string prop, bool breaks)
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        World.Place(new SceneObject("Road")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(200, 2, 200) } },
        });
        Resources.Load<SceneObject>(prop)!.Instantiate(new(0.2f, 0, 6), Quaternion.Identity);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(0.2f);
        car.Find<Body>()!.Velocity = new(0, 0, 16);
        Run(1.2f);
        Assert.Equal(breaks, car.Transform.Position.Z > 6);
    }
}
