namespace App.Quests;

/// <summary>Where a thing out of a box is shown.</summary>
public sealed class LootSpawnPosition : SpawnPositionBase
{
    /// <summary>Counts for nothing yet.</summary>
    public PositionType positionType = PositionType.Odd;
}

/// <summary>Things stand around the middle of their line, so an odd number of them needs other places than an even one.</summary>
public enum PositionType
{
    Odd = 1,
    Even = 2,
}

public static class PositionTypeHelper
{
    public static PositionType GetPositionType(int count) => count % 2 == 0 ? PositionType.Even : PositionType.Odd;
}
