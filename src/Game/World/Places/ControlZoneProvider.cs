namespace App.Util;

/// <summary>Tells screens of shops which shop the hero is in.</summary>
public sealed class ControlZoneProvider : Component
{
    public bool isMenuScene;

    public ShoppingZone? ShoppingZone { get; private set; } // open

    public ClothesShoppingZone? ClothesShoppingZone { get; private set; } // open

    public GarageControlZone? GarageControlZone { get; private set; } // open

    public GunSliderControl? GetGunSlider() => null; // open

    public DressStand? GetDressStand() => null; // open
}
