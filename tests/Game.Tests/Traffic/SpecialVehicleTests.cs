/*
 * Checks when a special vehicle appears at its spawn point and when it is taken away. The
 * constructor sets up the settings, the save and the player model before it activates the point
 * for the gyroboard. The point stays at the origin, so the x to which a test sends the hero is his
 * distance from it.
 */
namespace Game.Tests.Traffic;

public sealed class SpecialVehicleTests : GameTest
{
    readonly SceneObject hero;
    readonly SpecialVehicleSpawnPoint point = new();

    public SpecialVehicleTests()
    {
        hero = World.Place(new("Hero") { Tag = Tags.Player });
        Place(new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] });
        Place(new SaveEntities());
        Place(new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! });
        Place(new PrefabsManager());
        ServiceLocator.GetPlayerModel().SetPlayer(hero);
        Place(point);
        point.Activate(SettingsManager.VehicleSettings.GetSettings("gyroboard")!);
    }

    /// <summary>
    /// Looked up afresh at each use, since the vehicle comes and goes; the name is that of the
    /// settings activated above.
    /// </summary>
    static SceneObject? Vehicle => World.FindByName("gyroboard");

    [Fact]
    public void It_waits_for_whoever_comes_near_and_again_when_he_has_been_away()
    {
        // At 260 m nothing comes yet, at 240 it is there, and at 301 it is gone again.
        HeroGoesTo(260);
        Assert.Null(Vehicle);
        HeroGoesTo(240);
        Assert.True(Vehicle.Exists());
        HeroGoesTo(301);
        Assert.False(Vehicle.Exists());
        HeroGoesTo(100);
        Assert.True(Vehicle.Exists());
    }

    [Fact]
    public void Once_it_was_driven_away_its_place_is_free_for_another()
    {
        HeroGoesTo(100);
        Vehicle!.Transform.Position = new(0, 0, 40);
        HeroGoesTo(400);

        // Both must hold: the vehicle is gone, and the point is no longer taken.
        Assert.False(Vehicle.Exists() || point.Activated);
    }

    [Fact]
    public void It_does_not_come_down_in_the_car_that_somebody_has_left_there()
    {
        var car = World.Place(new("Car") { Layer = Layers.Impact,
            Components = { new BoxCollider { center = new(2, 0.8f, 0), size = new(2, 1.5f, 4) } } });
        HeroGoesTo(100);
        Assert.Null(Vehicle);
        car.Destroy();
        // He stands there already; the call only gives the point two more seconds to try again.
        HeroGoesTo(100);
        Assert.True(Vehicle.Exists());
    }

    [Fact]
    public void Whoever_wakes_up_close_by_finds_it_there_already()
    {
        Place(new Journey());
        Place(new SpecialVehicleSpawner { points = [point] });
        HeroGoesTo(400);
        hero.Transform.Position = new(15, 0, 0);
        // A single step must do, so HeroGoesTo with its two seconds would prove nothing here.
        Loop.Frame(Time.PhysicsStep);
        Assert.True(Vehicle.Exists());
    }

    void HeroGoesTo(float x)
    {
        hero.Transform.Position = new(x, 0, 0);
        Run(2);
        Assert.Empty(Log.Errors);
    }
}
