namespace App.Weapons;

public sealed class WeaponSettingsItem : SettingsItem, ICollectableWeapon
{
    /// <summary>What the weapon brings to a player who did not own it.</summary>
    public GunLoad m_GunLoad;
    public WeaponCategory m_WeaponCategory;
    public int m_NameID;
    public Picture? m_Icon;
    public CharacterMode m_RestrictedRunningModes;
    public TransformSetting m_TransformSetting = new();

    /// <summary>What it brings to one who did; null or 0: the same as the first time.</summary>
    public AmmoSettings? m_AmmoSettings;
    public string m_Path = "";

    public GunType GunType => m_GunLoad.gunType;
    public GunLoad GunLoad => m_GunLoad;
    public WeaponCategory WeaponCategory => m_WeaponCategory;
    public int NameID => m_NameID;
    public int TitleID => m_NameID;
    public int DescriptionID => 0;
    public Picture? Icon => m_Icon;
    public Picture? Image => m_Icon;
    public CharacterMode RestrictedRunningModes => m_RestrictedRunningModes;
    public AmmoSettings? AmmoSettings => m_AmmoSettings;
    public TransformSetting TransformSetting => m_TransformSetting;
    public string Path => m_Path;

    public string CollectResultMessage { get; set; } = "";

    public void SetIsFromGameEvent(bool isFromGameEvent) => m_GunLoad.isFromGameEvent = isFromGameEvent;
}
