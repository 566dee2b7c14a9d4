namespace App.Traffic;

/// <summary>A piece of runway or sky that must be free before a flight begins.</summary>
public sealed class BoundsValidator : Component
{
    /// <summary>The middle is counted along the world's axes, whichever way the box is turned.</summary>
    public Bounds bounds;

    readonly Collider[] colliders = new Collider[10];

    public bool Validate(int layerMask) => PhysicsQuery.OverlapBox(
        Transform.Position + bounds.Center, bounds.Extents, Transform.Rotation, colliders, layerMask, Triggers.Ignore) == 0;
}
