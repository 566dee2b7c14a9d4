namespace Engine.Navigation.Baking;

/// <summary>
/// A straight line laid along the ragged end of many runs. It starts at a fixed point and keeps all directions open that pass
/// near enough to every run so far.
/// </summary>
internal readonly record struct SideLine(float Start, bool IsOpen, float Least = -1.5f, float Most = 1.5f)
{
    /// <summary>Takes in the end of one more run; false if no straight line does.</summary>
    public bool TryExtend(float ahead, float x, bool isOpen, float tolerance, out SideLine line)
    {
        line = this;
        if (IsOpen || isOpen)
            return IsOpen == isOpen && x == Start;
        var (aside, distance) = (x - Start, MathF.Sqrt((x - Start) * (x - Start) + ahead * ahead));
        if (distance <= tolerance)
            return true;
        var (direction, play) = (MathF.Atan2(aside, ahead), MathF.Asin(tolerance / distance));
        line = this with { Least = MathF.Max(Least, direction - play), Most = MathF.Min(Most, direction + play) };
        return line.Least <= line.Most;
    }

    /// <summary>Where the line ends, never far from the end of the last run.</summary>
    public float End(float ahead, float last, float tolerance) =>
        IsOpen ? Start : Math.Clamp(Start + MathF.Tan((Least + Most) / 2) * ahead, last - tolerance, last + tolerance);
}
