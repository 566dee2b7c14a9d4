/*
 * Trades between cash and one kind of chips, in a direction that the switch button turns round.
 * OnShow makes sure there is a context, passes it to the manager and has OfferMost set the slider.
 * The slider counts chips when buying but units of cash when selling, and OnRefresh and Exchange
 * both read it that way. While the screen is shown, each save of the player sets the slider anew,
 * and hiding ends that. The direction is kept from one showing to the next.
 */
using App.CurrencyExchange.DataContexts;

namespace App.GUI;

/// <summary>Changes cash into chips and back, by a slider.</summary>
public sealed class CurrencyExchangeScreenViewController : BaseController<CurrencyExchangeScreenView, CurrencyExchangeDataContext>
{
    /// <summary>
    /// Started by each press of the buy button, and unscaled so that the game's speed doesn't
    /// stretch or shorten it.
    /// </summary>
    readonly DurationTimer changedTimer = new(TimeType.Unscaled);
    CurrencyExchangeManager currencyExchangeManager = null!;
    PlayerSaveEntity playerSave = null!;
    RewardManager? rewards;
    CurrencyType payInCurrencyType = CurrencyType.GameMoney;
    bool isRevertToGameMoney;

    /// <summary>The player gets cash for his chips.</summary>
    public bool IsRevertToGameMoney
    {
        get => isRevertToGameMoney;
        // Both fields are set together, because the currency paid follows from the direction.
        // Setting the same direction again is useful too: it picks up the chips of a new context.
        set => (isRevertToGameMoney, payInCurrencyType) = (value, value ? Chips : CurrencyType.GameMoney);
    }

    CurrencyType Chips => context?.CurrencyType ?? CurrencyType.RouletteMoney;

    int OwnedChips => context?.CurrencyInfo?.CurrentCurrencyData.ownedQuantity ?? 0;

    /// <summary>Neither cash nor chips that make any.</summary>
    bool HasNothing => playerSave.score <= 0 && OwnedChips < Math.Max(1, Rate);

    /// <summary>Chips for one unit of cash.</summary>
    int Rate => context?.CurrencyInfo?.CurrentCurrencySettings?.currencyQuantityPerDollar ?? 0;

    protected override void OnInitialize()
    {
        currencyExchangeManager = ServiceLocator.Get<CurrencyExchangeManager>(showError: true)!;
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        rewards = ServiceLocator.Get<RewardManager>();
        view.Buy = Exchange;
        view.Cancel = Leave;
        view.Switch = () =>
        {
            // A press right after switching is a new intention, so it isn't held back as a repeat.
            changedTimer.Stop();
            IsRevertToGameMoney = !IsRevertToGameMoney;
            OfferMost();
        };
    }

    protected override void OnShow(bool resume)
    {
        context ??= new(ServiceLocator.Get<MiniGameService>().OrNull()?.Config.CurrencyType ?? CurrencyType.RouletteMoney);
        currencyExchangeManager.InitializeByData(context);
        // The same way round as last time, but perhaps for other chips.
        IsRevertToGameMoney = isRevertToGameMoney;
        Announce(isActive: true);
        OfferMost();
        view.quantityControl.Show();
        // With no cash and 9 chips at a rate of 10, neither direction can yield anything, so the
        // selection goes to the button that leaves.
        if (HasNothing)
            Selection.Select(view.cancelButton.Object);
        playerSave.OnSave += OnSave;
    }

    protected override void OnHide(bool suspend)
    {
        view.quantityControl.Hide();
        playerSave.OnSave -= OnSave;
        Announce(isActive: false);
    }

    protected override void OnRefresh(bool force)
    {
        var quantity = view.quantityControl.Quantity;
        var (cash, chips) = (Name(CurrencyType.GameMoney), Name(Chips));
        var (paid, received) = isRevertToGameMoney ? (chips, cash) : (cash, chips);
        // Selling 5 units of cash at a rate of 10 costs 50 chips, and the product saturates
        // instead of overflowing. When buying, the quantity is already in chips and the manager
        // names the price.
        var costs = isRevertToGameMoney ? quantity.TimesSaturated(Rate) : currencyExchangeManager.GetPrice(Chips, quantity);
        view.exchangeText.text = Text(12500).FormatWith(paid, received);
        view.exchangeRateText.text = Text(4100) + (isRevertToGameMoney ? $" {Rate}:1" : $" 1:{Rate}");
        view.costsText.text = HasNothing ? Text(PlayerSaveEntity.MissingCashText).FormatWith(1) : $"{Text(11012)}: {costs:N0} {Name(payInCurrencyType)}";
        // Whoever asks for chips and has nothing is offered a video.
        view.buyButton.interactable = quantity > 0 || HasNothing && !isRevertToGameMoney && rewards.OrNull()?.IsAdAvailable == true;
    }

    static string Text(int textID) => LocalizationManager.GetLocalizedText(textID);

    static string Name(CurrencyType currency) => LocalizationManager.GetEnumText(currency);

    /// <summary>Cash is counted one by one, chips as many as one of cash buys.</summary>
    void OfferMost()
    {
        // With 57 chips at a rate of 10 the slider ends at 5, and 7 chips are left over. A rate of
        // 0 gives an end of 0 instead of a division by zero.
        if (isRevertToGameMoney)
            view.quantityControl.Initialize(0, Rate > 0 ? OwnedChips / Rate : 0, 1);
        else
            view.quantityControl.Initialize(0, currencyExchangeManager.GetMaxBuyQuantity(Chips), Rate);
    }

    void Exchange()
    {
        // Whoever presses once more doesn't mean all the rest.
        var isTooMany = changedTimer.InProgress();
        // Ignored presses restart the timer as well, so a quick series trades only once, until a
        // pause is long enough.
        changedTimer.Run(InputUtils.DoubleClick);
        if (isTooMany)
            return;
        // Read before the trade, since a save during it would reset the slider through OnSave.
        var quantity = view.quantityControl.Quantity;
        if (isRevertToGameMoney)
            currencyExchangeManager.Sell(Chips, quantity, isShowBuyMessage: true);
        else
            currencyExchangeManager.Buy(Chips, quantity, isShowBuyMessage: true);
        OfferMost();
        Selection.Select(view.cancelButton.Object);
    }

    void Leave()
    {
        switch (SceneHelper.GetActiveSceneType())
        {
            case SceneType.RouletteMiniGame:
                viewsManager.ShowView(PanelType.RouletteGame);
                break;
            case SceneType.BlackJackMiniGame:
                viewsManager.ShowView(PanelType.BlackJackGame);
                break;
            default:
                // It counts as play itself, and so may be the last one that was shown.
                if (!viewsManager.ShowLastGameplayView())
                    viewsManager.ShowView(viewsManager.defaultViewType);
                break;
        }
    }

    void OnSave(AbstractSaveEntity saved) => OfferMost();

    void Announce(bool isActive) => ServiceLocator.SendMessage(
        MessageID.CurrencyExchange.CurrencyExchangeChangeActiveState, this, new CurrencyExchangeStateDataContext(isActive));
}
