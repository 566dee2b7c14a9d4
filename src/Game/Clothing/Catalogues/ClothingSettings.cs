namespace App.Clothing;

/// <summary>The clothes that all editions share.</summary>
public sealed class ClothingSettings : ClothingSettingsBase<ClothingItemSettingsItem>;
