namespace BlackJackMiniGame;

/// <summary>Offers on the table's buttons what the player can do now, and nothing else.</summary>
public sealed class QvUIStates : Component
{
    const int WinningsText = 11101, InsuranceText = 11103, EvenMoneyText = 11104;

    static readonly Color pale = Color.White with { A = 0.45f };

    public Button dealButton = null!, doubleDownButton = null!, splitButton = null!, standButton = null!;
    public SceneObject clearButton = null!, gameOverPanel = null!, insurancePanel = null!;

    /// <summary>Tells whoever has bet nothing yet how that is done.</summary>
    public SceneObject betHint = null!;
    public Label gameOverText = null!, insuranceText = null!;
    public QvPlayer player = null!;
    public QvChipToggle chipToggle = null!;

    /// <summary>Off while cards fly.</summary>
    bool buttonsEnabled;

    /// <summary>What the deal button does, by the number of the word for it.</summary>
    public enum DealText
    {
        Deal = 11107,
        Hit = 11108,
    }

    public void SetEnabled(bool isEnabled)
    {
        buttonsEnabled = isEnabled;
        if (isEnabled)
            return;
        foreach (var button in new[] { dealButton, doubleDownButton, standButton, splitButton })
            EnableButton(button, false);
        clearButton.Active = false;
        standButton.Object.Active = true;
        chipToggle.ToggleChips(false);
    }

    public void OnStateChange()
    {
        CheckChips();
        CheckDeal();
        CheckStand();
        CheckDoubleDown();
        CheckSplit();
        CheckClear();
    }

    public void EnableButton(Button button, bool isEnabled)
    {
        button.interactable = isEnabled;
        button.FindBelow<Label>(includeInactive: true)!.Tint = isEnabled ? Color.White : pale;
    }

    public void ChangeDealText(DealText text)
    {
        var caption = dealButton.FindBelow<LocalizedText>(includeInactive: true)!;
        caption.textID = (int)text;
        caption.GetDisplayTextUpdate();
    }

    public void CheckChips()
    {
        chipToggle.ToggleChips(buttonsEnabled && (player.IsIdle || player.IsPlacingBet));
        betHint.Active = buttonsEnabled && player.IsIdle;
    }

    public void CheckDeal()
    {
        ChangeDealText(player.IsIdle || player.IsPlacingBet ? DealText.Deal : DealText.Hit);
        EnableButton(dealButton, buttonsEnabled && (player.IsPlacingBet || player.CanHit));
    }

    public void CheckStand() => EnableButton(standButton, buttonsEnabled && player.CanHit);

    public void CheckDoubleDown() =>
        EnableButton(doubleDownButton, buttonsEnabled && !player.IsEnded && player.DoubleDownAvailable);

    public void CheckSplit() => EnableButton(splitButton, buttonsEnabled && player.SplitAvailable);

    /// <summary>There is nothing to clear and to stand on at the same time, so the two share a place.</summary>
    public void CheckClear()
    {
        clearButton.Active = buttonsEnabled && player.IsPlacingBet;
        standButton.Object.Active = !clearButton.Active;
    }

    public void CheckWinningsText()
    {
        gameOverPanel.Active = player.totalWinnings > 0;
        gameOverText.text = $"{LocalizationManager.GetLocalizedText(WinningsText)}: {player.totalWinnings}";
    }

    public void HideWinningsText() => gameOverPanel.Active = false;

    /// <param name="evenMoney">Asks whoever has a natural whether he takes a sure win.</param>
    public void ToggleInsurancePanel(bool show, bool evenMoney = false)
    {
        insurancePanel.Active = show;
        insuranceText.text = LocalizationManager.GetLocalizedText(evenMoney ? EvenMoneyText : InsuranceText);
    }

    protected override void OnCreated() => insurancePanel.Active = gameOverPanel.Active = false;
}
