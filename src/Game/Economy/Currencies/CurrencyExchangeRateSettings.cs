namespace App.Settings.CurrencyExchange;

/// <summary>What one unit of cash is worth in another currency.</summary>
public sealed class CurrencyExchangeRateSettings
{
    public CurrencyType currencyType;

    /// <summary>Units for one of cash; 0 for a currency that nobody changes.</summary>
    public int currencyQuantityPerDollar;

    /// <summary>A rewarded ad pays so many times that.</summary>
    public int adsRewardMultiplyOfCurrencyQuantity = 1;
    public Picture? currencyImage;

    public CurrencyType CurrencyType => currencyType;

    public int CurrencyQuantityPerDollar => currencyQuantityPerDollar;

    public int AdsRewardCurrencyQuantity => currencyQuantityPerDollar * adsRewardMultiplyOfCurrencyQuantity;

    public Picture? CurrencyImage => currencyImage;
}
