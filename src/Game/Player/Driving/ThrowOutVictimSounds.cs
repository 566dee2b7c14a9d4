namespace App.Player;

/// <summary>A person's scream, when thrown out and at other frights.</summary>
public sealed class ThrowOutVictimSounds : Component
{
    public AudioClipsAsset? clips;
    public AudioSource? audioSource;

    public void Play() => audioSource.OrNull()?.PlayOneShot(clips?.GetRandomClip());

    public bool IsScreaming() => audioSource.Exists() && audioSource.IsPlaying;
}
