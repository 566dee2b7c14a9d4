/*
 * Checks what outlasts a trip through a door, which loads the city anew: the player's vehicle with
 * its place, dents and health, his wanted level, his vest, his dog and his music. Most tests put a
 * vehicle somewhere, let the hero drive it, note where it stood, go through a door and back with
 * Take or LookAtTreasures, and then search the new city. Objects found before a trip belong to the
 * city that was left, so only noted values may be compared afterwards, and vehicles have to be
 * looked up again.
 */
using App.AI;
using App.Spawn;

namespace Game.Tests.Journeys;

public sealed class LeftAtTheDoorTests : GameTest
{
    const float Crime = 400;

    static ImpactDeformable BodyOf(VehicleComponents car) => car.Find<Deformation>()!.body!;

    [Fact]
    public void Whoever_comes_out_again_finds_his_car_with_its_dents_and_is_wanted_as_before()
    {
        LoadQuietCity();
        var (hero, door) = (World.FindByTag(Tags.Player)!, WayTo(SceneType.HairDressingMiniGame));
        hero.Transform.Position = door.GetArrivalPosition();
        // Nine metres out from the door and a little above the ground, from where the car settles
        // during the next second.
        var place = door.Transform.Position + door.Transform.Forward * 9 + Vector3.UnitY * 0.3f;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle("saloon"))!
            .Find<VehicleComponents>()!;
        Run(1);
        // The hero has to have driven the car for it to count as his; merely standing near the
        // door, it would be anybody's.
        hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        hero.Find<CarDriver>()!.Stop();
        RunUntil(() => !car.Driver.Exists());
        // Getting out has left him beside the car, so he is put back to the door.
        hero.Transform.Position = door.GetArrivalPosition();
        // Pushes the nose in: the blow lands 2 m ahead of the car's middle, 0.7 m up, and points
        // backwards by 0.25 m.
        BodyOf(car).Deform(car.Transform.Position + car.Transform.Forward * 2 + Vector3.UnitY * 0.7f, car.Transform.Forward * -0.25f);
        Run(0.5f);
        car.health!.ApplyDamage(car.health.MaxHealth * 0.2f, DamageTypes.Punch, null);
        World.Find<CrimeManager>()!.SetCrime(Crime);
        // Noted after the dent and the blow but before the trip, since the car itself doesn't live
        // through the change of scene.
        var (stood, bend, health) = (car.Transform.Position, BodyOf(car).StructuralDamage, car.health.GetCurrentHealth());
        Assert.True(bend > 0);

        Take(door, SceneNames.HairdressingSaloonScene);
        Take(WayTo(SceneType.Game), SceneNames.GameScene);
        Quieten();

