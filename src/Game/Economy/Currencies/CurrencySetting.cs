namespace App.Settings;

public sealed class CurrencySetting
{
    public CurrencyType currencyType;
    public Picture? currencySprite;
}
