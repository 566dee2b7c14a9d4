/*
 * Builds traffic lights, road signs and street names. Each factory joins a pole and a blank plate
 * into one upright mesh and lays the coloured lenses or the printed face over it as a second mesh.
 * The faces lie a few millimetres to a centimetre before their plates, so plate and face must be
 * moved together. Outline draws all the polygons here: plates, lenses and the cut-out faces of the
 * stop and give way signs.
 */
using Content.Things;
using static Content.Things.Crafting;

namespace Content.City.Props.Street;

/// <summary>What drivers look at: it faces -z.</summary>
static class TrafficSigns
{
    /// <summary>On an arm over the roadway, which lies to the left of someone who looks at it.</summary>
    [Template("City/Props/TrafficLight")]
    public static SceneObject RedLight() => Upright("Traffic light", trafficLight, 0.15f, 5.5f).Slender().Detailed(red).Falling(110);

    /// <summary>
    /// Shares name, mast and fall with the red one; only the lenses differ.
    /// </summary>
    [Template("City/Props/GreenTrafficLight")]
    public static SceneObject GreenLight() => Upright("Traffic light", trafficLight, 0.15f, 5.5f).Slender().Detailed(green)
        .Falling(110);

    [Template("City/Props/StopSign")]
    public static SceneObject Stop() => Upright("Stop sign", Shapes.Combine(pole, eight), 0.08f, 2.4f).Showing(octagon)
        .Falling(18, 2000);

    [Template("City/Props/GiveWaySign")]
    public static SceneObject GiveWay() => Upright("Give way sign", Shapes.Combine(pole, three), 0.08f, 2.4f).Showing(triangle)
        .Falling(18, 2000);

    [Template("City/Props/ParkingSign")]
    public static SceneObject Parking() => Square("Parking");

    [Template("City/Props/ZebraSign")]
    public static SceneObject Zebra() => Square("Zebra");

    [Template("City/Props/TaxiSign")]
    public static SceneObject Taxi() => Square("Taxi");

    /// <summary>The names of both streets at a corner: the one along x and the one along z.</summary>
    public static SceneObject Names(string along, string across) =>
        Upright("Street names", Shapes.Combine(tallPole, blade, blade.Turned(yaw: 90).Moved(0, 0.3f, 0)), 0.08f, 3)
            .Showing(Shapes.Combine(BothSides(along), BothSides(across).Turned(yaw: 90).Moved(0, 0.3f, 0))).Falling(22, 2000);

    static readonly Mesh pole = Post(Palette.Steel, 0.035f, 2.7f, sides: 5);

    static readonly Mesh tallPole = Post(Palette.Slate, 0.045f, 3.3f, sides: 5);

    /// <summary>
    /// A quarter of a metre high, so the second blade, set 0.3 higher and crosswise, clears the
    /// first.
    /// </summary>
    static readonly Mesh blade = Box(Palette.Chalk, 1.52f, 0.25f, 0.1f, 0, 2.65f);

    /// <summary>
    /// The square plate's front is at z = -0.05 and its picture at -0.055; 0.54 on 0.56 leaves a
    /// centimetre of steel all round.
    /// </summary>
    static readonly Mesh three = Plate(3), eight = Plate(8), square = Box(Palette.Steel, 0.56f, 0.56f, 0.02f, 0, 2.12f, -0.04f);

    static readonly Mesh octagon = Cut("Stop", 0.66f, 8), triangle = Cut("Give way", 0.7f, 3);

    /// <summary>
    /// Two housings: one near the end of the arm, one at the mast for those who stand close. Lenses
    /// repeats both positions, so they must change together.
    /// </summary>
    static readonly Mesh trafficLight = Shapes.Combine(
        Trunk(Palette.Iron, 0.09f, 5.7f, 0.07f, 4), Beam(Palette.Iron, new(0, 5.5f, 0), new(-4, 5.75f, 0), 0.09f),
        Box(Palette.Ink, 0.34f, 1, 0.26f, -3.7f, 5.1f, -0.1f), Box(Palette.Ink, 0.34f, 1, 0.26f, -0.24f, 2.5f));

