namespace App.Clothing;

/// <summary>Lays an effect over every surface of a thing.</summary>
public sealed class PSMeshRendererUpdater : Component
{
    public void UpdateMeshEffect(SceneObject? target) { } // open

    public void Clear() { } // open
}
