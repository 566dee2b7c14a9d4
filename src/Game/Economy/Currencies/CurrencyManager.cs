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

    ref int OwnValue(CurrencyType currency)
    {
        if (currency == CurrencyType.GameMoney)
            return ref playerSave.score;
        if (currency == CurrencyType.GameDepositMoney)
            return ref playerSave.bankDeposit;
        return ref playerSave.qcoinsQuantity;
    }
}
