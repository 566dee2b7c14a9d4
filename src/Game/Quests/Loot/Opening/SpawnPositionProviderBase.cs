/*
 * Finds the free place with the lowest order, and lengthens the row by cloning its last line.
 * AddLine extends the same list that FindFree searches, so new places are found without further
 * setup. The two sealed kinds differ in how many places make a line, five or four.
 */
namespace App.Quests;

/// <summary>Places in lines, filled in their order.</summary>
public abstract class SpawnPositionProviderBase : Component
{
    public List<LootSpawnPosition> spawnPositions = [];

    public virtual int SpawnpointInLine => 5;

    public LootSpawnPosition? FindFree() =>
        spawnPositions.Where(static position => !position.IsOccupy).MinBy(static position => position.Order);

    /// <summary>Behind the last line.</summary>
    public void AddLine(float metresBehind)
    {
        if (spawnPositions.MaxBy(static position => position.Order).OrNull() is not { } last)
            return;
        // Orders go on from the highest: with orders 0 to 9 and five in a line, the copy of 9 gets
        // 10 and that of 5 gets 14.
        var copies = spawnPositions.OrderByDescending(static position => position.Order).Take(SpawnpointInLine)
            .Select((position, place) => Copy(position, last.Order + place + 1, last.Transform.Position.Z + metresBehind)).ToArray();
        spawnPositions.AddRange(copies);
    }

    static LootSpawnPosition Copy(LootSpawnPosition position, int order, float z)
    {
        var copy = position.Instantiate(position.Object.Parent);
        // An item on the model is cloned with it, so it goes and the place is freed before the
        // copy joins the list.
        copy.FindBelow<LootItemSupport>(includeInactive: true).OrNull()?.Object.Destroy();
        copy.SetFree();
        copy.SetOrder(order);
        copy.Transform.Position = position.Transform.Position with { Z = z };
        return copy;
    }
}

public sealed class OddSpawnPositionProvider : SpawnPositionProviderBase;

public sealed class EvenSpawnPositionProvider : SpawnPositionProviderBase
{
    public override int SpawnpointInLine => 4;
}
