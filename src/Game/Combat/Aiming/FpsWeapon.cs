namespace App.Weapons;

/// <summary>What the player sees of his gun through its scope.</summary>
public sealed class FpsWeapon : Component
{
    public GunType type;

    /// <summary>Of the camera while he looks, in degrees.</summary>
    public float fieldOfView = 30;
}
