/*
 * Lets the purchase screen sell a room: the context names the price and carries out the purchase,
 * and the room's data holds the ids of the texts, which are translated here at each description.
 */
namespace App.GUI;

/// <summary>Sells a room of a house that the hero owns already.</summary>
public sealed class HouseRoomShopViewController : PurchaseViewController<HouseRoomShopView, IHouseRoomShoppingContext>
{
    protected override bool BuyFrom(IHouseRoomShoppingContext room) => room.BuyRoom();

    protected override void Describe(IHouseRoomShoppingContext room)
    {
        view.price.Value = room.GetPrice();
        view.furnitureName.Value = LocalizationManager.GetLocalizedText(room.RoomData.NameID);
        view.furnitureDescription.Value = LocalizationManager.GetLocalizedText(room.RoomData.DescriptionID);
    }
}