    static readonly Mesh red = Lenses(Palette.Red), green = Lenses(Palette.Green);

    /// <summary>
    /// The board's name chooses the picture and also names the object.
    /// </summary>
    static SceneObject Square(string board) => Upright($"{board} sign", Shapes.Combine(pole, square), 0.08f, 2.4f)
        .Showing(board, 0.54f, 0, 2.13f, -0.055f).Falling(18, 2000);

    static Mesh BothSides(string street)
    {
        // The blade is 0.1 thick, so this is half a centimetre off its face; the turned copy does
        // the same on the back.
        var panel = Boards.Panel(street, 0.23f).Moved(0, 2.66f, -0.055f);
        return Shapes.Combine(panel, panel.Turned(yaw: 180));
    }

    static Mesh Lenses(Color lit)
    {
        // With the 0.1 that Lens adds, the centres are at 0.87, 0.56 and 0.25, so discs of radius
        // 0.12 fit into a housing one metre high.
        var head = Shapes.Combine(
            Lens(Palette.Red, 0.77f, lit), Lens(Palette.Yellow, 0.46f, lit), Lens(Palette.Green, 0.15f, lit));
        return Shapes.Combine(
            Post(Palette.Slate, 0.16f, 0.5f), head.Moved(-3.7f, 5.1f, -0.1f), head.Moved(-0.24f, 2.5f, 0),
            Box(Palette.Yellow, 0.14f, 0.22f, 0.1f, 0, 1.1f, -0.1f));
    }

    /// <summary>
    /// The lit lens is found by comparing colours, so lit must be exactly one of the three used in
    /// Lenses, or all stay dark.
    /// </summary>
    static Mesh Lens(Color color, float y, Color lit) => Outline(8, 0.12f).Moved(0, y + 0.1f, -0.135f)
        .Tinted(color == lit ? color.Lighter(0.15f) : color.Darker(0.75f));

    /// <summary>
    /// An outline has only one side, so a second one, turned round, closes the back.
    /// </summary>
    static Mesh Plate(int corners) => Shapes.Combine(
        Outline(corners, 0.38f).Tinted(Palette.Steel).Moved(0, 2.4f, -0.035f),
        Outline(corners, 0.38f).Turned(yaw: 180).Tinted(Palette.Steel).Moved(0, 2.4f, -0.03f));

    /// <summary>A board with its corners cut off.</summary>
    static Mesh Cut(string board, float size, int corners)
    {
        // The panel is made only for its texture coordinates. Corners 1 and 3 are taken as
        // opposite ones: their mean is the picture's middle and their difference its extent.
        var picture = Boards.Panel(board, 1).Uvs;
        var (middle, extent) = ((picture[1] + picture[3]) / 2, picture[3] - picture[1]);
        // Dividing by size maps metres to shares of the picture: with 0.66, a point 0.33 to the
        // side lands on its edge.
        return Outline(corners, size / 2 * (corners == 3 ? 1.15f : 1.05f),
            at => middle + new Vector2(at.X, -at.Y) / size * extent)
            .Moved(0, 2.4f, -0.045f);
    }

    /// <summary>Upright and flat, seen from -z; a triangle points down.</summary>
    static Mesh Outline(int corners, float radius, Func<Vector3, Vector2>? picture = null)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < corners; i++)
        {
            // A triangle starts at half a turn, which is straight down. Others start half a step
            // from the top, so an octagon begins at 22.5 degrees and has a level upper edge.
            var (sin, cos) = MathF.SinCos((corners == 3 ? MathF.PI : MathF.PI / corners) + i * MathF.Tau / corners);
            var at = new Vector3(sin, cos, 0) * radius;
            // Without a picture all corners share one texture coordinate, which suits plates and
            // lenses that are only tinted.
            builder.Vertex(at, -Vector3.UnitZ, picture?.Invoke(at) ?? default);
            // A fan around the first corner, begun once three exist: an octagon takes six
            // triangles. This works for convex shapes only.
            if (i > 1)
                builder.Face(0, i - 1, i);
        }
        return builder.Build("Plate");
    }
}
