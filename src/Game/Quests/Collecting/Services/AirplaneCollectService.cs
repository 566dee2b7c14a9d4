namespace App.Quests;

/// <summary>Each aeroplane is owned once.</summary>
public sealed class AirplaneCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableAirplane>(playerSaveEntity)
{
    protected override void Collect_Internal(ICollectableAirplane item, bool isSaveEntity)
    {
        if (PlayerSaveEntity.buyedAirplanes.Add(item.VehicleID))
            Save(isSaveEntity);
    }
}
