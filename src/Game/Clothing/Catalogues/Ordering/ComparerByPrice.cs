/*
 * Compares catalogue entries by ascending price; CreateWorkingItem uses it as main key or
 * tie-breaker.
 */
namespace App.Clothing;

/// <summary>What is missing comes last.</summary>
public sealed class ComparerByPrice : IComparer<ClothingsSettingItemBase>
{
    public int Compare(ClothingsSettingItemBase? x, ClothingsSettingItemBase? y) =>
        x is null ? 1 : y is null ? -1 : x.price.CompareTo(y.price);
}
