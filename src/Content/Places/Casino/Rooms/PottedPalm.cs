/*
 * Builds a palm of a given height from a gilded pot, a trunk and a ring of eleven fronds. The
 * height stretches the trunk and lifts the crown, while pot, fronds and collider keep their size.
 */
namespace Content.Places.Casino.Rooms;

/// <summary>In a golden pot.</summary>
static class PottedPalm
{
    public static SceneObject Build(float height) => new("Palm")
    {
        Components =
        {
            Decor.Gilded(Shapes.Lathe([new(0, 0.62f), new(0.42f, 0.62f), new(0.46f, 0.7f), new(0.5f, 0.66f), new(0.34f, 0)], 8,
                sharpest: 0)),
            new MeshRenderer { mesh = Fronds(height), isStatic = true },
            new CapsuleCollider { center = new(0, 1, 0), radius = 0.5f, height = 2 },
        },
    };

    /// <summary>
    /// The height must be above 1.4, or no trunk is left. At 3.2 the trunk runs from 0.55 to 2.35,
    /// which is height - 0.85, where the fronds start.
    /// </summary>
    static Mesh Fronds(float height)
    {
        var builder = new MeshBuilder();
        builder.Add(Shapes.Cylinder(0.07f, height - 1.4f, 6, 0.05f).Standing().Moved(0, 0.55f, 0).Tinted(Palette.Bark));
        for (var frond = 0; frond < 11; frond++)
        {
            var (sin, cos) = MathF.SinCos(frond * MathF.Tau / 11);
            // Even fronds rise steeply and end 0.2 above the crown; odd ones reach further and end
            // 0.2 below it.
            var (rise, reach) = (frond % 2 == 0 ? 0.75f : 0.35f, frond % 2 == 0 ? 1.05f : 1.3f);
            builder.Color = frond % 2 == 0 ? Palette.Leaf : Palette.Pine.Lighter(0.1f);
            // Turns a place along the frond into one in the palm: outwards along its direction,
            // aside at right angles to it.
            Vector3 At(float outwards, float up, float aside) =>
                new(cos * outwards * reach - sin * aside, height - 0.85f + up, sin * outwards * reach + cos * aside);
            var (root, bend, tip) = (At(0, 0, 0), At(0.5f, rise, 0), At(1, rise - 0.55f, 0));
            var (left, right) = (At(0.5f, rise - 0.1f, 0.17f), At(0.5f, rise - 0.1f, -0.17f));
            // Each triangle is added in both windings, so the thin leaf can be seen from above and
            // below.
            foreach (var (a, b, c) in (ReadOnlySpan<(Vector3, Vector3, Vector3)>)[(root, left, bend), (root, bend, right),
                (bend, left, tip), (bend, tip, right)])
                builder.Triangle(a, b, c).Triangle(a, c, b);
        }
        return builder.Build("Fronds").Yielding();
    }
}
