namespace App.Vehicles;

/// <summary>Says who drives a vehicle with an engine, and switches what belongs to it.</summary>
public sealed class VehicleModesHandler : Component
{
    [Authored] VehicleMode mode;
    IPlayerVehicleController? playerControl;
    AIVehicleModesHandler? aiModesHandler;
    CarAudio? carAudio;
    bool initialized;

    public VehicleMode Mode => mode;

    public void SetMode(VehicleMode mode)
    {
        Initialize();
        this.mode = mode;
        // A number without a meaning is kept and switches nothing.
        if (mode is < VehicleMode.Empty or > VehicleMode.AI)
            return;
        playerControl.OrNull()?.Enabled = mode == VehicleMode.Player;
        aiModesHandler.OrNull()?.Enabled = mode == VehicleMode.AI;
        carAudio.OrNull()?.Enabled = mode != VehicleMode.Empty;
    }

    protected override void OnCreated() => SetMode(mode);

    void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        playerControl = this.GetComponentSafe<IPlayerVehicleController>();
        aiModesHandler = FindBelow<AIVehicleModesHandler>(includeInactive: true);
        carAudio = this.GetComponentSafe<CarAudio>();
    }
}
