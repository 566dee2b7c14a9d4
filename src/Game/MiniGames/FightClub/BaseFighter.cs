namespace App.Minigames;

/// <summary>Somebody who fights in the ring.</summary>
public class BaseFighter : Component
{
    public FighterStats Stats { get; } = new();
}
