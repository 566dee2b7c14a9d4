namespace App.Shop;

/// <summary>What a designer notes beside a thing that is for sale.</summary>
public class ShopInfo : Component
{
    public string itemName = "";
    public int price;
    public Picture? image;
}
