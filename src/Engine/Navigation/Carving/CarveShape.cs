using Engine.Navigation.Baking;

namespace Engine.Navigation.Carving;

/// <summary>The outline of something that stands in the way, seen from above, with room for an agent's body around it.</summary>
internal sealed record CarveShape(Vector2[] Outline, float Bottom, float Top)
{
    const int RoundCorners = 8;

    public Vector2 Least { get; } = Extreme(Outline, Vector2.Min);

    public Vector2 Most { get; } = Extreme(Outline, Vector2.Max);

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
        var outline = new Vector2[RoundCorners];
        // The flat sides, not the corners, keep the distance.
        var reach = (radius + room) / MathF.Cos(MathF.PI / RoundCorners);
        for (var i = 0; i < RoundCorners; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / RoundCorners);
            outline[i] = new Vector2(center.X, center.Z) + new Vector2(sin, cos) * reach;
        }
        return new(outline, center.Y - height / 2, center.Y + height / 2);
    }

    static Vector2 Extreme(Vector2[] outline, Func<Vector2, Vector2, Vector2> further)
    {
        var extreme = outline[0];
        foreach (var corner in outline)
            extreme = further(extreme, corner);
        return extreme;
    }

    /// <summary>How far it reaches to the left and right between two lines across.</summary>
    public bool Covers(float near, float far, out float left, out float right)
    {
        (left, right) = (float.MaxValue, float.MinValue);
        for (var i = 2; i < Outline.Length; i++)
        {
            var part = Extent.Of(Flat(0), Flat(i - 1), Flat(i), new(float.MinValue, near), new(float.MaxValue, far));
            (left, right) = (MathF.Min(left, part.MinX), MathF.Max(right, part.MaxX));
        }
        return left < right;

        Vector3 Flat(int corner) => new(Outline[corner].X, 0, Outline[corner].Y);
    }
}
