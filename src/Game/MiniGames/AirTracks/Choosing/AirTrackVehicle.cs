namespace App.AirTracks;

/// <summary>Begins a run as soon as the player sits in its car, once until the cars are parked again.</summary>
public sealed class AirTrackVehicle : Component
{
    VehicleModesHandler vehicleModesHandler = null!;
    bool initialized;

    public AirTracksGameManager CurrentGameManager { get; set; } = null!;

    public void Park() => initialized = false;

    protected override void OnCreated() => vehicleModesHandler = this.GetComponentSafe<VehicleModesHandler>()!;

    protected override void OnFrame()
    {
        if (initialized || vehicleModesHandler.Mode != VehicleMode.Player)
            return;
        initialized = true;
        CurrentGameManager.OnPlayerEnteredVehicle(Find<VehicleComponents>()!);
    }
}
