/*
 * Takes its audio source at creation and gives it a random clip and pitch at each Play, which
 * enabling also triggers while playOnEnable is set.
 */
namespace App.Util;

/// <summary>Plays any of several sounds, each time at a slightly different pitch.</summary>
public sealed class RandomSoundsScript : Component
{
    public AudioClip[] audioSources = [];
    public float randomPitchOffset;
    public bool playOnEnable = true;

    AudioSource? randomSound;

    public void Play()
    {
        if (!randomSound.Exists())
            return;
        randomSound.clip = audioSources.GetRandomElement();
        // An offset of 0.1 gives pitches around 1, from 0.9 to 1.1.
        randomSound.pitch = 1 + Chance.Range(-randomPitchOffset, randomPitchOffset);
        randomSound.Play();
    }

    protected override void OnCreated() => randomSound = Find<AudioSource>();

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }
}
