namespace App.Scenery;

/// <summary>Switches on the boards below it where there is memory enough.</summary>
public sealed class AdmixMemPermit : Component
{
    public SceneObject? AdmixManager;

    /// <summary>In megabytes; it takes more than that.</summary>
    public int minMemory = 1300;

    protected override void OnFirstFrame()
    {
        if (DeviceMemory.Size <= minMemory)
            return;
        AdmixManager.SetActiveSafe(true);
        foreach (var child in Object.Children)
        {
            if (child.TryFind(out AdmixVisibleCube? cube))
                cube.Enabled = true;
            if (child.TryFind(out Renderer? renderer))
                renderer.Enabled = true;
        }
    }
}
