using App.Bosses;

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
}
