namespace App.Weapons;

/// <summary>A weapon in the catalogue: where its model is, how it is held, and what it brings along.</summary>
public sealed class WeaponSettingsItem : SettingsItem, ICollectableWeapon
{
    /// <summary>What the weapon brings to a player who did not own it.</summary>
    public GunLoad gunLoad;
    public int nameID;
    public Picture? icon;

    /// <summary>Counts for nothing yet.</summary>
    public CharacterMode restrictedRunningModes;

    /// <summary>Counts for nothing yet.</summary>
    public TransformSetting transformSetting = new();

    /// <summary>What it brings to one who did; null or 0: the same as the first time.</summary>
    public AmmoSettings? ammoSettings;

    /// <summary>Counts for nothing yet.</summary>
    public string path = "";

    public GunType GunType => gunLoad.gunType;

    public WeaponCategory WeaponCategory => GunType.GetCategory();

    public string CollectResultMessage { get; set; } = "";

    int ICollectableWeapon.NameID => nameID;

    GunLoad ICollectableWeapon.GunLoad => gunLoad;

    AmmoSettings? ICollectableWeapon.AmmoSettings => ammoSettings;

    public void SetIsFromGameEvent(bool isFromGameEvent) => gunLoad.isFromGameEvent = isFromGameEvent;
}
