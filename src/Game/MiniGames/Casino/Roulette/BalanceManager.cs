/*
 * Forwards the roulette table's chip movements to the shared money provider, which is fetched in
 * the first frame and must be there before any other call. ChipStack lays chips down while bets
 * are open, ResultManager stakes them when a spin begins and pays the total when it ends.
 */
using App.Minigames.CasinoMiniGames;

namespace RouletteGame;

/// <summary>The player's chips beside the table.</summary>
public sealed class BalanceManager : Component, ICasinoMoneyGameProvider
{
    CurrencyMoneyGameProvider currencyMoneyGameProvider = null!;

    public static BalanceManager instance => ServiceLocator.Get<BalanceManager>(showError: true)!;

    public void Win(int quantity)
    {
        if (quantity != 0)
            currencyMoneyGameProvider.Win(quantity);
    }

    public void Bet(int quantity) => currencyMoneyGameProvider.Bet(quantity);

    /// <summary>
    /// Takes a signed difference: a stack going from 15 to 5 passes -10, which gives 10 back.
    /// </summary>
    public void LayDown(int quantity) => currencyMoneyGameProvider.LayDown(quantity);

    public void Stake() => currencyMoneyGameProvider.Stake();

    public bool CanBet(int quantity) => currencyMoneyGameProvider.CanBet(quantity);

    public int GetQuantity() => currencyMoneyGameProvider.GetQuantity();

    public void PlayCashSound() => currencyMoneyGameProvider.PlayCashSound();

    public void PlayFailedSound() => currencyMoneyGameProvider.PlayFailedSound();

    protected override void OnFirstFrame() =>
        currencyMoneyGameProvider = ServiceLocator.Get<CurrencyMoneyGameProvider>(showError: true)!;
}
