/*
 * Compares catalogue entries by ascending order; CreateWorkingItem uses it as main key or
 * tie-breaker.
 */
namespace App.Clothing;

/// <summary>What is missing comes last.</summary>
public sealed class ComparerByOrder : IComparer<ClothingsSettingItemBase>
{
    public int Compare(ClothingsSettingItemBase? x, ClothingsSettingItemBase? y) =>
        x is null ? 1 : y is null ? -1 : x.order.CompareTo(y.order);
}
