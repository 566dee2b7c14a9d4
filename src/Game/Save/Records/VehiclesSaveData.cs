namespace App.Save;

/// <summary>Vehicles that stand in no garage yet, one id a vehicle.</summary>
public sealed class VehiclesSaveData
{
    public List<string> sharedVehicleIDs = [];
}
