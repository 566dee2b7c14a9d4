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
        var place = door.Transform.Position + door.Transform.Forward * 9 + Vector3.UnitY * 0.3f;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle("saloon"))!
            .Find<VehicleComponents>()!;
        Run(1);
        hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        hero.Find<CarDriver>()!.Stop();
        RunUntil(() => !car.Driver.Exists());
        hero.Transform.Position = door.GetArrivalPosition();
        BodyOf(car).Deform(car.Transform.Position + car.Transform.Forward * 2 + Vector3.UnitY * 0.7f, car.Transform.Forward * -0.25f);
        Run(0.5f);
        car.health!.ApplyDamage(car.health.MaxHealth * 0.2f, DamageTypes.Punch, null);
        World.Find<CrimeManager>()!.SetCrime(Crime);
        var (stood, bend, health) = (car.Transform.Position, BodyOf(car).StructuralDamage, car.health.GetCurrentHealth());
        Assert.True(bend > 0);

        Take(door, SceneNames.HairdressingSaloonScene);
        Take(WayTo(SceneType.Game), SceneNames.GameScene);
        Quieten();

        var found = World.FindAll<VehicleComponents>().Find(one => Vector3.Distance(one.Transform.Position, stood) < 0.5f)!;
        Assert.Equal("saloon", found.Settings!.ID);
        Assert.Equal((bend, health), (BodyOf(found).StructuralDamage, found.health!.GetCurrentHealth()));
        Assert.InRange(World.Find<CrimeManager>()!.CriminalityValue, Crime - 20, Crime);
        Assert.Empty(Log.Errors);
    }

    static MiniGameTriggerZoneBase WayTo(SceneType goal) =>
        World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == goal)!;

    static void Take(MiniGameTriggerZoneBase way, string goal)
    {
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name == goal);
        Run(0.1f);
    }
}
