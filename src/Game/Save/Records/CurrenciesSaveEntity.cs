namespace App.Save;

/// <summary>Casino chips. Cash, the deposit and the coins are values of the player himself.</summary>
public sealed class CurrenciesSaveEntity(string parentKey)
    : RecordSaveEntity<CurrenciesSaveEntity, CurrenciesData>(parentKey, "currenciesSaveEntity")
{
    public CurrenciesData CurrenciesData
    {
        get => Record;
        set => Record = value;
    }

    protected override CurrenciesData CreateFresh() => new();

    protected override void OnCloudDataMerge(CurrenciesSaveEntity cloudData)
    {
        foreach (var currency in CurrenciesData.Currencies)
            currency.ownedQuantity = Math.Max(
                currency.ownedQuantity, cloudData.CurrenciesData.GetCurrencyData(currency.CurrencyType).OwnedQuantity);
        SaveData(includeChildren: false);
    }
}
