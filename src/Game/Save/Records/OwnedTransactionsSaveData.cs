namespace App.StockExchange;

/// <summary>The stocks the player holds.</summary>
public sealed class OwnedTransactionsSaveData
{
    public const short defaultSlotsQuantity = 3;

    public short slotsQuantity = defaultSlotsQuantity;
    public List<TransactionSaveData> transactions = new(defaultSlotsQuantity);

    /// <summary>Purchases that he can hold at a time. A saved 0 counts as none saved, or he could never buy.</summary>
    public short SlotsQuantity => slotsQuantity == 0 ? slotsQuantity = defaultSlotsQuantity : slotsQuantity;

    public void AddAvailableSlots(short increment) => slotsQuantity = (short)Math.Min(short.MaxValue, SlotsQuantity + increment);
}
