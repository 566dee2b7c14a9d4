/*
 * Checks how the player is called to the first errand, "runawayPages", and where he reads how the
 * story goes on. Each test loads the quiet city, moves quests along through the manager, its
 * providers and the views, and lets time run to see whether a call comes or stays away. Finish
 * takes an errand to its reward screen without playing it.
 */
using App.GUI.HUD;

namespace Game.Tests.Quests;

/// <summary>How a player learns where the story begins, and where it goes on.</summary>
public sealed class StoryGuideTests : GameTest
{
    static QuestManager Manager => World.Find<QuestManager>()!;

    static ViewsManager Views => World.Find<ViewsManager>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    /// <summary>Gus was quicker than Nora.</summary>
    [Fact]
    public void Whoever_did_something_for_somebody_else_first_is_called_to_his_first_errand_afterwards()
    {
        LoadQuietCity();
        // The call comes by itself and makes an errand current, though nobody has accepted one.
        RunUntil(static () => Manager.CurrentQuest.Exists(), 10);
        Manager.questProviders[1].ShowOffer();
        Run(0.5f);
        // Nobody asks whether he drops what he was only called to.
        Press(Key.Enter);
        Assert.Equal("againstTheClock", Manager.CurrentQuest!.QuestID);
        Views.ShowLastGameplayView();
        // Time enough for a second call to push the accepted errand aside, if it wrongly could.
        Run(5);
        Assert.Equal("againstTheClock", Manager.CurrentQuest!.QuestID);
        Manager.AbandonActiveQuest();
        // No quest may be current for a while after he gives up, hence OrNull before the id is
        // read.
        RunUntil(static () => Manager.CurrentQuest.OrNull()?.QuestID == "runawayPages", 10);

        // He has heard her out, and doesn't want to.
        Manager.CurrentQuest!.CurrentObjective!.Finish();
        Views.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
        // The call came within 10 seconds before, so 10 seconds without one show that it stays
        // away.
        Run(10);
        Assert.False(Manager.CurrentQuest.Exists());
    }

    [Fact]
    public void Whoever_asks_for_his_first_errand_on_a_telephone_reads_where_to_go_and_is_not_called_again_when_he_gives_it_up()
    {
        LoadQuietCity();
        var telephone = Manager.questProviders[2];
        telephone.ShowOffer();
        telephone.StartQuest("runawayPages");
        Assert.Equal("Go to Nora, at the park gate", Manager.CurrentQuest!.CurrentObjective!.ShortDecription);
        Assert.True(Manager.IsOnErrand);

        Views.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
        Run(10);
        Assert.False(Manager.CurrentQuest.Exists());
    }

    [Fact]
    public void Nobody_is_called_to_an_errand_in_the_middle_of_a_fight()
    {
        LoadQuietCity();
        var fists = ServiceLocator.GetPlayerModel().FightController!;
        for (var time = 0f; time < 8; time += Picture)
        {
            // Repeated before each frame, so that the fight doesn't die down during the 8 seconds.
            // Once the calls to Run stop, the errand has 20 seconds to come.
            fists.Run();
            Run(Picture);
            Assert.False(Manager.CurrentQuest.Exists());
        }
        RunUntil(static () => Manager.CurrentQuest.Exists(), 20);
    }

    [Fact]
    public void Whoever_begins_to_play_reads_where_the_story_goes_on_and_so_does_whoever_has_done_something_or_pauses()
    {
        LoadQuietCity();
        // With the first errand done there is nothing to call him to, and the guide's words lead
        // to the next one.
        Save.finishedQuests.Add("runawayPages");
        var words = World.Find<StoryGuide>()!.Words;
        Assert.Contains("Nora", words);
        RunUntil(() => World.Find<HUDStaticText>().OrNull()?.text.text == words, 15);
        Press(Key.P);
        Assert.Equal(words, World.Find<PauseView>()!.textRemark.text);
        Press(Key.P);

        Finish("spareParts");
        Assert.Equal(words, Told());
        Views.ShowLastGameplayView();
        // All but the last errand count as done, so nothing is left to point to after it and the
        // text has to be empty.
        Save.finishedQuests.UnionWith(Manager.QuestList.Select(static quest => quest.QuestID).Except(["theBayRemembers"]));
        Finish("theBayRemembers");
        Assert.Equal("", Told());

        static string Told() => World.Find<QuestCompletedView>()!.textStory!.text;
    }

    static void Finish(string errand)
    {
        Manager.StartQuest(errand);
        // The quest is read anew in each round, and the loop ends when it is finished or gone. The
        // view is reset first because the step before may have opened a screen.
        while (Manager.CurrentQuest.OrNull() is { IsFinished: false } quest)
        {
            Views.ShowLastGameplayView();
            quest.CurrentObjective!.Finish();
        }
        RunUntil(static () => Views.CompareActiveViewType(PanelType.QuestCompleted));
    }
}
