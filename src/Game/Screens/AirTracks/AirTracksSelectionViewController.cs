/*
 * Connects the selection screen with the track game through messages. A click on next or previous
 * only sends a message; what is shown changes when SelectionChanged comes in and the current track
 * is copied from AirTracksGameManager into the view. Starting switches to the game panel, and
 * leaving goes through the exit zone of the mini game.
 */
namespace App.GUI;

/// <summary>Leafs through the stunt tracks until one is begun.</summary>
public sealed class AirTracksSelectionViewController : BaseController<AirTracksSelectionView>
{
    protected override void OnInitialize()
    {
        view.nextButton.AddClickListener(NextButtonClick);
        view.previousButton.AddClickListener(PreviousClick);
        view.startButton.AddClickListener(StartButtonClick);
        view.exitButton.AddClickListener(ExitButtonClick);
        // Nobody counts stars here, and it begins with some.
        vars.crimeStarCount.Value = 0;
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.SelectionChanged, this, OnSelectionChanged);
    }

    void NextButtonClick() => ServiceLocator.SendMessage(MessageID.AirTracks.NextClicked, this);

    void PreviousClick() => ServiceLocator.SendMessage(MessageID.AirTracks.PreviousClicked, this);

    void StartButtonClick()
    {
        // The game panel is requested before StartClicked goes out, so listeners run after that
        // request.
        viewsManager.ShowView(PanelType.Game);
        ServiceLocator.SendMessage(MessageID.AirTracks.StartClicked, this);
    }

    /// <summary>No screen is left that could answer on the way out.</summary>
    void ExitButtonClick()
    {
        ServiceLocator.SendMessage(MessageID.AirTracks.ExitClicked, this);
        ServiceLocator.Get<ExitMiniGameTriggerZone>(showError: true)!.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
        // Switching the app object off comes last: the message and the zone's Enter run while it
        // is still active.
        app.Object.Active = false;
    }

    void OnSelectionChanged()
    {
        var gameManager = ServiceLocator.Get<AirTracksGameManager>(showError: true)!;
        var track = gameManager.CurrentTrack;
        // All four values are set before the refresh, so the number, name and time drawn belong to
        // the same track.
        view.selectedTrackIndex.Value = gameManager.SelectedTrackID;
        (view.trackFinished.Value, view.finishedTime.Value) = (track.IsFinished, track.BestTime);
        view.trackNameID.Value = track.TrackNameTextID;
        Refresh(force: true);
        view.ForceRefresh();
    }
}
