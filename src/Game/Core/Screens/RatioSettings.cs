namespace App.Core;

/// <summary>A shape of screens with the widths by height that belong to it, both ends included.</summary>
public sealed record RatioSettings(Ratio Ratio, float Min, float Max);
