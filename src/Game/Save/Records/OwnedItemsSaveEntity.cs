namespace App.Save;

public sealed class OwnedItemsSaveEntity(string parentKey)
    : RecordSaveEntity<OwnedItemsSaveEntity, OwnedItemsSaveData>(parentKey, "ownedItemsSaveEntity")
{
    public OwnedItemsSaveData OwnedItemsSaveData
    {
        get => Record;
        set => Record = value;
    }

    protected override OwnedItemsSaveData CreateFresh() => new();
}
