namespace App.Save;

/// <summary>How much the player has of one kind of chips.</summary>
public sealed class CurrencyData
{
    public CurrencyType currencyType;
    public int ownedQuantity;

    /// <summary>Further ones that lie on a table, and that nobody plays for yet.</summary>
    public int laidDown;

    public string OwnedQuantityFormated => ownedQuantity.ToString("N0");
}
