/*
 * Formats a fraction for display as a percentage rounded to a whole number.
 */
namespace App.Core;

public static class Percent
{
    /// <summary>0.89 reads "89%".</summary>
    public static string ToPercent(this float part) => $"{part * 100:0}%";
}
