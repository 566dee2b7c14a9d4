namespace App.Weapons;

public sealed class FlamethrowerWeapon : Component
{
    /// <summary>The name that players read.</summary>
    public string gunName = "Flamethrower";
}
