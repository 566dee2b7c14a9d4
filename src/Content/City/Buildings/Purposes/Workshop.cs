/*
 * Models the contents of a garage as meshes that are put together once, when the class is
 * initialised, and then shared. Small makers such as Can, Spanner and Shelf return parts around an
 * origin of their own; the static fields move these into a bench, a board and finally two complete
 * meshes, furniture and tools. Build and Tools wrap one of the two in a scene object through Seen.
 * Random contents come from fixed seeds, so they are the same on each run.
 */
using Content.City.Buildings.Masonry;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Purposes;

/// <summary>
/// What a garage holds besides vehicles: tools over a bench, shelves, spare tyres, and the traces of all that ever stood in it. The
/// gate is at z 0, the middle of the room at x 0.
/// </summary>
static class Workshop
{
    public const float BenchWidth = 3.4f, BenchDepth = 0.62f, BenchHeight = 0.93f;

    /// <summary>Metres from which on nobody sees it through the gate.</summary>
    const float Sight = 45;

    const float Back = GarageHouse.Depth, Side = GarageHouse.Width / 2;

    /// <summary>
    /// Static fields are initialised from top to bottom, and the meshes below read these colours
    /// and one another. A field moved above one that it uses would find it still empty.
    /// </summary>
    static readonly Color enamel = Palette.Red.Darker(0.1f), steel = Palette.Steel.Lighter(0.1f);

    public static SceneObject Build() => Seen(furniture);

    /// <summary>For a small garage: what hangs on its back wall, at z 0.</summary>
    public static SceneObject Tools() => Seen(tools);

    /// <summary>
    /// Gives both meshes the same coat and the same limit of sight; the limit needs the renderer,
    /// so the mesh has to be in place first.
    /// </summary>
    static SceneObject Seen(Mesh mesh)
    {
        var things = Scenery("Workshop", mesh).Coated(Construction.Lamplit).Unshading();
        return things.SeenUntil(Sight, things.Find<MeshRenderer>()!);
    }

    /// <summary>
    /// The roll lays the axle along x, so that a tyre is flat against a side wall. It is 0.68 m
    /// across and 0.2 m wide.
    /// </summary>
    public static readonly Mesh Tyre = Shapes.Combine(
        Shapes.Pipe(0.34f, 0.2f, 0.2f, 16).Tinted(Palette.Rubber.Lighter(0.06f)),
        Shapes.Pipe(0.2f, 0.13f, 0.14f, 16).Tinted(steel), Shapes.Cylinder(0.13f, 0.06f, 10).Tinted(Palette.Iron)).Turned(roll: 90);

    /// <summary>
    /// Stands on y 0 around its own middle, with the side that one works at towards negative z. The
    /// top is a centred block, hence the 0.04 below BenchHeight, while boxes are placed by their
    /// underside: legs of 0.85 m end just where the top begins. What lies on the lower shelf starts
    /// at 0.25, its upper face.
    /// </summary>
    static readonly Mesh bench = Shapes.Combine(
        Shapes.Block(BenchWidth, 0.08f, BenchDepth, 0.02f).Moved(0, BenchHeight - 0.04f, 0).Tinted(Palette.Wood.Lighter(0.12f)),
        Box(Palette.DarkWood, BenchWidth - 0.1f, 0.05f, BenchDepth - 0.1f, 0, 0.2f),
        Box(Palette.DarkWood, 0.09f, BenchHeight - 0.08f, 0.5f).Row(2, BenchWidth - 0.15f).Moved(0.075f - BenchWidth / 2, 0, 0),
        Drawers().Moved(-1, 0.03f, 0), Box(enamel.Darker(0.2f), 0.55f, 0.26f, 0.3f, 0.1f, 0.25f),
        Box(steel, 0.3f, 0.03f, 0.03f, 0.1f, 0.53f), Can(Palette.Teal, 0.7f, 0.25f), Can(Palette.Yellow, 0.95f, 0.25f),
        Can(Palette.Chalk, 1.2f, 0.25f), Vice().Moved(1.1f, BenchHeight, -0.12f), OilCan().Moved(0.5f, BenchHeight, 0.02f),
        Box(Palette.Blue, 0.3f, 0.02f, 0.22f).Turned(yaw: 24).Moved(-0.35f, BenchHeight, -0.1f),
        Spanner(0.26f).Turned(pitch: 90, yaw: 64).Moved(-0.1f, BenchHeight + 0.02f, -0.05f));

