namespace App.GUI;

/// <summary>An errand is done: says what it was worth, and where the story goes on.</summary>
public sealed class QuestCompletedViewController : BaseController<QuestCompletedView, IQuestManager>
{
    protected override void OnShow(bool resume)
    {
        view.questName.Value = LocalizationManager.GetLocalizedText(context.OrNull()?.ActiveQuest.OrNull()?.Settings.NameID ?? 0);
        view.rewardAmount.Value = context.OrNull()?.GetCurrentQuestReward() ?? 0;
        view.story.Value = ServiceLocator.Get<StoryGuide>().OrNull()?.Words ?? "";
        view.Close = () => viewsManager.ShowLastGameplayView();
    }

    /// <summary>Whatever takes the screen away, the hero gets his reward.</summary>
    protected override void OnHide(bool suspend)
    {
        view.Close = null;
        context.OrNull()?.FinishActiveQuest();
    }
}
