namespace App.Bosses;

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
