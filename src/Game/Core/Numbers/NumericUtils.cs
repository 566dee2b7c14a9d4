namespace App.Core;

/// <summary>Sums of money that stop at the largest number, instead of beginning again below zero.</summary>
public static class NumericUtils
{
    /// <summary>The sum, or the largest or smallest number there is when it lies beyond.</summary>
    public static int PlusSaturated(this int value, int added) =>
        (int)Math.Clamp((long)value + added, int.MinValue, int.MaxValue);

    /// <summary>The product, or the largest or smallest number there is when it lies beyond.</summary>
    public static int TimesSaturated(this int value, int factor) =>
        (int)Math.Clamp((long)value * factor, int.MinValue, int.MaxValue);

    /// <summary>Cash has a C before it.</summary>
    public static string ToPriceText(this int price) => $"C{price}";
}
