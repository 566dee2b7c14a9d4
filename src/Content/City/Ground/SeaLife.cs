/*
 * Makes the meshes for plants, corals, stones and starfish on the seabed, and the scene object for
 * the shafts of sunlight. Weed and Kelp are two settings of Ribbons, while the corals are combined
 * from simple tilted shapes. Variety within a mesh comes from arithmetic on the index of each
 * part, so equal arguments give equal shapes. Nothing is kept between calls, so whoever places
 * many of a kind should hold on to the mesh.
 */
using Content.City.Plan;
using static Content.Things.Crafting;

namespace Content.City.Ground;

/// <summary>What covers the bottom of the sea. All of it stands on height 0 and has few faces, for there is much of it.</summary>
static class SeaLife
{
    /// <summary>Radians from one leaf to the next, by which none ever stands behind another one.</summary>
    const float Apart = 2.4f;

    /// <summary>Ribbons that lean one way, as if a current went through them.</summary>
    public static Mesh Weed(Color color, float height) => Ribbons("Weed", color, height, leaves: 6, parts: 3, half: 0.07f);

    /// <summary>As tall as a house.</summary>
    public static Mesh Kelp(float height) =>
        Ribbons("Kelp", Palette.Leaf.Darker(0.32f), height, leaves: 5, parts: 5, half: 0.16f);

    /// <summary>A tuft of a meadow.</summary>
    public static Mesh Grass()
    {
        var blades = new MeshBuilder();
        for (var blade = 0; blade < 9; blade++)
        {
            // Each blade stands further out than the last, from 0.12 to 0.68 metres, which winds
            // the tuft into a spiral.
            var (sin, cos) = MathF.SinCos(blade * Apart);
            var (foot, side) = (new Vector3(cos, 0, sin) * (0.12f + blade * 0.07f), new Vector3(-sin, 0, cos) * 0.05f);
            // The fixed 0.22 along x outweighs the 0.1 outwards, so all blades lean the same way.
            // Heights repeat as 0.55, 0.71 and 0.87.
            var tip = foot + new Vector3(0.22f + cos * 0.1f, 0.55f + blade % 3 * 0.16f, sin * 0.1f);
            blades.Color = Palette.Leaf.Darker(0.12f - blade % 3 * 0.08f);
            // The same triangle in both orders, so that the blade shows from either side.
            blades.Triangle(foot - side, tip, foot + side).Triangle(foot + side, tip, foot - side);
        }
        return blades.Build("Sea grass");
    }

    /// <summary>
    /// Later branches lean further, from 12 to 48 degrees, while steps of 51 bring the seven nearly
    /// once around.
    /// </summary>
    public static Mesh Coral(Color color) => Shapes.Combine([.. Enumerable.Range(0, 7).Select(branch =>
        Trunk(color.Lighter(branch % 3 * 0.08f), 0.11f, 0.95f, 0.045f).Turned(pitch: 12 + branch * 6, yaw: branch * 51))]);

    /// <summary>Flat, and pierced like lace.</summary>
    public static Mesh Fan(Color color) => Shapes.Combine([.. Enumerable.Range(-3, 7).Select(rib =>
        Trunk(color.Lighter(Math.Abs(rib) * 0.05f), 0.05f, 1.25f - Math.Abs(rib) * 0.1f, 0.09f).Turned(roll: rib * 17))]);

    /// <summary>
    /// The remainder runs 0, 2, 4, 1, 3, 0 and so mixes the heights between 0.5 and 1.14 without
    /// chance. Each tube is tilted before it is moved, which keeps the tilt about its own foot.
    /// </summary>
    public static Mesh Tubes(Color color) => Shapes.Combine([.. Enumerable.Range(0, 6).Select(tube =>
        Post(color.Darker(tube % 3 * 0.08f), 0.1f, 0.5f + tube * 37 % 5 * 0.16f, sides: 5, top: 0.15f)
            .Turned(pitch: 9, yaw: tube * 60).Moved(MathF.Sin(tube) * 0.25f, 0, MathF.Cos(tube * 2) * 0.25f))]);

    /// <summary>Plates that overlap.</summary>
    public static Mesh Table(Color color) => Shapes.Combine(
        Post(color.Darker(0.2f), 0.16f, 0.5f, sides: 5), Plate(color, 0.75f, 0, 0.45f, 0),
        Plate(color.Lighter(0.1f), 0.55f, 0.4f, 0.66f, 0.2f), Plate(color.Lighter(0.18f), 0.4f, -0.3f, 0.85f, -0.2f));

