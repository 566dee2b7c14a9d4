/*
 * Clips the edges of a triangle to a rectangle in X and Z and gathers the range of X and Y that is
 * left. Only the outline counts: a triangle that surrounds the rectangle without an edge in it
 * stays empty.
 */
using System.Runtime.CompilerServices;

namespace Engine.Navigation.Baking;

/// <summary>How far the outline of a triangle reaches inside an upright slab or shaft of space.</summary>
internal struct Extent
{
    public float MinX, MaxX, MinY, MaxY;

    public readonly bool IsEmpty => MinX > MaxX;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Extent Of(Vector3 a, Vector3 b, Vector3 c, Vector2 from, Vector2 to)
    {
        var extent = new Extent { MinX = float.MaxValue, MaxX = float.MinValue, MinY = float.MaxValue, MaxY = float.MinValue };
        extent.AddEdge(a, b, from, to);
        extent.AddEdge(b, c, from, to);
        extent.AddEdge(c, a, from, to);
        return extent;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void AddEdge(Vector3 a, Vector3 b, Vector2 from, Vector2 to)
    {
        float start = 0, end = 1;
        // The Y of the corners bounds world Z. The second clip narrows what the first one left.
        if (!Clip(a.X, b.X, from.X, to.X, ref start, ref end) || !Clip(a.Z, b.Z, from.Y, to.Y, ref start, ref end))
            return;
        Add(a + (b - a) * start);
        Add(a + (b - a) * end);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static bool Clip(float a, float b, float from, float to, ref float start, ref float end)
    {
        // An edge that doesn't change along this axis would divide by zero; it is wholly inside or
        // wholly outside.
        if (a == b)
            return a >= from && a <= to;
        // From 0 to 4 with a range of 1 to 2, start becomes 0.25 and end 0.5.
        var (first, last) = ((from - a) / (b - a), (to - a) / (b - a));
        start = MathF.Max(start, MathF.Min(first, last));
        end = MathF.Min(end, MathF.Max(first, last));
        return start <= end;
    }

    void Add(Vector3 point)
    {
        MinX = MathF.Min(MinX, point.X);
        MaxX = MathF.Max(MaxX, point.X);
        MinY = MathF.Min(MinY, point.Y);
        MaxY = MathF.Max(MaxY, point.Y);
    }
}
