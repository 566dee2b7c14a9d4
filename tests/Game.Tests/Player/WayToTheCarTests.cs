namespace Game.Tests.Player;

public sealed class WayToTheCarTests : HeroTest
{
    readonly SceneObject hero;
    readonly SceneObject car;

    public WayToTheCarTests()
    {
        InputMap.Buttons["Vehicle"] = [Key.E];
        World.Place(new SceneObject("Street")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -0.49f, 0), size = new(60, 1, 60) }, new NavigationSurface() },
        });
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.05f, 6), Maths.Euler(0, 90));
        hero = Meet();
        Run(0.5f);
    }

    [Fact]
    public void One_press_from_afar_and_he_walks_there_and_gets_in()
    {
        var hub = car.Find<VehicleComponents>()!;
        Press(Key.E);
        Assert.True(Of<PlayerNavigator>(hero).Navigating);
        Until(() => hub.Driver == hero.Transform, 20);
    }

    [Fact]
    public void He_changes_his_mind_when_the_player_does()
    {
        Press(Key.E);
        Hands.Hold(Key.S);
        Run(0.3f);
        Assert.True(Of<PlayerNavigator>(hero).Navigating);
        Run(0.4f);
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
        Run(1);
        Assert.True(hero.Transform.Position.Z < -1);
    }

    [Fact]
    public void Nobody_runs_after_a_car_that_has_driven_away()
    {
        Press(Key.E);
        Run(0.5f);
        car.Transform.Position += new Vector3(28, 0, 0);
        Run(0.2f);
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
    }
}
