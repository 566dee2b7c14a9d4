/*
 * Carries the slider that ControlZoneProvider hands to shop screens.
 */
namespace App.Shop;

public sealed class ShoppingZone : InteractiveShoppingZone // open
{
    public GunSliderControl? sliderControl;

    public bool IsPlayerIn => false; // open
}
