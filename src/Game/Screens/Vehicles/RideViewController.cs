namespace App.GUI;

/// <summary>The base of the screens at the wheel: knows what the hero of now drives.</summary>
public abstract class RideViewController<ViewType> : BaseController<ViewType> where ViewType : class
{
    protected CameraManager? cameraManager;

    protected VehicleComponents? Vehicle => ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle().OrNull();

    protected override void OnInitialize() => cameraManager = ServiceLocator.Get<CameraManager>();

    protected sealed override void OnShow(bool resume)
    {
        if (Vehicle.OrNull() is not { } vehicle)
            return;
        vars.vehicleType.Value = (int)vehicle.type;
        OnShow(vehicle);
    }

    protected virtual void OnShow(VehicleComponents vehicle) { }
}
