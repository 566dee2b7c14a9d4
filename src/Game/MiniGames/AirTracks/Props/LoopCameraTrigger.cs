namespace App.AirTracks;

/// <summary>Stands around a loop.</summary>
public sealed class LoopCameraTrigger : Component
{
    AirTrackVehicleCamera cameraController = null!;

    protected override void OnCreated() => cameraController = ServiceLocator.Get<AirTrackVehicleCamera>(showError: true)!;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryFindAbove(out VehicleComponents? vehicle))
            cameraController.StartController(vehicle);
    }

    protected override void OnTriggerExit(Contact contact) => cameraController.StopController();
}
