namespace App.Core;

/// <summary>A range of whole numbers, both ends meant as included.</summary>
public struct IntRange(int min, int max)
{
    public int Min = min;
    public int Max = max;

    public readonly bool IsInRange(int value) => value >= Min && value <= Max;

    /// <summary>A whole number below <see cref="Max"/>, or <see cref="Min"/> when the two are equal.</summary>
    public readonly float GetRandomValue() => Chance.Range(Min, Max);

    public readonly int Clamp(int value) => value < Min ? Min : value > Max ? Max : value;
}
