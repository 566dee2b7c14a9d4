/*
 * Loads and saves the vehicles without a garage as one record.
 */
namespace App.Save;

public sealed class OwnedItemsSaveEntity(string parentKey)
    : RecordSaveEntity<OwnedItemsSaveEntity, OwnedItemsSaveData>(parentKey, "ownedItemsSaveEntity")
{
    public OwnedItemsSaveData OwnedItemsSaveData => Record;
}
