/*
 * Gives the purchase screen a house's price and passes the purchase on to the house, whose answer
 * tells whether it succeeded.
 */
namespace App.GUI;

/// <summary>Sells a house.</summary>
public sealed class HouseShopViewController : PurchaseViewController<HouseShopView, IHouseShoppingContext>
{
    protected override bool BuyFrom(IHouseShoppingContext house) => house.BuyHouse();

    protected override void Describe(IHouseShoppingContext house) => view.price.Value = house.GetHousePrice();
}
