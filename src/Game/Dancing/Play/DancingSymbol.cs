namespace App.Dancing;

/// <summary>What rises with the music, and the keys 1 to 4 that hit it: clubs, hearts, diamonds, spades.</summary>
public enum DancingSymbol
{
    Spades = 0,
    Hearts = 1,
    Diamonds = 2,
    Clubs = 3,

    /// <summary>One that cannot be hit now.</summary>
    None = 4,
}
