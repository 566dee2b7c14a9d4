/*
 * Books cars, skateboards, tanks, motorbikes and mechs alike: it sets the message, adds the id to
 * the shared list and, if asked to save, saves the player and has the garages reload. The
 * subclasses add only the interface by which CollectServices tells them apart.
 */
namespace App.Quests;

/// <summary>Adds a vehicle to those that every garage offers.</summary>
public abstract class VehicleCollectService<T>(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<T>(playerSaveEntity) where T : class, ICollectableVehicleID
{
    const int InGaragesID = 360022;

    protected override void Collect_Internal(T item, bool isSaveEntity)
    {
        item.CollectResultMessage = LocalizationManager.GetLocalizedText(InGaragesID);
        // This saves the owned items whatever isSaveEntity says. A second vehicle of the same kind
        // adds its id once more.
        OwnedItemsManager.Instance.AddSharedVehicleID(item.VehicleID);
        // Without the save the reload message is held back too.
        if (!isSaveEntity)
            return;
        PlayerSaveEntity.Save();
        ServiceLocator.SendMessage(MessageID.Garage.ReloadStoredVehicles, this);
    }
}

public sealed class CarCollectService(PlayerSaveEntity playerSaveEntity)
    : VehicleCollectService<ICollectableCar>(playerSaveEntity);

public sealed class SkateboardCollectService(PlayerSaveEntity playerSaveEntity)
    : VehicleCollectService<ICollectableSkateboard>(playerSaveEntity);

public sealed class TankCollectService(PlayerSaveEntity playerSaveEntity)
    : VehicleCollectService<ICollectableTank>(playerSaveEntity);

public sealed class MotorbikeCollectService(PlayerSaveEntity playerSaveEntity)
    : VehicleCollectService<ICollectableMotorbike>(playerSaveEntity);

public sealed class MechCollectService(PlayerSaveEntity playerSaveEntity)
    : VehicleCollectService<ICollectableMech>(playerSaveEntity);
