namespace App.Quests;

/// <summary>Finds free places among those of an event.</summary>
public sealed class LootSpawnPositionManagerBase
{
    public LootSpawnPosition? FindFreeSpawnPosition(List<LootSpawnPosition> positions) =>
        positions.Find(static position => !position.IsOccupy);

    public int GetFreePositionCount(List<LootSpawnPosition> positions) => positions.Count(static position => !position.IsOccupy);
}
