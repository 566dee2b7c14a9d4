/*
 * Fills the purchase screen from a furniture spot and passes the purchase on to that spot, which
 * reports whether it went through. The texts come from the settings of the item that the spot's
 * spawn point names.
 */
namespace App.GUI;

/// <summary>Sells the piece of furniture that belongs at one spot.</summary>
public sealed class FurnitureShopViewController : PurchaseViewController<FurnitureShopView, FurnitureShoppingZone>
{
    protected override bool BuyFrom(FurnitureShoppingZone spot) => spot.BuyFurniture();

    protected override void Describe(FurnitureShoppingZone spot)
    {
        // Set ahead of the lookup, so a spot has its price even if the settings don't know its
        // furniture.
        view.price.Value = spot.GetPrice();
        if (SettingsManager.FurnitureSettings[spot.SpawnPoint.OrNull()?.itemID ?? ""] is not { } furniture)
            return;
        view.furnitureName.Value = LocalizationManager.GetLocalizedText(furniture.nameID);
        view.furnitureDescription.Value = LocalizationManager.GetLocalizedText(furniture.descriptionID);
    }
}
