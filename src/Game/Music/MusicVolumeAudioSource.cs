/*
 * Copies the stored music volume to the neighbouring AudioSource when it is created and again at
 * each save, until it is destroyed.
 */
namespace App.Util;

/// <summary>Makes the source beside it as loud as the player wants music to be.</summary>
public sealed class MusicVolumeAudioSource : Component
{
    AudioSource? musicSource;
    SettingsSaveEntity? settingsSave;

    public void SetMusicVolume(float volume)
    {
        Initialize();
        if (musicSource.Exists())
            musicSource.volume = volume;
    }

    protected override void OnCreated() => Initialize();

    protected override void OnDestroyed()
    {
        if (settingsSave is not null)
            settingsSave.OnSave -= ApplyStoredVolume;
    }

    /// <summary>
    /// Does its work once; where no saves were found, the next SetMusicVolume tries again. The
    /// field is set before the volume is applied, because applying calls back into here and must
    /// return at once.
    /// </summary>
    void Initialize()
    {
        if (settingsSave is not null || ServiceLocator.Get<SaveEntities>(showError: true).OrNull() is not { } saves)
            return;
        musicSource = Find<AudioSource>();
        settingsSave = saves.SettingsSave;
        settingsSave.OnSave += ApplyStoredVolume;
        ApplyStoredVolume(settingsSave);
    }

    void ApplyStoredVolume(AbstractSaveEntity saved) => SetMusicVolume(settingsSave!.musicVolume);
}
