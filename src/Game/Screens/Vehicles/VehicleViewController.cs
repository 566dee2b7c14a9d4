/*
 * Tells the vehicle screen which special controls to offer. Showing it sets the vehicle's kind
 * from the control components it carries, and whether the radio appears. Refreshing does work for
 * garbage trucks alone: it copies what PlayerMonitor permits, what the truck reports of its place,
 * and the load.
 */
namespace App.GUI;

/// <summary>At the wheel: what a fire engine, a garbage truck or the clown car can do beside driving.</summary>
public sealed class VehicleViewController : RideViewController<VehicleView>
{
    /// <summary>Vehicles with a radio.</summary>
    public VehicleType[] radioSupportedVehicles = [VehicleType.Car];

    protected override void OnShow(VehicleComponents vehicle)
    {
        cameraManager.OrNull()?.SetVehicleCamera(vehicle);
        view.isFireTruck.Value = vehicle.playerFiretruckControl.Exists();
        view.isGarbageTruck.Value = vehicle.playerGarbageTruckControl.Exists();
        view.isClownCar.Value = vehicle.playerClownCarControl.Exists();
        // A radio alone is not enough: the vehicle's type must also be listed.
        view.isRadioVisible.Value = vehicle.HasRadio && radioSupportedVehicles.Contains(vehicle.type);
    }

    protected override void OnRefresh(bool force)
    {
        // Flags of an earlier truck may stay set after this return, but VehicleView combines them
        // with isGarbageTruck and so keeps their buttons hidden.
        if (!view.isGarbageTruck.Value || ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull() is not { } monitor)
            return;
        view.canCollectContainer.Value = monitor.canCollectContainer;
        view.canPitchforkUp.Value = monitor.canPitchforkUp;
        view.canPitchforkDown.Value = monitor.canPitchforkDown;
        view.canStartDump.Value = monitor.canStartDump;
        view.canEndDump.Value = monitor.canEndDump;
        if ((monitor.GetVehicle().OrNull()?.playerGarbageTruckControl).OrNull() is { } truck)
            (view.isAtDumpster.Value, view.isForkWanted.Value, view.isAtLandfill.Value, view.isWrongWayRound.Value) =
                (truck.IsAtDumpster, truck.IsForkWanted, truck.IsAtLandfill, truck.IsWrongWayRound);
        view.capacityProgress.Value = GarbageCapacity.Instance.Progress;
    }
}
