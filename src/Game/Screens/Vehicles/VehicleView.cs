namespace App.GUI;

/// <summary>At the wheel of a car, a motorbike or a train.</summary>
public sealed class VehicleView : MovingView
{
    public readonly BoolVar isFireTruck = new(), isGarbageTruck = new(), isClownCar = new(), isRadioVisible = new();
    public readonly BoolVar canCollectContainer = new(), canPitchforkUp = new(), canPitchforkDown = new();
    public readonly BoolVar canStartDump = new(), canEndDump = new();

    /// <summary>At a full dumpster, and before one that the job asks for; at the landfill, tail or nose first.</summary>
    public readonly BoolVar isAtDumpster = new(), isForkWanted = new(), isAtLandfill = new(), isWrongWayRound = new();
    public readonly FloatVar capacityProgress = new();

    public SceneObject? waterShootButton, liftButton, pitchforkUpButton, pitchforkDownButton, dumpStartButton, dumpEndButton;

    /// <summary>On the first of these buttons: what comes out of a fire engine, and out of the clown car.</summary>
    public Picture? water, clown;

    /// <summary>What is to be done next, in the middle of the picture.</summary>
    public SceneObject? lowerForkOffer, tipOffer, turnRoundHint;
    public ProgressBar? capacityBar;
    public RadioPlayerControl? radioControl;

    public override PanelType GetViewType() => PanelType.Vehicle;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        radioControl.OrNull()?.Initialize();
    }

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
        if (VarIsDirty(isClownCar))
            waterShootButton.OrNull()?.FindBelow<AbilityPicture>(includeInactive: true).OrNull()?.Show(isClownCar.Value ? clown : water);
        liftButton.SetActiveSafe(isLorry && canCollectContainer.Value && isAtDumpster.Value);
        pitchforkUpButton.SetActiveSafe(isLorry && canPitchforkUp.Value);
        pitchforkDownButton.SetActiveSafe(isLorry && canPitchforkDown.Value && !isForkWanted.Value);
        lowerForkOffer.SetActiveSafe(isLorry && canPitchforkDown.Value && isForkWanted.Value);
        dumpStartButton.SetActiveSafe(isLorry && canStartDump.Value && !isAtLandfill.Value);
        tipOffer.SetActiveSafe(isLorry && canStartDump.Value && isAtLandfill.Value);
        turnRoundHint.SetActiveSafe(isLorry && isWrongWayRound.Value);
        dumpEndButton.SetActiveSafe(isLorry && canEndDump.Value);
        capacityBar.SetActiveSafe(isLorry);
        if (VarIsDirty(capacityProgress))
            capacityBar.OrNull()?.SetProgress(capacityProgress.Value);
        if (VarIsDirty(isRadioVisible))
            radioControl.SetActiveSafe(isRadioVisible.Value);
    }
}
