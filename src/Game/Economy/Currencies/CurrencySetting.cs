namespace App.Settings;

public sealed class CurrencySetting
{
    public CurrencyType currencyType;

    /// <summary>Counts for nothing yet.</summary>
    public Picture? currencySprite;
}
