namespace App.Clothing;

/// <summary>
/// Shows a person with another body for a while. Every body bends with the same skeleton, so the new one hangs on the bones of
/// the old: whatever he holds, rides or falls with stays as it is.
/// </summary>
public sealed class MeshManager : Component, IResetable
{
    SceneObject[] disabledMeshes = [];
    SceneObject? newMesh;

    public bool IsSwitchedToOtherMesh() => newMesh.Exists();

    /// <param name="newMesh">Lent by the pool; it goes back there.</param>
    /// <param name="meshesToDisable">What the person looked like.</param>
    public void SwitchToMesh(SceneObject newMesh, SceneObject[] meshesToDisable)
    {
        ResetStates();
        (this.newMesh, disabledMeshes) = (newMesh, meshesToDisable);
        foreach (var mesh in disabledMeshes)
            mesh.SetActiveSafe(false);
        var bones = HumanSkeleton.BonesBelow(Object);
        newMesh.SetParent(Object);
        newMesh.Transform.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        newMesh.Transform.LocalScale = Vector3.One;
        foreach (var skin in newMesh.FindAllBelow<SkinnedMeshRenderer>(includeInactive: true))
            skin.bones = bones;
    }

    public void ResetStates()
    {
        if (!newMesh.Exists())
            return;
        if (newMesh.TryFind(out Poolable? lent))
            lent.Push();
        else
            newMesh.Destroy();
        newMesh = null;
        foreach (var mesh in disabledMeshes)
            mesh.SetActiveSafe(true);
        disabledMeshes = [];
    }
}
