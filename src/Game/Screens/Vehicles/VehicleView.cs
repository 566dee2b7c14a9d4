namespace App.GUI;

/// <summary>At the wheel of a car, a motorbike or a train.</summary>
public sealed class VehicleView : BaseView
{
    public readonly BoolVar isFireTruck = new(), isGarbageTruck = new(), isClownCar = new(), isRadioVisible = new();
    public readonly BoolVar canCollectContainer = new(), canPitchforkUp = new(), canPitchforkDown = new();
    public readonly BoolVar canStartDump = new(), canEndDump = new();
    public readonly FloatVar capacityProgress = new();

    public SceneObject? waterShootButton, liftButton, pitchforkUpButton, pitchforkDownButton, dumpStartButton, dumpEndButton;
    public ProgressBar? capacityBar;
    public RadioPlayerControl? radioControl;

    public override PanelType GetViewType() => PanelType.Vehicle;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => radioControl.OrNull()?.Initialize();

    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.fastMissionSnippet, shared.vehicleButton, shared.vehicleControlButtons, shared.oxygenSnippet, shared.questInfo);
        radioControl.OrNull()?.UpdateControl();
    }

    protected override void OnRefresh(bool force)
    {
        var isLorry = isGarbageTruck.Value;
        shared.crosshair.Active = isFireTruck.Value;
        waterShootButton.SetActiveSafe(isFireTruck.Value || isClownCar.Value);
        liftButton.SetActiveSafe(isLorry && canCollectContainer.Value);
        pitchforkUpButton.SetActiveSafe(isLorry && canPitchforkUp.Value);
        pitchforkDownButton.SetActiveSafe(isLorry && canPitchforkDown.Value);
        dumpStartButton.SetActiveSafe(isLorry && canStartDump.Value);
        dumpEndButton.SetActiveSafe(isLorry && canEndDump.Value);
        capacityBar.SetActiveSafe(isLorry);
        if (VarIsDirty(capacityProgress))
            capacityBar.OrNull()?.SetProgress(capacityProgress.Value);
        if (VarIsDirty(isRadioVisible))
            radioControl.SetActiveSafe(isRadioVisible.Value);
    }
}
