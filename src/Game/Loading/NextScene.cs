namespace App.Core;

/// <summary>Has the scene built that the player will enter from here, while he is still busy with this one.</summary>
public sealed class NextScene : Component
{
    /// <summary>First the present scene has to come into motion.</summary>
    const float Delay = 0.3f;

    public string sceneName = "";

    public static SceneObject Build(string sceneName) =>
        new("Next scene") { Components = { new NextScene { sceneName = sceneName } } };

    protected override void OnCreated() => Invoke(() => SceneLoader.Prepare(sceneName), Delay);
}
