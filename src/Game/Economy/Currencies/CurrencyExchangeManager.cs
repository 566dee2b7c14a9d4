/*
 * Trades cash for chips at the rates of its settings and books both in the player's save. Lookups
 * of a currency end in Prepare, which finds the save when it is first needed and keeps one
 * CurrencyInfo per currency. Buy and Sell work out the amounts and let Exchange change both
 * balances, while Add and Remove touch the chips alone. PlayerSaveEntity, and with it Score, is
 * filled in by Prepare, so a rate, price or currency has to be asked for before either is read.
 */
using App.CurrencyExchange.DataContexts;
using App.Settings.CurrencyExchange;

namespace App.CurrencyExchange.Managers;

/// <summary>
/// Changes cash into casino chips and back, and books bets and wins. What cannot be booked whole is refused and changes nothing.
/// </summary>
public sealed class CurrencyExchangeManager : Component
{
    /// <summary>Chips, in one purchase.</summary>
    public const int maxQuantity = 9999900;

    public CurrencyExchangeManagerSettings currencyExchangeManagerSettings = new();

    readonly List<CurrencyInfo> usedCurrencyInfos = new(1);
    CameraSounds? cameraSounds;
    CurrencyManager? currencyManager;

    public PlayerSaveEntity PlayerSaveEntity { get; private set; } = null!;

    /// <summary>The player's cash.</summary>
    public int Score => PlayerSaveEntity.score;

    /// <summary>
    /// Logs an error when it finds nothing, whereas RateOf asks Prepare directly and takes a
    /// missing currency for a rate of 0 in silence.
    /// </summary>
    public CurrencyInfo? this[CurrencyType currency]
    {
        get
        {
            var info = Prepare(currency);
            if (info is null)
                Log.Error($"Currency type = {currency} not found.");
            return info;
        }
    }

    public void InitializeByData(CurrencyExchangeDataContext context) => context.Initialize(this[context.CurrencyType]);

    /// <summary>In cash, without cents.</summary>
    public int GetPrice(CurrencyType currency, int quantity)
    {
        // At a rate of 100, 550 chips cost 550 / 100 = 5, as the division drops the rest. A rate
        // of 0 must not reach it.
        var rate = RateOf(currency);
        return rate > 0 ? quantity / rate : 0;
    }

    /// <summary>As much as the cash pays for.</summary>
    public int GetMaxBuyQuantity(CurrencyType currency) =>
        (int)Math.Clamp((long)RateOf(currency) * Score, 0, maxQuantity);

    public bool Buy(CurrencyType currency, int quantity, bool isShowBuyMessage)
    {
        // This comes before Score is read, because it leads to Prepare, which sets the save that
        // Score needs.
        var price = GetPrice(currency, quantity);
        if (price > Score || Score <= 0)
        {
            // Only a lack of cash opens the purchase screen; the refusals below just play the
            // sound.
            PlayNoMoneySound();
            ServiceLocator.SendMessage(MessageID.InputSignal.PurchaseScreenOpenClicked, this);
            return false;
        }
        // Without a rate the price is 0, and the chips would be free. A quantity of -500 has a
        // negative price, which passes the test for cash as well, so it is stopped here.
        if (quantity <= 0 || RateOf(currency) <= 0 || !Exchange(currency, quantity, -price))
            return Refuse();
        if (isShowBuyMessage)
            ShowAddText(quantity, currency);
        return true;
    }

    /// <param name="moneyQuantity">The cash that the player wants for his chips.</param>
    /// <param name="isShowBuyMessage">Counts for nothing yet.</param>
    public bool Sell(CurrencyType currency, int moneyQuantity, bool isShowBuyMessage) =>
        moneyQuantity > 0 && RateOf(currency) > 0
        && Exchange(currency, -(long)moneyQuantity * RateOf(currency), moneyQuantity) || Refuse();

    /// <summary>For an ad that was watched.</summary>
    public bool AdsReward(CurrencyType currency)
    {
        // The rate times the ad multiplier: 100 chips per unit of cash and a multiplier of 2 give
        // 200. Without a rate it is 0.
        var reward = this[currency]?.CurrentCurrencySettings?.AdsRewardCurrencyQuantity ?? 0;
        Add(currency, reward);
        ShowAddText(reward, currency);
        return true;
    }

