/*
 * Checks the people an errand sends against the hero: that they arrive in time, are gangsters, are
 * not taken from under his eyes and walk their rounds. The tests run in the loaded city, start an
 * errand by name and skip steps with Finish until the wanted one is current. Nobody steers the
 * hero; he is set down somewhere, and the others have to come to him.
 */
using App.Spawn;

namespace Game.Tests.Quests;

/// <summary>Those whom somebody sends to beat the hero, in the real streets.</summary>
public sealed class CollectorsTests : GameTest
{
    /// <summary>Metres at which somebody has arrived, and seconds within which he has.</summary>
    const float There = 14, Longest = 30;

    [Fact]
    public void They_are_there_within_half_a_minute_wherever_he_waits_and_the_screen_counts_them()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        var (manager, hero, late) = (World.Find<QuestManager>()!, ServiceLocator.GetPlayerModel(), new List<string>());
        // Across the avenue, and in the yard behind the houses.
        foreach (var place in (Vector3[])[new(26, 0, 0), new(-30, 0, 4)])
        {
            manager.StartQuest("insurance");
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            var quest = manager.CurrentQuest!;
            var shop = quest.CurrentObjective!.Transform;
            quest.CurrentObjective.Finish();
            RunUntil(() => quest.CurrentObjective is ObjectiveNPCAttack);
            var fight = (ObjectiveNPCAttack)quest.CurrentObjective!;
            // The wanted place may lie inside something, so the nearest walkable ground within 12
            // metres is used, and the hero is set slightly above it.
            NavigationMesh.SamplePosition(shop.Position + place, 12, out var ground);
            hero.Transform!.Position = ground.Position + Vector3.UnitY * 0.1f;
            var away = fight.npc.ToHashSet();
            // A man is struck off once he has been within 14 metres, even if he moves away again.
            // The hero is healed every quarter second so that he outlives the wait.
            for (var seconds = 0f; seconds < Longest && away.Count > 0; seconds += 0.25f)
            {
                Run(0.25f);
                hero.Health!.ResetHealth(1);
                away.RemoveWhere(man => Vector3.Distance(man!.Transform.Position, hero.Transform.Position) < There);
            }
            // Late arrivals are collected instead of asserted at once, so that both places are
            // tried and the final message names each failure.
            if (away.Count > 0)
                late.Add($"{place}: {string.Join(", ", away.Select(man => man!.Transform.Position))}, he at {ground.Position}");
            fight.npc[0]!.Find<Health>()!.Kill(DamageTypes.Shot, hero.HeroObject);
            Run(0.1f);
            // After one death the description has to show the two who remain.
            Assert.Contains("2", fight.ShortDecription);
            // The errand is given up so that the next place can begin it anew.
            manager.AbandonActiveQuest();
        }
        Assert.True(late.Count == 0, string.Join("\n", late));
    }

    [Fact]
    public void Whoever_is_to_be_beaten_by_name_is_a_gangster_though_all_of_them_are_out_already_and_comes_for_the_hero()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        var spawner = World.Find<HumanSpawner>()!;
        // Uses up the gangsters among the pooled citizens by spawning them far off. The errand
        // must then still find gangsters instead of falling back on ordinary citizens.
        foreach (var citizen in World.Find<EnemyPooler>()!.GetPooler(EnemyType.Civil)!.AllItems)
            if (citizen.FindBelow<AggressionTracker>(includeInactive: true)!.Ganster)
                spawner.Spawn(citizen, new(643, 0.15f, 470));
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("insurance");
        while (manager.CurrentQuest!.CurrentObjective is not ObjectiveKillTarget)
        {
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            manager.CurrentQuest.CurrentObjective!.Finish();
            Run(0.1f);
        }
        Assert.All(World.FindAll<AITransitions>().Where(static mind => mind.Blackboard.AssignedObjective.Exists()),
            static mind => Assert.True(mind.AggressionTracker.Ganster));
        var step = manager.CurrentQuest.CurrentObjective;
        // Picks the man assigned to this very step, since others may carry assignments from
        // elsewhere. This is his live transform, so the distance below follows him as he walks.
        var target = World.FindAll<AITransitions>().Find(mind => mind.Blackboard.AssignedObjective == step)!.ComponentsRoot;
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        // Along the pavement.
        hero.Position = target.Position + new Vector3(-6, 0.1f, 1);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        // He starts about six metres away and the hero stands still, so getting within two metres
        // is the man's own doing.
        RunUntil(() => Vector3.Distance(target.Position, hero.Position) < 2);
    }

    [Fact]
    public void No_passer_by_vanishes_before_the_heros_eyes_because_an_errand_needs_a_villain()
    {
        LoadQuietCity();
        var (spawner, men) = (World.Find<HumanSpawner>()!, new HashSet<SceneObject>());
        var (hero, ahead) = (ServiceLocator.GetPlayerModel().Transform!, Maths.Flat(ServiceLocator.GetCamera()!.Transform.Forward));
        // Each man is placed one metre farther along the camera's flat view, beginning at 8. The
        // spawner must end with null when it has nobody left to give; handing out a man already in
        // the set would mean that he vanished from his place, and Add would return false.
        while (QuestPerson.SpawnGangster(spawner, hero.Position + ahead * (8 + men.Count)).OrNull() is { } man)
            Assert.True(men.Add(man.Object), $"{men.Count} came, and then one of them was taken away.");
        // Guards against a loop that ended at once and proved nothing.
        Assert.NotEmpty(men);
    }

    [Fact]
    public void One_of_those_who_guard_the_pumps_makes_his_round()
    {
        LoadQuietCity();
        World.Find<QuestManager>()!.StartQuest("belowTheTide");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        RunUntil(() => World.Find<PatrolAIModule>().OrNull() is { Enabled: true });
        var man = World.Find<PatrolAIModule>()!.ComponentsRoot;
        // A copy of the position, against which the live transform is measured.
        var start = man.Position;
        RunUntil(() => Vector3.Distance(man.Position, start) > 5);
        Assert.Empty(Log.Errors);
    }
}
