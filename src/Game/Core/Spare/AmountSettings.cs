namespace App.Core;

/// <summary>An amount that is fixed, or drawn from a range when it is first read.</summary>
public sealed class AmountSettings
{
    public int amount;
    public bool hasRange;
    public IntRange range;

    int? calculatedAmount;

    public int Amount => calculatedAmount ??= hasRange ? (int)range.GetRandomValue() : amount;
}
