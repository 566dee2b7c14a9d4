namespace App.Save;

public sealed class CurrenciesData
{
    public List<CurrencyData> currencies = [];

    /// <summary>A currency never owned before gets an entry of 0, which the next save keeps.</summary>
    public CurrencyData GetCurrencyData(CurrencyType currencyType)
    {
        var data = currencies.Find(currency => currency.currencyType == currencyType);
        if (data is null)
            currencies.Add(data = new CurrencyData { currencyType = currencyType });
        return data;
    }
}
