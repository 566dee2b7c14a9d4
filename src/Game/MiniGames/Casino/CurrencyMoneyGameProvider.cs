using App.CurrencyExchange;

namespace App.Minigames.CasinoMiniGames;

/// <summary>The player's own chips, of the kind that this table takes. Every change is saved at once.</summary>
public sealed class CurrencyMoneyGameProvider : Component, ICasinoMoneyGameProvider
{
    CurrencyExchangeManager currencyExchangeManager = null!;
    CurrencyInfo currencyInfo = null!;

    public CurrencyType CurrencyType => currencyInfo.CurrentCurrencyData.currencyType;

    public int CurrencyQuantity => currencyInfo.CurrentCurrencyData.ownedQuantity;

    public void Win(int quantity) => currencyExchangeManager.Add(CurrencyType, quantity);

    public void Bet(int quantity) => currencyExchangeManager.Remove(CurrencyType, quantity);

    /// <summary>Onto the table, where they stay his own. Below zero he takes them back.</summary>
    public void LayDown(int quantity)
    {
        currencyInfo.CurrentCurrencyData.laidDown += quantity;
        Bet(quantity);
    }

    /// <summary>All that he has laid down is played for from now on.</summary>
    public void Stake()
    {
        currencyInfo.CurrentCurrencyData.laidDown = 0;
        currencyExchangeManager.PlayerSaveEntity.currenciesSaveEntity.Save();
    }

    public bool CanBet(int quantity) => currencyExchangeManager.CanRemove(CurrencyType, quantity);

    public int GetQuantity() => CurrencyQuantity;

    public void PlayCashSound() => currencyExchangeManager.PlayCashSound();

    public void PlayFailedSound() => currencyExchangeManager.PlayNoMoneySound();

    protected override void OnFirstFrame()
    {
        var miniGameService = ServiceLocator.Get<MiniGameService>(showError: true)!;
        currencyExchangeManager = ServiceLocator.Get<CurrencyExchangeManager>(showError: true)!;
        currencyInfo = currencyExchangeManager[miniGameService.Config.CurrencyType]!;
    }
}
