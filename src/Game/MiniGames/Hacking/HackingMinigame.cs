namespace App.Minigames;

/// <summary>A row of symbols that has to be picked from a heap, from left to right.</summary>
public sealed class HackingMinigame : Minigame
{
    /// <summary>Stands in the row where a symbol was found.</summary>
    public const int EMPTY_ITEM = 0;

    HackingConfig config = new();

    /// <summary>The heap. Nothing is ever taken from it.</summary>
    public List<int> Solutions { get; } = new(16);

    /// <summary>The row.</summary>
    public List<int> Puzzle { get; } = new(8);

    /// <summary>Answers whether it was the next one of the row; a wrong one costs time.</summary>
    public bool PickItem(int value)
    {
        var next = Puzzle.FindIndex(static item => item != EMPTY_ITEM);
        if (Result != MinigameResult.None || next < 0)
            return false;
        if (Puzzle[next] != value)
        {
            TimeLimit -= config.TimePenalty;
            return false;
        }
        Puzzle[next] = EMPTY_ITEM;
        if (next == Puzzle.Count - 1)
            Result = MinigameResult.Completed;
        return true;
    }

    protected override void OnStart(Config config)
    {
        this.config = (HackingConfig)config;
        Solutions.Clear();
        Solutions.AddRange(Enumerable.Range(1, this.config.MaxSolutionsLegth));
        Solutions.Shuffle();
        Puzzle.Clear();
        Puzzle.AddRange(Solutions.Take(this.config.MaxPuzzleLength));
        Puzzle.Shuffle();
        Solutions.Shuffle();
    }
}
