namespace App.Shop.Slider;

/// <summary>A thing on show in a shop, one at a time.</summary>
public abstract class AbstractShopItem : Component
{
    /// <summary>The name that players read.</summary>
    public string itemLabel = "";
}
