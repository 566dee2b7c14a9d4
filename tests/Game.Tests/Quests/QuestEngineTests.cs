/*
 * Checks how quests end, pay, fail, repeat and change the world, using small quests built inside
 * each test. A test sets one going with Begin, or with Offer and StartQuest, lets game time pass
 * with Run, then reads the messages in Told and the score and finishedQuests in Save. A goal given
 * without a z is reached where the hero stands, while a distant z keeps it open. Ending takes two
 * stages: the last objective finishes and about two seconds later the message comes, then
 * FinishActiveQuest closes the quest.
 */
namespace Game.Tests.Quests;

public sealed class QuestEngineTests : QuestTest
{
    [Fact]
    public void The_last_deed_is_told_once_and_recorded_and_paid_together_when_the_player_has_read_it()
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo()));
        // 1.9 seconds stop just short of the message; the 3 after it go far enough to catch a
        // second one as well.
        Run(1.9f);
        Assert.Empty(Told);
        Run(3);
        Assert.Equal([MessageID.Quest.Completed], Told);
        // The message alone changes neither score nor record. Both follow in FinishActiveQuest.
        Assert.Equal((0, false), (Save.score, Save.finishedQuests.Contains(Id)));

        Manager.FinishActiveQuest();
        Assert.Equal((1000, true), (Save.score, Save.finishedQuests.Contains(Id)));
        Assert.False(Manager.CurrentQuest.Exists());
    }

    /// <summary>
    /// After 0.5 seconds the message is still to come, after 3 it has been told. Ending the run
    /// must settle the reward in both cases.
    /// </summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(3)]
    public void Whoever_closes_the_window_before_or_while_he_reads_it_is_paid_once(float secondsLater)
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo()));
        Run(secondsLater);
        // Held from before the run ends, so that the assertion reads the save that was paid into.
        var save = Save;
        GameRun.End();
        Assert.Equal((1000, true), (save.score, save.finishedQuests.Contains(Id)));
    }

    [Fact]
    public void Whoever_loses_power_while_he_reads_it_is_paid_once_when_he_comes_back()
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo()));
        Run(3);
        // The first start makes up for the missing reward. The second would show 2000 if the quest
        // were not known as paid.
        for (var start = 0; start < 2; start++)
        {
            // Neither FinishActiveQuest nor GameRun.End has run, so the next start has only what
            // Load brings back.
            Manager.Object.DestroyNow();
            Save.Load();
            Offer(QuestType.Unrepeatable, Step(new ObjectiveGoTo()));
            Run(0.1f);
            Assert.Equal((1000, true), (Save.score, Save.finishedQuests.Contains(Id)));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_turns_to_something_else_right_after_the_last_deed_is_paid_for_it(bool startsAnother)
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo()));
        Run(0.5f);
        if (startsAnother)
            Manager.StartQuest("other");
        else
            Manager.AbandonActiveQuest();
        Assert.Equal(1000, Save.score);
        Run(3);
        // The message still comes, and once, though its quest is no longer the current one.
        Assert.Equal([MessageID.Quest.Completed], Told);
        Assert.Equal([Id], Save.finishedQuests);
        Assert.Equal(startsAnother, Manager.CurrentQuest.Exists());
        Assert.False(Manager.CurrentQuest.Exists() && Manager.CurrentQuest.IsFinished);
    }

    [Fact]
    public void Expenses_are_paid_once_though_he_gives_up_leaves_the_game_and_begins_anew()
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), z: 100)).Settings.StartReward.Amount = 800;
        // Each round starts the quest again with 800 as its amount; paid every time, that would
        // make 2400. Load in between shows whether the payment outlasts a return to the game.
        for (var run = 0; run < 3; run++)
        {
            Manager.AbandonActiveQuest();
            Save.Load();
            Manager.StartQuest(Id);
        }
        Assert.Equal(800, Save.score);
    }

    [Fact]
    public void A_quest_that_took_too_long_can_be_done_at_the_second_try()
    {
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveGoTo { timeLimit = 1 }, z: 50));
        Assert.InRange(quest.CurrentObjective!.RemainingTime, 0.9f, 1);
        // One second of time limit and some two seconds before the message fit into 3.2.
        Run(3.2f);
        Assert.Equal([MessageID.Quest.Failed], Told);
        Assert.False(Manager.CurrentQuest.Exists());

        Manager.StartQuest(Id);
        // One unit short of the goal at z 50 is near enough. The time limit has to begin afresh,
        // or this try would fail like the first.
        Hero.Transform.Position = new(0, 0.02f, 49);
        Run(2.2f);
        Assert.Equal(MessageID.Quest.Completed, Told[^1]);
        // A repeatable quest stays out of the record, even when it is completed.
        Assert.Empty(Save.finishedQuests);
    }

    [Fact]
    public void Enemies_wait_at_their_posts_with_a_mark_and_are_gone_with_the_quest()
    {
        // The post hangs below the step, so its -30 counts from the step's 80 and the enemy
        // belongs near z 50.
        var quest = Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), 0, 80,
            new SceneObject("Post") { Transform = { LocalPosition = new(0, 0, -30) },
                Components = { new EnemySpawnPoint { isAgressive = true } } }));
        var enemy = Assert.Single(quest.ObjectiveData.Enemies);
        Assert.True(enemy.Transform!.FindBelow<AITransitions>()!.Blackboard.IsForceAgressive);
        Assert.InRange(Vector3.Distance(enemy.Transform.Position, new(0, 0, 50)), 0, 3);

        // Taken before the quest is given up, because Enemies is empty afterwards.
        var person = enemy.Transform.Object;
        Manager.AbandonActiveQuest();
        Assert.False(person.ActiveInHierarchy);
        Assert.Empty(quest.ObjectiveData.Enemies);
        Assert.DoesNotContain(World.FindAll<GameplayEffect>(), mark => mark.IsActiveAndEnabled);
    }

    [Fact]
    public void An_enemy_who_is_brought_back_to_life_attacks_nobody_any_more()
    {
        var quest = Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), 0, 80,
            new SceneObject("Post") { Transform = { LocalPosition = new(0, 0, -30) },
                Components = { new EnemySpawnPoint { isAgressive = true } } }));
        var enemy = quest.ObjectiveData.Enemies[0].Health!;
        enemy.Kill(DamageTypes.Shot, Hero);
        Run(1);
        enemy.ResetHealth(0.5f);
        Keep(enemy.Object);
        // By then he has forgotten who shot at him.
        Run(32);

        // Near enough to provoke somebody who was set to be aggressive. Checking after each of the
        // 8 seconds also catches a short attack.
        Hero.Transform.Position = enemy.Transform.Position + new Vector3(9, 0.1f, 0);
        for (var second = 0; second < 8; second++)
        {
            Run(1);
            Assert.False(enemy.FindBelow<AggressionTracker>()!.AttackedRecently(30));
        }
    }

    [Fact]
    public void A_giver_offers_a_few_quests_in_turn_and_all_of_them_again_when_they_are_done()
    {
        var quest = Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), z: 100));
        // Even a limit of 0 leaves one quest on offer, so the two quests come one after the other.
        var giver = Place(new QuestProvider { maxOffersCount = 0 });
        giver.Initialize(Manager, Manager.GetQuestList);
        giver.ShowOffer();
        Assert.Equal([quest], giver.Offer);
        Assert.False(giver.IsRepeat(quest));

        // The offer moves on as soon as the last objective is finished, before the player has
        // closed the quest.
        quest.CurrentObjective!.Finish();
        Assert.Equal(["other"], giver.Offer.Select(offered => offered.QuestID));
        Run(2.1f);
        Manager.FinishActiveQuest();
        giver.StartQuest("other");
        Manager.CurrentQuest!.CurrentObjective!.Finish();
        Run(2.1f);
        // Both are done, but the second is not closed yet. Only the ShowOffer after
        // FinishActiveQuest begins the round again, which empties the record and marks the quest
        // as a repeat.
        Assert.Empty(giver.Offer);
        Manager.FinishActiveQuest();
        giver.ShowOffer();
        Assert.Equal([quest], giver.Offer);
        Assert.True(giver.IsRepeat(quest));
        Assert.Empty(Save.finishedQuests);
    }

    [Fact]
    public void No_giver_wears_his_sign_while_the_hero_looks_for_his_goal()
    {
        Begin(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), z: 100));
        var sign = World.Place(new("Sign"));
        Place(new QuestProvider { sign = sign }).Initialize(Manager, Manager.GetQuestList);
        Run(0.1f);
        Assert.False(sign.Active);
        Manager.AbandonActiveQuest();
        Run(0.1f);
        Assert.True(sign.Active);
    }

    [Fact]
    public void What_a_quest_has_changed_in_the_city_is_gone_when_the_story_begins_anew_and_comes_back_with_its_end()
    {
        var light = World.Place(new("Light"));
        Offer(QuestType.Unrepeatable, Step(new ObjectiveGoTo(), z: 60), Step(new ObjectiveGoTo(), z: 90));
        // With the other quest already recorded, finishing this one completes the story.
        Save.finishedQuests.Add("other");
        Manager.StartQuest(Id);
        var quest = Manager.CurrentQuest!;
        Place(new Aftermath { quest = quest, since = quest.LastObjective!, change = light });
        Run(0.1f);
        Assert.False(light.Active);
        // Finishing the first of two steps makes the last one current, and that is the step the
        // change waits for.
        quest.CurrentObjective!.Finish();
        Assert.True(light.Active);
        quest.CurrentObjective!.Finish();
        RunUntil(() => Told.Contains(MessageID.Quest.Completed));
        Manager.FinishActiveQuest();
        Assert.True(light.Active);

        // Nothing is left to do, so asking for the list begins the story anew. The list itself is
        // not needed here.
        Manager.GetQuestList(new QuestProvider { questType = QuestType.Unrepeatable }, []);
        Manager.StartQuest("other");
        Assert.False(light.Active);
        Manager.StartQuest(Id);
        // Starting again is not enough: the light waits until the last step is reached once more.
        Assert.False(light.Active);
        quest.CurrentObjective!.Finish();
        Assert.True(light.Active);
    }
}
