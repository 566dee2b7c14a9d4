namespace App.Quests;

public abstract class CollectableLootItemVehicleIDBase : CollectableLootItem, ICollectableVehicleID
{
    [VehicleID] public string settingVehicleID = "";

    public string VehicleID => settingVehicleID;
}