    /// <summary>Each tool on its own hook, the spanners by size.</summary>
    static readonly Mesh board = Shapes.Combine(
        Box(Palette.DarkWood, 3.5f, 1.2f, 0.03f, 0, 0, 0.02f), Box(Palette.Butter.Lighter(0.2f), 3.4f, 1.1f, 0.05f, 0, 0.05f, 0.02f),
        Shapes.Combine([.. Enumerable.Range(0, 7).Select(size =>
            Spanner(0.2f + size * 0.045f).Moved(-1.55f + size * 0.15f, 0.98f, -0.03f))]),
        Hammer().Moved(-0.3f, 0.55f, -0.04f), Hammer().Scaled(0.8f).Moved(-0.02f, 0.62f, -0.04f), Saw().Moved(0.55f, 0.75f, -0.03f),
        Shapes.Pipe(0.2f, 0.14f, 0.07f, 18).Turned(pitch: 90).Moved(1.35f, 0.78f, -0.05f).Tinted(Palette.Orange),
        Shapes.Pipe(0.15f, 0.125f, 0.04f, 16).Turned(pitch: 90).Scaled(0.8f, 1.5f, 1).Moved(1, 0.8f, -0.04f).Tinted(Palette.Rubber),
        Shapes.Combine([.. new[] { Palette.Red, Palette.Yellow, Palette.Teal, Palette.Red, Palette.Blue }
            .Select((color, i) => Shapes.Combine(Box(color, 0.05f, 0.14f, 0.05f), Box(steel, 0.016f, 0.2f, 0.016f, 0, -0.2f))
                .Moved(0.25f + i * 0.12f, 0.34f, -0.04f))]),
        Box(Palette.Ink, 0.04f, 0.1f, 0.03f, 0.95f, 0.24f, -0.03f), Spanner(0.42f).Moved(1.15f, 0.52f, -0.03f));

    /// <summary>
    /// The yaw turns the tyres from the side walls' direction to that of the back wall. They hang
    /// 2.35 m to the left and right of the middle, clear of the board, which ends at 1.75.
    /// </summary>
    static readonly Mesh tools = Shapes.Combine(
        board.Moved(0, 1.2f, -0.05f), Tyre.Turned(yaw: 90).Row(2, 4.7f).Moved(-2.35f, 1.9f, -0.12f));

    /// <summary>
    /// Places everything in the room's coordinates, with depths counted back from the rear wall and
    /// widths from the side walls. Tyres and rails belong together: four tyres from z 3.6 in steps
    /// of 0.8 have their middle at 4.8, which is the middle of their rail, and their lowest point
    /// at 1.71 sinks slightly into its top at 1.73. Whoever moves one has to move the other.
    /// </summary>
    static readonly Mesh furniture = Shapes.Combine(
        bench.Moved(0, 0, Back - BenchDepth / 2), board.Moved(0, 1.25f, Back - 0.05f),
        Shelf(1).Moved(-3.7f, 1.35f, Back), Shelf(2).Moved(-3.7f, 2, Back),
        Shelf(3).Moved(3.7f, 1.35f, Back), Shelf(4).Moved(3.7f, 2, Back),
        Tyre.Row(4, 0, 0, 0.8f).Moved(0.13f - Side, 2.05f, 3.6f), Tyre.Row(3, 0, 0, 0.8f).Moved(Side - 0.13f, 2.05f, 4.4f),
        Box(steel, 0.05f, 0.05f, 3.2f, 0.05f - Side, 1.68f, 4.8f), Box(steel, 0.05f, 0.05f, 2.4f, Side - 0.05f, 1.68f, 5.2f),
        Extinguisher().Moved(Side - 0.12f, 1.05f, 0.8f), Floor());

