namespace App.StockExchange;

/// <summary>One purchase that is still held.</summary>
public sealed class TransactionSaveData
{
    public byte stockID;
    public int dayID;
    public short quantity;
    public int netCostPerUnit;

    public int NetCosts => ((int)quantity).TimesSaturated(netCostPerUnit);
}
