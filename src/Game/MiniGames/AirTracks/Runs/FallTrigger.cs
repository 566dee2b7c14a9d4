namespace App.AirTracks;

/// <summary>Lies below a track and catches whoever has fallen off it.</summary>
public sealed class FallTrigger : Component
{
    public TrackManager? AssignedTrack { get; set; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsPlayersCar(contact.Other))
            return;
        if (AssignedTrack.Exists())
            ServiceLocator.SendMessage(MessageID.AirTracks.Respawn, this);
        else
            Log.Error("This fall trigger is not child of TracksManager!");
    }

    /// <summary>Each car counts once, by one of its colliders.</summary>
    public static bool IsPlayersCar(Collider part) => part.Object.Tag == Tags.HandleTrigger
        && (part.FindAbove<VehicleComponents>().OrNull()?.Driver).OrNull()?.Object.Tag == Tags.Player;
}
