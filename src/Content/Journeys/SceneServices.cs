using Content.Ads;
using Content.Boot;
using Content.Effects;
using Content.Money;
using Content.Screens;

namespace Content.Journeys;

/// <summary>What every scene needs that the player can enter.</summary>
static class SceneServices
{
    /// <param name="sight">How far one can see, in metres; the player's option takes a part of it.</param>
    public static SceneObject Build(SceneType scene, float sight = 500) => new("Services")
    {
        Components =
        {
            new ConfigContainer { gameConfig = Editions.Shipped },
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] },
            new SaveEntities(), new TransferSavedData(), new GetMemory(), new FirstOptions(), new limitFramerate(),
            // Copied here, in the background: the copy that comes with the player's click is quick then.
            // The screen goes when the scene can be seen.
            new SceneLoadManager { loadingScreen = Resources.Load<SceneObject>("Boot/LoadingScreen")!.Copy(), closeLoadingAfter = 0 },
            new SmartPooler(), QuestMarks.Manager(), Petrification, new AddressableAssetsManager(), new QualityManager(),
            new Services(), new AudioVolumeManager(), new CameraSounds(),
        },
        Children =
        {
            new SceneObject("Sounds") { Components = { new AudioSource(), new ScreenVolume() } },
            WorldSounds(), SceneScreens.Build(scene, sight), Bank.Of(scene),
        },
    };

    public static TurnToStoneManager Petrification =>
        new() { turnToStonePreffabEffect = Resources.Load<SceneObject>("Powers/Petrifaction") };

    static SceneObject WorldSounds()
    {
        var source = new SceneObject("Audio") { Components = { new AudioSource() } };
        return new SceneObject("World sounds") { Components = { new AudioManager { template = source } }, Children = { source } };
    }

    /// <summary>Comes with every scene; the first one stays.</summary>
    public static SceneObject MusicBox() => AdServices.AddTo(new("Music")
    {
        Tag = Tags.MusicPlayer,
        Components =
        {
            new AudioSource { ignoresListenerVolume = true, priority = 0 }, new MusicVolumeAudioSource(),
            new MusicPlayer { Clips = [.. Resources.LoadAll<AudioClip>("Music")] },
        },
    });
}
