namespace App.Minigames;

/// <summary>Somebody who fights in the ring.</summary>
public class BaseFighter : Component
{
    /// <summary>One who only accompanies another; the show is not about him.</summary>
    public bool Secondary { get; set; }

    public FighterStats Stats { get; } = new();
}
