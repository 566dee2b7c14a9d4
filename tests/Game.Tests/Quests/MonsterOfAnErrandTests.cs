/*
 * Checks that the zone where the hero can wake a monster and an errand that brings its own do not
 * get in each other's way. The constructor puts the hero near the zone, whose Enter the tests call
 * directly; GoOnTo finishes steps until the wanted kind is current. BossManager.Boss then tells
 * which monster there is, and IsLit whether the zone shows its light.
 */
using App.Bosses;
using App.Minigames.TriggerZones;

namespace Game.Tests.Quests;

/// <summary>Only one monster fights at a time.</summary>
public sealed class MonsterOfAnErrandTests : GameTest
{
    readonly QuestManager quests;
    readonly BossManager bosses;
    readonly SpawnBossTriggerZone zone;

    public MonsterOfAnErrandTests()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        (quests, bosses, zone) = (World.Find<QuestManager>()!, World.Find<BossManager>()!, World.Find<SpawnBossTriggerZone>()!);
        ServiceLocator.GetPlayerModel().Transform!.Position = zone.Transform.Position + new Vector3(0, 0.1f, 6);
        Run(0.5f);
    }

    [Fact]
    public void Nobody_wakes_another_one_while_an_errand_is_about_to_wake_its_own()
    {
        Assert.True(IsLit());

        GoOnTo<ObjectiveGoTo>();
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Run(0.5f);
        zone.Enter(new());
        Assert.False(bosses.Boss.Exists());
        Assert.False(IsLit(), "A light marks what nobody can use.");

        GoOnTo<ObjectiveKillBoss>();
        // With the errand's fight over, the zone has to light up and work again.
        quests.CurrentQuest!.CurrentObjective!.Finish();
        Run(0.5f);
        Assert.True(IsLit());
        zone.Enter(new());
        Assert.True(bosses.Boss.Exists());
    }

    [Fact]
    public void One_that_fights_already_stays_and_that_of_the_errand_comes_when_it_is_beaten()
    {
        zone.Enter(new());
        var first = bosses.Boss!;
        GoOnTo<ObjectiveKillBoss>();
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Run(1);
        Assert.Same(first, bosses.Boss);

        // The errand's own monster may come only after the first is dead, and then within 3 s,
        // with the step still waiting for it.
        first.Health!.Kill(DamageTypes.Explosion, null);
        RunUntil(() => bosses.Boss.OrNull()?.Settings.id == "twinsting", 3);
        Assert.IsType<ObjectiveKillBoss>(quests.CurrentQuest!.CurrentObjective);
    }

    /// <summary>
    /// The quest is started only if none runs, so a second call goes on from where the first
    /// stopped. A kind that lies behind already would not be found.
    /// </summary>
    void GoOnTo<T>() where T : GameplayObjective
    {
        if (!quests.CurrentQuest.Exists())
            quests.StartQuest("belowTheTide");
        while (quests.CurrentQuest!.CurrentObjective is not T)
            quests.CurrentQuest.CurrentObjective!.Finish();
    }

    /// <summary>
    /// Other effects in the city are told apart by distance: only one within 1 m of the zone is its
    /// light.
    /// </summary>
    bool IsLit() => World.FindAll<GameplayEffect>().Exists(effect =>
        effect.IsActiveAndEnabled && Vector3.Distance(effect.Transform.Position, zone.Transform.Position) < 1);
}
