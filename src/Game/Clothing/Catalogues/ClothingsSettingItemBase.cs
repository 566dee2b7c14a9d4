namespace App.Clothing;

public abstract class ClothingsSettingItemBase : SettingsItem
{
    public ClothesKind category;
    public int order;
    public int price;
}
