/*
 * Reads and changes balances by currency type, wherever the save keeps them. Cash, deposit and
 * Q_Coin are fields of the player's save, and other types lie in the record of its
 * currenciesSaveEntity. Remove turns into an Add below zero, and Add stops at an empty balance
 * instead of refusing. Whoever needs the full price paid asks HasEnoughCurrency first.
 */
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

    /// <param name="quantity">Below zero it is taken away, as far as there is any.</param>
    public void Add(CurrencyType currency, int quantity)
    {
        switch (currency)
        {
            case CurrencyType.GameMoney when quantity < 0:
                // Pays no more than there is: with 30 in the purse, -50 takes 30. The long is
                // needed because the lowest int has no positive counterpart.
                playerSave.Pay((int)Math.Min(playerSave.score, -(long)quantity), autoSave: true);
                break;
            case CurrencyType.GameMoney:
                playerSave.Earn(quantity, autoSave: true);
                break;
            case CurrencyType.GameDepositMoney:
                AddTo(ref playerSave.bankDeposit, quantity, playerSave);
                break;
            case CurrencyType.Q_Coin:
                AddTo(ref playerSave.qcoinsQuantity, quantity, playerSave);
                break;
            default:
                var chips = playerSave.currenciesSaveEntity;
                // The reference leads into the record itself, so the saved amount changes, and the
                // chips' own save entity is the one to be saved.
                AddTo(ref chips.Record.GetCurrencyData(currency).ownedQuantity, quantity, chips);
                break;
        }
    }

    /// <summary>
    /// The sign of the quantity doesn't matter: 50 and -50 both take 50 away.
    /// </summary>
    public void Remove(CurrencyType currency, int quantity) => Add(currency, -Math.Abs(quantity));

    public void Remove(PriceSettings price) => Remove(price.currencyType, price.quantity);

    static void AddTo(ref int balance, int quantity, AbstractSaveEntity kept)
    {
        // A balance of 30 with -50 added ends at 0, not at -20.
        balance = Math.Max(0, balance.PlusSaturated(quantity));
        kept.Save();
    }
}
