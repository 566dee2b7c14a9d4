namespace App.Save;

public sealed class CurrencyData
{
    public CurrencyType currencyType;
    public int ownedQuantity;

    public string OwnedQuantityFormated => ownedQuantity.ToString("N0");
}
