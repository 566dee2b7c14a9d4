namespace App.Traffic;

/// <summary>The way of a lane, as seen along the spline of its road.</summary>
public enum Polarity
{
    Positive,
    Negative,
}
