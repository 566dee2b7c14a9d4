using System.Runtime.CompilerServices;
using Engine.Navigation.Baking;

namespace Engine.Navigation.Carving;

/// <summary>
/// The outline of something that stands in the way, seen from above, with room for an agent's body around it. A value, so that things can
/// stop and move on all the time without new memory.
/// </summary>
internal readonly struct CarveShape
{
    const int RoundCorners = 8;

    readonly Corners outline;
    readonly int count;

    CarveShape(ReadOnlySpan<Vector2> corners, float bottom, float top)
    {
        (count, Bottom, Top) = (corners.Length, bottom, top);
        Least = Most = corners[0];
        for (var i = 0; i < count; i++)
        {
            outline[i] = corners[i];
            (Least, Most) = (Vector2.Min(Least, corners[i]), Vector2.Max(Most, corners[i]));
        }
    }

    public float Bottom { get; }

    public float Top { get; }

    public Vector2 Least { get; }

    public Vector2 Most { get; }

    /// <summary>A box that stands upright; the forward direction lies flat and has length one.</summary>
    public static CarveShape Box(Vector3 center, Vector2 forward, Vector3 half, float room)
    {
        var along = forward * (half.Z + room);
        var across = new Vector2(forward.Y, -forward.X) * (half.X + room);
        var middle = new Vector2(center.X, center.Z);
        return new(
            [middle - across - along, middle + across - along, middle + across + along, middle - across + along],
            center.Y - half.Y, center.Y + half.Y);
    }

    public static CarveShape Round(Vector3 center, float radius, float height, float room)
    {
        Span<Vector2> corners = stackalloc Vector2[RoundCorners];
        // The flat sides, not the corners, keep the distance.
        var reach = (radius + room) / MathF.Cos(MathF.PI / RoundCorners);
        for (var i = 0; i < RoundCorners; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / RoundCorners);
            corners[i] = new Vector2(center.X, center.Z) + new Vector2(sin, cos) * reach;
        }
        return new(corners, center.Y - height / 2, center.Y + height / 2);
    }

    /// <summary>How far it reaches to the left and right between two lines across.</summary>
    public bool Covers(float near, float far, out float left, out float right)
    {
        (left, right) = (float.MaxValue, float.MinValue);
        for (var i = 2; i < count; i++)
        {
            var part = Extent.Of(
                Flat(outline[0]), Flat(outline[i - 1]), Flat(outline[i]), new(float.MinValue, near), new(float.MaxValue, far));
            (left, right) = (MathF.Min(left, part.MinX), MathF.Max(right, part.MaxX));
        }
        return left < right;
    }

    static Vector3 Flat(Vector2 corner) => new(corner.X, 0, corner.Y);

    [InlineArray(RoundCorners)]
    struct Corners
    {
        Vector2 first;
    }
}
