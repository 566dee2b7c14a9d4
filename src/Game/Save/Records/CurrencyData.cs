namespace App.Save;

public sealed class CurrencyData
{
    public CurrencyType currencyType;
    public int ownedQuantity;

    public CurrencyData() { }

    public CurrencyData(CurrencyType currencyType, int ownedQuantity)
    {
        this.currencyType = currencyType;
        this.ownedQuantity = ownedQuantity;
    }

    public CurrencyType CurrencyType => currencyType;

    public int OwnedQuantity => ownedQuantity;

    public string OwnedQuantityFormated => ownedQuantity.ToString("N0");

    public void Add(int quantity) => ownedQuantity += quantity;
}
