namespace App.Core;

/// <summary>Reports a renderer that was left without a mesh.</summary>
public sealed class SharedMeshDebug : Component
{
    protected override void OnFirstFrame()
    {
        if (TryFind(out MeshRenderer? renderer) && renderer.mesh is null)
            Log.Error($"Shared Mesh is null. [{Object.Name}] parent [{Object.Root.Name}]");
    }
}
