namespace App.GUI;

/// <summary>An errand has failed.</summary>
public sealed class QuestFailedViewController : BaseController<QuestFailedView, IQuestManager>
{
    protected override void OnShow(bool resume)
    {
        var quest = context.OrNull()?.ActiveQuest.OrNull()?.Settings;
        view.header.Value = LocalizationManager.GetLocalizedText(quest?.NameID ?? 0);
        view.wayBack.Value = LocalizationManager.GetLocalizedText(quest?.WayBackID ?? 0);
        view.Close = () => viewsManager.ShowLastGameplayView();
    }

    protected override void OnHide(bool suspend) => view.Close = null;
}
