namespace App.GUI;

/// <summary>One round of the tournament: as many cells as it has bouts.</summary>
public sealed class LeaderboardColumn : Component
{
    public void InitItems(LeaderBoardItemDefinition[] bouts)
    {
        var items = FindAllBelow<BaseLeaderboardItem>(includeInactive: true);
        for (var i = 0; i < bouts.Length; i++)
            items[i].AssignDefinition(bouts[i]);
    }
}
