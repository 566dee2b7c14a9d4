/*
 * Groups the rates per currency with the shop sounds. The properties return the same objects as
 * the public fields, so changes to these show in both.
 */
namespace App.Settings.CurrencyExchange;

/// <summary>The rates and sounds of an exchange counter.</summary>
public sealed class CurrencyExchangeManagerSettings : Asset
{
    public CurrencyExchangeRateSettings[] currencyExchangeRateSettings = [];
    public ShopSoundsSettings shopSoundsSettings = new();

    public CurrencyExchangeRateSettings[] CurrencyExchangeRateSettings => currencyExchangeRateSettings;

    public ShopSoundsSettings ShopSoundsSettings => shopSoundsSettings;
}
