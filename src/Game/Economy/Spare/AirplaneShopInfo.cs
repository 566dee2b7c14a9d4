/*
 * Adds the prices for respawning and repairing to the notes of ShopInfo.
 */
namespace App.Shop;

public sealed class AirplaneShopInfo : ShopInfo
{
    public int respawnPrice, repairPrice;
}
