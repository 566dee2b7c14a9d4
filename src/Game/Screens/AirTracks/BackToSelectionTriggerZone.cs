/*
 * Asks the player, when he enters the zone, whether he wants to leave the track, and sends
 * BackClicked when the answer is Yes. One dialog context serves every entry: its callback is set
 * once at initialization, its message and the view to return to each time.
 */
namespace App.AirTracks;

/// <summary>A spot among the cars where the player can go back to choose another track.</summary>
public sealed class BackToSelectionTriggerZone : EnterMiniGameTriggerZone
{
    const int LeaveID = 11402;

    readonly YesNoViewContext yesNoContext = new();
    ViewsManager viewsManager = null!;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        viewsManager = ServiceLocator.Get<ViewsManager>(showError: true)!;
        yesNoContext.OnViewResult = OnViewResult;
    }

    protected override void OnEnter(SceneLoadManager sceneLoadManager)
    {
        yesNoContext.SetMessage(LeaveID);
        // Read at the moment of entry, before the dialog is asked for, so it is the view that was
        // active until then.
        yesNoContext.SetShowViewAfterClosing(viewsManager.GetActiveView());
        ServiceLocator.SendMessage(MessageID.DialogView.ShowDialogView, this, yesNoContext);
    }

    void OnViewResult(YesNoViewContext answered)
    {
        if (answered.Result == DialogResult.Yes)
            ServiceLocator.SendMessage(MessageID.AirTracks.BackClicked, this);
    }
}
