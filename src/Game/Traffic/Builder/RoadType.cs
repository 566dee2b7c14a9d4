namespace App.Traffic;

/// <summary>How many lanes a road has. Positive ones lead along its spline, negative ones back.</summary>
public enum RoadType
{
    OnePositiveOneNegative,
    TwoPositiveTwoNegative,
    OnePositive,
    OneNegative,
    TwoPositive,
    TwoNegative,
}