    /// <summary>
    /// Four fronts of 0.15 in steps of 0.19 leave gaps of 0.04. They sit just before the face of
    /// the block, which is at -0.27.
    /// </summary>
    static Mesh Drawers() => Shapes.Combine(
        Shapes.Block(0.95f, 0.82f, 0.54f, 0.02f).Standing().Tinted(enamel),
        Shapes.Combine(Box(enamel.Lighter(0.12f), 0.87f, 0.15f, 0.02f), Box(steel, 0.4f, 0.025f, 0.04f, 0, 0.09f, -0.02f))
            .Row(4, 0, 0.19f).Moved(0, 0.05f, -0.275f));

    /// <summary>
    /// The coloured band is 3 mm wider than the metal, so it covers it and leaves a rim at the top
    /// and bottom.
    /// </summary>
    static Mesh Can(Color color, float x, float y) => Shapes.Combine(
        Post(steel, 0.1f, 0.19f, x, y, sides: 12), Post(color, 0.103f, 0.12f, x, y + 0.03f, sides: 12));

    static Mesh Vice() => Shapes.Combine(
        Box(Palette.Blue, 0.22f, 0.06f, 0.24f), Box(Palette.Blue, 0.16f, 0.16f, 0.12f, 0, 0.06f, 0.04f),
        Box(Palette.Blue.Darker(0.15f), 0.16f, 0.12f, 0.05f, 0, 0.1f, -0.1f), Box(steel, 0.02f, 0.2f, 0.02f, 0, 0.04f, -0.2f),
        Box(steel, 0.035f, 0.035f, 0.22f, 0, 0.12f, -0.1f));

    static Mesh OilCan() => Shapes.Combine(
        Post(Palette.Green, 0.07f, 0.12f, sides: 10, top: 0.05f), Beam(steel, new(0, 0.1f, 0), new(0.14f, 0.26f, 0), 0.015f));

    /// <summary>Hangs down from its ring.</summary>
    static Mesh Spanner(float length) => Shapes.Combine(
        Box(steel, 0.028f, length, 0.014f, 0, -length), Shapes.Pipe(0.035f, 0.018f, 0.018f, 8).Turned(pitch: 90).Tinted(steel),
        Box(steel, 0.075f, 0.05f, 0.018f, 0, -length - 0.04f));

    static Mesh Hammer() => Shapes.Combine(
        Box(Palette.Wood, 0.035f, 0.36f, 0.03f), Box(Palette.Iron, 0.19f, 0.065f, 0.06f, 0, 0.33f));

    static Mesh Saw() => Shapes.Combine(
        Shapes.Extrusion([new(-0.3f, 0.04f), new(0.22f, 0.09f), new(0.22f, -0.07f), new(-0.3f, -0.02f)], 0.01f).Tinted(steel),
        Shapes.Pipe(0.085f, 0.04f, 0.03f, 10).Turned(pitch: 90).Moved(0.26f, 0.01f, 0).Tinted(Palette.Orange));

