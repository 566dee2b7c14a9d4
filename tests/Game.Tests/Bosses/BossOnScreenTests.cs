using App.Bosses;
using App.Dogs;

namespace Game.Tests.Bosses;

public sealed class BossOnScreenTests : GameTest
{
    [Fact]
    public void His_health_is_seen_on_whatever_the_hero_fights_him_from()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var (views, bar) = (World.Find<ViewsManager>()!, World.Find<SharedGui>()!.bossStatsSnippet.uiTransform!.Object);
        PanelType[] screens =
        [
            PanelType.Game, PanelType.Flying, PanelType.Swiming, PanelType.Vehicle, PanelType.Bicycle, PanelType.Tank, PanelType.Mech,
            PanelType.Helicopter, PanelType.Airplane,
        ];
        Assert.All(screens, screen => Assert.False(IsShownOn(screen)));

        World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => World.Find<BossManager>()!.ShowsBossStats);
        Assert.All(screens, screen => Assert.True(IsShownOn(screen)));

        bool IsShownOn(PanelType screen)
        {
            views.ShowView(screen);
            Run(0.05f);
            Assert.Equal(screen, views.GetActiveView()!.GetViewType());
            return bar.ActiveInHierarchy;
        }
    }

    [Fact]
    public void A_dog_that_comes_back_during_the_fight_does_so_out_of_his_reach()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var hero = World.FindByTag(Tags.Player)!;
        var dog = hero.Find<DogManager>()!.Dogs[0];
        var boss = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => World.Find<BossManager>()!.ShowsBossStats);
        dog.Health!.Kill(0, null);
        Run(0.1f);

        ((SetClock)Clock.Source).Now += TimeSpan.FromMinutes(6);
        RunUntil(() => dog.IsAlive);

        var (fromHero, fromBoss) = (DistanceOf(hero.Transform), DistanceOf(boss.Transform));
        Assert.True(fromHero > 8 && fromBoss > fromHero, $"{fromHero} m from the hero, {fromBoss} m from the boss");

        float DistanceOf(Transform other) => Vector3.Distance(dog.Position, other.Position);
    }
}
