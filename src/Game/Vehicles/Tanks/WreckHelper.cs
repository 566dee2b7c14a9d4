namespace App.Vehicles;

/// <summary>On a tank's wreck: gives the camera something to look at.</summary>
public sealed class WreckHelper : Component
{
    public Transform? cameraTarget;

    public void TakeOver(Transform? tower, VehicleComponents tank) { } // open
}
