namespace App.Weapons;

/// <summary>The hero's weapons: which he owns, which he holds, and how much ammunition there is.</summary>
public sealed class WeaponInventory : Component
{
    /// <summary>Played for every pickup.</summary>
    public AudioSource? audioSource;

    /// <summary>Ammunition came for a weapon that he owns.</summary>
    public event GunLoadEventHandler? OnCollectAmmo { add { } remove { } } // open

    /// <summary>A weapon came that he did not own.</summary>
    public event GunLoadEventHandler? OnCollectWeapon { add { } remove { } } // open

    public void AddLoad(GunLoad load) { } // open

    public void SwitchGun() => SwitchGun(forward: true);

    public void SwitchGun(bool forward) { } // open

    public void SwitchGunBack() => SwitchGun(forward: false);

    public void SwitchGrenade() { } // open

    public void SetControllers(GunType type) { } // open

    public void SwitchToUnarmed(GunType type) => SetControllers(type);

    public void SwitchWeapon(WeaponSettingsItem? item) { } // open

    public void SwitchToGun(GunType type) { } // open

    public void SwitchToMeleeWeapon(GunType type) { } // open

    public void SwitchToGranade(GunType type) { } // open

    public bool CanUseGunWeapon(GunType type) => false; // open

    public bool CanUseMeleeWeapon(GunType type) => false; // open

    public bool CanUseGranadeWeapon(GunType type) => false; // open

    public bool CanUseWeapon(WeaponSettingsItem? item) => item is not null;

    public bool CanContinueSwitchWeaponFromGameEvent(GunSaveEntity save) =>
        !save.isFromGameEvent || !save.IsGun && !save.IsMelee;

    public void SynchronizeGunSave(GunSaveEntity save, bool isForced = false) { } // open

    public GunData? FindSaveGunData(GunType type) => null; // open

    public List<GunType> GetAvailableWeapons() => []; // open

    public GunType GetCurrentRunningGunType() => GunType.Unknown; // open
}
