/*
 * Fills the view from the active quest on showing and clears the close action on hiding; the quest
 * itself is left as it is.
 */
namespace App.GUI;

/// <summary>An errand has failed: says at what, and where the player gets it again.</summary>
public sealed class QuestFailedViewController : BaseController<QuestFailedView, IQuestManager>
{
    protected override void OnShow(bool resume)
    {
        var errand = context.OrNull()?.ActiveQuest;
        var entry = errand.OrNull()?.Settings;
        // Without an active quest, text 0 is asked for and the task is empty, which hides its
        // label.
        view.header.Value = LocalizationManager.GetLocalizedText(entry?.NameID ?? 0);
        view.task.Value = (errand.OrNull()?.CurrentObjective).OrNull()?.ShortDecription ?? "";
        view.wayBack.Value = LocalizationManager.GetLocalizedText(entry?.WayBackID ?? 0);
        view.Close = () => viewsManager.ShowLastGameplayView();
    }

    protected override void OnHide(bool suspend) => view.Close = null;
}
