namespace App.Dancing;

public enum DancingSymbol
{
    Spades = 0,
    Hearts = 1,
    Diamonds = 2,
    Clubs = 3,

    /// <summary>One that cannot be hit now.</summary>
    None = 4,
}
