namespace App.GUI;

public sealed class BicycleViewController : BaseController<BicycleView>
{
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
        view.canJump.Value = vehicle.type == VehicleType.Skateboard;
        if (view.canJump.Value)
            cameraManager.OrNull()?.SetSkateboardCamera(vehicle.Object);
        vars.vehicleType.Value = (int)vehicle.type;
    }
}
