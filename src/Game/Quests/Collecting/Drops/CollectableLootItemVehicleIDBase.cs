namespace App.Quests;

/// <summary>A vehicle out of a loot box; its class tells of what kind.</summary>
public abstract class CollectableLootItemVehicleIDBase : CollectableLootItem, ICollectableVehicleID
{
    [VehicleID] public string settingVehicleID = "";

    public string VehicleID => settingVehicleID;
}
