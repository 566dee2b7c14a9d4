/*
 * Listens for loaded scenes while enabled and deactivates its own object two seconds after one
 * arrives, logging on the way.
 */
namespace App.Core;

/// <summary>Something that disappears soon after a scene has come.</summary>
public sealed class LoadingSceneWait : Component
{
    const float SecondsUntilHidden = 2;

    protected override void OnEnabled()
    {
        Log.Info("OnEnable called");
        SceneLoader.SceneLoaded += OnSceneLoaded;
    }

    protected override void OnDisabled()
    {
        Log.Info("OnDisable");
        SceneLoader.SceneLoaded -= OnSceneLoaded;
    }

    void OnSceneLoaded(SceneInfo scene)
    {
        Log.Info("OnSceneLoaded: " + scene.Name);
        // Judged by name alone: a scene named like the active one counts as single.
        Log.Info(scene.Name == SceneLoader.ActiveScene.Name ? "Single" : "Additive");
        Invoke(() => Object.Active = false, SecondsUntilHidden);
    }
}
