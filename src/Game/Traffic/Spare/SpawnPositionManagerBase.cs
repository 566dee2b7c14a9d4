namespace App.Spawn;

/// <summary>Chooses among places that hold one each.</summary>
public class SpawnPositionManagerBase
{
    /// <summary>Null when all are taken.</summary>
    public SpawnPositionBase? FindFreeSpawnPosition(List<SpawnPositionBase> positions) =>
        FindFreeSpawnPosition_Internal(positions);

    protected virtual SpawnPositionBase? FindFreeSpawnPosition_Internal(List<SpawnPositionBase> positions) =>
        positions.Find(static position => !position.IsOccupy);
}
