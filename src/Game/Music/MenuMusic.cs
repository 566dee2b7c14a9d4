namespace App.Core;

/// <summary>
/// Plays the theme beside it, unless the player wants no music, listens into a song, or has brought his own along from the city.
/// </summary>
public sealed class MenuMusic : Component
{
    AudioSource theme = null!;
    SettingsSaveEntity settings = null!;
    MusicPlayer own = null!;

    bool IsWanted => settings.musicEnabled && !own.IsAutoplay && !own.IsHeard;

    protected override void OnFirstFrame()
    {
        theme = Find<AudioSource>()!;
        settings = ServiceLocator.Get<SaveEntities>()!.SettingsSave;
        own = ServiceLocator.Get<MusicPlayer>()!;
        if (!IsWanted)
            theme.clip?.Forget();
    }

    protected override void OnFrame()
    {
        if (IsWanted == theme.IsPlaying)
            return;
        if (theme.IsPlaying)
            theme.Pause();
        else
            theme.Play();
    }
}
