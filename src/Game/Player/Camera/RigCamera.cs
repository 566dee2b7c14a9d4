namespace App.Player;

/// <summary>Follows the hero, or the vehicle he drives.</summary>
public sealed class RigCamera : Component
{
    public CameraRigController? cameraController;

    public bool TargetingWreck() => false; // open

    public void SetVehicle(VehicleComponents vehicle) { } // open

    public void SetWreck(WreckHelper wreck) { } // open

    public void ClearVehicle() { } // open
}
