/*
 * Runs the form for buying shares of the stock given as context. OnShow fills in the captions and
 * the largest quantity, OnRefresh recalculates price and buttons from what is typed, and Buy hands
 * a transaction to the manager. When the slots for purchases are used up, a rewarded video can add
 * one through EarnSlot and OnAdCompleted. Without a context the form shows its captions and does
 * nothing more.
 */
namespace App.GUI;

/// <summary>Begins with as many shares as the savings pay for.</summary>
public sealed class StockExchangeBuyScreenViewController
    : StockExchangeScreenController<StockExchangeBuyScreenView, StockExchangeMarketData>
{
    const int MissingSavingsText = 12511;

    /// <summary>On offer to whoever has too little.</summary>
    readonly RewardBaseData rewardData = new(1000, CurrencyType.GameDepositMoney);
    IRewardedAdsContext? rewards;

    /// <summary>Whoever forgets what he has learned may hold more than he could buy.</summary>
    int FreeSlots => Math.Max(0, manager.AvailableSlotsQuantity - manager.OwnedTransactionData.Count);

    /// <summary>
    /// A video is offered when no slot is free, the slot count is still below 32767 and an ad is
    /// ready.
    /// </summary>
    bool CanEarnSlot =>
        FreeSlots <= 0 && manager.AvailableSlotsQuantity < short.MaxValue && rewards.OrNull()?.IsAdAvailable == true;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        rewards = ServiceLocator.Get<RewardManager>();
        view.Close = () => GoTo(PanelType.StockExchangeMarket);
        view.Buy = Buy;
        view.Reward = EarnSlot;
    }

    protected override void OnShow(bool resume)
    {
        Caption(view.nameText, 4059);
        Caption(view.pricePerUnitText, 4071);
        Caption(view.depositMoneyText, 4101);
        Caption(view.quantityText, 4061);
        Caption(view.totalPriceText, 4070);
        if (context is null)
            return;
        var most = manager.CalculationProvider.GetMaxBuyQuantity(context.StockId);
        Most(view.maxQuantityValue, most);
        // Set on show and not on refresh, which would overwrite what the player types.
        view.quantityValue.text = most.ToString();
        view.nameValue.text = context.StockName;
        ShowFreeSlots();
    }

    protected override void OnRefresh(bool force)
    {
        if (context is null)
            return;
        var quantity = Read(view.quantityValue);
        view.depositMoneyValue.text = manager.BankDeposit.ToString();
        view.pricePerUnitValue.text = context.MarketPrice.ToString();
        view.totalPriceValue.text = manager.CalculationProvider.GetMarketPrice(quantity, context.StockId).ToString();
        // Read gives 0 for text that is no number, which also switches the button off.
        view.buyButton!.interactable = quantity > 0;
        view.rewardButton.SetActiveSafe(CanEarnSlot);
    }

    /// <summary>
    /// With 5 slots and 3 purchases this shows 2/5 in green; with 5 purchases, 0/5 in red.
    /// </summary>
    void ShowFreeSlots() => view.freeSlots.text = LocalizationManager.Instance.GetColoredText(
        Text(4092).FormatWith($"{FreeSlots}/{manager.AvailableSlotsQuantity}"), FreeSlots > 0 ? TextColor.Green : TextColor.Red);

    void Buy()
    {
        if (context is null)
            return;
        // Slots are checked before the purchase is tried, so that a lack of them gets its own
        // message and not the one about savings.
        if (!manager.IsAvailableSlot())
        {
            ShowText(4080, TextColor.Red);
            Play(failedSound);
            return;
        }
        var bought = new TransactionSaveData
        {
            stockID = context.StockId, dayID = manager.CurrentDayID, quantity = Read(view.quantityValue),
            netCostPerUnit = context.MarketPrice,
        };
        if (manager.Buy(bought))
        {
            Play(cashSound);
            viewsManager.ShowView(PanelType.StockExchangeMarket);
            return;
        }
        Play(failedSound);
        // If the savings would have sufficed, the purchase failed for another reason, and the
        // failure sound is the whole answer.
        if (manager.CanBuy(bought.NetCosts))
            return;
        // Costs of 1500 with 1200 in the bank give 300. The cast makes the subtraction 64 bits
        // wide.
        var missing = Text(MissingSavingsText).FormatWith($"{(long)bought.NetCosts - manager.BankDeposit:N0}");
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(missing, TextColor.Red));
        ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this, rewardData);
    }

    void EarnSlot()
    {
        if (!CanEarnSlot)
            return;
        rewards!.OnAdCompleted = OnAdCompleted;
        rewards.ShowAd();
    }

    void OnAdCompleted(AdsShowResultType result)
    {
        // The handler is taken off before the result is looked at, so it is also gone after a
        // video that was not completed.
        rewards!.OnAdCompleted = null;
        if (result != AdsShowResultType.Completed)
            return;
        manager.AddSlots(1);
        Play(rewardSound);
        ShowText(4093, TextColor.Green);
        ShowFreeSlots();
    }
}
