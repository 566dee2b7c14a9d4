namespace App.Save;

/// <summary>How much the player has of one kind of chips.</summary>
public sealed class CurrencyData
{
    public CurrencyType currencyType;
    public int ownedQuantity;

    public string OwnedQuantityFormated => ownedQuantity.ToString("N0");
}
