using System.Collections;

namespace App.Core;

/// <summary>Takes the player to another scene, with the loading screen in between.</summary>
public sealed class SceneLoadManager : Component, ISceneLoadingContext
{
    /// <summary>The new scene is built from here on and only waits for leave.</summary>
    const float BuiltProgress = 0.89f;
    const float RealSecondsBeforeActivation = 4;

    /// <summary>Seconds that the loading screen stays in front of the new scene.</summary>
    public float closeLoadingAfter = 3;

    /// <summary>Copied when there is no loading screen yet.</summary>
    public SceneObject? loadingScreen;

    /// <summary>Ended as soon as a change of scene begins.</summary>
    public SceneObject?[] objectsToDestroy = [];

    /// <summary>
    /// A single one is for <see cref="ProgressSoundLoading"/>; of two, the second tells that a scene has joined.
    /// </summary>
    public AudioClip[] soundForLoading = [];

    AudioSource? audio;

    public float Progress { get; private set; }

    /// <summary>The player is on his way out of this scene; nothing else takes him elsewhere meanwhile.</summary>
    public bool IsLeaving { get; private set; }

    public static SceneType GetSceneType() => SceneHelper.GetActiveSceneType();

    public void LoadMainMenu() => Load(SceneNames.MenuScene);

    public void LoadGame() => Load(SceneNames.GameScene);

    /// <param name="joins">The scene is added to the present ones instead of replacing them.</param>
    public void LoadScene(SceneType sceneType, bool joins = false)
    {
        if (sceneType.GetSceneName() is { } name)
            Load(name, joins);
    }

    public void ProgressSoundLoading()
    {
        if (soundForLoading.Length == 1)
            audio.OrNull()?.PlayOneShot(soundForLoading[0]);
    }

    protected override void OnCreated() => audio = Find<AudioSource>();

    /// <summary>A name that the build lacks changes nothing but the log.</summary>
    public void Load(string sceneName, bool joins = false)
    {
        if (!SceneLoader.Knows(sceneName))
        {
            Log.Error($"There is no scene '{sceneName}' to go to; the present one stays.");
            return;
        }
        if (IsLeaving)
            return;
        IsLeaving = !joins;
        StartRoutine(LoadBehindScreen(sceneName, joins));
        if (IsLeaving)
            ServiceLocator.SendMessage(MessageID.Game.SceneLoadingStarted, this, this);
    }

    IEnumerator LoadBehindScreen(string sceneName, bool joins)
    {
        var screen = LoadingScreen.Instance.Exists()
            ? LoadingScreen.Instance
            : loadingScreen.OrNull()?.Instantiate().Find<LoadingScreen>();
        screen.OrNull()?.Show();
        foreach (var item in objectsToDestroy)
            item.OrNull()?.Destroy();

        var scene = SceneLoader.LoadAsync(sceneName, joins)!;
        scene.AllowActivation = false;
        while (!scene.IsDone)
        {
            Progress = scene.Progress;
            if (screen.Exists())
                screen.Progress = Progress;
            yield return null;
            if (Progress < BuiltProgress)
                continue;
            yield return new WaitRealSeconds(RealSecondsBeforeActivation);
            screen.OrNull()?.Wait(closeLoadingAfter);
            if (screen.Exists())
                screen.CanHide = true;
            scene.AllowActivation = true;
        }
        Log.Info("load done");
        if (soundForLoading.Length == 2)
            audio.OrNull()?.PlayOneShot(soundForLoading[1]);
    }
}
