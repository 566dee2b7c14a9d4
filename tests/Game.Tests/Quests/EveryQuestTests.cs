/*
 * Plays the quests of the loaded city with QuestPlayer and reports what cannot be done. The first
 * two tests go through Play, which lets the bot act every quarter of a second and gives back null
 * or the place where it got stuck; the second also hands it DiesAt, so that the hero is killed on
 * the way. The other tests play nothing and compare places in the city as it was loaded. Each test
 * gathers its complaints in a list and asserts after its loop, so one run names every quest that
 * is wrong.
 */
using Bots;

namespace Game.Tests.Quests;

/// <summary>All quests of the city, played one after the other.</summary>
public sealed class EveryQuestTests : GameTest
{
    /// <summary>Seconds of play that no step takes when somebody does what it wants.</summary>
    const float Longest = 90;

    [Fact]
    public void Each_quest_can_be_done_from_its_first_step_to_the_reward()
    {
        LoadQuietCity();
        var (manager, cash) = (World.Find<QuestManager>()!, World.Find<SaveEntities>()!.PlayerSave);
        manager.ValidateQuests();
        World.Find<FirstErrand>()!.CancelInvokes();
        var stuck = new List<string>();
        // The copy keeps the loop valid even if QuestList changes while a quest is played.
        foreach (var quest in manager.QuestList.ToArray())
        {
            // The reward is a lower bound, since more may be earned on the way: from a score of
            // 100 with a reward of 50, 149 counts as not paid and 150 as paid.
            var before = cash.score;
            manager.StartQuest(quest.QuestID);
            if (Play(manager) is { } where)
            {
                stuck.Add($"{quest.QuestID}: {where}");
                // Play can return while the quest still runs, and the next one has to start with
                // none open.
                if (manager.CurrentQuest.Exists())
                    manager.AbandonActiveQuest();
            }
            else if (cash.score < before + quest.Settings.FinishReward.Amount)
                stuck.Add($"{quest.QuestID}: not paid");
        }
        Assert.True(stuck.Count == 0, string.Join("\n", stuck));
        Assert.Empty(Log.Errors);
    }

