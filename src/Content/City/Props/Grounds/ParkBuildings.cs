/*
 * Builds the park's fountain, bandstand, gate, jetty, shed and pond as scene objects. The shapes
 * are static meshes, combined once when the class is initialised, and the methods wrap them with
 * simpler colliders. Static fields are set in the order of the text, so a mesh that is part of
 * another has to stand above it. The pond differs: its bed and water are built by Lake with each
 * call, and they share the shoreline of PondBed with the lilies.
 */
using Content.City.Ground;
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What stands in the park, and its pond.</summary>
static class ParkBuildings
{
    /// <summary>Covers the lowest layer of paving, like the second one.</summary>
    static readonly Material water = new() { Name = "Still water", color = Palette.Sea.Lighter(0.08f), gloss = 1, decal = true,
        queue = 1, texture = SeaPicture.Texture };

    /// <summary>
    /// Uses the same water material as the pond, so a change to that material shows in both.
    /// </summary>
    [Template("City/Props/Fountain")]
    public static SceneObject Fountain()
    {
        var fountain = Things.Fountain.Build(water);
        // Its corners end in the stone of the round basin.
        fountain.Children.Add(Basin.Fill("Basin", new(0, 0.5f, 0), 3.6f, 3.6f, 0.5f));
        return fountain;
    }

    /// <summary>
    /// Stage and roof are separate convex colliders, since a single hull around the whole would
    /// fill the space between them. A smooth wedge with the measures of the drawn stairs takes the
    /// place of the steps. Posts and railing get no collider here.
    /// </summary>
    [Template("City/Props/Bandstand")]
    public static SceneObject Bandstand() => Scenery("Bandstand", bandstand)
        .With(new MeshCollider { mesh = stage, convex = true }).With(new MeshCollider { mesh = roof, convex = true })
        .With(new MeshCollider { mesh = Shapes.Wedge(2.4f, 0.7f, 1.5f).Standing().Moved(0, 0, -5.4f), convex = true });

    /// <summary>
    /// Only the pillars get colliders, which leaves 7.2 metres to pass between them. The name is
    /// shown twice, 3 centimetres before either face of the board, and turned around on the second
    /// one.
    /// </summary>
    [Template("City/Props/ParkGate")]
    public static SceneObject Gate() =>
        Scenery("Park gate", gate).With(new BoxCollider { center = new(-4, 1.6f, 0), size = new(0.8f, 3.2f, 0.8f) })
            .With(new BoxCollider { center = new(4, 1.6f, 0), size = new(0.8f, 3.2f, 0.8f) })
            .Showing("PARK", 0.8f, 0, 3.72f, -0.09f).Showing("PARK", 0.8f, 0, 3.72f, 0.09f, 180);

    /// <summary>
    /// One box serves as collider for all planks, so nothing catches in the gaps between them.
    /// </summary>
    [Template("City/Props/Jetty")]
    public static SceneObject Jetty() => Solid("Jetty", jetty, new(2, 0.3f, 7));

    /// <summary>For rakes, and for whoever would rather not be found. Open towards -z.</summary>
    [Template("City/Props/GardenShed")]
    public static SceneObject Shed() => Scenery("Garden shed", shed)
        .With(new BoxCollider { center = new(-2.5f, 1.25f, 0), size = new(0.16f, 2.5f, 4) })
        .With(new BoxCollider { center = new(2.5f, 1.25f, 0), size = new(0.16f, 2.5f, 4) })
        .With(new BoxCollider { center = new(0, 1.25f, 2), size = new(5, 2.5f, 0.16f) })
        .With(new BoxCollider { center = new(-1.7f, 1.25f, -2), size = new(1.6f, 2.5f, 0.16f) })
        .With(new BoxCollider { center = new(1.7f, 1.25f, -2), size = new(1.6f, 2.5f, 0.16f) })
        .With(new MeshCollider { mesh = shedRoof, convex = true });

    /// <summary>About 46 metres wide. Its water ends just below the banks, which lie within the same box.</summary>
    public static SceneObject Pond() => Basin.Fill("Pond", new(0, -0.02f, 0), 47, 38, PondBed.Depth)
        // They lie flat on each other: the layers see to it that the water covers its bed, and lilies the water.
        .With(new MeshRenderer { mesh = Lake(1, Palette.Sand.Darker(0.1f), 0.01f), material = Plot.Paving[0], isStatic = true,
            castsShadow = false })
        .With(new MeshRenderer { mesh = Lake(0.96f, Color.White, 0.02f), material = water, isStatic = true, castsShadow = false })
        .With(new MeshRenderer { mesh = lilies, material = Plot.Paving[2], isStatic = true, castsShadow = false });

