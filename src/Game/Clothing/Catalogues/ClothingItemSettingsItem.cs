namespace App.Clothing;

/// <summary>A piece of clothing that every edition can use.</summary>
public sealed class ClothingItemSettingsItem : ClothingsSettingItemBase
{
    public int nameID;
    public string resourcePath = "";
}
