/*
 * Plays the table's sounds through one audio source, so that each clip replaces the one before;
 * Ball reports rolling or rest each frame, and a flag turns those repeated calls into one start
 * and one stop.
 */
namespace RouletteGame;

/// <summary>The one voice of the table: what it says last is heard.</summary>
public sealed class AudioManager : Component
{
    AudioSource audioSource = null!;
    bool rolling;

    public static AudioManager instance => ServiceLocator.Get<AudioManager>(showError: true)!;

    public void Play(string clipName, float volume)
    {
        (audioSource.clip, audioSource.volume, audioSource.loop) = (Resources.Load<AudioClip>(clipName), volume, false);
        audioSource.Play();
    }

    public void PlayButtonSound(float volume) => Play("press_but", volume);

    public void BallRolling()
    {
        if (!rolling)
        {
            Play("wheel_sound", 0.2f);
            audioSource.loop = true;
        }
        rolling = true;
    }

    public void BallStopped()
    {
        // Only on the change to rest, or a resting ball would cut off other clips each frame.
        if (rolling)
            audioSource.Stop();
        rolling = false;
    }

    protected override void OnCreated() => audioSource = Find<AudioSource>()!;
}
