namespace App.GUI;

/// <summary>
/// Lets the source beside it speak for the screens: as loud as the player wants sounds, also while those of the world are off.
/// </summary>
public sealed class ScreenVolume : Component
{
    SettingsSaveEntity? settings;

    protected override void OnCreated()
    {
        Find<AudioSource>()!.ignoresListenerVolume = true;
        settings = ServiceLocator.Get<SaveEntities>(showError: true)!.SettingsSave;
        settings.OnSave += Follow;
        Follow(settings);
    }

    protected override void OnDestroyed()
    {
        if (settings is not null)
            settings.OnSave -= Follow;
    }

    void Follow(AbstractSaveEntity saved) => Find<AudioSource>()!.volume = settings!.soundVolume;
}
