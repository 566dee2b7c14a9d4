namespace App.Minigames;

public sealed class FighterStats
{
    /// <summary>On which side of the ring he fights.</summary>
    public bool LeftSide; // open
}