    /// <summary>Each kind of step once, of whichever quest has it first.</summary>
    [Fact]
    public void Whoever_dies_on_the_way_goes_on_from_the_hospital_or_has_failed_and_can_try_again()
    {
        LoadQuietCity();
        var manager = World.Find<QuestManager>()!;
        World.Find<FirstErrand>()!.CancelInvokes();
        var (fatal, stuck) = (new HashSet<Type>(), new List<string>());
        // Where is lazy and looks at a quest only when the loop reaches it, so deaths in earlier
        // quests count. If talking and going have both been fatal by then, a quest made of these
        // two alone is skipped.
        foreach (var quest in manager.QuestList.Where(quest => quest.FindAllBelow<GameplayObjective>(includeInactive: true)
            .Exists(step => !fatal.Contains(step.GetType()))))
        {
            string? where;
            int tries = 0, deaths;
            // Another try follows only if this one failed and added a new kind of step to the
            // fatal ones. A failure without a new death is a real one and ends the loop; so does
            // the twentieth try, and the quest is then reported.
            do
            {
                deaths = fatal.Count;
                manager.StartQuest(quest.QuestID);
                where = Play(manager, step => DiesAt(step, fatal));
                // Play also returns for a quest that has failed but is still current, so the next
                // try waits until the manager has let go of it.
                if (manager.CurrentQuest.Exists())
                    RunUntil(() => !manager.CurrentQuest.Exists());
                CloseScreen();
            }
            while (where is not null && fatal.Count > deaths && ++tries < 20);
            if (where is not null)
                stuck.Add($"{quest.QuestID}: {where}");
        }
        Assert.True(stuck.Count == 0, string.Join("\n", stuck));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void What_is_to_be_fetched_lies_where_one_can_go()
    {
        LoadQuietCity();
        var (buried, inTheWay) = (new List<string>(), new Collider[1]);
        // The sphere reaches from 0.5 to 1.1 m above the item, which leaves flat ground below it
        // out of account. Items with LiesOnGround are passed over, and one collider found is
        // enough to name the culprit.
        foreach (var quest in World.Find<QuestManager>()!.QuestList)
            foreach (var item in quest.FindAllBelow<CollectableItem>(includeInactive: true))
                if (!item.Find<LiesOnGround>().Exists() && PhysicsQuery.OverlapSphere(
                    item.Transform.Position + Vector3.UnitY * 0.8f, 0.3f, inTheWay, triggers: Triggers.Ignore) > 0)
                    buried.Add($"{quest.QuestID}: {item.Transform.Position} in {inTheWay[0].Object.Name}");
        Assert.True(buried.Count == 0, string.Join("\n", buried));
    }

    /// <summary>One key opens the door and ends the errand.</summary>
    [Fact]
    public void Nothing_is_to_be_fetched_or_said_at_a_door_that_leads_elsewhere()
    {
        LoadQuietCity();
        var (doors, near) = (World.FindAll<MiniGameTriggerZoneBase>(), new List<string>());
        // Three kinds of places are measured: things to collect, people to talk to and points to
        // go to. A talk without a target in the scene is measured at the step itself.
        foreach (var quest in World.Find<QuestManager>()!.QuestList)
            foreach (var place in quest.FindAllBelow<CollectableItem>(includeInactive: true).Select(static item => item.Transform)
                .Concat(quest.FindAllBelow<ObjectiveTalkTo>(includeInactive: true).Select(static step =>
                    (step.inSceneTarget.OrNull() ?? step.Object).Transform))
                .Concat(quest.FindAllBelow<ObjectiveGoTo>(includeInactive: true).Select(static step => step.Transform)))
                foreach (var door in doors)
                    if (door.hasPlayerInteraction && Vector3.Distance(door.Transform.Position, place.Position) < 5)
                        near.Add($"{quest.QuestID}: {place.Object.Name} at {place.Position}, {door.Object.Name} at {door.Transform.Position}");
        Assert.True(near.Count == 0, string.Join("\n", near));
    }

    /// <summary>Else he calls, and the words say so.</summary>
    [Fact]
    public void Whoever_speaks_to_the_hero_stands_before_him_and_is_soon_well_after_blows_that_were_meant_for_others()
    {
        LoadQuietCity();
        var quests = World.Find<QuestManager>()!.QuestList;
        // Both the casts of the quests and the scene itself are searched, inactive people
        // included, because somebody may be switched on only when his quest needs him.
        var people = quests.SelectMany(static quest => quest.FindAllBelow<QuestCast>(includeInactive: true))
            .SelectMany(static cast => cast.members).Concat(World.Roots)
            .SelectMany(static one => one!.FindAllBelow<ComesRound>(includeInactive: true)).ToArray();
        var missing = new List<string>();
        foreach (var quest in quests)
        {
            GameplayObjective? before = null;
            foreach (var step in quest.FindAllBelow<GameplayObjective>(includeInactive: true))
            {
                var speaker = LocalizationManager.GetLocalizedText(step.dialogHeaderTextID);
                if (step is ObjectiveText && before is ObjectiveGoTo way && !speaker.Contains("phone")
                    && !people.Any(person => Vector3.Distance(person.Transform.Position, way.Position) < way.minDistance + 0.5f))
                    missing.Add($"{quest.QuestID}: {speaker} at {way.Position}, nearest "
                        + $"{people.Min(person => Vector3.Distance(person.Transform.Position, way.Position))} m");
                // A crime step is passed over, so in the order go, crime, text the text is still
                // compared with the place gone to. A second text in a row has a text before it and
                // is not checked.
                if (step is not ObjectiveCrime)
                    before = step;
            }
        }
        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    /// <summary>
    /// Without a vehicle the last part is null, and the comparison with true makes that false.
    /// </summary>
    static bool HasMark(ObjectiveData data) =>
        data.NPCMark.Exists() || data.VehicleArrow.Exists() || data.Vehicle.OrNull()?.Driver.Exists() == true;

    /// <summary>Nothing but his own screens disturbs him until he is up again.</summary>
    static void DiesAt(GameplayObjective step, HashSet<Type> fatal)
    {
        // Add has to come last: a kind is written down only when its step is active and no screen
        // holds the game. It gives false for a kind already there, so the hero dies once at each.
        if (!step.IsActive || InputUtils.GetIsGamePaused() || !fatal.Add(step.GetType()))
            return;
        ServiceLocator.GetPlayerModel().Health!.ApplyDamage(float.MaxValue, DamageTypes.Explosion, null);
        // The condition also asserts, so a quest screen that shows up at any look before the
        // respawn screen fails the test.
        RunUntil(() =>
        {
            var shown = World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();
            Assert.False(shown is PanelType.QuestNotification or PanelType.QuestCompleted or PanelType.QuestFailed);
            return shown == PanelType.Respawn;
        });
        World.Find<RespawnView>()!.Close!();
    }

    static void CloseScreen()
    {
        if (InputUtils.GetIsGamePaused())
            World.Find<ViewsManager>()!.ShowLastGameplayView();
    }

    /// <summary>The step at which it ended badly, or never; null when it is done and paid.</summary>
    static string? Play(QuestManager manager, Action<GameplayObjective>? meanwhile = null)
    {
        // The quest is kept in a variable of its own, because the manager has no current one left
        // when the result is read at the end.
        var (step, since, quest) = (manager.CurrentQuest!.CurrentObjective, 0f, manager.CurrentQuest);
        while (manager.CurrentQuest.Exists())
        {
            // The clock starts anew with each step, so two steps of 80 s pass while a single one
            // of 91 s does not. Time that DiesAt runs by itself is not counted.
            if (manager.CurrentQuest.CurrentObjective is var now && now != step)
                (step, since) = (now, 0);
            if (quest.IsFailed || since > Longest)
                return $"{step!.GetType().Name} ({step.shortDescription}) after {since:0} s, {step.currentState}";
            // The first look at a step, at 0 s, is let off, which leaves it a quarter of a second
            // to set its mark.
            if (now is { IsActive: true } and (ObjectiveTalkTo or ObjectiveUseVehicle) && since > 0 && !InputUtils.GetIsGamePaused()
                && !HasMark(quest.ObjectiveData))
                return $"{now.GetType().Name} without a mark";
            if (now.Exists())
                meanwhile?.Invoke(now);
            QuestPlayer.Play();
            Run(0.25f);
            since += 0.25f;
        }
        return quest.IsFinished ? null : $"lost at {step!.GetType().Name} ({step.shortDescription})";
    }
}
