namespace App.Minigames.CasinoMiniGames;

/// <summary>The hall between the tables. Whoever comes in with chips is told that they are money, and where it can be had.</summary>
public sealed class CasinoManager : Component
{
    const int ChipsText = 11116;

    static readonly CurrencyType[] kinds = [CurrencyType.RouletteMoney, CurrencyType.BlackJackMoney];

    /// <summary>Once, as soon as he can read it.</summary>
    protected override void OnFrame()
    {
        if (LoadingScreen.CoversWorld)
            return;
        Enabled = false;
        var exchange = ServiceLocator.Get<CurrencyExchangeManager>(showError: true)!;
        var cash = kinds.Sum(chips => (long)exchange.GetPrice(chips, exchange[chips]!.CurrentCurrencyData.ownedQuantity));
        if (cash > 0)
            ServiceLocator.SendMessage(
                MessageID.GUI.ShowStaticText, this, LocalizationManager.GetLocalizedText(ChipsText).FormatWith($"{cash:N0}"));
    }
}
