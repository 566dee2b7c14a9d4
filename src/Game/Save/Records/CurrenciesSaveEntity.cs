namespace App.Save;

/// <summary>Casino chips. Cash, the deposit and the coins are values of the player himself.</summary>
public sealed class CurrenciesSaveEntity(string parentKey)
    : RecordSaveEntity<CurrenciesSaveEntity, CurrenciesData>(parentKey, "currenciesSaveEntity")
{
    public CurrenciesData CurrenciesData => Record;

    protected override void OnCloudDataMerge(CurrenciesSaveEntity cloudData)
    {
        foreach (var mine in Record.currencies)
            mine.ownedQuantity = Math.Max(mine.ownedQuantity, cloudData.Record.GetCurrencyData(mine.currencyType).ownedQuantity);
        SaveData(includeChildren: false);
    }
}