        // Found by its place alone, half a metre at most from where it stood; kind, dents and
        // health are compared after that.
        var found = World.FindAll<VehicleComponents>().Find(one => Vector3.Distance(one.Transform.Position, stood) < 0.5f)!;
        Assert.Equal("saloon", found.Settings!.ID);
        // Tuples compare their floats exactly, so neither dents nor health may change even
        // slightly on the way.
        Assert.Equal((bend, health), (BodyOf(found).StructuralDamage, found.health!.GetCurrentHealth()));
        // The wanted level may cool by up to 20 during the trip, but it must not rise.
        Assert.InRange(World.Find<CrimeManager>()!.CriminalityValue, Crime - 20, Crime);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData("trickboard")]
    [InlineData("tank")]
    [InlineData("rollerMech")]
    [InlineData("helicopter")]
    [InlineData("propellerPlane")]
    public void Whoever_comes_out_of_a_door_finds_the_board_or_the_machine_that_he_came_on(string id)
    {
        LoadQuietCity();
        var door = WayTo(SceneType.HairDressingMiniGame);
        var place = door.Transform.Position + door.Transform.Forward * 9 + Vector3.UnitY * 0.3f;
        var ride = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle(id))!
            .Find<VehicleComponents>()!;
        GetInAndOut(ride);

        Take(door, SceneNames.HairdressingSaloonScene);
        Take(WayTo(SceneType.Game), SceneNames.GameScene);
        Run(0.5f);

        // Kind and place have to fit together, so another vehicle of the same kind elsewhere in
        // the city doesn't count.
        Assert.Contains(World.FindAll<VehicleComponents>(),
            found => found.Settings?.ID == id && Vector3.Distance(found.Transform.Position, place) < 5);
    }

    [Theory]
    [InlineData("saloon", 36)]
    [InlineData("helicopter", 55)]
    public void Whoever_comes_out_of_a_door_finds_what_he_left_within_sight_and_stands_at_the_door(string id, float away)
    {
        LoadQuietCity();
        var door = WayTo(SceneType.CasinoMiniGame);
        var place = door.Transform.Position + door.Transform.Forward * away + Vector3.UnitY * 0.3f;
        var ride = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle(id))!
            .Find<VehicleComponents>()!;
        GetInAndOut(ride);
        // The hero goes back to the door while his vehicle stays far off. The other tests leave it
        // 9 m away, this one 36 or 55.
        var hero = World.FindByTag(Tags.Player)!.Transform;
        hero.Position = door.GetArrivalPosition();
        Run(0.5f);
        var stood = ride.Transform.Position;

        Take(door, SceneNames.Casino);
        Take(WayTo(SceneType.Game), SceneNames.GameScene);
        Run(1);

        Assert.Contains(World.FindAll<VehicleComponents>(),
            found => found.Settings?.ID == id && Vector3.Distance(found.Transform.Position, stood) < 2);
        // Tells the door from the vehicle: with the saloon at 36 m he has to be 26 to 41 m from
        // it. Had he been set down beside it, the distance would be close to 0.
        Assert.InRange(Vector3.Distance(World.FindByTag(Tags.Player)!.Transform.Position, stood), away - 10, away + 5);
    }

    /// <summary>The city would park another one at its place.</summary>
    [Fact]
    public void Whoever_has_moved_a_tank_of_the_city_a_little_finds_it_there_and_no_second_one()
    {
        LoadQuietCity();
        var place = World.Find<FindTank>()!.Transform.Position;
        // The tank isn't there from the start; the hero waits 12 m from its place until it turns
        // up.
        World.FindByTag(Tags.Player)!.Transform.Position = place + new Vector3(0, 0.3f, 12);
        RunUntil(() => TanksAt(place).Any());
        var tank = TanksAt(place).Single();
        // Ten metres is far enough to leave the parking place free, yet within the 20 m that
        // TanksAt searches. So the moved tank and a second one at the old place would both be
        // counted, and Assert.Single would fail.
        tank.Transform.Position += tank.Transform.Forward * 10;
        GetInAndOut(tank);
        // Noted after the ride, which may have shifted the tank a little further.
        var stood = tank.Transform.Position;

        LookAtTreasures();
        Run(2);

        Assert.InRange(Vector3.Distance(Assert.Single(TanksAt(place)).Transform.Position, stood), 0, 1);

        static IEnumerable<VehicleComponents> TanksAt(Vector3 place) => World.FindAll<VehicleComponents>().Where(
            one => one.type == VehicleType.Tank && Vector3.Distance(one.Transform.Position, place) < 20);
    }

    /// <summary>One would stand in the other, and neither would fly straight.</summary>
    [Fact]
    public void Whoever_looks_at_his_treasures_from_the_seat_of_an_aeroplane_of_the_dock_finds_one_of_it_afterwards()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        hero.Transform.Position = World.Find<AirplaneSpawner>()!.Transform.Position + new Vector3(0, 0.3f, -2);
        Run(0.5f);
        var plane = World.FindAll<AirplaneController>().MinBy(one => Vector3.Distance(one.Transform.Position, hero.Transform.Position))!;
        // Noted before he takes the seat, so it is the plane's own place at the dock.
        var stand = plane.Transform.Position;
        VehicleDrivers.Of(hero.Transform, VehicleType.Airplane)!.RunDirectlySitting(plane.Find<VehicleComponents>()!);
        Run(1);

        LookAtTreasures();
        Run(1);

        // Exactly one within 6 m: none means that his plane was lost, two that the dock has added
        // its own to it.
        var left = Assert.Single(World.FindAll<AirplaneController>(), one => Vector3.Distance(one.Transform.Position, stand) < 6);
        Assert.Equal(stand.Y, left.Transform.Position.Y, 0.3f);
    }

    /// <summary>The city is a new one then: all of it stands again, and everybody is at his place.</summary>
    [Theory]
    [InlineData("Hydrant")]
    [InlineData("Dumpster")]
    [InlineData("Nora")]
    public void Whoever_has_parked_where_somebody_or_something_stood_finds_his_car_as_he_left_it(string name)
    {
        SceneLoader.Load(SceneNames.GameScene);
        var gone = World.FindByName(name)!;
        Quieten();
        // Clears the spot for the car. The city that is loaded after the trip has this person or
        // thing again, at the very place where the car now stands.
        gone.Active = false;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(gone.Transform.Position with { Y = 0.2f },
            World.Find<PrefabsManager>()!.GetVehicle("saloon"))!;
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(1);
        var stood = car.Transform.Position;

        LookAtTreasures();
        Run(2);

        var found = World.FindAll<VehicleComponents>().MinBy(one => Vector3.Distance(one.Transform.Position, stood))!.Transform;
        Assert.InRange(Vector3.Distance(found.Position, stood), 0, 0.1f);
        // The height of the car's up vector is the cosine of its tilt: 0.98 allows about 11
        // degrees, so a car that leans on a hydrant fails.
        Assert.InRange(found.Up.Y, 0.98f, 1.01f);
        // The car may not be saved at the cost of people: nobody who comes round may end up inside
        // a vehicle.
        Assert.DoesNotContain(World.FindAll<ComesRound>(), static one => PhysicsUtils.IsInVehicle(one.Transform.Position));
    }

    [Theory]
    [InlineData(477, 703)]
    [InlineData(264, 127)]
    public void Whoever_has_looked_at_his_treasures_in_flight_finds_his_aeroplane_on_its_wheels_below_or_on_the_shore(float x, float z)
    {
        LoadQuietCity();
        var plane = World.Find<VehicleSpawner>()!.SpawnVehicle(new(x, 35, z), World.Find<PrefabsManager>()!.GetVehicle("propellerPlane"))!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!.Transform, VehicleType.Airplane)!
            .RunDirectlySitting(plane.Find<VehicleComponents>()!);
        // So short that the plane, set 35 m up, is still in the air when he leaves.
        Run(0.1f);

        LookAtTreasures();

        RunUntil(static () => World.FindAll<VehicleComponents>().Exists(static one => one.IsStolen), 1);
        // In the new city the mark of a stolen vehicle tells his plane from the others, as its
        // place has changed.
        var found = World.FindAll<VehicleComponents>().Find(static one => one.IsStolen)!.Transform;
        // Looks after every step for two seconds, not just at the end, so a plane that drops,
        // bounces or sinks at some moment is noticed.
        for (var time = 0f; time < 2; time += Picture)
        {
            Assert.InRange(found.Position.Y, 0.7f, 1.8f);
            Run(Picture);
        }
    }

    [Fact]
    public void Whoever_has_looked_at_his_treasures_in_flight_finds_his_helicopter_on_its_skids()
    {
        LoadQuietCity();
        var helicopter = World.Find<VehicleSpawner>()!.SpawnVehicle(new(477, 35, 703),
            World.Find<PrefabsManager>()!.GetVehicle("helicopter"))!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!.Transform, VehicleType.Helicopter)!
            .RunDirectlySitting(helicopter.Find<VehicleComponents>()!);
        Run(0.1f);

        LookAtTreasures();
        Run(1);

        var place = World.FindAll<VehicleComponents>().Find(static one => one.IsStolen)!.Transform.Position;
        // The ray starts 1 m above the helicopter's origin and is 3 m long, so it finds ground
        // down to 2 m below it.
        Assert.True(PhysicsQuery.Ray(place + Vector3.UnitY, -Vector3.UnitY, out var ground, 3, Layers.Mask(Layers.Ground, Layers.Climbable),
            Triggers.Ignore));
        Assert.Equal(ground.Point.Y, place.Y, 0.05f);
    }

    [Fact]
    public void Whoever_goes_to_his_treasures_with_the_radio_on_hears_his_own_music_there()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        hero.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/saloon")!
            .Instantiate(hero.Transform.Position + hero.Transform.Forward * 4, hero.Transform.Rotation).Find<VehicleComponents>()!);
        World.Find<RadioPlayer>()!.StarRadio(0, randomStation: true);
        // The radio has to be heard before he leaves, or the trip would not show that his own
        // music takes over from it.
        RunUntil(static () => World.Find<RadioPlayer>()!.Find<AudioSource>()!.IsPlaying);
        Take(WayTo(SceneType.LootScene), SceneNames.LootScene);
        RunUntil(static () => World.Find<MusicPlayer>()!.IsHeard, 3);
    }

    [Fact]
    public void Whoever_is_through_a_door_keeps_his_vest_whole()
    {
        LoadQuietCity();
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.armor = 1;
        save.Save();
        // Enter without waiting, unlike Take: no frame runs before the shot, so it hits him while
        // the change of scene is under way.
        WayTo(SceneType.LootScene).Enter(World.Find<SceneLoadManager>()!);
        ServiceLocator.GetPlayerModel().Health!.ApplyDamage(30, DamageTypes.Shot, null);
        Assert.Equal(1, save.armor);
    }

    [Fact]
    public void Nothing_hurts_the_dog_of_whoever_is_through_a_door()
    {
        LoadQuietCity(withDog: true);
        var dog = World.Find<DogManager>()!.Dogs[0];
        WayTo(SceneType.LootScene).Enter(World.Find<SceneLoadManager>()!);
        // The same moment as with the vest: the shot falls between the door and the new scene.
        dog.Health!.ApplyDamage(1e4f, DamageTypes.Shot, null);
        Assert.True(dog.IsAlive);
    }

    /// <summary>
    /// Makes a vehicle one that the hero has used. It returns only when nobody is in the driver's
    /// seat, so a place noted afterwards is where he left it.
    /// </summary>
    static void GetInAndOut(VehicleComponents vehicle)
    {
        var driver = VehicleDrivers.Of(World.FindByTag(Tags.Player)!.Transform, vehicle.type)!;
        driver.RunDirectlySitting(vehicle);
        Run(0.5f);
        // A helicopter has to come to rest first.
        RunUntil(() =>
        {
            driver.Stop();
            return !vehicle.Driver.Exists();
        });
    }

    /// <summary>
    /// To the loot room and back. It has to start in the city and ends in a newly loaded one, in
    /// which everything must be looked up again.
    /// </summary>
    static void LookAtTreasures()
    {
        Take(WayTo(SceneType.LootScene), SceneNames.LootScene);
        Take(World.Find<MiniGameTriggerZoneManager>()!.GetPingPongExitZone()!, SceneNames.GameScene);
    }

    /// <summary>
    /// Searches the scene that is active now, so it has to be called anew after each trip. It takes
    /// the first way to that goal.
    /// </summary>
    static MiniGameTriggerZoneBase WayTo(SceneType goal) =>
        World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == goal)!;

    /// <summary>
    /// Enter merely begins the change, so this waits for the goal to become the active scene and
    /// then gives it a tenth of a second to start up.
    /// </summary>
    static void Take(MiniGameTriggerZoneBase way, string goal)
    {
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name == goal);
        Run(0.1f);
    }
}
