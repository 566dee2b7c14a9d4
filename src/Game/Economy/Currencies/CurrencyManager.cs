using App.CurrencyExchange.Prices;

namespace App.CurrencyExchange.Managers;

/// <summary>One way to every kind of money that the player has. Each change is saved.</summary>
public sealed class CurrencyManager(PlayerSaveEntity playerSave)
{
    public CurrencyManager() : this(ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave) { }

    public int GetCurrencyQuantity(CurrencyType currency) => currency switch
    {
        CurrencyType.GameMoney => playerSave.score,
        CurrencyType.GameDepositMoney => playerSave.bankDeposit,
        CurrencyType.Q_Coin => playerSave.qcoinsQuantity,
        _ => playerSave.currenciesSaveEntity.Record.GetCurrencyData(currency).ownedQuantity,
    };

    /// <summary>For chips the saved amount itself, for other money a copy.</summary>
    public CurrencyData GetCurrencyData(CurrencyType currency) =>
        currency is CurrencyType.GameMoney or CurrencyType.GameDepositMoney or CurrencyType.Q_Coin
            ? new() { currencyType = currency, ownedQuantity = GetCurrencyQuantity(currency) }
            : playerSave.currenciesSaveEntity.Record.GetCurrencyData(currency);

    public bool HasEnoughCurrency(PriceSettings price) => GetCurrencyQuantity(price.currencyType) >= price.quantity;

    public void Add(CurrencyType currency, int quantity)
    {
        if (currency is not (CurrencyType.GameMoney or CurrencyType.GameDepositMoney or CurrencyType.Q_Coin))
        {
            var chips = playerSave.currenciesSaveEntity.Record.GetCurrencyData(currency);
            chips.ownedQuantity = chips.ownedQuantity.PlusSaturated(quantity);
            playerSave.currenciesSaveEntity.Save();
            return;
        }
        OwnValue(currency) = OwnValue(currency).PlusSaturated(quantity);
        playerSave.Save();
    }

    public void Remove(CurrencyType currency, int quantity) => Add(currency, -Math.Abs(quantity));

    public void Remove(PriceSettings price) => Remove(price.currencyType, price.quantity);

    ref int OwnValue(CurrencyType currency)
    {
        if (currency == CurrencyType.GameMoney)
            return ref playerSave.score;
        if (currency == CurrencyType.GameDepositMoney)
            return ref playerSave.bankDeposit;
        return ref playerSave.qcoinsQuantity;
    }
}
