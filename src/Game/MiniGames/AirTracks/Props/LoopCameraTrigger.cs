namespace App.AirTracks;

/// <summary>Stands around a loop.</summary>
public sealed class LoopCameraTrigger : Component
{
    AirTrackVehicleCamera cameraController = null!;

    protected override void OnCreated() => cameraController = ServiceLocator.Get<AirTrackVehicleCamera>(showError: true)!;

    /// <summary>A part of the car that leaves too early ends it for no more than a moment.</summary>
    protected override void OnTriggerStay(Contact contact)
    {
        if (!cameraController.IsUsed && contact.Other.TryFindAbove(out VehicleComponents? vehicle))
            cameraController.StartController(vehicle);
    }

    /// <summary>A bumper that has fallen off takes nothing along.</summary>
    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.FindAbove<VehicleComponents>().Exists())
            cameraController.StopController();
    }
}
