namespace App.GUI;

/// <summary>On a bicycle, a gyroboard or a skateboard, which alone can jump.</summary>
public sealed class BicycleViewController : RideViewController<BicycleView>
{
    protected override void OnShow(VehicleComponents vehicle)
    {
        view.canJump.Value = vehicle.type == VehicleType.Skateboard;
        if (view.canJump.Value)
            cameraManager.OrNull()?.SetSkateboardCamera(vehicle.Object);
        else
            cameraManager.OrNull()?.SetVehicleCamera(vehicle);
    }
}
