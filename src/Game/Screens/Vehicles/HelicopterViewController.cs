namespace App.GUI;

/// <summary>At the stick of a helicopter: it can be left where it can land.</summary>
public sealed class HelicopterViewController : RideViewController<HelicopterView>
{
    HelicopterDriver? driver;

    protected override void OnShow(VehicleComponents vehicle)
    {
        driver = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<HelicopterDriver>();
        if (vehicle.cameraTarget.Exists())
            cameraManager.OrNull()?.SetHelicopterCamera(vehicle.cameraTarget);
    }

    protected override void OnRefresh(bool force)
    {
        (view.canLand.Value, view.isLanding.Value) = (driver.OrNull()?.CanLand() ?? false, driver.OrNull()?.IsLanding() ?? false);
        // The button is hidden then, but its key can be pressed all the same.
        if (!view.canLand.Value && InputUtils.Vehicle.IsAskedFor)
            (driver.OrNull()?.Vehicle.OrNull()?.helicopterManager).OrNull()?.ExplainRefusal();
    }
}
