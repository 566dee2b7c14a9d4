/*
 * Keeps the sound volume apart from the pause, so a volume set while paused is stored and heard
 * once the pause ends. Music is set on its own source, which ignores the listener's volume and so
 * plays on.
 */
namespace App.Util;

/// <summary>Sets how loud sounds and music are. A pause silences the sounds only.</summary>
public sealed class AudioVolumeManager : Component
{
    AudioSource? musicSource;
    bool initialized, isPaused;
    float volume = 1;

    public bool IsPaused
    {
        get => isPaused;
        set
        {
            isPaused = value;
            AudioListener.Volume = isPaused ? 0 : volume;
        }
    }

    public void SetSoundsVolume(float value)
    {
        volume = value;
        if (!isPaused)
            AudioListener.Volume = volume;
    }

    public void SetMusicVolume(float value)
    {
        Initialize();
        if (musicSource.Exists())
            musicSource.volume = value;
    }

    protected override void OnCreated() => Initialize();

    /// <summary>
    /// Runs once, from OnCreated or an earlier SetMusicVolume; a music player missing then is not
    /// looked for again.
    /// </summary>
    void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        musicSource = ServiceLocator.GetGameObject(Tags.MusicPlayer).OrNull()?.GetComponentSafe<AudioSource>();
        if (musicSource.Exists())
            musicSource.ignoresListenerVolume = true;
    }
}
