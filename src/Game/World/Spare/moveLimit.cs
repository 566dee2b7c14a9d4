namespace App.Showpieces;

/// <summary>Keeps its object in a box of its parent's space.</summary>
public sealed class moveLimit : Component
{
    public Vector3 MinRange = new(-6), MaxRange = new(6);

    protected override void OnFrame() => Transform.LocalPosition = Vector3.Clamp(Transform.LocalPosition, MinRange, MaxRange);
}
