namespace App.Clothing;

/// <summary>How one edition's hero wears a piece of clothing, and what it costs him.</summary>
public sealed class CharacterClothingItemSettingsItem : ClothingsSettingItemBase
{
    [ClothingItemSettingsItemID] public string clothingItemSettingsItemID = "";
    public TransformSetting transformSetting = new();

    ClothingItemSettingsItem? shared;

    /// <summary>The piece itself; null when the shared catalogue lacks it.</summary>
    public ClothingItemSettingsItem? ClothingItemSettingsItem => shared ??=
        SettingsManager.CharacterClothingSettingsProvider.ClothingSettings?[category, clothingItemSettingsItemID];
}
