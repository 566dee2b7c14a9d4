namespace BlackJackMiniGame;

/// <summary>One of the player's hands, with what he has decided about it and what came of it.</summary>
public sealed class QvPlayerHand : QvHand
{
    const int BlackjackText = 11100, LoseText = 11102, BustText = 11113, PushText = 11114;

    /// <summary>Points at the hand that is played, where there are two.</summary>
    public SceneObject splitArrow = null!;
    public Label outcomeText = null!;
    public SceneObject outcomePanel = null!;

    public bool doubleDown { get; set; }

    public bool stand { get; set; }

    public HandOutcome Outcome { get; private set; }

    public bool HasWon => Outcome is HandOutcome.Win or HandOutcome.Blackjack;

    public bool CanHit => currentScore is > 0 and < BlackJackRules.Most && !stand;

    public bool IsEnded => currentScore >= BlackJackRules.Most || stand;

    public bool DoubleDownAvailable => BlackJackRules.CanDouble(tableCards.Count, currentScore);

    public bool SplitAvailable => tableCards.Count == 2 && tableCards[0].cardData.rank == tableCards[1].cardData.rank;

    public override void ResetHand()
    {
        base.ResetHand();
        (doubleDown, stand, Outcome) = (false, false, HandOutcome.None);
        ResetOutcomes();
    }

    /// <summary>What the player gets back for a bet on this hand, the bet itself included.</summary>
    public int Settle(int bet, int dealerScore, bool dealerBlackjack)
    {
        Outcome = IsEnded
            ? BlackJackRules.Judge(currentScore, IsNatural21, dealerScore, dealerBlackjack) : HandOutcome.None;
        return BlackJackRules.Payout(Outcome, bet);
    }

    /// <summary>A plain win speaks for itself.</summary>
    public void ShowOutcome()
    {
        var text = Outcome switch
        {
            HandOutcome.Blackjack => BlackjackText,
            HandOutcome.Bust => BustText,
            HandOutcome.Lose => LoseText,
            HandOutcome.Push => PushText,
            _ => 0,
        };
        outcomePanel.Active = text != 0;
        outcomeText.text = LocalizationManager.GetLocalizedText(text);
    }

    public void ResetOutcomes() => splitArrow.Active = outcomePanel.Active = false;

    /// <summary>The second card leaves for a hand of its own.</summary>
    public Card GiveSecondCard() => Release(1);
}
