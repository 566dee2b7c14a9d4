/*
 * Books an aeroplane in the player's own buyedAirplanes, apart from the shared list that the other
 * vehicles use. The message is set first, so a duplicate gets it too.
 */
namespace App.Quests;

/// <summary>Each aeroplane is owned once.</summary>
public sealed class AirplaneCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableAirplane>(playerSaveEntity)
{
    const int AtDockID = 360023;

    protected override void Collect_Internal(ICollectableAirplane item, bool isSaveEntity)
    {
        item.CollectResultMessage = LocalizationManager.GetLocalizedText(AtDockID);
        // Add returns false for an id that is already there, and then there is nothing to save.
        if (PlayerSaveEntity.buyedAirplanes.Add(item.VehicleID))
            Save(isSaveEntity);
    }
}
