/*
 * Runs a game as a loop around the deal queue. A move pays, queues its cards and switches the UI
 * off; when the queue runs empty, FinishedDealing switches it on and CheckIfEnded picks the next
 * step: the insurance question, the other hand of a split, a dealer's card or the payout. EndGame
 * pays and, after a pause, ResetTable has the table cleared, which ends in HardResetTable and a
 * new bet.
 */
namespace BlackJackMiniGame;

/// <summary>
/// Leads a game from the deal to the payout. Its public moves are those of the table's buttons; each takes its chips only when
/// there are enough.
/// </summary>
public sealed class QvBlackjackGame : Component
{
    const int TooFewChipsText = 11115;

    public QvPlayer player = null!;
    public QvDealer dealer = null!;
    public QvUIStates uiStates = null!;
    public QvChipManager chipManager = null!;
    public int deckCount = 2;

    /// <summary>Seconds to read what came of it.</summary>
    public float END_GAME_PAUSE = 2;

    CardDeck deck = null!;
    DealQueue dealQueue = null!;

    /// <summary>Once a game: only the first cards can be insured against.</summary>
    bool insuranceAsked;

    /// <summary>Deals the first cards, or one more.</summary>
    public void Deal()
    {
        if (!player.IsPlacingBet)
        {
            uiStates.ToggleInsurancePanel(show: false);
            DealPlayer();
        }
        else if (CanPay(player.currentBet))
            InitialDeal();
    }

    public void Stand()
    {
        uiStates.ToggleInsurancePanel(show: false);
        player.StandOnCurrentHand();
        // No card is dealt, so FinishedDealing will not come to do this.
        CheckIfEnded();
    }

    public void DoubleDown()
    {
        uiStates.ToggleInsurancePanel(show: false);
        // HandBet leaves insured chips out: with 150 on the pile, 50 of them insurance, doubling
        // costs 100. A refusal comes before a card leaves the shoe.
        if (!CanPay(player.HandBet))
            return;
        uiStates.SetEnabled(false);
        dealQueue.DealCard(player.DoubleDown(deck.GetCard()));
        chipManager.UpdateStacks();
    }

    public void Split()
    {
        uiStates.ToggleInsurancePanel(show: false);
        if (!CanPay(player.HandBet))
            return;
        uiStates.SetEnabled(false);
        dealQueue.DealCard(player.Split());
        // The split hand is the current one by now and gets its second card here; the standard
        // hand waits for its own until CheckIfEnded calls NextHand.
        DealPlayer();
        chipManager.UpdateStacks();
    }

    public void InsuranceYes()
    {
        uiStates.ToggleInsurancePanel(show: false);
        // Even money costs nothing and settles the hand at twice the bet, 200 for 100. Anyone else
        // who cannot pay plays on uninsured.
        if (player.IsNatural21)
            player.evenMoney = true;
        else if (CanPay(player.InsurancePrice))
        {
            player.Insurance();
            chipManager.UpdateStacks();
        }
        uiStates.OnStateChange();
        CheckIfEnded();
    }

    public void InsuranceNo()
    {
        uiStates.ToggleInsurancePanel(show: false);
        CheckIfEnded();
    }

    /// <summary>The cards of the last game are gone: a new shoe, and the same bet again.</summary>
    public void HardResetTable()
    {
        insuranceAsked = false;
        deck.Shuffle(deckCount);
        dealer.ResetHand();
        chipManager.HardReset();
        uiStates.SetEnabled(true);
        // Makes startingBet the bet again, so the stacks must be drawn after it.
        player.ResetTable();
        chipManager.UpdateStacks();
    }

    protected override void OnCreated()
    {
        deck = Find<CardDeck>()!;
        dealQueue = new(FinishedDealing);
    }

    protected override void OnFirstFrame()
    {
        ServiceLocator.Get<QvTableResetManager>(showError: true)!.done = HardResetTable;
        player.standardHand.ResetHand();
        player.splitHand.ResetHand();
        dealer.ResetHand();
        // The first game opens through the same cleanup, with nothing to move; its callback, set
        // above, fills the shoe.
        ResetTable();
    }

    protected override void OnFrame() => dealer.MoveHands(dealQueue.processing);

    void InitialDeal()
    {
        player.SubtractBet();
        for (var round = 0; round < 2; round++)
        {
            DealPlayer();
            DealDealer();
        }
    }

    void DealPlayer()
    {
        uiStates.SetEnabled(false);
        dealQueue.DealCard(player.DealCard(deck.GetCard()));
    }

    void DealDealer()
    {
        uiStates.SetEnabled(false);
        // Null until the dealer has two cards. After that the hidden card is turned before a new
        // one is drawn, and the callback adds it to the score.
        if (dealer.GetFacedownCard().OrNull() is { } hidden)
            dealQueue.AnimateCard(hidden, Card.REVEAL, _ => dealer.CalculateScore());
        else
            dealQueue.DealCard(dealer.DealCard(deck.GetCard()));
    }

    void FinishedDealing()
    {
        uiStates.SetEnabled(true);
        uiStates.OnStateChange();
        player.UpdateScore();
        dealer.UpdateScoreView();
        CheckIfEnded();
    }

    void CheckIfEnded()
    {
        // First reached when the four opening cards lie. If the panel opens, the game waits, and
        // the player's answer or next move leads back here, past this branch.
        if (!insuranceAsked)
        {
            insuranceAsked = true;
            CheckInsurance();
        }
        else if (player.IsPlayingSplitHand && player.HandIsEnded)
        {
            player.NextHand();
            DealPlayer();
        }
        else
            PlayerIsFinished();
    }

    void CheckInsurance()
    {
        if (dealer.MayHaveNatural21)
            uiStates.ToggleInsurancePanel(show: true, evenMoney: player.IsNatural21);
        else
            PlayerIsFinished();
    }

    void PlayerIsFinished()
    {
        if (!player.IsEnded)
            return;
        if (dealer.IsEnded)
        {
            EndGame();
            return;
        }
        player.currentHand.splitArrow.Active = false;
        // Comes back here through FinishedDealing, card by card, until the dealer's score lets him
        // stand.
        DealDealer();
    }

    void EndGame()
    {
        // Another call during the pause must not pay twice.
        if (player.endingGame)
            return;
        player.endingGame = true;
        player.AwardWinnings(dealer.currentScore, dealer.IsNatural21);
        if (player.totalWinnings > 0)
            dealer.Congratulate();
        Invoke(ResetTable, END_GAME_PAUSE);
    }

    /// <summary>Nobody plays until the table is clean.</summary>
    void ResetTable()
    {
        uiStates.SetEnabled(false);
        uiStates.HideWinningsText();
        player.ResetScore();
        dealer.ResetScore();
        QvTableResetManager.Cleanup();
    }

    bool CanPay(int chips)
    {
        if (player.CanBet(chips))
            return true;
        player.PlayFailedSound();
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(TooFewChipsText));
        return false;
    }
}
