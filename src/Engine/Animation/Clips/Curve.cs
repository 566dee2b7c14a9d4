using System.Collections;

namespace Engine.Animation;

/// <summary>
/// A number that changes along a way, written as points: <c>new Curve { { 0, 1 }, { 0.5f, 1.2f }, { 1, 1 } }</c>. It runs
/// smoothly through the points, never beyond their values, and stays level before the first and after the last.
/// </summary>
[SharedAsset]
public sealed class Curve : IEnumerable<Vector2>
{
    readonly List<Vector2> points = [];

    public bool IsEmpty => points.Count == 0;

    /// <summary>Where the last point stands.</summary>
    public float End => IsEmpty ? 0 : points[^1].X;

    /// <summary>Points may come in any order.</summary>
    public void Add(float at, float value)
    {
        var place = points.FindIndex(point => point.X > at);
        points.Insert(place < 0 ? points.Count : place, new(at, value));
    }

    /// <summary>0 without points.</summary>
    public float At(float x)
    {
        if (IsEmpty)
            return 0;
        if (x <= points[0].X)
            return points[0].Y;
        for (var i = 1; i < points.Count; i++)
            if (x < points[i].X)
                return Between(i, x);
        return points[^1].Y;
    }

    public IEnumerator<Vector2> GetEnumerator() => points.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    float Between(int next, float x)
    {
        var (a, b) = (points[next - 1], points[next]);
        var width = b.X - a.X;
        return Smooth(a.Y, b.Y, Slope(next - 1) * width, Slope(next) * width, (x - a.X) / width);
    }

    float Slope(int at) => at == 0 || at == points.Count - 1
        ? 0
        : Slope(points[at].X - points[at - 1].X, points[at].Y - points[at - 1].Y,
                points[at + 1].X - points[at].X, points[at + 1].Y - points[at].Y);

    /// <summary>
    /// The slope at a point between two others that keeps a smooth curve from overshooting: level at a peak, otherwise
    /// between the slopes of both sides, nearer to the flatter one.
    /// </summary>
    internal static float Slope(float widthBefore, float riseBefore, float widthAfter, float riseAfter)
    {
        if (riseBefore * riseAfter <= 0 || widthBefore <= 0 || widthAfter <= 0)
            return 0;
        var (before, after) = (2 * widthAfter + widthBefore, widthAfter + 2 * widthBefore);
        return (before + after) / (before * widthBefore / riseBefore + after * widthAfter / riseAfter);
    }

    /// <summary>From one value to another with given slopes (rise over the whole part) at both ends.</summary>
    internal static float Smooth(float from, float to, float slopeFrom, float slopeTo, float part)
    {
        var (square, cube) = (part * part, part * part * part);
        return from * (2 * cube - 3 * square + 1) + slopeFrom * (cube - 2 * square + part)
             + to * (3 * square - 2 * cube) + slopeTo * (cube - square);
    }
}
