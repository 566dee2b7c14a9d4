namespace App.Minigames;

/// <summary>What is fought for.</summary>
public enum FightSource
{
    /// <summary>Nothing: the menu is shown.</summary>
    Unknow = 0,
    QuickFight = 1,
    Tournament = 2,

    /// <summary>Two teams that fight by themselves.</summary>
    Bet = 3,
}
