namespace App.GUI;

public sealed class HelicopterViewController : BaseController<HelicopterView>
{
    CameraManager? cameraManager;
    HelicopterDriver? driver;

    protected override void OnInitialize() => cameraManager = ServiceLocator.Get<CameraManager>();

    protected override void OnShow(bool resume)
    {
        // The hero of now: he may have changed since the last flight.
        driver = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<HelicopterDriver>();
        if ((driver.OrNull()?.Vehicle.OrNull()?.cameraTarget).OrNull() is { } target)
            cameraManager.OrNull()?.SetHelicopterCamera(target);
        vars.vehicleType.Value = (int)VehicleType.Helicopter;
    }

    protected override void OnRefresh(bool force) => view.canLand.Value = driver.OrNull()?.CanLand() ?? false;
}
