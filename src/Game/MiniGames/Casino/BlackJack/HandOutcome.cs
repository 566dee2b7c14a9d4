namespace BlackJackMiniGame;

/// <summary>How a hand has fared against the dealer's.</summary>
public enum HandOutcome
{
    /// <summary>Nobody has played it, or not to its end.</summary>
    None,
    Win,
    Blackjack,
    Push,
    Lose,
    Bust,
}
