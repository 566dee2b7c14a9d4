namespace App.Weapons;

/// <summary>A gun that shoots bullets or rockets, in a hand or on a vehicle.</summary>
public sealed class WeaponLauncher : Component
{
    /// <summary>The name that players read.</summary>
    public string gunName = "";
}
