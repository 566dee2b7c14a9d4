namespace App.Clothing;

/// <summary>Where something to wear stands among others, be it the person's own or from a catalogue.</summary>
/// <param name="SortID">The same as the order; nobody reads it.</param>
public sealed record ClothesOrderedItem(string ID, int SortID, int Order, int Price)
{
    public ClothesOrderedItem(string id, int order, int price) : this(id, order, order, price) { }
}
