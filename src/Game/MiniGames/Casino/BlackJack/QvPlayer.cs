using App.Minigames.CasinoMiniGames;

namespace BlackJackMiniGame;

/// <summary>The player at the table: his two hands, what he has bet on them, and his chips.</summary>
public sealed class QvPlayer : Component, ICasinoMoneyGameProvider
{
    public QvUIStates uiStates = null!;
    public QvChipManager chipManager = null!;
    public QvPlayerHand standardHand = null!, splitHand = null!;

    CurrencyMoneyGameProvider currencyMoneyGameProvider = null!;

    /// <summary>On the standard hand, once there are cards; before that the bet in the making.</summary>
    public int currentBet { get; private set; }

    public int splitBet { get; private set; }

    public int insuredBet { get; private set; }

    /// <summary>The player takes a sure win for his natural.</summary>
    public bool evenMoney { get; set; }

    /// <summary>What the last game has brought him.</summary>
    public int totalWinnings { get; private set; }

    /// <summary>The cards are played, and the bets paid.</summary>
    public bool endingGame { get; set; }

    /// <summary>With which the game began, and the next one will unless he changes it.</summary>
    public int startingBet { get; private set; }

    public QvPlayerHand currentHand { get; private set; } = null!;

    public bool splitGame { get; private set; }

    public bool IsPlayingSplitHand => currentHand == splitHand;

    /// <summary>What an insurance would cost.</summary>
    public int InsurancePrice => BlackJackRules.InsurancePrice(currentBet);

    /// <summary>What the hand wins or loses. Insured chips lie on the same pile, but nobody raises by them.</summary>
    public int HandBet => currentBet - insuredBet;

    public bool IsIdle => !HasCards && currentBet == 0;

    public bool IsPlacingBet => !HasCards && currentBet > 0;

    /// <summary>Not all cards are dealt, and nothing is paid yet.</summary>
    public bool IsPlaying => HasCards && !endingGame;

    public bool CanHit => currentHand.CanHit;

    public bool HandIsEnded => currentHand.IsEnded;

    public bool IsEnded => splitGame ? standardHand.IsEnded && splitHand.IsEnded : HandIsEnded;

    public bool IsNatural21 => standardHand.IsNatural21;

    public bool IsDoubleDown => currentHand.doubleDown;

    public bool DoubleDownAvailable => !endingGame && currentHand.DoubleDownAvailable;

    public bool SplitAvailable => !splitGame && !endingGame && currentHand.SplitAvailable;

    bool HasCards => standardHand.tableCards.Count > 0;

    public void AddBet(int bet)
    {
        if (IsPlayingSplitHand)
            splitBet = splitBet.PlusSaturated(bet);
        else
            currentBet = currentBet.PlusSaturated(bet);
        uiStates.OnStateChange();
    }

    public void ClearBet()
    {
        currentBet = 0;
        uiStates.OnStateChange();
    }

    public void SubtractBet()
    {
        startingBet = currentBet;
        Bet(currentBet);
        uiStates.OnStateChange();
    }

    public Card DealCard(CardData data) => currentHand.DealCard(data);

    /// <summary>Twice the bet for one more card, the last one.</summary>
    public Card DoubleDown(CardData data)
    {
        var raise = HandBet;
        Bet(raise);
        AddBet(raise);
        currentHand.doubleDown = currentHand.stand = true;
        return currentHand.DealCard(data);
    }

    /// <summary>Two hands of what was a pair, with a bet on each. Answers the card that moves.</summary>
    public Card Split()
    {
        splitGame = true;
        Bet(HandBet);
        splitBet = HandBet;
        var card = standardHand.GiveSecondCard();
        splitHand.AddCardToHand(card);
        splitHand.splitArrow.Active = true;
        currentHand = splitHand;
        return card;
    }

    public void NextHand()
    {
        currentHand = standardHand;
        standardHand.ResetPositionForSplit();
        (splitHand.splitArrow.Active, standardHand.splitArrow.Active) = (false, true);
    }

    public void StandOnCurrentHand() => currentHand.stand = true;

    /// <summary>The insured chips lie down beside those of the main bet.</summary>
    public void Insurance()
    {
        insuredBet = InsurancePrice;
        Bet(insuredBet);
        AddBet(insuredBet);
    }

    public void AwardWinnings(int dealerScore, bool dealerBlackjack)
    {
        // Who took even money has won already, whatever the dealer turns up.
        var beatsNaturals = dealerBlackjack && !evenMoney;
        var insurance = BlackJackRules.InsurancePayout(insuredBet, dealerBlackjack);
        var standard = standardHand.Settle(HandBet, dealerScore, beatsNaturals);
        var split = splitHand.Settle(splitBet, dealerScore, dealerBlackjack);
        if (evenMoney)
            standard = currentBet.TimesSaturated(2);
        evenMoney = false;
        chipManager.ShowWinners(insurance + standard > 0, split > 0);
        if (standardHand.HasWon || splitHand.HasWon)
            Find<AudioSource>().OrNull()?.Play();

        totalWinnings = SkillBonusProvider.GetResultWithSkillBonus(
            insurance.PlusSaturated(standard).PlusSaturated(split), AttributeType.GamblingWinReward, isPercentual: true);
        Win(totalWinnings);
        uiStates.OnStateChange();
        uiStates.CheckWinningsText();
        ShowOutcomes();
        chipManager.UpdateStacks();
    }

    public void ShowOutcomes()
    {
        standardHand.ShowOutcome();
        splitHand.ShowOutcome();
    }

    /// <summary>The same bet lies there again.</summary>
    public void ResetTable()
    {
        totalWinnings = splitBet = insuredBet = 0;
        currentBet = startingBet;
        standardHand.ResetHand();
        splitHand.ResetHand();
        currentHand = standardHand;
        splitGame = endingGame = false;
        uiStates.OnStateChange();
        uiStates.CheckWinningsText();
    }

    public void ResetScore()
    {
        foreach (var hand in new[] { standardHand, splitHand })
        {
            hand.ResetScore();
            hand.ResetOutcomes();
        }
    }

    public void UpdateScore()
    {
        standardHand.UpdateScoreView();
        splitHand.UpdateScoreView();
    }

    public void Win(int quantity) => currencyMoneyGameProvider.Win(quantity);

    public void Bet(int quantity) => currencyMoneyGameProvider.Bet(quantity);

    public bool CanBet(int quantity) => currencyMoneyGameProvider.CanBet(quantity);

    public int GetQuantity() => currencyMoneyGameProvider.GetQuantity();

    public void PlayCashSound() => currencyMoneyGameProvider.PlayCashSound();

    public void PlayFailedSound() => currencyMoneyGameProvider.PlayFailedSound();

    protected override void OnCreated() => currentHand = standardHand;

    protected override void OnFirstFrame() =>
        currencyMoneyGameProvider = ServiceLocator.Get<CurrencyMoneyGameProvider>(showError: true)!;
}
