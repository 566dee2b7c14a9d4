namespace Engine.Ui;

/// <summary>
/// Cuts polygons to the convex shapes that are in force: masks, the filled part of an image. All their edges hold at once,
/// so a nested shape only adds its own.
/// </summary>
internal sealed class ClipStack
{
    /// <summary>Pixels.</summary>
    const float LeastEdge = 0.001f;

    readonly List<HalfPlane> edges = [];
    readonly List<int> starts = [];
    UiVertex[] polygon = new UiVertex[16];
    UiVertex[] result = new UiVertex[16];

    public bool IsEmpty => edges.Count == 0;

    public void Clear()
    {
        edges.Clear();
        starts.Clear();
    }

    /// <summary>Corners in order, either way round.</summary>
    public void Push(ReadOnlySpan<Vector2> corners)
    {
        starts.Add(edges.Count);
        var area = 0f;
        for (var i = 0; i < corners.Length; i++)
            area += Cross(corners[i] - corners[0], corners[(i + 1) % corners.Length] - corners[0]);
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            // What is left of a corner by rounding has no direction, and would cut everything away.
            if (Vector2.DistanceSquared(from, to) > LeastEdge * LeastEdge)
                edges.Add(area >= 0 ? HalfPlane.Along(from, to) : HalfPlane.Along(to, from));
        }
    }

    public void Pop()
    {
        edges.RemoveRange(starts[^1], edges.Count - starts[^1]);
        starts.RemoveAt(starts.Count - 1);
    }

    /// <summary>What is left of the quad: a convex polygon, or nothing.</summary>
    public ReadOnlySpan<UiVertex> Cut(ReadOnlySpan<UiVertex> quad)
    {
        var most = quad.Length + edges.Count;
        if (polygon.Length < most)
            (polygon, result) = (new UiVertex[most * 2], new UiVertex[most * 2]);
        quad.CopyTo(polygon);
        var count = quad.Length;
        foreach (var edge in edges)
        {
            if (IsInside(edge, count))
                continue;
            count = Cut(edge, count);
            if (count < 3)
                return default;
        }
        return polygon.AsSpan(0, count);
    }

    bool IsInside(in HalfPlane edge, int count)
    {
        foreach (ref readonly var corner in polygon.AsSpan(0, count))
            if (edge.Side(corner.Position) < 0)
                return false;
        return true;
    }

    int Cut(in HalfPlane edge, int count)
    {
        var left = 0;
        var last = polygon[count - 1];
        var lastSide = edge.Side(last.Position);
        for (var i = 0; i < count; i++)
        {
            var next = polygon[i];
            var side = edge.Side(next.Position);
            if (side >= 0 != lastSide >= 0)
                result[left++] = Between(last, next, lastSide / (lastSide - side));
            if (side >= 0)
                result[left++] = next;
            (last, lastSide) = (next, side);
        }
        (polygon, result) = (result, polygon);
        return left;
    }

    static UiVertex Between(in UiVertex a, in UiVertex b, float part) => new(
        Vector3.Lerp(a.Position, b.Position, part),
        Vector2.Lerp(a.Texture, b.Texture, part),
        a.Color == b.Color ? a.Color : Mix(a.Color, b.Color, part));

    static uint Mix(uint a, uint b, float part)
    {
        uint mixed = 0;
        for (var shift = 0; shift < 32; shift += 8)
        {
            float from = a >> shift & 255, to = b >> shift & 255;
            mixed |= (uint)(from + (to - from) * part + 0.5f) << shift;
        }
        return mixed;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
