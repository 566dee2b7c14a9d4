namespace Game.Tests.Player;

public sealed class OddlyParkedCarTests : HeroTest
{
    /// <summary>The door is up in the air, or below it.</summary>
    [Theory]
    [InlineData("saloon", -90)]
    [InlineData("van", -90)]
    [InlineData("van", 90)]
    public void Nobody_runs_on_the_spot_against_a_car_that_lies_on_its_side(string id, float roll)
    {
        var hero = Arrive(default);
        Put(id, new(0, 1.2f, 4), roll);
        Press(Key.E);
        Run(1);
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
    }

    static SceneObject Arrive(Vector3 at)
    {
        InputMap.Buttons["Vehicle"] = [Key.E];
        World.Place(new SceneObject("Street")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -0.49f, 0), size = new(60, 1, 60) }, new NavigationSurface() },
        });
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        return Meet(at);
    }

    static VehicleComponents Put(string id, Vector3 at, float roll)
    {
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at, Maths.Euler(0, 0, roll));
        Run(2);
        return car.Find<VehicleComponents>()!;
    }
}
