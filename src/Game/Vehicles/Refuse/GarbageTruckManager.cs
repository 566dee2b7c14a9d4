namespace App.Vehicles;

/// <summary>Takes dumpsters with its fork, empties them over the cab into its box, and tips the box out at the back.</summary>
public sealed class GarbageTruckManager : Component
{
    /// <summary>Metres a second; a faster driver passes the dumpster.</summary>
    const float FastestNearing = 6;

    /// <summary>Metres a second up to which he looks for one beside the street. A faster driver follows it like any other.</summary>
    const float FastestSeeking = 9;

    /// <summary>
    /// Metres before the truck's middle at which its driver looks while he lines it up, for he sees all of it and the dumpster; and to the
    /// farthest dumpster for which he does.
    /// </summary>
    const float Between = 1.2f, LinesUpFrom = 11;

    /// <summary>Degrees that the picture looks down, and to the right, while a dumpster or the box is tipped.</summary>
    static readonly Vector2 FromBeside = new(12, 75);

    public Animator animator = null!;

    /// <summary>Carries a lifted dumpster.</summary>
    public SceneObject containerPosition = null!;

    /// <summary>What falls out at the back, and where.</summary>
    public SceneObject? trashPrefab, trashPosition;
    public List<ParticleSystem> effects = [];

    /// <summary>Its nose and its tail.</summary>
    public Transform Front = null!, Back = null!;
    public int MaxContainerCapacity = GarbageSettings.Capacity;

    readonly DurationTimer animatorEnableTimer = new();
    VehicleComponents? vehicleComponents;
    VehicleModesHandler? vehicleModesHandler;
    Pitchfork pitchfork = null!;
    CargoBox cargo = null!;

    /// <summary>The whole load was lost at the landfill.</summary>
    public event Action? LoadSpoilt;

    /// <summary>It has come to a dumpster, and has left it again.</summary>
    public event Action? DumpsterAreaEntered, DumpsterAreaLeft;

    /// <summary>Dumpsters on board that the job asked for.</summary>
    public int AllCapacity { get; set; }

    /// <summary>It stands at the landfill of its job, and came in nose first.</summary>
    public bool InLandfill { get; set; }
    public bool InFront { get; set; }

    /// <summary>It stands at a full dumpster.</summary>
    public bool InDumpsterArea => Dumpster.Exists();

    public MissionPiece actualMissionPiece { get; set; }

    public bool PitchforkIsDown => pitchfork.IsDown;

    public bool CargoIsDown => cargo.IsDown;

    public bool CargoIsUp => cargo.IsUp;

    public bool CanLift => PitchforkIsDown && (Detector.ActualContainer.Exists() || pitchfork.Lifted.Exists());

    public bool CanPitchforkUp => PitchforkIsDown && !CanLift && pitchfork.IsFree;

    public bool CanPitchforkDown => !PitchforkIsDown && !CanLift && pitchfork.IsFree;

    public bool CanDumpStart => CargoIsDown;

    public bool CanDumpEnd => !CargoIsDown;

    public bool IsFull => MaxContainerCapacity == AllCapacity;

    public bool IsEmpty => AllCapacity <= 0;

    /// <summary>Seconds that the box takes on its way down.</summary>
    public float DumpingTime => cargo.DumpingTime;

    public ContainerDetectorController Detector { get; private set; } = null!;

    /// <summary>The full one at which it stands.</summary>
    internal ContainerParameters? Dumpster { get; set; }

    /// <summary>Its driver lines it up with a dumpster for which he has come, or could do so now.</summary>
    internal bool IsBeforeDumpster => Dumpster.Exists() && ComesFor(Dumpster)
        && Transform.InverseTransformPoint(Dumpster.Transform.Position).Z is > 0 and < LinesUpFrom;

    internal GarbageAudioController? Sounds { get; private set; }

    internal bool IsDrivenByAI => vehicleModesHandler.OrNull()?.Mode == VehicleMode.AI;

    internal bool IsDrivenByPlayer => vehicleModesHandler.OrNull()?.Mode == VehicleMode.Player;

    protected override void OnCreated()
    {
        vehicleModesHandler = Find<VehicleModesHandler>();
        Detector = FindBelow<ContainerDetectorController>(includeInactive: true)!;
        vehicleComponents = Find<VehicleComponents>();
        Sounds = vehicleComponents.OrNull()?.carSounds.OrNull() as GarbageAudioController;
        pitchfork = new(this);
        cargo = new(this, pitchfork);
        animator.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (cargo.IsUp)
            pitchfork.KnockOff();
        if (animatorEnableTimer.TryFinish())
            animator.Enabled = false;
        cargo.UpdateBox();
        pitchfork.Update();
        cargo.UpdateLoad();
        vehicleComponents.OrNull()?.IsAtWork = pitchfork.IsLifting || animatorEnableTimer.Running();
        if (vehicleComponents.Exists())
            LookAtWork(vehicleComponents);
    }

    public void LiftDown() => pitchfork.LiftDown();

    public void LiftUp() => pitchfork.LiftUp();

    /// <summary>Lifts the dumpster at the fork and empties it.</summary>
    public void Collect() => pitchfork.Collect();

    /// <summary>Before it is taken out of the world.</summary>
    public void LeaveDumpster() => pitchfork.LeaveDumpster();

    /// <summary>Tips the box, and whatever is in it falls out.</summary>
    public void StartDump() => cargo.StartDump();

    public void EndDump() => cargo.EndDump();

    public void ResetCapacity() => AllCapacity = 0;

    public void SetActualContainer(ContainerParameters? container) => Detector.ActualContainer = container;

    /// <summary>On a job its driver wants only what that asks for; else any for which he has lowered the fork.</summary>
    internal bool ComesFor(ContainerParameters dumpster) => dumpster.InMission
        || PitchforkIsDown && actualMissionPiece is not (MissionPiece.Collecting or MissionPiece.Landfill);

    internal void EnterDumpsterArea() => DumpsterAreaEntered?.Invoke();

    internal void LeaveDumpsterArea() => DumpsterAreaLeft?.Invoke();

    internal void SpoilLoad() => LoadSpoilt?.Invoke();

    /// <summary>From behind, its driver would see only its roof.</summary>
    void LookAtWork(VehicleComponents truck)
    {
        var isSlow = truck.Speed < FastestNearing;
        var isTipping = isSlow && (pitchfork.IsLifting || !cargo.IsDown) && VehicleInputsHelper.GetVerticalInput() == 0;
        var isLiningUp = isSlow && !isTipping && IsBeforeDumpster;
        truck.WorkingPitch = isTipping ? FromBeside.X : isLiningUp ? GarbageSettings.MaxVerticalAngle : null;
        truck.WorkingYaw = isTipping ? FromBeside.Y : 0;
        truck.WorkingAhead = isLiningUp ? Between : 0;
        truck.IsBoundForKerb = actualMissionPiece == MissionPiece.Collecting && truck.Speed < FastestSeeking;
    }

    /// <summary>A movement begins. Between movements the animator rests.</summary>
    internal void Move(string parameter, int state, float seconds)
    {
        animator.Enabled = true;
        animator.SetInt(parameter, state);
        var end = seconds + GarbageSettings.MinDelayToDisableAnimator;
        if (!animatorEnableTimer.Running() || animatorEnableTimer.GetRemainingTime() < end)
            animatorEnableTimer.Run(end);
    }
}
