namespace App.Weapons;

/// <summary>Makes ammunition for the weapons of those who lose it.</summary>
public sealed class CollectableGunLoadFactory : Component
{
    /// <summary>Null when there is nothing to pick up for that kind.</summary>
    public SceneObject? Create(GunType type) => null; // open
}
