namespace App.Save;

/// <summary>A save entity that keeps its whole state as one record, stored as JSON under its own key word.</summary>
public abstract class RecordSaveEntity<TSelf, TRecord> : CloudSaveEntity<TSelf>
    where TSelf : RecordSaveEntity<TSelf, TRecord>
    where TRecord : class, new()
{
    readonly string key;

    protected RecordSaveEntity(string parentKey, string key)
    {
        this.key = key;
        GenerateEntityKey(parentKey, key);
    }

    /// <summary>Others may hold it and change it in place; a new one comes with every load.</summary>
    public TRecord Record { get; set; } = new();

    public override void LoadData() => Record = RecordJson.Read<TRecord>(GetString(key)) ?? new();

    public override void SaveData(bool includeChildren) => SaveParam(key, RecordJson.Write(Record));

    public override void Delete() => DeleteParam(key);

    public override void Dump() { }

    protected override void OnCloudDataMerge(TSelf cloudData) { }
}
