/*
 * Saves the unopened boxes and the start reward's flag as one record.
 */
namespace App.Save;

public sealed class LootSystemSaveEntity(string parentKey)
    : RecordSaveEntity<LootSystemSaveEntity, LootSystemSaveData>(parentKey, "lootSystemSaveEntity")
{
    public LootSystemSaveData LootSystemSaveData => Record;
}
