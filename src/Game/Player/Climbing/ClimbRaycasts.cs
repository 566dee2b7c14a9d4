namespace App.Player;

/// <summary>How a climber sees the wall. What the rays see and how far is set here for all of them.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class ClimbRaycasts : Component
{
    public int fullMask = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water);
    public float distance = 0.7f;

    /// <summary>Looks up, for what is in the way.</summary>
    public ClimbRaycast headRaycast = new();

    /// <summary>Look ahead from the chest and from the knees.</summary>
    public ClimbRaycast topRaycast = new(), bottomRaycast = new();

    /// <summary>Looks over the top edge.</summary>
    public ClimbRaycast topEdgeRaycast = new();

    protected override void OnCreated()
    {
        foreach (var ray in (ReadOnlySpan<ClimbRaycast>)[headRaycast, topRaycast, bottomRaycast, topEdgeRaycast])
            (ray.mask, ray.distance) = (fullMask, distance);
    }
}
