namespace App.GUI;

/// <summary>An errand has failed.</summary>
public sealed class QuestFailedViewController : BaseController<QuestFailedView, IQuestManager>
{
    protected override void OnShow(bool resume)
    {
        view.header.Value = LocalizationManager.GetLocalizedText(context.OrNull()?.ActiveQuest.OrNull()?.Settings.NameID ?? 0);
        view.Close = () => viewsManager.ShowLastGameplayView();
    }

    protected override void OnHide(bool suspend) => view.Close = null;
}
