/*
 * Finds the first setting of a currency type, or null without one.
 */
namespace App.Settings;

public sealed class CurrencySettings : Asset
{
    public CurrencySetting[] currencySettings = [];

    public CurrencySetting? this[CurrencyType type] => Array.Find(currencySettings, setting => setting.currencyType == type);
}
