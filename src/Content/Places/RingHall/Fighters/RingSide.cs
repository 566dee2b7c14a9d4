using Content.Places.RingHall.Crowd;

namespace Content.Places.RingHall.Fighters;

/// <summary>Rings the bell when a fight begins, and sets the crowd off.</summary>
sealed class RingSide : Component
{
    public AudioSource bell = null!;

    protected override void OnCreated() => ServiceLocator.SubscribeMessage(MessageID.PrisonFightClub.EntranceDone, this, () =>
    {
        bell.Play();
        World.Find<Mood>()!.Cheer();
    });
}
