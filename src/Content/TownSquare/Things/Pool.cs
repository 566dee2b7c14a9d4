namespace Content.TownSquare.Things;

/// <summary>Splashes around whatever falls or runs into its trigger.</summary>
sealed class Pool : Component
{
    public SceneObject splash = null!;
    public AudioClip? sound;

    /// <summary>Metres a second that make no splash yet.</summary>
    public float softest = 1.2f;

    /// <summary>A body comes in many parts.</summary>
    const float SecondsBetween = 0.2f;

    float lastSplash = float.NegativeInfinity;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (Time.PhysicsNow - lastSplash < SecondsBetween
            || !contact.OtherBody.Exists() || contact.OtherBody.Velocity.Length() < softest)
            return;
        lastSplash = Time.PhysicsNow;
        var place = contact.OtherBody.Transform.Position with { Y = Transform.Position.Y };
        splash.Instantiate(place, Quaternion.Identity).Destroy(2);
        if (sound is not null)
            AudioSource.PlayAtPoint(sound, place, 0.6f);
    }
}
