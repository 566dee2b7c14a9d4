namespace App.Vehicles;

public sealed class AirplaneSettingsItem : VehicleSettingsItem
{
    public int price;
    public int respawnPrice;
    public int repairPrice;
    public Picture? image;
}
