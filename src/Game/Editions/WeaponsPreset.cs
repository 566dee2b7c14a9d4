namespace App.Weapons;

/// <summary>The weapons that an edition gives its players from the start.</summary>
public sealed class WeaponsPreset : Asset
{
    public List<WeaponPresetData> weapons = [];
}
