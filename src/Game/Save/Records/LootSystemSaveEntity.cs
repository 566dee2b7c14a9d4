namespace App.Save;

public sealed class LootSystemSaveEntity(string parentKey)
    : RecordSaveEntity<LootSystemSaveEntity, LootSystemSaveData>(parentKey, "lootSystemSaveEntity")
{
    public LootSystemSaveData LootSystemSaveData
    {
        get => Record;
        set => Record = value;
    }

    public override void LoadData()
    {
        base.LoadData();
        if (Record.ownedLootBoxesSaveData is null)
            Record.Initialize();
    }

    protected override LootSystemSaveData CreateFresh()
    {
        var fresh = new LootSystemSaveData();
        fresh.Initialize();
        return fresh;
    }
}
