namespace App.AirTracks;

/// <summary>Lies behind a gate: whoever has got past it some other way has to go back.</summary>
public sealed class CheckpointPassTrigger : Component
{
    public CheckPoint controlledCheckpoint = null!;

    public TrackManager? AssignedTrack { get; set; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.HandleTrigger && controlledCheckpoint.IsOpen && AssignedTrack.Exists())
            AssignedTrack.RespawnCar(contact.Other.FindAbove<VehicleComponents>());
    }
}
