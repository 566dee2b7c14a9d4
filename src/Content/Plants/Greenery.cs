/*
 * Offers bushes, beds, tubs, grass and a rock as templates, each a new scene object over a mesh
 * that is built once and shared. Bed, Spikes and Blossoms write their shapes into a MeshBuilder
 * and work without chance, so a plant looks the same in every run. The static meshes are filled in
 * the order of the text, and one that uses another has to come after it, as the wild flowers do
 * after the tuft.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Plants;

/// <summary>Bushes, hedges, flowers and what they grow in. One walks and drives through bushes and flowers.</summary>
static class Greenery
{
    [Template("Plants/Bush")]
    public static SceneObject Bush() => Scenery("Bush", bush).Soft();

    [Template("Plants/FlowerBush")]
    public static SceneObject FlowerBush() => Scenery("Flower bush", flowerBush).Soft();

    /// <summary>Six metres long.</summary>
    [Template("Plants/Hedge")]
    public static SceneObject Hedge() => Solid("Hedge", hedge, new(6, 1, 0.7f)).Soft(0.25f);

    [Template("Plants/Planter")]
    public static SceneObject Planter() => Solid("Planter", planter, new(1.6f, 0.55f, 0.7f)).Bursting(90, 3000);

    [Template("Plants/FlowerTub")]
    public static SceneObject FlowerTub() => Solid("Flower tub", tub, new(0.8f, 0.6f, 0.8f)).Bursting(30);

    /// <summary>Six metres of flowers, low enough to step over.</summary>
    [Template("Plants/FlowerBed")]
    public static SceneObject FlowerBed() => new SceneObject("Flower bed").Detailed(flowers).Soft(0.3f);

    [Template("Plants/LavenderBed")]
    public static SceneObject LavenderBed() => new SceneObject("Lavender bed").Detailed(lavender).Soft(0.3f);

    [Template("Plants/Grass")]
    public static SceneObject GrassTuft() => Scenery("Grass", tuft);

    /// <summary>Grass and blossoms on a spot three metres wide.</summary>
    [Template("Plants/WildFlowers")]
    public static SceneObject WildFlowers() => Scenery("Wild flowers", wildFlowers);

    [Template("Plants/Reeds")]
    public static SceneObject Reeds() => Scenery("Reeds", reeds).Soft();

    [Template("Plants/Rock")]
    public static SceneObject Rock() => Solid("Rock", rock, new(1.2f, 0.6f, 0.9f)).Rolling();

    /// <summary>
    /// Each ball reaches below the ground, the larger one by 0.17, so the bush shows no gap
    /// underneath.
    /// </summary>
    static readonly Mesh bush = Shapes.Combine(
        Leaves.Ball(0.62f, Palette.Leaf, 0, 0.45f, 0, 7, tilt: 0),
        Leaves.Ball(0.45f, Palette.Leaf.Lighter(0.08f), 0.45f, 0.32f, 0.2f, 7, tilt: 0));

    static readonly Mesh flowerBush = Shapes.Combine(
        Leaves.Ball(0.6f, Palette.Leaf.Darker(0.05f), 0, 0.45f, 0, 7, tilt: 0),
        Blossoms(
            Palette.Rose, (0, 0.95f, 0), (0.35f, 0.75f, 0.25f), (-0.35f, 0.7f, 0.2f), (0.1f, 0.75f, -0.45f), (-0.3f, 0.8f, -0.2f),
            (0.5f, 0.5f, -0.15f), (0, 0.6f, 0.55f)));

    /// <summary>
    /// The same size is written in Hedge for the solid box; change both together.
    /// </summary>
    static readonly Mesh hedge = HedgeMesh(new(6, 1, 0.7f));

    static readonly Mesh planter = Shapes.Combine(
        Box(Palette.Concrete.Lighter(0.1f), 1.6f, 0.5f, 0.7f), Box(Palette.Soil, 1.45f, 0.03f, 0.55f, 0, 0.5f),
        Leaves.Ball(0.36f, Palette.Leaf, -0.45f, 0.66f, 0, 7, tilt: 0), Leaves.Ball(0.42f, Palette.Grass, 0, 0.7f, 0, 7, tilt: 0),
        Leaves.Ball(0.36f, Palette.Leaf, 0.45f, 0.66f, 0, 7, tilt: 0),
        Blossoms(Palette.Orange, (-0.45f, 0.97f, -0.05f), (0.05f, 1.06f, 0), (0.5f, 0.96f, 0.1f), (-0.2f, 0.9f, -0.25f),
            (0.25f, 0.92f, -0.25f)));

    /// <summary>
    /// Wider at the top, 0.42 against 0.3 at the foot. The ball of leaves has the radius of the rim
    /// and so covers the opening.
    /// </summary>
    static readonly Mesh tub = Shapes.Combine(
        Post(Palette.Terracotta, 0.3f, 0.5f, sides: 8, top: 0.42f), Leaves.Ball(0.42f, Palette.Leaf, 0, 0.62f, 0, 7, tilt: 0),
        Blossoms(Palette.Red, (0, 0.98f, 0), (0.28f, 0.82f, 0.1f), (-0.25f, 0.84f, 0.15f), (0.05f, 0.82f, -0.3f),
            (0, 0.78f, 0.34f)));

    static readonly Mesh flowers = Bed(Palette.Red, Palette.Yellow);

    static readonly Mesh lavender = Bed(Palette.Violet.Lighter(0.2f), Palette.Lilac);

    static readonly Mesh tuft = Spikes(Palette.Grass.Darker(0.08f), 5, 0.45f, 0.22f);

    /// <summary>
    /// Four copies of one tuft. They are turned before they are moved, so each spins on its own
    /// spot and doesn't swing round the middle.
    /// </summary>
    static readonly Mesh wildFlowers = Shapes.Combine(
        tuft, tuft.Moved(0.9f, 0, 0.5f), tuft.Turned(yaw: 80).Moved(-0.8f, 0, 0.7f), tuft.Turned(yaw: 40).Moved(0.2f, 0, -1),
        Blossoms(Palette.Chalk, (0.5f, 0.2f, 0.1f), (-0.4f, 0.22f, -0.5f), (1.2f, 0.2f, -0.3f), (-1.2f, 0.2f, 0.2f)),
        Blossoms(Palette.Yellow, (0.1f, 0.2f, 0.8f), (-0.9f, 0.2f, -0.8f), (0.8f, 0.22f, -0.9f)),
        Blossoms(Palette.Red, (-0.3f, 0.25f, 0.3f), (0.9f, 0.24f, 1), (-0.6f, 0.24f, 1.3f)));

    /// <summary>
    /// The same blades as the grass, but more of them, almost three times as high and on a wider
    /// foot.
    /// </summary>
    static readonly Mesh reeds = Spikes(Palette.Leaf.Lighter(0.05f), 9, 1.3f, 0.5f);

    /// <summary>
    /// The sine of x and z pushes each point in or out by up to 15 percent, which takes away the
    /// even roundness. The faces are made flat after that, so that they fit the bent shape. Raised
    /// by only 0.25, the rock sits partly in the ground.
    /// </summary>
    static readonly Mesh rock = Shapes.Sphere(0.7f, 6).Scaled(1.2f, 0.7f, 0.9f)
        .Bent(point => point * (1 + 0.15f * MathF.Sin(point.X * 4 + point.Z * 3))).Faceted().Moved(0, 0.25f, 0)
        .Graded(Palette.Stone.Darker(0.2f), Palette.Stone.Lighter(0.15f));

    /// <summary>
    /// Stands on the ground, centred on its spot, and grows lighter from one end of its shades to
    /// the other.
    /// </summary>
    public static Mesh HedgeMesh(Vector3 size) => Shapes.Box(size.X, size.Y, size.Z).Standing()
        .Graded(Palette.Leaf.Darker(0.35f), Palette.Leaf.Lighter(0.04f));

    /// <summary>
    /// Fills a strip of soil, six by 1.4, with twelve clumps in two rows of six. The two colours
    /// take turns along the bed.
    /// </summary>
    static Mesh Bed(Color first, Color second)
    {
        var builder = new MeshBuilder();
        builder.Add(Box(Palette.Soil.Darker(0.2f), 6, 0.06f, 1.4f));
        // Two rows of low leaves, each with a few heads of flowers.
        for (var i = 0; i < 12; i++)
        {
            // The divisions are on whole numbers: i / 2 is the place along the row, i % 2 the row,
            // and i / 4 the group of four that shares a colour. For i = 5 that gives x = -0.29, z
            // = 0.3 and the second colour. The back row is shifted by 0.2, so clumps don't stand
            // in pairs.
            var (x, z, color) = (i / 2 * 0.98f - 2.45f + i % 2 * 0.2f, i % 2 * 0.6f - 0.3f, i / 4 % 2 == 0 ? first : second);
            builder.Add(
                Shapes.Lathe([new(0, 0.36f), new(0.3f, 0.28f), new(0.48f, 0)], 5).Turned(yaw: i * 50).Faceted()
                    .Graded(Palette.Leaf.Darker(0.2f), Palette.Leaf.Lighter(0.05f)),
                Matrix4x4.CreateTranslation(x, 0.05f, z));
            for (var head = 0; head < 4; head++)
            {
                // A quarter turn from head to head. Adding i, in radians, turns each clump
                // differently, so the heads don't line up.
                var (sin, cos) = MathF.SinCos(head * MathF.Tau / 4 + i);
                // With a top of 0 the posts become small pyramids. Every other one is lighter and
                // starts 0.05 lower.
                builder.Add(
                    Post(head % 2 == 0 ? color : color.Lighter(0.12f), 0.14f, 0.18f, sides: 4, top: 0),
                    Matrix4x4.CreateTranslation(x + sin * 0.22f, 0.36f - head % 2 * 0.05f, z + cos * 0.22f));
            }
        }
        return builder.Build("Flower bed").Yielding();
    }

    /// <summary>
    /// Sets blades in a spiral, from the middle outwards. For the tuft the first stands 0.022 from
    /// the middle and is 0.45 high; the fifth stands at 0.198 and is 0.34 high.
    /// </summary>
    static Mesh Spikes(Color color, int count, float height, float spread)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
        {
            // The golden angle in radians, which spreads any number of blades without rows.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(cos, 0, sin) * (spread * (i + 0.5f) / count);
            // The side is at right angles to the way out from the middle. The tip lies 1.7 times
            // as far out as the foot, so blades lean outwards, the outer ones more.
            var (side, tip) = (new Vector3(-sin, 0, cos) * 0.07f,
                foot * 1.7f + Vector3.UnitY * (height * (1 - 0.3f * i / count)));
            builder.Color = color.Lighter(i % 3 * 0.06f);
            // The same triangle twice, with its corners in opposite order, so the blade can be
            // seen from both sides.
            builder.Triangle(foot - side, tip, foot + side).Triangle(foot + side, tip, foot - side);
        }
        return builder.Build("Grass").Yielding();
    }

    /// <summary>
    /// One small ball at each place, all joined in one mesh. The places are the middles of the
    /// balls, measured from the foot of the plant that they are combined with.
    /// </summary>
    static Mesh Blossoms(Color color, params ReadOnlySpan<(float X, float Y, float Z)> places)
    {
        var builder = new MeshBuilder { Color = color };
        foreach (var (x, y, z) in places)
            builder.Add(Shapes.Sphere(0.09f, 4).Faceted(), Matrix4x4.CreateTranslation(x, y, z));
        return builder.Build("Blossoms").Yielding();
    }
}
