namespace App.GUI.Controls.Weapons;

/// <summary>Which weapons the player owns and holds.</summary>
public sealed class WeaponHelper
{
    public static bool HasWeapon(GunSaveEntity gun) => gun.buyed || gun.isFromGameEvent;
}
