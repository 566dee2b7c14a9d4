namespace App.Core;

/// <summary>For a button that leads to another scene without further ado.</summary>
public sealed class changeScene : Component
{
    public string sceneName = "";

    public void button() => SceneLoader.Load(sceneName);
}