    /// <summary>A win.</summary>
    public void Add(CurrencyType currency, int quantity)
    {
        if (this[currency]?.CurrentCurrencyData is not { } chips)
            return;
        // A bet arrives here as a negative quantity. For chips this object is the saved amount
        // itself, so the Save below writes the new value.
        chips.ownedQuantity = chips.ownedQuantity.PlusSaturated(quantity);
        PlayerSaveEntity.currenciesSaveEntity.Save();
    }

    /// <summary>A bet.</summary>
    public void Remove(CurrencyType currency, int quantity) => Add(currency, -quantity);

    /// <summary>
    /// A comparison with null is false, so a currency that is not found covers no bet. Remove
    /// doesn't ask this itself; its caller has to.
    /// </summary>
    public bool CanRemove(CurrencyType currency, int quantity) => this[currency]?.CurrentCurrencyData.ownedQuantity >= quantity;

    public void PlayCashSound() =>
        cameraSounds.OrNull()?.PlayOneShot(currencyExchangeManagerSettings.shopSoundsSettings.buyAudioClip);

    public void PlayNoMoneySound() =>
        cameraSounds.OrNull()?.PlayOneShot(currencyExchangeManagerSettings.shopSoundsSettings.noMoneyAudioClip);

    public void ShowAddText(int quantity, CurrencyType currency) => ServiceLocator.SendMessage(
        MessageID.GUI.ShowText, this, quantity > 0 ? currency.GetPlusFormat(quantity) : currency.GetMinusFormat(quantity));

    /// <summary>Both sides or none.</summary>
    bool Exchange(CurrencyType currency, long chipsAdded, int cashAdded)
    {
        if (this[currency]?.CurrentCurrencyData is not { } chips)
            return false;
        // Both sums are made in long and tested before either balance is written, so a result
        // below zero or beyond int is noticed and not wrapped. Selling for 5 at a rate of 100 adds
        // -500 chips and 5 cash.
        var (chipsLeft, cashLeft) = (chips.ownedQuantity + chipsAdded, (long)Score + cashAdded);
        if (chipsLeft is < 0 or > int.MaxValue || cashLeft is < 0 or > int.MaxValue)
            return false;
        chips.ownedQuantity = (int)chipsLeft;
        // One of the two does nothing: less than nothing is neither paid nor earned.
        PlayerSaveEntity.Pay(-cashAdded, autoSave: false);
        PlayerSaveEntity.Earn(cashAdded, autoSave: true);
        PlayCashSound();
        return true;
    }

    bool Refuse()
    {
        PlayNoMoneySound();
        return false;
    }

    int RateOf(CurrencyType currency) => Prepare(currency)?.CurrentCurrencySettings?.currencyQuantityPerDollar ?? 0;

    /// <summary>Null in a scene without a save.</summary>
    CurrencyInfo? Prepare(CurrencyType currency)
    {
        // The rate found at the first request stays with the entry, so an array of rates exchanged
        // later is not looked at for this currency.
        if (usedCurrencyInfos.Find(info => info.CurrentCurrencyData.currencyType == currency) is { } known)
            return known;
        // Still null after a search without success, so the next call looks for the save again.
        if (currencyManager is null)
        {
            if (ServiceLocator.Get<SaveEntities>().OrNull() is not { } saves)
                return null;
            (PlayerSaveEntity, cameraSounds) = (saves.PlayerSave, ServiceLocator.Get<CameraSounds>());
            currencyManager = new(PlayerSaveEntity);
        }
        var rates = currencyExchangeManagerSettings.currencyExchangeRateSettings;
        var rate = Array.Find(rates, rate => rate.currencyType == currency);
        // An entry is made even when no rate was found: wins and bets can still be booked, while
        // RateOf gives 0 and trades are refused.
        var info = new CurrencyInfo(rate, currencyManager.GetCurrencyData(currency));
        usedCurrencyInfos.Add(info);
        return info;
    }
}
