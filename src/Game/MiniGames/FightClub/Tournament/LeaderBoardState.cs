namespace App.Minigames;

/// <summary>What the board of the tournament shows of one bout.</summary>
public enum LeaderBoardState
{
    NotFoughtYet = 0,

    /// <summary>The hero's next bout.</summary>
    Highlighted = 1,
    WonFighterA = 2,
    WonFighterB = 3,

    /// <summary>Nobody knows yet who meets here.</summary>
    Unknown = 4,
}
