namespace App.Save;

/// <summary>Casino chips. Cash, the deposit and the coins are values of the player himself.</summary>
public sealed class CurrenciesSaveEntity(string parentKey)
    : RecordSaveEntity<CurrenciesSaveEntity, CurrenciesData>(parentKey, "currenciesSaveEntity")
{
    public CurrenciesData CurrenciesData => Record;

    /// <summary>However the player has left the table, what nobody played for is his again.</summary>
    public override void LoadData()
    {
        base.LoadData();
        foreach (var chips in Record.currencies)
            (chips.ownedQuantity, chips.laidDown) = (chips.ownedQuantity.PlusSaturated(chips.laidDown), 0);
    }

    protected override void OnCloudDataMerge(CurrenciesSaveEntity cloudData)
    {
        foreach (var mine in Record.currencies)
            mine.ownedQuantity = Math.Max(mine.ownedQuantity, cloudData.Record.GetCurrencyData(mine.currencyType).ownedQuantity);
        SaveData(includeChildren: false);
    }
}
