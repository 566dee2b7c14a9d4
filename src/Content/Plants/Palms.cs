/*
 * Builds the meshes of two palms once, as static fields, and Trees turns them into objects. Trunk
 * sweeps a curved stem, Crown sets leaves around its top, and the Drawing delegate lets one crown
 * layout be drawn with folded or flat leaves. The fields fill in textual order, so the trunks and
 * tallLeaves must stay above the meshes that are combined from them.
 */
namespace Content.Plants;

/// <summary>Leaning trunks under a star of leaves that hang at their tips.</summary>
static class Palms
{
    public static readonly Mesh TallTrunk = Trunk(6.8f, 0.9f), YoungTrunk = Trunk(2.6f, 0.2f);

    /// <summary>
    /// The root repeats the end of the trunk by hand: a trunk 6.8 high that leans 0.9 ends at (0.9,
    /// 6.8, 0). Change both together, or the crown parts from its stem.
    /// </summary>
    static readonly Mesh tallLeaves = Crown(new(0.9f, 6.8f, 0), 2.9f, 6, 0, Leaf);

    public static readonly Mesh Tall = Shapes.Combine(TallTrunk.Yielding(), tallLeaves).Within(tallLeaves.Bounds);

    /// <summary>The tall one with flat leaves, which nobody can tell from far away.</summary>
    public static readonly Mesh Distant = Shapes.Combine(TallTrunk, Crown(new(0.9f, 6.8f, 0), 2.9f, 6, 0, FlatLeaf));

    /// <summary>Between those of the tall palm.</summary>
    public static readonly Mesh MoreLeaves = Crown(new(0.9f, 6.75f, 0), 2.6f, 5, 0.5f, Leaf).Within(tallLeaves.Bounds);

    public static readonly Mesh Young = Shapes.Combine(YoungTrunk, Crown(new(0.2f, 2.6f, 0), 2.1f, 7, 0, Leaf));

    delegate void Drawing(MeshBuilder builder, Vector3 root, float angle, float length, float rise, Color color);

    static Mesh Trunk(float height, float lean)
    {
        var builder = new MeshBuilder();
        const int Pieces = 3;
        // Squaring the part lets the stem leave the ground upright and lean more and more: the
        // tall one has x = 0.1, 0.4 and 0.9 at the ends of its pieces.
        Vector3 On(float part) => new(lean * part * part, height * part, 0);
        for (var piece = 0; piece < Pieces; piece++)
        {
            var (from, to) = (On((float)piece / Pieces), On((piece + 1f) / Pieces));
            // A piece starts narrow and ends wide, so the first one's rim of 0.2 reaches around
            // the second one's start of 0.135.
            var (wide, narrow) = (0.2f - 0.02f * piece, 0.15f - 0.015f * piece);
            builder.Color = piece % 2 == 0 ? Palette.Bark.Lighter(0.16f) : Palette.Bark.Lighter(0.08f);
            // Each piece sits in the wider foot of the next, like the rings that old leaves left.
            for (var side = 0; side < 4; side++)
                builder.Quad(from + Around(side, narrow), to + Around(side, wide), to + Around(side + 1, wide),
                    from + Around(side + 1, narrow));
        }
        return builder.Build("Palm");
    }

    static Mesh Crown(Vector3 top, float length, int leaves, float turn, Drawing leaf)
    {
        var builder = new MeshBuilder();
        // The turn counts in steps between leaves, not in radians. With six leaves a step is 60
        // degrees, so leaf 1 stands at 1.3 steps, or 78 degrees.
        for (var i = 0; i < leaves; i++)
            leaf(builder, top, (i + turn + 0.3f * (i % 2)) * MathF.Tau / leaves, length * (i % 2 == 0 ? 1 : 0.9f),
                i % 2 == 0 ? 0.75f : 0.25f, i % 2 == 0 ? Palette.Leaf : Palette.Grass.Darker(0.08f));
        return builder.Build("Crown").Yielding();
    }

    /// <summary>Two folded pieces, the outer one pointed; seen from above and below.</summary>
    static void Leaf(MeshBuilder builder, Vector3 root, float angle, float length, float rise, Color color)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var (along, side) = (new Vector3(cos, 0, sin), new Vector3(-sin, 0, cos));
        // The higher the knee, the less the tip drops: a rise of 0.75 ends 0.425 below the root, a
        // rise of 0.25 ends 0.875 below it.
        var (knee, tip) = (root + along * (length * 0.5f) + Vector3.UnitY * rise,
            root + along * length - Vector3.UnitY * (1.1f - rise * 0.9f));
        foreach (var way in (ReadOnlySpan<float>)[-1, 1])
        {
            var (near, wide) = (root + side * (way * 0.12f), knee + side * (way * 0.46f) - Vector3.UnitY * 0.24f);
            BothSides(builder, color, root, knee, wide, near);
            BothSides(builder, color.Lighter(0.08f), knee, tip, wide);
        }
    }

    static void FlatLeaf(MeshBuilder builder, Vector3 root, float angle, float length, float rise, Color color)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var (along, side) = (new Vector3(cos, 0, sin) * length, new Vector3(-sin, 0, cos) * 0.4f);
        // The knee lies between the ridge and the lower edges of Leaf, and the tip is the same, so
        // the outline holds with one polygon a side instead of four.
        var knee = root + along * 0.5f + Vector3.UnitY * (rise - 0.15f);
        BothSides(builder, color, root, knee - side, root + along - Vector3.UnitY * (1.1f - rise * 0.9f), knee + side);
    }

    static void BothSides(MeshBuilder builder, Color color, params Span<Vector3> corners)
    {
        builder.Color = color;
        builder.Polygon(corners);
        // Reversing the corners turns the face over. It happens in place, so a caller that passes
        // its own span gets it back reversed.
        corners.Reverse();
        builder.Color = color.Darker(0.2f);
        builder.Polygon(corners);
    }

    static Vector3 Around(int side, float radius)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / 4);
        return new(cos * radius, 0, sin * radius);
    }
}
