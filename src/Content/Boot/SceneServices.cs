namespace Content.Boot;

/// <summary>What every scene needs that the player can enter.</summary>
static class SceneServices
{
    public static SceneObject Build() => new("Services")
    {
        Components =
        {
            new ConfigContainer { gameConfig = Resources.Load<GameConfigAsset>("Editions/Vexmoor")! },
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] },
            new SaveEntities(), new TransferSavedData(), new GetMemory(), new limitFramerate(),
            // Copied here, in the background: the copy that comes with the player's click is quick then.
            new SceneLoadManager { loadingScreen = Resources.Load<SceneObject>("Boot/LoadingScreen")!.Copy() },
            new SmartPooler(), new AddressableAssetsManager(), new QualityManager(), new Services(),
            new AudioVolumeManager(), new CameraSounds(), new StoredOptions(),
        },
        Children =
        {
            new SceneObject("Sounds") { Components = { new AudioSource() } },
            WorldSounds(),
        },
    };

    static SceneObject WorldSounds()
    {
        var source = new SceneObject("Audio") { Components = { new AudioSource() } };
        return new SceneObject("World sounds") { Components = { new AudioManager { template = source } }, Children = { source } };
    }

    /// <summary>Comes with every scene; the first one stays.</summary>
    public static SceneObject MusicBox() => new("Music")
    {
        Tag = Tags.MusicPlayer,
        Components =
        {
            new AudioSource { ignoresListenerVolume = true, priority = 0 }, new MusicVolumeAudioSource(),
            new MusicPlayer { Clips = [.. Resources.LoadAll<AudioClip>("Music")] },
        },
    };
}
