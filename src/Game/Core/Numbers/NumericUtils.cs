namespace App.Core;

public static class NumericUtils
{
    public static string ToPriceText(this int price) => $"C{price}";
}
