using App.AirTracks.Rewards;

namespace App.GUI;

/// <summary>At the wheel on a stunt track: the clock, and the ways back onto the road and out.</summary>
public sealed class AirTracksMiniGameViewController : BaseController<AirTracksMiniGameView>
{
    const int LeaveID = 11402;

    readonly YesNoViewContext yesNoContext = new();
    AirTracksGameManager gameManager = null!;

    protected override void OnInitialize()
    {
        yesNoContext.OnViewResult = OnViewResult;
        (view.onExitClick, view.onRespawnClick) = (OnExitClick, OnRespawnClick);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.TrackFinished, this, OnTrackFinished);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.ShowCheckpointSkip, this, OnShowCheckpointSkip);
    }

    protected override void OnShow(bool resume) => gameManager = ServiceLocator.Get<AirTracksGameManager>(showError: true)!;

    void OnRespawnClick() => ServiceLocator.SendMessage(MessageID.AirTracks.Respawn, this);

    /// <summary>After the last gate the rest is to look at.</summary>
    void OnExitClick()
    {
        if (gameManager.CurrentTrack.IsRunning)
            ShowYesNoView();
    }

    void ShowYesNoView()
    {
        yesNoContext.SetMessage(LeaveID);
        yesNoContext.SetShowViewAfterClosing(view);
        ServiceLocator.SendMessage(MessageID.DialogView.ShowDialogView, this, yesNoContext);
    }

    void OnViewResult(YesNoViewContext answered)
    {
        if (answered.Result != DialogResult.Yes)
            return;
        if (gameManager.CurrentTrack.PlayersCar.OrNull() is { } car)
        {
            // On the track nobody is thrown out of it; now he has to leave.
            car.driverKickable = true;
            car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
            car.driverKickable = false;
        }
        // Whoever is thrown out falls. Here he is up again at once.
        ServiceLocator.GetPlayerModel().RagdollHelper!.Ragdolled = false;
        ServiceLocator.SendMessage(MessageID.AirTracks.BackClicked, this);
        viewsManager.ShowView(PanelType.AirTracksSelection);
    }

    void OnTrackFinished() =>
        viewsManager.ShowView(PanelType.DoubledRewardView, ServiceLocator.Get<DoubledRewardManager>(showError: true));

    void OnShowCheckpointSkip() =>
        viewsManager.ShowView(PanelType.AirTracksAdSkipView, ServiceLocator.Get<AirTracksAdSkipManager>(showError: true));
}
