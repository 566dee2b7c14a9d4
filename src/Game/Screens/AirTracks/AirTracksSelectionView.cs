/*
 * Draws the choice of an air track from values that the controller writes into its variables. A
 * refresh rebuilds the name, the frame and the time together, and only when VarIsDirty reports a
 * change in one of the four. The buttons are only held here; the controller attaches the clicks.
 */
namespace App.GUI;

/// <summary>The name of a track over the flight along it, and how long the player took for it.</summary>
public sealed class AirTracksSelectionView : BaseView
{
    const int FinishedID = 11404;

    public readonly BoolVar trackFinished = new();
    public readonly FloatVar finishedTime = new();
    public readonly IntVar trackNameID = new(), selectedTrackIndex = new();

    public Button? startButton, exitButton, nextButton, previousButton;

    /// <summary>Around the time of a finished track.</summary>
    public SceneObject? finishedFrame;
    public Label trackNameText = null!, trackFinishedText = null!;

    public override PanelType GetViewType() => PanelType.AirTracksSelection;

    public override bool IsGameplayView() => true;

    public void ForceRefresh() => Refresh(force: true);

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(trackNameID, selectedTrackIndex, trackFinished, finishedTime))
            return;
        // The index counts from zero, so index 0 is shown as "1.".
        trackNameText.text = $"{selectedTrackIndex.Value + 1}. {LocalizationManager.GetLocalizedText(trackNameID.Value)}";
        finishedFrame.SetActiveSafe(trackFinished.Value);
        // The localized text is a format: {0} takes the line break and {1} the time, so 75.4
        // seconds come out as 01:15.
        trackFinishedText.text = string.Format(LocalizationManager.GetLocalizedText(FinishedID),
            "\n", TimeSpan.FromSeconds(finishedTime.Value).ToString(@"mm\:ss"));
    }
}
