/*
 * Keeps the progress of timed events as one record, under "GameEvents".
 */
namespace App.Save;

public sealed class GameEventsSaveEntity(string parentKey)
    : RecordSaveEntity<GameEventsSaveEntity, GameEventsSaveData>(parentKey, "GameEvents")
{
    public GameEventsSaveData GameEventsSaveData => Record;
}
