namespace App.Effects;

/// <summary>What the parts of a beam or an overlay share.</summary>
public sealed class PrefabSettings : Component
{
    /// <summary>Metres that a beam reaches.</summary>
    public float MoveDistance = 20;
    public int LayerMask = Layers.Seen;

    /// <summary>Metres that the impact stands off the surface.</summary>
    public float ColliderRadius = 0.2f;

    /// <summary>An overlay stays for as long as this is set.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>The beam met something that takes no overlay.</summary>
    public event Action<RayHit>? CollisionEnter;

    public void OnCollisionHandler(RayHit hit) => CollisionEnter?.Invoke(hit);
}