    /// <summary>Hangs on the back wall, full of things that will certainly be needed some day.</summary>
    static Mesh Shelf(int seed)
    {
        const float Width = 2.2f;
        // The seed settles the contents, so shelves with different numbers differ but stay as they
        // are. Each draw shifts those after it: one more call in the loop changes everything
        // further along the shelf.
        var (random, parts) = (new Random(seed), new List<Mesh>
        {
            Box(Palette.Wood, Width, 0.04f, 0.36f, 0, 0, -0.18f), Box(Palette.Iron, 0.03f, 0.2f, 0.3f, 0.2f - Width / 2, -0.2f, -0.15f),
            Box(Palette.Iron, 0.03f, 0.2f, 0.3f, Width / 2 - 0.2f, -0.2f, -0.15f),
        });
        Color[] colors = [Palette.Teal, Palette.Yellow, Palette.Red, Palette.Blue, Palette.Chalk, Palette.Orange, Palette.Mint];
        // The shortest step of 0.26 is more than the widest thing, 0.25, so neighbours never
        // overlap. The 1.9 m between the limits hold six to eight things.
        for (var x = 0.18f - Width / 2; x < Width / 2 - 0.12f; x += random.Between(0.26f, 0.34f))
        {
            var color = random.Pick(colors);
            parts.Add(random.Next(4) switch
            {
                0 => Can(color, x, 0.04f).Moved(0, 0, -0.18f),
                1 => Shapes.Combine(Box(Palette.Terracotta.Lighter(0.25f), 0.25f, random.Between(0.14f, 0.26f), 0.24f, x, 0.04f, -0.18f),
                    Box(Palette.Chalk, 0.1f, 0.06f, 0.25f, x, 0.07f, -0.18f)),
                // Oil for engines.
                2 => Shapes.Combine(Box(color, 0.17f, 0.22f, 0.1f, x, 0.04f, -0.18f),
                    Box(Palette.Ink, 0.05f, 0.05f, 0.05f, x + 0.04f, 0.26f, -0.18f),
                    Box(Palette.Chalk, 0.11f, 0.09f, 0.105f, x, 0.09f, -0.18f)),
                _ => Shapes.Combine(Box(color, 0.24f, 0.13f, 0.26f, x, 0.04f, -0.18f),
                    Box(color.Lighter(0.2f), 0.25f, 0.02f, 0.27f, x, 0.15f, -0.18f)),
            });
        }
        return Shapes.Combine([.. parts]);
    }

    static Mesh Extinguisher() => Shapes.Combine(
        Post(Palette.Red, 0.085f, 0.42f, sides: 12), Post(Palette.Ink, 0.05f, 0.09f, 0, 0.42f),
        Beam(Palette.Ink, new(0, 0.47f, 0), new(-0.05f, 0.15f, -0.1f), 0.025f));

    /// <summary>Oil under engines, and the way in that all tyres have taken.</summary>
    static Mesh Floor()
    {
        var (floor, concrete) = (new MeshBuilder(), Palette.Concrete.Darker(0.15f));
        // Tracks 1.6 m apart, from the gate at z 0 to 7 m inside. Their tops at 0.028 stay below
        // the oil at 0.034, so a spot covers a track.
        foreach (var x in (ReadOnlySpan<float>)[-0.8f, 0.8f])
            floor.Add(Box(concrete.Darker(0.1f), 0.26f, 0.002f, 7, x, 0.026f, 3.5f));
        var random = new Random(5);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(0.2f, 3.2f, 0.55f), (-3, 5, 0.5f), (2.6f, 5.3f, 0.42f),
            (-4.4f, 2.4f, 0.3f), (4.2f, 2, 0.24f), (1.4f, 1.6f, 0.2f), (-1.7f, 7.6f, 0.34f)])
        {
            // A stain, a darker core 8 mm higher, and a drop beside it. The first one, of size
            // 0.55 at (0.2, 3.2), gets its drop at (1.025, 3.42) with size 0.11.
            Spot(x, 0.034f, z, size, concrete.Darker(0.13f));
            Spot(x, 0.042f, z, size * 0.62f, concrete.Darker(0.22f));
            Spot(x + size * 1.5f, 0.034f, z + size * 0.4f, size * 0.2f, concrete.Darker(0.2f));
        }
        return floor.Build("Floor");

        // Uses the builder and the random numbers of the method around it, so the order of the
        // calls decides the shape of each spot.
        void Spot(float x, float y, float z, float size, Color color)
        {
            const int Corners = 12;
            var (edge, phase) = (new Vector3[Corners], random.Between(0, 6));
            for (var corner = 0; corner < Corners; corner++)
            {
                var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Corners);
                // The radius swings by 18 percent, for size 0.55 between about 0.45 and 0.65.
                // Twelve steps of 1.6 come to 19.2, close to three full waves (18.85), so the
                // outline closes without a visible jump.
                edge[corner] = new Vector3(x, y, z) + new Vector3(sin, 0, cos) * (size * (1 + 0.18f * MathF.Sin(phase + corner * 1.6f)));
            }
            floor.Color = color;
            floor.Polygon(edge);
        }
    }
}
