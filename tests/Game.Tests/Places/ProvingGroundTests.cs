/*
 * Loads the scenes beside the city and checks that the hero recovers there: from death, at no cost
 * and away from the boss, and from a fall over the edge, on foot or in a car. Both tests put him
 * in trouble directly and then run the game until he is well again.
 */
using App.Ads;
using App.Bosses;

namespace Game.Tests.Places;

/// <summary>Where one tries things out, beside the city.</summary>
public sealed class ProvingGroundTests : GameTest
{
    [Theory]
    [InlineData(SceneNames.TestRoads, "")]
    [InlineData(SceneNames.BossArena, "karcinomorph")]
    [InlineData(SceneNames.BossArena, "twinsting")]
    [InlineData(SceneNames.BossArena, "gravelKing")]
    public void Whoever_dies_there_gets_up_far_from_the_monster_and_pays_neither_with_money_nor_with_time(string scene, string monster)
    {
        SceneLoader.Load(scene);
        Run(0.2f);
        var boss = monster == "" ? null : World.Find<BossManager>()!.SpawnBoss(monster);
        // Without a boss the left side is null, which also differs from false, so the road scene
        // doesn't wait here.
        RunUntil(() => boss.OrNull()?.Object.Active != false);
        var (health, save) = (ServiceLocator.GetPlayerModel().Health!, World.Find<SaveEntities>()!.PlayerSave);
        // Starts above zero so that a charge for dying would show.
        save.score = 1000;
        health.Kill(0, null);
        RunUntil(() => !health.Dead(), 10);
        Run(ScreenChange);
        Press(Key.Escape);

        Assert.Equal((1000, false), (save.score, World.Find<timeRekl>()!.IsCounting));
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Game));
        if (boss.Exists())
            Assert.InRange(Vector3.Distance(health.Transform.Position, boss.Transform.Position), 60, 100);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData("ProvingGround", false)]
    [InlineData(SceneNames.TestRoads, true)]
    [InlineData(SceneNames.BossArena, false)]
    [InlineData("Yard", false)]
    public void Whoever_gets_over_the_edge_stands_on_the_ground_again_soon(string scene, bool drives)
    {
        SceneLoader.Load(scene);
        Run(0.2f);
        if (scene == "Yard")
            Press(Key.Enter);
        var hero = ServiceLocator.GetPlayerModel().HeroObject!;
        var beyond = new Vector3(0, 0.3f, 605);
        if (drives)
        {
            var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(beyond, Quaternion.Identity);
            hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        }
        else
            hero.Transform.Position = beyond;
        // He starts at height 0.3, which would already pass the next condition, so the fall has to
        // be seen first.
        RunUntil(() => hero.Transform.Position.Y < -2, 5);
        // Being back up is not enough: he must also be alive.
        RunUntil(() => hero.Transform.Position.Y > -1 && !hero.Find<Health>()!.Dead(), 20);
    }
}
