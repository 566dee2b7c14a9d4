/*
 * Distinct type by which ControlZoneProvider finds and remembers the garage's zone.
 */
namespace App.Shop;

public sealed class GarageControlZone : InteractiveShoppingZone
{
    public bool IsPlayerIn => false; // open
}
