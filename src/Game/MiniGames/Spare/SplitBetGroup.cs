namespace RouletteGame;

/// <summary>Gives the lines between the fields of two rows the numbers that they cover.</summary>
public sealed class SplitBetGroup : Component
{
    /// <summary>From the lowest number of the group.</summary>
    static readonly int[][] covered = [[2, 5], [1, 4], [0, 3], [5, 4], [4, 3], [4, 5, 7, 8], [3, 4, 6, 7]];

    /// <summary>Five, and at the corners up to seven.</summary>
    public BetSpace[] spaces = [];
    public int number = 1;

    protected override void OnFirstFrame()
    {
        for (var i = 0; i < spaces.Length; i++)
            spaces[i].winningNumbers = Array.ConvertAll(covered[i], above => number + above);
    }
}
