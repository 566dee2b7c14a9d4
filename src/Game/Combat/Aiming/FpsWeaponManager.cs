namespace App.Weapons;

/// <summary>Stands above the scope models and shows one at a time.</summary>
public sealed class FpsWeaponManager : Component
{
    public FpsWeapon? FindWeapon(GunType type) => null; // open

    public void HideWeapons() { } // open
}