    /// <summary>
    /// Narrower below than above: a radius of 0.75 starts from 0.45 at the underside.
    /// </summary>
    static Mesh Plate(Color color, float radius, float x, float y, float z) => Post(color, radius * 0.6f, 0.1f, x, y, z, 7, radius);

    public static Mesh Stone(float size) => Shapes.Sphere(size, 6).Scaled(1.3f, 0.6f, 1).Faceted()
        .Graded(Palette.Slate, Palette.Stone.Lighter(0.05f));

    public static Mesh Star(Color color)
    {
        var builder = new MeshBuilder { Color = color };
        // The yaw has to come last: by then the arm lies flat and away from the middle, so it
        // swings around the centre in steps of 72 degrees.
        for (var arm = 0; arm < 5; arm++)
            builder.Add(Shapes.Cone(0.09f, 0.4f, 4).Turned(pitch: 90).Moved(0, 0.09f, 0.2f).Turned(yaw: arm * 72).Tinted(color));
        return builder.Build("Starfish");
    }

    /// <summary>Sunlight that falls in slantwise, brightest below the waves.</summary>
    public static SceneObject Shafts(Area area)
    {
        // A fixed seed, so an area gets the same shafts each time.
        var (random, light) = (new Random(3), new MeshBuilder());
        // Five on every thousand square metres, rounded down: 100 by 50 metres gives 25, and a
        // very small area none.
        for (var i = area.CountOf(5); i > 0; i--)
        {
            var top = new Vector3(random.Between(area.West, area.East), CityPlan.SeaLevel - 0.1f, random.Between(area.South, area.North));
            // Ends at 95 percent of the way to the ground. The height is taken below the top, not
            // below the slanted foot.
            var foot = top + new Vector3(2.4f, Outskirts.HeightAt(top.X, top.Z) - top.Y, 1.6f) * 0.95f;
            var (width, strength) = (random.Between(0.4f, 1.3f), random.Between(0.1f, 0.24f));
            foreach (var across in (ReadOnlySpan<Vector3>)[Vector3.UnitX, Vector3.UnitZ])
                foreach (var side in (ReadOnlySpan<float>)[-width, width])
                {
                    // Each shaft is four such strips, two crossed planes split along the middle.
                    // The middle line carries the light and the outer edge has strength 0, so the
                    // shaft fades out sideways without a visible border.
                    var first = Corner(top, strength);
                    Corner(top + across * side, 0);
                    Corner(foot + across * side * 1.9f, 0);
                    Corner(foot, strength * 0.15f);
                    // Relies on the four corners having been added directly one after another.
                    light.Face(first, first + 1, first + 2).Face(first, first + 2, first + 3);
                }
        }
        return new("Shafts of light")
        {
            Layer = Layers.Water,
            Components =
            {
                new MeshRenderer
                {
                    mesh = light.Build("Shafts of light"), castsShadow = false,
                    material = new Material { Name = "Shafts of light", glow = 1, blend = BlendMode.Transparent, doubleSided = true },
                },
            },
        };

        int Corner(Vector3 place, float strength)
        {
            light.Color = Palette.Haze.Lighter(0.35f) with { A = strength };
            return light.Vertex(place, Vector3.UnitY);
        }
    }

    /// <summary>
    /// Each leaf is a chain of quads, drawn in both orders to show from either side. It needs at
    /// least one part, and every leaf is 8 percent of the height shorter than the one before.
    /// </summary>
    static Mesh Ribbons(string name, Color color, float height, int leaves, int parts, float half)
    {
        var builder = new MeshBuilder();
        for (var leaf = 0; leaf < leaves; leaf++)
        {
            var (sin, cos) = MathF.SinCos(leaf * Apart);
            var (foot, side) = (new Vector3(cos, 0, sin) * 0.25f, new Vector3(-sin, 0, cos) * half);
            builder.Color = color.Lighter(leaf % 3 * 0.07f);
            for (var part = 0; part < parts; part++)
            {
                // The upper end of a part is computed exactly like the lower end of the next, so
                // the ribbon has no gaps.
                var (low, high) = (At(part), At(part + 1));
                // The last part ends in a point.
                var end = part == parts - 1 ? Vector3.Zero : side;
                builder.Quad(low - side, high - end, high + end, low + side).Quad(low + side, high + end, high - end, low - side);
            }

            // The lean along x grows with the square of the knot, so the foot stays upright and
            // the tip bends most: 1.08 metres for three parts, 1.8 for five. It doesn't depend on
            // the height, so a short ribbon looks more bent.
            Vector3 At(int knot) => foot + new Vector3(0.12f * knot * knot * 3 / parts, height * (1 - leaf * 0.08f) * knot / parts,
                0.15f * MathF.Sin(knot * 2 + leaf));
        }
        return builder.Build(name);
    }
}
