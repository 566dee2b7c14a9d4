namespace App.Minigames;

/// <summary>How hard a cash machine is to hack: some symbols are to be found among others.</summary>
public sealed class HackingConfig : Config
{
    /// <summary>Symbols to find, no more than there are to choose from.</summary>
    public int MaxPuzzleLength = 5;

    /// <summary>Symbols to choose from.</summary>
    public int MaxSolutionsLegth = 8;

    /// <summary>Seconds that a wrong pick costs.</summary>
    public float TimePenalty;
}
