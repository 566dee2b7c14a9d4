/*
 * Plays clips through the audio source that a deep search for "Sounds" yields at creation; without
 * one, requests pass silently.
 */
namespace App.Util;

/// <summary>Plays the sounds of the screens.</summary>
public sealed class CameraSounds : Component
{
    public AudioSource? AudioSource { get; private set; }

    public void PlayOneShot(AudioClip? clip) => AudioSource.OrNull()?.PlayOneShot(clip);

    protected override void OnCreated() => AudioSource = Transform.FindComponentDeep<AudioSource>("Sounds");
}
