namespace App.GUI;

/// <summary>At the controls of a tank: offers the weapons that this one has.</summary>
public sealed class TankViewController : RideViewController<TankView>
{
    protected override void OnShow(VehicleComponents vehicle)
    {
        cameraManager.OrNull()?.SetVehicleCamera(vehicle);
        if ((ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<TankDriver>()).OrNull() is not { } driver)
            return;
        view.hasMinigun.Value = driver.HasMinigun();
        view.hasRockets.Value = driver.HasRockets();
    }
}
