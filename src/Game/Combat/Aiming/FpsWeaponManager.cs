namespace App.Weapons;

/// <summary>Stands above the scope models and knows which one belongs to which gun.</summary>
public sealed class FpsWeaponManager : Component
{
    readonly Dictionary<GunType, FpsWeapon> weaponsByType = [];

    public FpsWeapon? FindWeapon(GunType type) => weaponsByType.GetValueOrDefault(type);

    public void HideWeapons()
    {
        foreach (var weapon in weaponsByType.Values)
            weapon.Object.Active = false;
    }

    protected override void OnCreated()
    {
        foreach (var weapon in FindAllBelow<FpsWeapon>(includeInactive: true))
        {
            weapon.Object.Active = false;
            weaponsByType[weapon.type] = weapon;
        }
    }
}
