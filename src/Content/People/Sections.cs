namespace Content.People;

/// <summary>Rows of rings, in rising or falling order, as tailors handle them.</summary>
static class Sections
{
    /// <summary>The row at exactly one height; beyond its ends, its ends.</summary>
    public static Ring At(this Ring[] rings, float y)
    {
        for (var i = 1; i < rings.Length; i++)
            if ((y - rings[i - 1].Y) * (y - rings[i].Y) <= 0)
                return Ring.Between(rings[i - 1], rings[i], Maths.InverseLerp(rings[i - 1].Y, rings[i].Y, y));
        return (y - rings[0].Y) * (rings[^1].Y - rings[0].Y) < 0 ? rings[0] : rings[^1];
    }

    /// <summary>What lies between two heights, as a layer of some thickness.</summary>
    public static Ring[] Cut(this Ring[] rings, float from, float to, float thickness = 0)
    {
        const float Near = 0.008f;
        var (low, high) = (MathF.Min(from, to), MathF.Max(from, to));
        var inner = rings.Where(ring => ring.Y > low + Near && ring.Y < high - Near);
        var (first, last) = rings[^1].Y > rings[0].Y ? (low, high) : (high, low);
        return [.. inner.Prepend(rings.At(first)).Append(rings.At(last)).Select(ring => ring.Grown(thickness))];
    }

    /// <summary>Leaves out every ring whose neighbours nearly tell where it is, except at joints.</summary>
    public static Ring[] Coarse(this Ring[] rings, Chain chain, float tolerance)
    {
        var kept = new List<Ring> { rings[0] };
        for (var i = 1; i < rings.Length - 1; i++)
        {
            var ring = rings[i];
            var straight = Ring.Between(kept[^1], rings[i + 1], Maths.InverseLerp(kept[^1].Y, rings[i + 1].Y, ring.Y));
            var bend = MathF.Abs(straight.Width - ring.Width) + MathF.Abs(straight.Depth - ring.Depth)
                + MathF.Abs(kept[^1].Tilt - ring.Tilt) * 0.001f;
            if (bend > tolerance || chain.HasJointAt(ring.Y))
                kept.Add(ring);
        }
        return [.. kept, rings[^1]];
    }
}
