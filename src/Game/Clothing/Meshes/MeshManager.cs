namespace App.Clothing;

/// <summary>Shows a person with another body for a while.</summary>
public sealed class MeshManager : Component, IResetable
{
    public bool IsSwitchedToOtherMesh() => false; // open

    public void SwitchToMesh(SceneObject newMesh, SceneObject[] meshesToDisable) { } // open

    public void ResetStates() { } // open
}
