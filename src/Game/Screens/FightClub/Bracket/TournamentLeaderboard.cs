namespace App.GUI;

/// <summary>The board of the tournament, a column for each round.</summary>
public sealed class TournamentLeaderboard : Component
{
    public void Refresh(LeaderBoardItemDefinition[][] rounds)
    {
        var columns = FindAllBelow<LeaderboardColumn>(includeInactive: true);
        for (var i = 0; i < rounds.Length; i++)
            columns[i].InitItems(rounds[i]);
    }
}
