/*
 * Compares by ascending price alone; equal prices give 0, whatever their Order.
 */
namespace App.Clothing;

/// <summary>What is missing comes last.</summary>
public sealed class OrderedItemComparerByPrice : IComparer<ClothesOrderedItem>
{
    public int Compare(ClothesOrderedItem? x, ClothesOrderedItem? y) => x is null ? 1 : y is null ? -1 : x.Price.CompareTo(y.Price);
}
