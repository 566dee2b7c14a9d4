namespace App.AirTracks;

/// <summary>Lies below a track and catches whoever has fallen off it.</summary>
public sealed class FallTrigger : Component
{
    public TrackManager? AssignedTrack { get; set; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.HandleTrigger || !IsPlayers(contact.Other.FindAbove<VehicleComponents>()))
            return;
        if (AssignedTrack.Exists())
            ServiceLocator.SendMessage(MessageID.AirTracks.Respawn, this);
        else
            Log.Error("This fall trigger is not child of TracksManager!");
    }

    static bool IsPlayers(VehicleComponents? car) =>
        (car.OrNull()?.Driver).OrNull()?.Object.Tag == Tags.Player;
}
