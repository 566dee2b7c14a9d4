namespace App.CurrencyExchange.DataContexts;

/// <summary>Tells a screen which currency it is about.</summary>
public sealed class CurrencyExchangeDataContext(CurrencyType currencyType)
{
    public CurrencyType CurrencyType { get; } = currencyType;

    public CurrencyInfo? CurrencyInfo { get; private set; }

    public void Initialize(CurrencyInfo? currencyInfo) => CurrencyInfo = currencyInfo;
}
