namespace Game.Tests.Quests;

/// <summary>How a player learns where the story begins, and where it goes on.</summary>
public sealed class StoryGuideTests : GameTest
{
    static QuestManager Manager => World.Find<QuestManager>()!;

    static ViewsManager Views => World.Find<ViewsManager>()!;

    /// <summary>Gus was quicker than Nora.</summary>
    [Fact]
    public void Whoever_did_something_for_somebody_else_first_is_called_to_his_first_errand_afterwards()
    {
        LoadQuietCity();
        RunUntil(static () => Manager.CurrentQuest.Exists(), 10);
        Manager.questProviders[1].ShowOffer();
        Run(0.5f);
        // Nobody asks whether he drops what he was only called to.
        Press(Key.Enter);
        Assert.Equal("againstTheClock", Manager.CurrentQuest!.QuestID);
        Views.ShowLastGameplayView();
        Run(5);
        Assert.Equal("againstTheClock", Manager.CurrentQuest!.QuestID);
        Manager.AbandonActiveQuest();
        RunUntil(static () => Manager.CurrentQuest.OrNull()?.QuestID == "runawayPages", 10);

        // He has heard her out, and doesn't want to.
        Manager.CurrentQuest!.CurrentObjective!.Finish();
        Views.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
        Run(10);
        Assert.False(Manager.CurrentQuest.Exists());
    }
}
