using Content.Places.RingHall.Crowd;

namespace Content.Places.RingHall.Fighters;

/// <summary>Rings the bell and sets the crowd off as soon as the player stands in the ring. Its trigger is the ring.</summary>
sealed class RingSide : Component
{
    public AudioSource bell = null!;

    /// <summary>Seconds in which a second visit is no news.</summary>
    public float patience = 12;

    float lastVisit = float.NegativeInfinity;

    public static SceneObject Build(AudioSource bell) => new("Ring side")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { center = new(0, 1, 0), size = new(9, 2, 9), isTrigger = true },
            new RingSide { bell = bell } },
    };

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.OtherBody.Exists() || contact.OtherBody.Object.Tag != Tags.Player || Time.PhysicsNow - lastVisit < patience)
            return;
        lastVisit = Time.PhysicsNow;
        bell.Play();
        World.Find<Mood>()!.Cheer();
    }
}
