/*
 * Makes flat floor meshes at height 0, centred on the origin, with colours per slab or tile. Floor
 * lays rows of rectangles through Slab, and Mosaic lays rings of tiles whose corners come from At.
 * Both leave the joints empty, so whatever lies beneath shows through them.
 */
namespace Content.Things;

/// <summary>Floors of old places: worn slabs in a running bond, and mosaics in rings.</summary>
static class Paving
{
    static readonly Color[] slabs =
        [Palette.Sand.Lighter(0.1f), Palette.Sand.Lighter(0.2f), Palette.Plaster.Darker(0.03f), Palette.Sand.Lighter(0.04f)];
    static readonly Color[] tiles = [Palette.Terracotta, Palette.Plaster, Palette.Teal.Lighter(0.25f), Palette.Plaster];

    public static Mesh Floor(float width, float depth, float slabWidth = 1, float slabDepth = 0.5f)
    {
        var builder = new MeshBuilder();
        // Width is cut to measure, but depth is filled with whole rows: 1.2 with rows of 0.5 gives
        // three, 1.5 in all.
        for (var row = 0; row * slabDepth < depth; row++)
            for (var column = 0; column <= width / slabWidth; column++)
            {
                // Odd rows start half a slab earlier. With width 3 and slabs of 1, row 1 runs from
                // -0.5 to 3.5 and is cut to 0 and 3, which takes a fourth column; in row 0 that
                // column is empty and skipped.
                var left = MathF.Max(0, (column - row % 2 * 0.5f) * slabWidth);
                var right = MathF.Min(width, (column + 1 - row % 2 * 0.5f) * slabWidth);
                if (left >= right)
                    continue;
                builder.Color = slabs[Scatter(row, column) % slabs.Length];
                var front = row * slabDepth - depth / 2;
                Slab(builder, new(left - width / 2, front), new(right - width / 2, front + slabDepth));
            }
        return builder.Build("Paving");
    }

    public static Mesh Mosaic(float innerRadius, float ringWidth, int rings)
    {
        var builder = new MeshBuilder();
        for (var ring = 0; ring < rings; ring++)
        {
            // Outer rings get more tiles so that these don't grow too long. The count stays a
            // multiple of four, as long as the list of colours, so the pattern closes without a
            // seam.
            var count = 36 + ring * 8;
            for (var tile = 0; tile < count; tile++)
            {
                builder.Color = ring % 2 == 1 ? Palette.Chalk.Darker(0.05f) : tiles[tile % tiles.Length];
                var (inner, outer) = (innerRadius + ring * ringWidth, innerRadius + (ring + 1) * ringWidth - 0.03f);
                var (from, to) = (tile * MathF.Tau / count, (tile + 0.93f) * MathF.Tau / count);
                // The corners go round in the same direction as in Slab, so that both kinds of
                // floor face the same way.
                builder.Quad(At(from, inner), At(from, outer), At(to, outer), At(to, inner));
            }
        }
        return builder.Build("Mosaic");
    }

    static void Slab(MeshBuilder builder, Vector2 from, Vector2 to)
    {
        const float Joint = 0.02f;
        builder.Quad(
            new(from.X + Joint, 0, from.Y + Joint), new(from.X + Joint, 0, to.Y - Joint),
            new(to.X - Joint, 0, to.Y - Joint), new(to.X - Joint, 0, from.Y + Joint));
    }

    static Vector3 At(float angle, float radius) => new(MathF.Sin(angle) * radius, 0, MathF.Cos(angle) * radius);

    /// <summary>The same disorder every time.</summary>
    static int Scatter(int row, int column) => (int)((uint)(row * 73856093 ^ column * 19349663 ^ row * column * 83492791) % 1009);
}
