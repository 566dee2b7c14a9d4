/*
 * Holds whether a house is owned and which rooms and furniture were bought for it. Both lists
 * contain plain text, built from the arguments in the same way for adding and for looking up. The
 * two add methods save at once, whereas setting IsOwned only changes memory until somebody calls
 * Save.
 */
namespace App.Save;

/// <summary>A house with its bought rooms and furniture.</summary>
public sealed class HouseSaveEntity : CloudSaveEntity<HouseSaveEntity>
{
    bool isOwned;

    public HouseSaveEntity(string parentKey, string key)
    {
        GenerateEntityKey(parentKey, key);
        HouseID = key;
    }

    public string HouseID { get; }

    public bool IsOwned
    {
        get => isOwned;
        set => isOwned = value;
    }

    /// <summary>Records of a piece of furniture and the spot it stands on.</summary>
    public List<string> Furniture { get; } = new(4);

    /// <summary>Names of <see cref="RoomType"/> values.</summary>
    public List<string> Rooms { get; } = new(4);

    /// <summary>
    /// Piece "sofa" on spot "p2" becomes "sofa;p2", so the same piece on another spot is a separate
    /// record. Saved lists hold this form, and changing it would leave old furniture unfound.
    /// </summary>
    public static string ToFurnitureRecord(string furnitureID, string spawnPointID) => $"{furnitureID};{spawnPointID}";

    public bool ContainsFurniture(string furnitureID, string spawnPointID) =>
        Furniture.Contains(ToFurnitureRecord(furnitureID, spawnPointID));

    public void AddAndSaveFurniture(string furnitureID, string spawnPointID)
    {
        // A record that is already listed is neither added nor saved again.
        if (Furniture.AddUnique(ToFurnitureRecord(furnitureID, spawnPointID)))
            Save();
    }

    public bool ContainsRoom(RoomType room) => Rooms.Contains(room.ToString());

    public void AddAndSaveRoom(RoomType room)
    {
        if (Rooms.AddUnique(room.ToString()))
            Save();
    }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("isOwned", ref isOwned);
        values.Value("furniture", Furniture);
        values.Value("rooms", Rooms);
    }

    protected override string Describe() =>
        $"Entity Key: {EntityKey} SettingsID {HouseID} Is Owned: {IsOwned}"
        + $" Furniture: {string.Concat(Furniture.Select(item => item + ", "))}"
        + $"Rooms: {string.Concat(Rooms.Select(room => room + ", "))}";

    protected override void OnCloudDataMerge(HouseSaveEntity cloudData)
    {
        // Another house's data, or a house that neither side owns, changes nothing.
        if (cloudData.HouseID != HouseID || (!IsOwned && !cloudData.IsOwned))
            return;
        IsOwned = true;
        // Purchases of both sides are united, without duplicates.
        Furniture.AddRangeUnique(cloudData.Furniture);
        Rooms.AddRangeUnique(cloudData.Rooms);
    }
}
