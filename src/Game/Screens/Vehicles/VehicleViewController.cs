namespace App.GUI;

public sealed class VehicleViewController : BaseController<VehicleView>
{
    /// <summary>Vehicles with a radio.</summary>
    public VehicleType[] radioSupportedVehicles = [VehicleType.Car];

    CameraManager? cameraManager;
    PlayerModel player = null!;

    protected override void OnInitialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>();
        player = ServiceLocator.GetPlayerModel();
    }

    protected override void OnShow(bool resume)
    {
        if ((player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is not { } vehicle)
            return;
        cameraManager.OrNull()?.SetVehicleCamera(vehicle);
        view.isFireTruck.Value = vehicle.playerFiretruckControl.Exists();
        view.isGarbageTruck.Value = vehicle.playerGarbageTruckControl.Exists();
        view.isClownCar.Value = vehicle.playerClownCarControl.Exists();
        view.isRadioVisible.Value = radioSupportedVehicles.Contains(vehicle.type);
        vars.vehicleType.Value = (int)vehicle.type;
    }

    protected override void OnRefresh(bool force)
    {
        if (!view.isGarbageTruck.Value || player.PlayerMonitor.OrNull() is not { } monitor)
            return;
        view.canCollectContainer.Value = monitor.canCollectContainer;
        view.canPitchforkUp.Value = monitor.canPitchforkUp;
        view.canPitchforkDown.Value = monitor.canPitchforkDown;
        view.canStartDump.Value = monitor.canStartDump;
        view.canEndDump.Value = monitor.canEndDump;
        view.capacityProgress.Value = GarbageCapacity.Instance.Progress;
    }
}
