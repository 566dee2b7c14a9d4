/*
 * Registers itself on initialisation and unregisters at the end. An interaction sends
 * ClothesShopClicked with this object as the payload, so the receiver gets its shopping context,
 * DressStand included.
 */
namespace App.Houses;

/// <summary>Opens the clothes shop at home.</summary>
public sealed class WardrobeInteractiveObject : FurnitureInteractiveObject, IClothesShoppingContext
{
    public DressStand? DressStand { get; set; }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Register();
    }

    protected override void OnDeinitialized() => Unregister();

    protected override void OnInteract()
    {
        base.OnInteract();
        ServiceLocator.SendMessage(MessageID.InputSignal.ClothesShopClicked, this);
    }
}