    /// <summary>
    /// Drawn as part of the bandstand and used as its collider too. It has to stay above bandstand,
    /// which would otherwise be combined from a null mesh; the same goes for roof.
    /// </summary>
    static readonly Mesh stage = Post(Palette.Chalk, 5.2f, 0.7f, sides: 8);

    static readonly Mesh roof = Post(Palette.Terracotta, 5.6f, 1.9f, 0, 4, sides: 8, top: 0.5f);

    /// <summary>
    /// Built upwards: the stage ends at 0.7, the posts carry on to 3.8, the roof spans 4 to 5.9,
    /// and cap and tip sit on top. The turn of 22.5 degrees puts the posts at the corners where two
    /// sides of the railing meet.
    /// </summary>
    static readonly Mesh bandstand = Shapes.Combine(
        stage, Post(Palette.Wood, 4.9f, 0.03f, 0, 0.7f, sides: 8), roof, Post(Palette.Chalk, 5.5f, 0.3f, 0, 3.75f, sides: 8),
        Post(Palette.Teal.Darker(0.2f), 0.9f, 0.9f, 0, 5.9f, sides: 8, top: 0.05f),
        Post(Palette.Gold, 0.08f, 0.6f, 0, 6.7f, sides: 5, top: 0),
        Post(Palette.Chalk, 0.13f, 3.1f, 0, 0.7f, 4.7f).Ring(8).Turned(yaw: 22.5f).Vanishing(),
        Railing().Vanishing(),
        Shapes.Stairs(2.4f, 0.7f, 1.5f, 4).Standing().Tinted(Palette.Chalk.Darker(0.05f)).Moved(0, 0, -5.4f));

    /// <summary>
    /// Also the collider of the roof, and needed by shed below, so it has to be set first. It is 6
    /// metres wide and 4.8 long, and so juts out over walls of 5 by 4.
    /// </summary>
    static readonly Mesh shedRoof =
        Shapes.Extrusion([new(-3, 2.45f), new(0, 3.6f), new(3, 2.45f)], 4.8f).Tinted(Palette.Terracotta.Darker(0.1f));

    /// <summary>
    /// The front walls end at x -0.9 and 0.9, which leaves a doorway of 1.8 metres. The posts of
    /// its frame reach out to 0.99, and the lintel of 1.98 spans just that. Walls and doorway are
    /// repeated as colliders in Shed and have to be changed there as well.
    /// </summary>
    static readonly Mesh shed = Shapes.Combine(
        shedRoof, Box(Palette.Leaf.Darker(0.25f), 0.1f, 2.5f, 4, -2.5f), Box(Palette.Leaf.Darker(0.25f), 0.1f, 2.5f, 4, 2.5f),
        Box(Palette.Leaf.Darker(0.25f), 5, 2.5f, 0.1f, 0, 0, 2), Box(Palette.Leaf.Darker(0.25f), 1.6f, 2.5f, 0.1f, -1.7f, 0, -2),
        Box(Palette.Leaf.Darker(0.25f), 1.6f, 2.5f, 0.1f, 1.7f, 0, -2),
        Box(Palette.Chalk, 0.14f, 2.5f, 0.18f, -0.92f, 0, -2), Box(Palette.Chalk, 0.14f, 2.5f, 0.18f, 0.92f, 0, -2),
        Box(Palette.Chalk, 1.98f, 0.14f, 0.18f, 0, 2.36f, -2),
        // A shelf, and what leans beside it.
        Box(Palette.Wood, 2.4f, 0.06f, 0.4f, -1.1f, 1.1f, 1.7f), Box(Palette.Terracotta, 0.3f, 0.28f, 0.3f, -1.8f, 1.16f, 1.7f),
        Box(Palette.Terracotta, 0.3f, 0.28f, 0.3f, -1.3f, 1.16f, 1.7f),
        Beam(Palette.Wood, new(1, 0, 1.4f), new(1, 1.8f, 1.9f), 0.05f), Box(Palette.Iron, 0.5f, 0.1f, 0.08f, 1, 0, 1.4f),
        Beam(Palette.Wood, new(1.6f, 0, 1.4f), new(1.6f, 1.7f, 1.9f), 0.05f), Box(Palette.Iron, 0.26f, 0.3f, 0.05f, 1.6f, 0, 1.4f));

