/*
 * Holds an amount and its currency in public fields, which Initialize overwrites together and the
 * two properties only read.
 */
namespace App.CurrencyExchange.Prices;

/// <summary>A price in any currency.</summary>
public sealed class PriceSettings
{
    public CurrencyType currencyType;
    public int quantity;

    public CurrencyType CurrencyType => currencyType;

    public int Quantity => quantity;

    public void Initialize(CurrencyType currencyType, int price) => (this.currencyType, quantity) = (currencyType, price);
}
