using App.Settings.CurrencyExchange;

namespace App.CurrencyExchange;

/// <summary>One currency at an exchange counter: its rate, and what the player has of it.</summary>
public sealed class CurrencyInfo
{
    public CurrencyInfo(CurrencyExchangeRateSettings? settings, CurrencyData data) => Initialize(settings, data);

    /// <summary>Null for a currency that the counter has no rate for.</summary>
    public CurrencyExchangeRateSettings? CurrentCurrencySettings { get; private set; }

    /// <summary>For chips the saved amount itself, for other money a copy.</summary>
    public CurrencyData CurrentCurrencyData { get; private set; } = null!;

    public void Initialize(CurrencyExchangeRateSettings? settings, CurrencyData data) =>
        (CurrentCurrencySettings, CurrentCurrencyData) = (settings, data);
}
