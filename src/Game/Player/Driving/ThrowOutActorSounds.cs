namespace App.Player;

/// <summary>What a person shouts while throwing a driver out.</summary>
public sealed class ThrowOutActorSounds : Component
{
    public AudioClipsAsset? clips;
    public AudioSource? audioSource;

    public void Play() => audioSource.OrNull()?.PlayOneShot(clips?.GetRandomClip());
}
