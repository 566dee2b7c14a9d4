namespace App.Core;

/// <summary>An amount that is fixed, or drawn from a range when it is first read.</summary>
public sealed class AmountSettings
{
    public int m_Amount;
    public bool m_HasRange;
    public IntRange m_Range;

    int? calculatedAmount;

    public int Amount => calculatedAmount ??= m_HasRange ? (int)m_Range.GetRandomValue() : m_Amount;
}
