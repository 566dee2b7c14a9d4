namespace App.Core;

/// <summary>Reports hits with things on chosen layers to the one component that uses it.</summary>
public sealed class CollisionDetector : Component
{
    /// <summary>One bit a layer.</summary>
    public int LayerMask;

    public Collision Collision { get; private set; }

    public Action<CollisionDetector>? OnCollision { get; set; }

    protected override void OnCollisionEnter(Collision collision)
    {
        if ((LayerMask & 1 << collision.OtherObject.Layer) == 0)
            return;
        Collision = collision;
        OnCollision?.Invoke(this);
    }
}
