/*
 * Checks when a parked car appears at its place and when it goes again. The constructor sets up
 * ground, services and a hero at x 190; the place is at the origin, so the hero's x is his
 * distance from it. A test prepares its obstacles or arrival first, then calls Open to add the car
 * park, and moves the hero with HeroGoes to let time pass at a distance.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>One parking place and a hero who comes and goes.</summary>
public sealed class ParkingTests : GameTest
{
    readonly SceneObject hero;
    /// <summary>
    /// A box around the place, 0.8 m up; the bin of the obstacle test stands in its middle.
    /// </summary>
    readonly CarSpawnPoint place = new() { vehicleID = "saloon", bounds = new(new(0, 0.8f, 0), new(1, 0.5f, 2.5f)) };

    public ParkingTests()
    {
        hero = World.Place(new("Hero") { Tag = Tags.Player });
        World.Place(new("Ground") { Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -1, 0), size = new(900, 2, 60) } } });
        Place(new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] });
        World.Place(new("Services")
        {
            Components =
            {
                new SaveEntities(), new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
                new SmartPooler(), new PrefabsManager(), new VehiclePool(), new EnemyPooler(), new RoadsContainer(),
                new TrafficManager(), new VehicleSpawner { Enabled = false },
            },
        });
        ServiceLocator.GetPlayerModel().SetPlayer(hero);
        hero.Transform.Position = new(190, 0, 0);
    }

    /// <summary>
    /// Looked up anew at every use, so it is null again once the car has gone.
    /// </summary>
    static VehicleComponents? Car => World.Find<VehicleComponents>();

    [Fact]
    public void A_car_waits_while_the_hero_is_about_and_a_minute_longer()
    {
        Open();
        // At 205 m no car comes, at 190 m one does, so the limit lies between them.
        HeroGoes(205, 10);
        Assert.Null(Car);
        HeroGoes(190, 5);
        var car = Car;
        Assert.True(car.Exists());
        // The hero is away for 50 and then 55 seconds, more than a minute in all, but his return
        // in between starts the wait again. Only the further 12 seconds make it 67 at a stretch,
        // and the car goes.
        HeroGoes(400, 50);
        HeroGoes(190, 5);
        HeroGoes(400, 55);
        Assert.Same(car, Car);
        HeroGoes(400, 12);
        Assert.Null(Car);
    }

    [Theory]
    [InlineData(Layers.Impact)]
    [InlineData(Layers.Player)]
    public void Where_something_or_the_hero_stands_no_car_appears_until_it_is_gone(int layer)
    {
        var bin = World.Place(new("Bin") { Layer = layer,
            Components = { new BoxCollider { center = new(0, 0.8f, 0), size = Vector3.One } } });
        Open();
        HeroGoes(190, 5);
        Assert.Null(Car);
        bin.Destroy();
        HeroGoes(190, 5);
        Assert.Equal("saloon", Car!.Object.Name);
    }

    [Fact]
    public void Whoever_comes_out_of_a_door_finds_the_car_before_it_there_already()
    {
        // The eye at the door is turned by -90 degrees and so looks along -x, straight at the
        // place 10 m away.
        var door = new Vector3(10, 0, 0);
        World.Place(new("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = door + Vector3.UnitY, LocalRotation = Maths.Euler(0, -90) },
            Components = { new Camera() },
        });
        // The arrival has to be known before the city opens, for the hero is moved to the door as
        // it starts. After only 0.1 seconds the car must be there, where the other tests allow 5.
        PlayerSpawnPointManager.Instance.SetArrivalTeleportData(
            new TeleportData { from = new() { sceneType = SceneHelper.GetActiveSceneType(), position = door } }.WayBack());
        Open(new SceneObject("Arrivals") { Components = { new MiniGameTriggerZoneManager() } });
        Run(0.1f);
        Assert.Equal(door, hero.Transform.Position);
        Assert.True(Car.Exists());
    }

    [Fact]
    public void What_the_hero_has_won_or_bought_waits_for_him_although_it_drove_in_the_traffic_before()
    {
        var (spawner, template) = (World.Find<VehicleSpawner>()!, World.Find<PrefabsManager>()!.GetVehicle("saloon")!);
        var car = spawner.SpawnVehicle(Vector3.Zero, template)!;
        // The car enters the pool marked as traffic and comes out as the hero's. If the mark
        // stayed on it, it could be taken away when he is 400 m off.
        car.BelongsToTraffic = true;
        Assert.True(World.Find<VehiclePool>()!.TakeBack(car.Find<VehicleComponents>()!));
        Assert.Same(car, spawner.SpawnVehicle(Vector3.Zero, template));
        HeroGoes(400, 2);
        Assert.True(car.ActiveInHierarchy);
    }

    void Open(params SceneObject[] others) => World.Place(new("City")
    {
        Children =
        {
            new SceneObject("Car park")
            {
                Components = { new EmptyCarSpawner() }, Children = { new SceneObject("Place") { Components = { place } } }
            },
            others,
        },
    });

    /// <summary>
    /// Moves the hero at once, without a way between, and then lets the seconds pass there.
    /// </summary>
    void HeroGoes(float x, float seconds)
    {
        hero.Transform.Position = new(x, 0, 0);
        Run(seconds);
    }
}
