namespace BlackJackMiniGame;

/// <summary>What cards are worth, and what a bet on them brings.</summary>
public static class BlackJackRules
{
    public const int Most = 21;

    /// <summary>What an ace is worth beyond 1 where that does not ruin the hand.</summary>
    const int AceBonus = 10;

    /// <summary>The dealer draws up to this score.</summary>
    const int LastDraw = 16;

    /// <summary>The hand is worth doubling between these scores.</summary>
    const int LeastToDouble = 9, MostToDouble = 15;

    /// <summary>One ace is worth 11 as long as everything together stays within 21.</summary>
    /// <param name="sum">With each ace as 1.</param>
    public static int Score(int sum, bool hasAce) => hasAce && sum + AceBonus <= Most ? sum + AceBonus : sum;

    public static bool IsNatural(int cards, int score) => cards == 2 && score == Most;

    public static bool CanDouble(int cards, int score) => cards == 2 && score is >= LeastToDouble and <= MostToDouble;

    public static bool DealerStands(int score) => score > LastDraw;

    public static int InsurancePrice(int bet) => bet / 2;

    /// <summary>What comes back of an insurance, whatever the hand itself brings.</summary>
    public static int InsurancePayout(int insured, bool dealerBlackjack) => dealerBlackjack ? insured.TimesSaturated(2) : 0;

    /// <summary>Of a hand that has been played to its end.</summary>
    public static HandOutcome Judge(int score, bool isNatural, int dealerScore, bool dealerBlackjack)
    {
        if (score > Most)
            return HandOutcome.Bust;
        if (isNatural)
            return dealerBlackjack ? HandOutcome.Push : HandOutcome.Blackjack;
        if (dealerBlackjack || dealerScore <= Most && dealerScore > score)
            return HandOutcome.Lose;
        return dealerScore == score ? HandOutcome.Push : HandOutcome.Win;
    }

    /// <summary>What the player gets back, the bet itself included.</summary>
    public static int Payout(HandOutcome outcome, int bet) => outcome switch
    {
        HandOutcome.Blackjack => bet.TimesSaturated(2).PlusSaturated(bet / 2),
        HandOutcome.Win => bet.TimesSaturated(2),
        HandOutcome.Push => bet,
        _ => 0,
    };
}