    /// <summary>
    /// One pillar with its foot is repeated 8 metres on, then the pair is moved by -4, so that they
    /// stand at x -4 and 4, where Gate puts its colliders.
    /// </summary>
    static readonly Mesh gate = Shapes.Combine(
        Shapes.Combine(Stonework.PillarMesh(3.2f), FirmPost.Foot(0.66f)).Row(2, 8).Moved(-4, 0, 0),
        Post(Palette.Ink, 0.2f, 0.5f, -4, 3.3f, top: 0.02f), Post(Palette.Ink, 0.2f, 0.5f, 4, 3.3f, top: 0.02f),
        Beam(Palette.Ink, new(-4, 3.1f, 0), new(-1.7f, 3.7f, 0), 0.09f),
        Beam(Palette.Ink, new(4, 3.1f, 0), new(1.7f, 3.7f, 0), 0.09f), Box(Palette.Ink, 3.5f, 0.95f, 0.12f, 0, 3.65f));

    /// <summary>
    /// Twelve planks of 0.5 metres, one every 0.58, run from z -3.45 to 3.43 and so just fit the
    /// collider's length of 7.
    /// </summary>
    static readonly Mesh jetty = Shapes.Combine(
        Box(Palette.Wood, 2, 0.08f, 0.5f).Row(12, 0, 0, 0.58f).Moved(0, 0.24f, -3.2f),
        Post(Palette.DarkWood, 0.1f, 0.8f, -1, 0, -3.2f),
        Post(Palette.DarkWood, 0.1f, 0.8f, 1, 0, -3.2f), Post(Palette.DarkWood, 0.1f, 0.8f, -1),
        Post(Palette.DarkWood, 0.1f, 0.8f, 1));

    static readonly Mesh lilies = Lilies();

    /// <summary>Around the bandstand, and open where the steps lead up to it.</summary>
    static Mesh Railing()
    {
        var side = Shapes.Combine(
            Box(Palette.Chalk, 3.5f, 0.08f, 0.08f, 0, 1.6f, 4.35f), Box(Palette.Chalk, 0.06f, 0.85f, 0.06f, -1.2f, 0.75f, 4.35f),
            Box(Palette.Chalk, 0.06f, 0.85f, 0.06f, 0, 0.75f, 4.35f), Box(Palette.Chalk, 0.06f, 0.85f, 0.06f, 1.2f, 0.75f, 4.35f));
        // The numbers -3 to 3 give turns from -135 to 135 degrees. The eighth side, at 180, is
        // missing: there the stairs come up at -z.
        return Shapes.Combine([.. Enumerable.Range(-3, 7).Select(number => side.Turned(yaw: number * 45))]);
    }

    /// <summary>
    /// A flat fan of triangles from the middle to the shore, which works as long as every point of
    /// the shore can be seen from the middle. Pond lays the bed at 0.01 and the water at 0.02; at
    /// size 0.96 the water leaves a rim of sand.
    /// </summary>
    static Mesh Lake(float size, Color color, float height)
    {
        const int Sides = 32;
        var builder = new MeshBuilder { Color = color };
        var middle = Corner(Vector2.Zero);
        // The last triangle ends at fraction 32 / 32, so Shore has to give the same point for 1 as
        // for 0, or the lake stays open there.
        for (var side = 0; side < Sides; side++)
            builder.Face(middle, Corner(PondBed.Shore((float)side / Sides)), Corner(PondBed.Shore((side + 1f) / Sides)));
        return builder.Build("Pond");

        // Size shrinks the position but not the texture coordinate, which is taken from the full
        // shoreline in metres.
        int Corner(Vector2 at) => builder.Vertex(new(at.X * size, height, at.Y * size), Vector3.UnitY, at / SeaPicture.Width);
    }

    static Mesh Lilies()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < 22; i++)
        {
            // Three groups lie a fifth of the shoreline apart, each drawn out by the small step.
            // For i = 7 the fraction is 0.05 + 0.091 + 0.2 = 0.341, and the factor 0.74. Factors
            // run from 0.62 to 0.86, well inside the water's 0.96. Nothing is random, so the
            // lilies always lie alike.
            var at = PondBed.Shore(0.05f + i * 0.013f + i % 3 * 0.2f) * (0.62f + i % 5 * 0.06f);
            builder.Add(
                Shapes.Lathe([new(0, 0), new(0.35f + i % 3 * 0.12f, 0)], 7).Tinted(i % 2 == 0 ? Palette.Leaf : Palette.Grass),
                Matrix4x4.CreateTranslation(at.X, 0.03f, at.Y));
            // Every fourth leaf bears a flower, a cone turned upside down, which makes six of
            // them.
            if (i % 4 == 0)
                builder.Add(
                    Shapes.Cone(0.16f, 0.2f, 6).Turned(pitch: 180).Tinted(Palette.Rose.Lighter(0.3f)),
                    Matrix4x4.CreateTranslation(at.X, 0.13f, at.Y));
        }
        return builder.Build("Lilies");
    }
}
