namespace App.Clothing;

/// <summary>The part of a clothes shop where the shopping button is offered.</summary>
public sealed class ClothesShoppingZone : PlayerZone, IClothesShoppingContext
{
    public DressStand? dressStand;

    public DressStand? DressStand => dressStand;

    protected override void OnPlayerEntered() => ServiceLocator.SendMessage(MessageID.Shop.ClothesShopZoneEntered, this, this);

    protected override void OnFrame()
    {
        if (IsPlayerIn && InputUtils.StartShopping.IsDown)
            ServiceLocator.SendMessage(MessageID.InputSignal.ClothesShopClicked, this);
    }
}
