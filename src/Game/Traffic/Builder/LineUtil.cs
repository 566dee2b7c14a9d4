/*
 * Finds where two segments on a plane meet, by cross products and without state: crossing ones
 * give their common point, parallel ones on one line the middle of their overlap.
 */
namespace App.Traffic;

/// <summary>Where lines on a map cross.</summary>
public static class LineUtil
{
    const float Tolerance = 0.00001f;

    public static bool Approximately(float a, float b, float tolerance) => MathF.Abs(a - b) <= tolerance;

    public static float CrossProduct2D(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Lines that lie on each other meet in the middle of what they share.</summary>
    public static bool IntersectLineSegments2D(Vector2 start1, Vector2 end1, Vector2 start2, Vector2 end2, out Vector2 intersection)
    {
        intersection = default;
        var (way1, way2, between) = (end1 - start1, end2 - start2, start2 - start1);
        var (turn, aside) = (CrossProduct2D(way1, way2), CrossProduct2D(between, way1));
        if (!Approximately(turn, 0, Tolerance))
        {
            // Shares of each segment's length, so 0 to 1 lies on it: (0,0)-(4,0) and (2,-1)-(2,1)
            // give 4/8 = 0.5 for both and meet at (2,0).
            var (along1, along2) = (CrossProduct2D(between, way2) / turn, aside / turn);
            if (along1 is < 0 or > 1 || along2 is < 0 or > 1)
                return false;
            intersection = start1 + way1 * along1;
            return true;
        }
        if (!Approximately(aside, 0, Tolerance))
            return false;
        var from = Vector2.Dot(between, way1) / way1.LengthSquared();
        var to = from + Vector2.Dot(way2, way1) / way1.LengthSquared();
        (from, to) = (MathF.Max(0, MathF.Min(from, to)), MathF.Min(1, MathF.Max(from, to)));
        if (from > to)
            return false;
        // (0,0)-(4,0) and (2,0)-(6,0) give 0.5 to 1.5, cut to 0.5 to 1; the middle, 0.75, is
        // (3,0).
        intersection = start1 + way1 * ((from + to) / 2);
        return true;
    }
}
