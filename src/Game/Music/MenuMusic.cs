namespace App.Core;

/// <summary>Plays the theme beside it, unless the player's own music has come along from the city.</summary>
public sealed class MenuMusic : Component
{
    protected override void OnFirstFrame()
    {
        var theme = Find<AudioSource>()!;
        var settings = ServiceLocator.Get<SaveEntities>()!.SettingsSave;
        if (settings.musicEnabled && !ServiceLocator.Get<MusicPlayer>()!.IsAutoplay)
            theme.Play();
        else
            theme.clip?.Forget();
    }
}
