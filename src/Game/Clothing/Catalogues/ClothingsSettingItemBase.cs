namespace App.Clothing;

/// <summary>What every entry of the wardrobe has.</summary>
public abstract class ClothingsSettingItemBase : SettingsItem
{
    public ClothesKind category;
    public int order;
    public int price;
}
