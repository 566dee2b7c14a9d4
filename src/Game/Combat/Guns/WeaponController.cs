namespace App.Weapons;

/// <summary>A rack of weapons on a vehicle or a machine; one of them is in use.</summary>
public sealed class WeaponController : Component
{
    public string[] TargetTag = [Tags.Enemy];
    public int CurrentWeapon;
    public bool ShowCrosshair;

    /// <summary>Only the weapon in use is shown.</summary>
    public bool HandleWeaponActivation;

    public IWeapon[] WeaponLists { get; private set; } = [];

    public IWeapon? GetCurrentWeapon() => CurrentWeapon < WeaponLists.Length ? WeaponLists[CurrentWeapon] : null;

    public void SwitchWeapon() => WeaponLists = []; // open

    public void SwitchToPreviousWeapon() { } // open

    public void ActivateCurrentWeapon() { } // open

    public void LaunchWeapon() => GetCurrentWeapon().OrNull()?.Shoot();

    public void LaunchWeapon(int index)
    {
        CurrentWeapon = index;
        LaunchWeapon();
    }
}
