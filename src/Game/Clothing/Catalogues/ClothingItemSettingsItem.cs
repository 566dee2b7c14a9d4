namespace App.Clothing;

/// <summary>A piece of clothing that every edition can use.</summary>
public sealed class ClothingItemSettingsItem : ClothingsSettingItemBase
{
    /// <summary>Counts for nothing yet.</summary>
    public int nameID;

    public string resourcePath = "";
}
