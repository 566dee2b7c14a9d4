namespace App.Vehicles;

/// <summary>An aeroplane in the catalogue, with what the airfield asks for it.</summary>
public sealed class AirplaneSettingsItem : VehicleSettingsItem
{
    public int price;
    public int respawnPrice;
    public int repairPrice;
    public Picture? image;
}
