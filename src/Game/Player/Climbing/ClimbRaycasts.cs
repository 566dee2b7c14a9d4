namespace App.Player;

/// <summary>How a climber sees the wall.</summary>
public sealed class ClimbRaycasts : Component
{
    public int fullMask;
    public float distance;

    public ClimbRaycast headRaycast = new(), topRaycast = new(), bottomRaycast = new();

    /// <summary>Looks over the top edge.</summary>
    public ClimbRaycast topEdgeRaycast = new();
}
