namespace App.GUI;

/// <summary>
/// Ties a scene to the player: his options count from its first picture on, and what he asks for leads to other scenes.
/// </summary>
[CreationOrder(WakeOrder.Screens)]
public sealed class MvcApp : Component, IMvcApp
{
    /// <summary>Share of the longest sight that is left with the option at its least.</summary>
    const float LeastSight = 0.1f;

    /// <summary>How far the main camera sees with the option at its most, in metres.</summary>
    public float CameraFarMultiplier = 500;
    public SceneType sceneType;
    public CharacterSelectorType characterSelectorType;

    SceneLoadManager? sceneLoadManager;

    public object GetVars() => throw new NotImplementedException(); // open

    protected override void OnCreated() => OnInitalize();

    void OnInitalize()
    {
        sceneLoadManager = ServiceLocator.Get<SceneLoadManager>(showError: true);
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.MenuSceneClicked, this,
            (_, _) => sceneLoadManager.OrNull()?.LoadMainMenu());
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.GameSceneClicked, this,
            (_, _) => sceneLoadManager.OrNull()?.LoadGame());
        ServiceLocator.SubscribeMessage(MessageID.InteractiveObject.Interaction, this, OnInteraction);
        Time.Scale = 1;
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave is { } settings)
            Apply(settings);
    }

    void Apply(SettingsSaveEntity settings)
    {
        // Cameras are asked for by their tag: none is switched on yet.
        if (!sceneType.IsMenuScene() && ServiceLocator.GetGameObject(Tags.MainCamera, showError: true).OrNull() is { } eye)
            eye.Find<Camera>()!.farClip = CameraFarMultiplier * Math.Clamp(settings.sightSetting, LeastSight, 1);
        if (ServiceLocator.Get<AudioVolumeManager>(showError: true).OrNull() is { } volumes)
        {
            volumes.SetSoundsVolume(settings.soundVolume);
            volumes.SetMusicVolume(settings.musicVolume);
        }
        ServiceLocator.Get<QualityManager>(showError: true).OrNull()?.SetQualityLevel(settings.graphicQuality);
    }

    void OnInteraction(object? sender, object? data)
    {
        if (sender is MiniGameTriggerZoneBase zone && sceneLoadManager.Exists())
            zone.Enter(sceneLoadManager);
    }
}
