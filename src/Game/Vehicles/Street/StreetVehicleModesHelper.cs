namespace App.Vehicles;

/// <summary>Prepares a bicycle, gyroboard or skateboard for whoever rides it, or for nobody.</summary>
public sealed class StreetVehicleModesHelper : Component
{
    public StreetVehicleMode Mode { get; private set; }

    public void SetEmptyStanding() => Mode = StreetVehicleMode.EmptyStanding; // open
    public void SetFreeState() => Mode = StreetVehicleMode.Free; // open
    public void SetPlayerState() => Mode = StreetVehicleMode.Player; // open
    public void SetAIState() => Mode = StreetVehicleMode.AI; // open
}
