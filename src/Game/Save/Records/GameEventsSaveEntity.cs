namespace App.Save;

public sealed class GameEventsSaveEntity(string parentKey)
    : RecordSaveEntity<GameEventsSaveEntity, GameEventsSaveData>(parentKey, "GameEvents")
{
    public GameEventsSaveData GameEventsSaveData
    {
        get => Record;
        set => Record = value;
    }

    protected override GameEventsSaveData CreateFresh() => new();
}
