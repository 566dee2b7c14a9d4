namespace App.Bosses;

/// <summary>Whether a condition asks for somebody near or far.</summary>
public enum DistanceComparsion
{
    LesserOrEqual,
    HigherOrEqual,
}

static class DistanceComparsionExt
{
    public static bool Holds(this DistanceComparsion mode, float distance, float threshold) =>
        mode == DistanceComparsion.HigherOrEqual ? distance >= threshold : distance <= threshold;
}
