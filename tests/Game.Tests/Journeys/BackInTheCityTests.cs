namespace Game.Tests.Journeys;

public sealed class BackInTheCityTests : GameTest
{
    public BackInTheCityTests() => LoadQuietCity();

    static SceneObject Hero => World.FindByTag(Tags.Player)!;

    [Theory]
    [InlineData(SceneType.HairDressingMiniGame)]
    [InlineData(SceneType.LootScene)]
    public void Whoever_goes_on_from_the_menu_begins_at_his_usual_place_and_nobody_is_after_him(SceneType visited)
    {
        var start = Hero.Transform.Position;
        Hero.Transform.Position = start + new Vector3(20, 60, 0);
        VisitAndComeBack(visited);
        World.Find<CrimeManager>()!.SetCrime(400);

        World.Find<SceneLoadManager>()!.LoadMainMenu();
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.MenuScene);
        Run(0.5f);
        World.Find<SceneLoadManager>()!.LoadGame();
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.GameScene);
        Run(0.1f);

        Assert.InRange(Vector3.Distance(start, Hero.Transform.Position), 0, 1);
        Assert.Equal(0, World.Find<CrimeManager>()!.CriminalityValue);
    }

    [Fact]
    public void Whoever_goes_to_his_treasures_from_the_wheel_finds_his_car_beside_him_afterwards()
    {
        var place = Hero.Transform.Position + Hero.Transform.Forward * 5 + Vector3.UnitY * 0.3f;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle("sportsCar"))!;
        Run(1);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(1);

        VisitAndComeBack(SceneType.LootScene);
        Quieten();

        Assert.Contains(World.FindAll<VehicleComponents>(), static found => found.Settings?.ID == "sportsCar"
            && Vector3.Distance(found.Transform.Position, Hero.Transform.Position) < 8);
    }

    static void VisitAndComeBack(SceneType place)
    {
        Take(World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == place)!);
        Take(World.Find<MiniGameTriggerZoneManager>()!.GetPingPongExitZone()!);
    }

    static void Take(MiniGameTriggerZoneBase way)
    {
        var here = SceneLoader.ActiveScene.Name;
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name != here);
        Run(0.5f);
    }
}
