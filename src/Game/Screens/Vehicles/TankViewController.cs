namespace App.GUI;

public sealed class TankViewController : BaseController<TankView>
{
    CameraManager? cameraManager;
    TankDriver? driver;

    protected override void OnInitialize() => cameraManager = ServiceLocator.Get<CameraManager>();

    protected override void OnShow(bool resume)
    {
        // The hero of now: he may have changed since the last ride.
        driver = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<TankDriver>();
        if (!driver.Exists())
            return;
        if (driver.Vehicle.Exists())
            cameraManager.OrNull()?.SetVehicleCamera(driver.Vehicle);
        view.hasMinigun.Value = driver.HasMinigun();
        view.hasRockets.Value = driver.HasRockets();
        vars.vehicleType.Value = (int)VehicleType.Tank;
    }
}
