namespace App.Save;

/// <summary>A save entity that keeps its whole state as one record, stored as JSON under its own key word.</summary>
public abstract class RecordSaveEntity<TSelf, TRecord> : CloudSaveEntity<TSelf>
    where TSelf : RecordSaveEntity<TSelf, TRecord>
    where TRecord : class
{
    protected RecordSaveEntity(string parentKey, string key)
    {
        Key = key;
        GenerateEntityKey(parentKey, key);
        Record = CreateFresh();
    }

    public string Key { get; }

    protected TRecord Record { get; set; }

    protected abstract TRecord CreateFresh();

    public override void LoadData() => Record = RecordJson.Read<TRecord>(GetString(Key)) ?? CreateFresh();

    public override void SaveData(bool includeChildren) => SaveParam(Key, RecordJson.Write(Record));

    public override void Delete() => DeleteParam(Key);

    public override void Dump() { }

    protected override void OnCloudDataMerge(TSelf cloudData) { }
}
