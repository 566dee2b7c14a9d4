namespace App.Vehicles;

/// <summary>A vehicle's window.</summary>
public sealed class FragmentablePart : Component
{
    /// <summary>The window that a collider belongs to, if any.</summary>
    public static FragmentablePart? TryGetFragmentablePart(Collider collider) =>
        collider.Object.Layer == Layers.Impact && collider.Object.Tag == Tags.Breakable ? collider.Find<FragmentablePart>() : null;

    public void Hit(Vector3 position, Vector3 direction, float damage) { } // open
    public void Explode(Vector3 direction, float forceMultiplier) { } // open
    public void Explode(Vector3 position, float force, float radius) { } // open
    public void Disintegrate() { } // open
}
