namespace App.Quests;

/// <summary>Finds a place for each thing that comes out of a box.</summary>
public sealed class LootSpawnPositionManager : Component
{
    public EvenSpawnPositionProvider evenSpawnPositionProvider = null!;
    public OddSpawnPositionProvider oddSpawnPositionProvider = null!;

    /// <summary>Where the opened box waits meanwhile.</summary>
    public Transform openedBoxPosition = null!;

    /// <summary>Metres from a new line to the one before it.</summary>
    public float newLinePositionZ = -2;

    public Vector3 OpenedBoxPosition => openedBoxPosition.Position;

    /// <summary>Makes room when there is none.</summary>
    public LootSpawnPosition? GetFreeSpawnPosition(PositionType type)
    {
        if (GetSpawnPositionProvider(type).OrNull() is not { } line)
            return null;
        if (line.FindFree().OrNull() is { } free)
            return free;
        line.AddLine(-newLinePositionZ);
        return line.FindFree();
    }

    public SpawnPositionProviderBase? GetSpawnPositionProvider(PositionType type)
    {
        switch (type)
        {
            case PositionType.Odd: return oddSpawnPositionProvider;
            case PositionType.Even: return evenSpawnPositionProvider;
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(type));
                return null;
        }
    }

    public void ResetSetting()
    {
        foreach (var position in evenSpawnPositionProvider.spawnPositions.Concat(oddSpawnPositionProvider.spawnPositions))
            position.SetFree();
    }
}
