namespace App.CurrencyExchange.DataContexts;

/// <summary>Whether the exchange screen is open.</summary>
public sealed class CurrencyExchangeStateDataContext(bool isActive)
{
    public bool IsActive { get; } = isActive;
}
