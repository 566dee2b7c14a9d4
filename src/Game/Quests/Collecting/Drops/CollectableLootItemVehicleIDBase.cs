namespace App.Quests;

public abstract class CollectableLootItemVehicleIDBase : CollectableLootItem, ICollectableVehicleID
{
    public string settingVehicleID = "";

    public string VehicleID => settingVehicleID;
}
