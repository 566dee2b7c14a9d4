namespace App.Weapons;

/// <summary>Tells what kind of grenade a template is.</summary>
public sealed class WeaponInfo : Component
{
    public GunType gunType;

    /// <summary>Counts for nothing yet.</summary>
    public Picture? icon;
}
