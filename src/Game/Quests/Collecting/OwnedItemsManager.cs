namespace App.Quests;

/// <summary>The vehicles that the player owns outside any garage, in the saved progress of the present scene.</summary>
public sealed class OwnedItemsManager
{
    static readonly Kept<OwnedItemsManager> instance = new(() => new());

    public static OwnedItemsManager Instance
    {
        get
        {
            instance.Value.Initialize();
            return instance.Value;
        }
    }

    public OwnedItemsSaveEntity OwnedItemsSaveEntity { get; set; } = null!;

    /// <summary>Every scene has saves of its own.</summary>
    public void Initialize() =>
        OwnedItemsSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave.ownedItemsSaveEntity;

    /// <summary>Once for each vehicle of that kind; saves.</summary>
    public void AddSharedVehicleID(string vehicleID)
    {
        GetSharedVehicleIDs().Add(vehicleID);
        OwnedItemsSaveEntity.Save();
    }

    /// <summary>Takes one of that kind off the list, if there is one. Does not save.</summary>
    public bool RemoveSharedVehicleID(string vehicleID) => GetSharedVehicleIDs().Remove(vehicleID);

    public List<string> GetSharedVehicleIDs() => OwnedItemsSaveEntity.Record.vehiclesSaveData.sharedVehicleIDs;
}
