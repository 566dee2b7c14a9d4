/*
 * Sends the hero from the city into another scene and back, and checks what he finds: his place,
 * his view, his vehicle, his garage and his errand. VisitAndComeBack does the trip with two calls
 * of Take, one through the door that leads to the wanted scene and one through the exit that the
 * zone manager names. Each waits until another scene is active. Objects found before the trip
 * belong to the scene that was left, so hero, garage and vehicles are looked up again afterwards.
 */
using App.Garages;
using App.GUI.HUD;

namespace Game.Tests.Journeys;

public sealed class BackInTheCityTests : GameTest
{
    public BackInTheCityTests() => LoadQuietCity();

    /// <summary>
    /// Looked up at each use, so it gives the hero of the scene that is active now and not one from
    /// before a trip.
    /// </summary>
    static SceneObject Hero => World.FindByTag(Tags.Player)!;

    [Theory]
    [InlineData(SceneType.HairDressingMiniGame)]
    [InlineData(SceneType.LootScene)]
    public void Whoever_goes_on_from_the_menu_begins_at_his_usual_place_and_nobody_is_after_him(SceneType visited)
    {
        var start = Hero.Transform.Position;
        // Moved well away from the start and 60 metres up, so that the check at the end cannot
        // pass merely because he never left his place.
        Hero.Transform.Position = start + new Vector3(20, 60, 0);
        VisitAndComeBack(visited);
        // Set after the visit and right before the menu, so that it must be the way through the
        // menu that clears it.
        Want(stars: 2);

        World.Find<SceneLoadManager>()!.LoadMainMenu();
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.MenuScene);
        Run(0.5f);
        World.Find<SceneLoadManager>()!.LoadGame();
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.GameScene);
        Run(0.1f);

        Assert.InRange(Vector3.Distance(start, Hero.Transform.Position), 0, 1);
        Assert.Equal(0, World.Find<CrimeManager>()!.CriminalityValue);
    }

    [Theory]
    [InlineData(SceneType.PrisonFightClub)]
    [InlineData(SceneType.LootScene, 130)]
    public void Whoever_comes_out_of_a_door_looks_away_from_it_and_back_from_his_treasures_where_he_looked(SceneType visited, float yaw = 0)
    {
        var door = World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == visited)!;
        Hero.Transform.Rotation = Maths.Euler(0, yaw);
        // A door turns him to its own forward direction, whatever he looked at before. The
        // treasures keep his own, which is why that case starts with a yaw of 130.
        var ahead = visited == SceneType.LootScene ? Hero.Transform.Forward : door.Transform.Forward;

        VisitAndComeBack(visited);

        // A dot product of 0.99 allows about 8 degrees between the two directions.
        Assert.InRange(Vector3.Dot(ahead, Hero.Transform.Forward), 0.99f, 1.01f);
        // The camera looks down at an angle, so its direction is flattened and brought back to
        // length one before it is compared.
        Assert.InRange(Vector3.Dot(ahead, Maths.SafeNormalize(Maths.Flat(Camera.Main!.Transform.Forward))), 0.99f, 1.01f);
    }

    /// <summary>Also one from the garage that he has just left, and a helicopter that he would fall out of.</summary>
    [Theory]
    [InlineData("sportsCar", 0)]
    [InlineData("saloon", 0, true)]
    [InlineData("motorbike", 0)]
    [InlineData("tank", 0)]
    [InlineData("helicopter", 40)]
    public void Whoever_goes_to_his_treasures_from_the_wheel_finds_his_vehicle_beside_him_afterwards(
        string id, float height, bool isOnErrand = false)
    {
        var garage = World.FindAll<GarageManager>().Find(static garage => garage.garageNum == 0)!.Transform;
        // Minus Z leads out of the garage, so this is 14 metres before it, with the helicopter 40
        // metres higher than the others.
        var place = garage.TransformPoint(new(0, 0.3f + height, -14));
        var vehicle = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle(id))!
            .Find<VehicleComponents>()!;
        // The hero has a driver component for each type of vehicle, and only the matching one can
        // take this wheel.
        Hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.type)!.RunDirectlySitting(vehicle);
        Run(1);
        if (isOnErrand)
        {
            // Leaves a quest under way with its current objective finished, to see that the car
            // comes back in that state too.
            World.Find<QuestManager>()!.StartQuest("insurance");
            World.Find<QuestManager>()!.CurrentQuest!.CurrentObjective!.Finish();
            World.Find<ViewsManager>()!.ShowLastGameplayView();
        }

        VisitAndComeBack(SceneType.LootScene);
        Quieten();
        Run(2);

        // The old reference is of no use after the trip, so the vehicle is known by its ID and by
        // standing within 8 metres of him.
        var found = World.FindAll<VehicleComponents>().Find(found => found.Settings?.ID == id
            && Vector3.Distance(found.Transform.Position, Hero.Transform.Position) < 8);
        Assert.True(found.Exists() && !found.health!.Dead());
        // Below 2 metres he is on the ground, even after the helicopter at 40. An Up.Y above 0.9
        // means that the vehicle leans less than about 26 degrees.
        Assert.True(Hero.Transform.Position.Y < 2 && found.Transform.Up.Y > 0.9f);
    }

    /// <summary>It rolls on behind the loading screen, out of the garage or into it.</summary>
    [Theory]
    [InlineData(0.5f, 7)]
    [InlineData(6, -7)]
    public void Whoever_goes_to_his_treasures_while_he_drives_through_the_door_of_a_garage_has_his_car_once_afterwards(
        float outside, float speed)
    {
        var garage = Garage();
        garage.StartDeposit();
        Run(3);
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(
            garage.Transform.TransformPoint(new(0, 0.3f, -outside)), World.Find<PrefabsManager>()!.GetVehicle("saloon"))!;
        // Turned so that its nose points out of the garage. A speed of 7 from half a metre outside
        // takes it away, and minus 7 from 6 metres rolls it in backwards.
        car.Transform.Rotation = garage.Transform.Rotation * Maths.Euler(0, 180);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.5f);
        car.Find<Body>()!.Velocity = car.Transform.Forward * speed;

        VisitAndComeBack(SceneType.LootScene);

        garage = Garage();
        // The car is either stored or stands within 12 metres. A sum of 0 would mean that it is
        // lost, and 2 that it was both stored and put back on the street.
        Assert.Equal(1, garage.StoredVehicles.Count + World.FindAll<VehicleComponents>().Count(
            one => one.Settings?.ID == "saloon" && Vector3.Distance(one.Transform.Position, garage.Transform.Position) < 12));

        static GarageManager Garage() => World.FindAll<GarageManager>().Find(static garage => garage.garageNum == 0)!;
    }

    /// <summary>The driver's door of a bus may be at a wall, or far out on the roadway.</summary>
    [Theory]
    [InlineData("saloon", 0, 2.6f, 90)]
    [InlineData("bus", -1.2f, 4.7f, 4)]
    public void Whoever_has_parked_right_before_a_door_comes_out_beside_his_car(string id, float aside, float ahead, float yaw)
    {
        var door = World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == SceneType.HairDressingMiniGame)!;
        // Place is given in the door's own directions: the saloon stands 2.6 metres ahead and
        // across, the bus 4.7 ahead, 1.2 to the side and nearly in line with the door.
        var (exit, place) = (door.GetArrivalPosition(), door.Transform.TransformPoint(new(aside, 0.3f, ahead)));
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle(id))!
            .Find<VehicleComponents>()!;
        car.Transform.Rotation = door.Transform.Rotation * Maths.Euler(0, yaw);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(1);
        // He gets out in the usual way, and only when the seat is empty is he set at the door, so
        // that he goes in on foot.
        Hero.Find<CarDriver>()!.Stop();
        RunUntil(() => !car.Driver.Exists());
        Hero.Transform.Position = door.Transform.Position;
        Run(0.5f);

        VisitAndComeBack(SceneType.HairDressingMiniGame);

        var parked = World.FindAll<VehicleComponents>().MinBy(one => Vector3.Distance(one.Transform.Position, place))!.Transform;
        // Measured across the car, on either side: under 0.9 metres he would be stuck in it, over
        // 3 he would not be beside it.
        Assert.InRange(MathF.Abs(parked.InverseTransformPoint(Hero.Transform.Position).X), 0.9f, 3);
        Assert.InRange(Vector3.Distance(exit, Hero.Transform.Position), 0, 3);
    }

    [Fact]
    public void Whoever_has_left_an_errand_for_his_treasures_reads_where_the_story_goes_on()
    {
        // The finished quest is saved before the trip, since the city is loaded anew on the way
        // back.
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.finishedQuests.Add("runawayPages");
        save.Save();
        World.Find<QuestManager>()!.StartQuest("insurance");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        VisitAndComeBack(SceneType.LootScene);
        // The text on the screen may not exist yet just after loading, hence OrNull and up to 15
        // seconds of patience.
        RunUntil(static () => World.Find<HUDStaticText>().OrNull()?.text.text == World.Find<StoryGuide>()!.Words, 15);
    }

    static void VisitAndComeBack(SceneType place)
    {
        Take(World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == place)!);
        // The way back is asked for only after the first trip, because it depends on where he came
        // from.
        Take(World.Find<MiniGameTriggerZoneManager>()!.GetPingPongExitZone()!);
    }

    static void Take(MiniGameTriggerZoneBase way)
    {
        // Kept before entering, as the wait compares against it. It ends only if the two scenes
        // have different names.
        var here = SceneLoader.ActiveScene.Name;
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name != here);
        Run(0.5f);
    }
}
