namespace Game.Tests.Vehicles;

public sealed class StreetFurnitureTests : GameTest
{
    public StreetFurnitureTests()
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        World.Place(new SceneObject("Road")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(200, 2, 200) } },
        });
    }

    [Theory]
    [InlineData("City/Props/Lamp", true)]
    [InlineData("City/Props/Bench", true)]
    [InlineData("City/Props/Bin", true)]
    [InlineData("Plants/Linden", true)]
    [InlineData("City/Props/PosterColumn", true)]
    [InlineData("City/Props/LuggageCarts", true)]
    [InlineData("City/Props/Recycling", true)]
    [InlineData("Things/Dumpster", false)]
    public void A_car_breaks_what_stands_by_the_road_and_drives_on(string prop, bool breaks)
    {
        Resources.Load<SceneObject>(prop)!.Instantiate(new(0.2f, 0, 6), Quaternion.Identity);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(0.2f);
        car.Find<Body>()!.Velocity = new(0, 0, 16);
        Run(1.2f);
        Assert.Equal(breaks, car.Transform.Position.Z > 6);
    }

    [Theory]
    [InlineData("saloon", "City/Props/Lamp")]
    [InlineData("bus", "Plants/Linden")]
    public void Whoever_stands_before_it_and_keeps_his_foot_down_gets_through(string id, string prop)
    {
        var hands = new ScriptedInput();
        Input.Source = hands;
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Resources.Load<SceneObject>(prop)!.Instantiate(new(0.2f, 0, car.Find<BoxCollider>()!.Bounds.Max.Z + 0.35f), Quaternion.Identity);
        car.Find<VehicleComponents>()!.Driver = car.Transform;
        Run(0.2f);
        car.Find<VehicleModesHandler>()!.SetMode(VehicleMode.Player);
        hands.Hold(Key.W);
        Run(5);
        Assert.InRange(car.Transform.Position.Z, 8, 100);
    }

    [Fact]
    public void A_fallen_lamp_that_is_wedged_before_two_posts_holds_no_car_at_full_throttle()
    {
        foreach (var side in (float[])[-1.7f, 1.7f])
            Resources.Load<SceneObject>("City/Props/Floodlight")!.Instantiate(new(side, 0, 5), Quaternion.Identity);
        var lamp = Resources.Load<SceneObject>("City/Props/Lamp")!.Instantiate(new(-2.8f, 0.8f, 4.5f), Maths.Euler(0, 0, -90));
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 1.6f), Quaternion.Identity);
        car.Find<Body>()!.Velocity = new(0, 0, 8);
        lamp.Find<BreakableItem>()!.DynamicState(Vector3.UnitZ, 1000);
        for (var step = 0; step < 200; step++)
        {
            car.Find<CarController>()!.Move(0, 1, 0, 0);
            Run(Time.PhysicsStep);
        }
        Assert.InRange(car.Transform.Position.Z, 8, 60);
    }

}
