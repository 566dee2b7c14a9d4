namespace App.GUI;

public sealed class MiniMap : Component
{
    public Transform PlayerIconTransform => throw new NotImplementedException(); // open

    public void ActivateTargetCursor(Vector3 target, TargetCursorType type) { } // open

    /// <summary>The job's target, or that of the quest.</summary>
    public void DeactivateTargetCursor(bool isObjective) { } // open
}
