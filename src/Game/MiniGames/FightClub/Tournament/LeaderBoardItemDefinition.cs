namespace App.Minigames;

/// <summary>Two who meet in the tournament.</summary>
public sealed class LeaderBoardItemDefinition
{
    public BaseFighter? FighterA, FighterB;
    public LeaderBoardState State = LeaderBoardState.Unknown;
}
