namespace App.Weapons;

/// <summary>A weapon that an edition has.</summary>
public sealed class WeaponPresetData(string weaponID = "")
{
    /// <summary>The id of an entry of the weapon catalogue.</summary>
    public string weaponID = weaponID;

    public string WeaponID => weaponID;
}
