namespace App.Util;

/// <summary>Tells screens of shops which shop the hero is in.</summary>
public sealed class ControlZoneProvider : Component
{
    /// <summary>There is nothing to enter there, only a stand for weapons and one for clothes.</summary>
    public bool isMenuScene;

    GunSliderControl? gunSlider;
    DressStand? dressStand;

    /// <summary>The shops and the garage that he entered last; before that, any.</summary>
    public ShoppingZone? ShoppingZone { get; private set; }

    public ClothesShoppingZone? ClothesShoppingZone { get; private set; }

    public GarageControlZone? GarageControlZone { get; private set; }

    public GunSliderControl? GetGunSlider() => isMenuScene ? gunSlider : ShoppingZone.OrNull()?.sliderControl;

    public DressStand? GetDressStand() => isMenuScene ? dressStand : ClothesShoppingZone.OrNull()?.dressStand;

    protected override void OnCreated()
    {
        if (isMenuScene)
        {
            gunSlider = ServiceLocator.Get<GunSliderControl>();
            dressStand = ServiceLocator.Get<DressStand>();
            return;
        }
        ShoppingZone = ServiceLocator.Get<ShoppingZone>();
        ClothesShoppingZone = ServiceLocator.Get<ClothesShoppingZone>();
        GarageControlZone = ServiceLocator.Get<GarageControlZone>();
        ServiceLocator.SubscribeMessage(MessageID.Shop.ShopZoneEntered, this, (_, zone) => ShoppingZone = (ShoppingZone?)zone);
        ServiceLocator.SubscribeMessage(MessageID.Shop.ClothesShopZoneEntered, this,
            (_, zone) => ClothesShoppingZone = (ClothesShoppingZone?)zone);
        // What comes with this message is the garage's manager; the zone has sent it.
        ServiceLocator.SubscribeMessage(MessageID.Garage.ZoneEntered, this,
            (zone, _) => GarageControlZone = (GarageControlZone?)zone);
    }
}
