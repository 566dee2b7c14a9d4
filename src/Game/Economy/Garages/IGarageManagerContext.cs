namespace App.Garages;

/// <summary>A garage, as its screens see it.</summary>
public interface IGarageManagerContext : IEngineObject
{
    /// <summary>Metres from the hero at which the door closes.</summary>
    float CloseDoorsDistance { get; }

    List<VehicleSettingsItem> StoredVehicles { get; }

    /// <summary>There is a place for it. Another vehicle may have to move to a place as good.</summary>
    bool CanWithdrawVehicle(VehicleSettingsItem settings);

    void PrepareVehicleWithdraw(VehicleSettingsItem settings);

    void CancelVehicleWithdraw(VehicleSettingsItem settings);

    /// <summary>Puts out all that were prepared, and opens the door.</summary>
    void SpawnVehicles();

    /// <summary>Opens the door for more.</summary>
    void StartDeposit();
}
