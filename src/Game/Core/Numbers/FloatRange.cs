/*
 * Tests, draws and clamps numbers against two bounds that are taken as given, so Min must not lie
 * above Max.
 */
namespace App.Util;

/// <summary>A range of numbers, both ends included.</summary>
public struct FloatRange(float min, float max)
{
    public float Min = min;
    public float Max = max;

    public readonly bool IsInRange(float value) => value >= Min && value <= Max;

    public readonly float GetRandomValue() => Chance.Range(Min, Max);

    /// <summary>
    /// NaN fails both comparisons and comes back as it is.
    /// </summary>
    public readonly float Clamp(float value) => value < Min ? Min : value > Max ? Max : value;
}
