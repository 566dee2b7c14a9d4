namespace Content.Boot;

/// <summary>Makes what the player chose in the options count from a scene's first frame.</summary>
sealed class StoredOptions : Component
{
    protected override void OnFirstFrame()
    {
        var saves = ServiceLocator.Get<SaveEntities>()!;
        var volumes = Find<AudioVolumeManager>()!;
        volumes.SetSoundsVolume(saves.SettingsSave.soundVolume);
        volumes.SetMusicVolume(saves.SettingsSave.musicVolume);
        // Who has never seen the options has chosen nothing; what suits the graphics card stays then.
        if (saves.HistorySave.optionsViewDisplayed)
            Find<QualityManager>()!.SetQualityLevel(saves.SettingsSave.graphicQuality);
    }
}
