/*
 * Makes the playground and garden props from simple coloured shapes. The public methods each carry
 * a template path and wrap one static mesh in a scene object, some with collision boxes written
 * out by hand. The meshes are built once, when the class is initialised, and the same mesh is
 * passed on at each call. Box sizes are not derived from the meshes, so whoever moves a post or
 * changes a height has to change both places.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>For children, in parks and behind houses.</summary>
static class Playthings
{
    /// <summary>
    /// The two boxes cover only the leg frames at x -2 and 2, from the ground to 2.4 and as deep as
    /// the feet stand apart. No box spans the seats between them.
    /// </summary>
    [Template("City/Props/Swing")]
    public static SceneObject Swing() => Scenery("Swing", swing)
        .With(new BoxCollider { center = new(-2, 1.2f, 0), size = new(0.2f, 2.4f, 1.4f) })
        .With(new BoxCollider { center = new(2, 1.2f, 0), size = new(0.2f, 2.4f, 1.4f) }).Bursting();

    [Template("City/Props/Slide")]
    public static SceneObject Slide() => Shaped("Slide", slide).Bursting(80);

    /// <summary>
    /// One box around the whole frame, so the gaps between the bars count as solid.
    /// </summary>
    [Template("City/Props/ClimbingFrame")]
    public static SceneObject ClimbingFrame() => Solid("Climbing frame", frame, new(3, 2.4f, 3)).Bursting(80);

    [Template("City/Props/SandPit")]
    public static SceneObject SandPit() => Scenery("Sand pit", sandPit);

    [Template("City/Props/Roundabout")]
    public static SceneObject Roundabout() => Solid("Roundabout", roundabout, new(2.2f, 0.4f, 2.2f));

    [Template("City/Props/SpringHorse")]
    public static SceneObject SpringHorse() => Solid("Spring horse", horse, new(0.4f, 0.8f, 0.8f)).Falling(30, 1500);

    /// <summary>
    /// The box ends about at the table top, and the net above it is left out.
    /// </summary>
    [Template("City/Props/TableTennis")]
    public static SceneObject TableTennis() => Solid("Table tennis", table, new(2.7f, 0.76f, 1.5f)).Bursting(120, 4000);

    /// <summary>
    /// Only the posts get boxes; cord and cloths have none, so they do not block the way.
    /// </summary>
    [Template("City/Props/WashingLine")]
    public static SceneObject WashingLine() => Scenery("Washing line", washing)
        .With(new BoxCollider { center = new(-2.5f, 1, 0), size = new(0.1f, 2, 0.1f) })
        .With(new BoxCollider { center = new(2.5f, 1, 0), size = new(0.1f, 2, 0.1f) }).Bursting(15, 800);

    static readonly Mesh swing = Shapes.Combine(
        Legs(-2), Legs(2), Beam(Palette.Red, new(-2, 2.4f, 0), new(2, 2.4f, 0), 0.1f), Seat(-0.9f, Palette.Yellow, 12),
        Seat(0.9f, Palette.Teal, -8)).Vanishing();

    /// <summary>
    /// The chute is 3.2 long and tilted by 28 degrees, so it climbs about 1.5 and covers 2.8 of
    /// depth: its upper end meets the platform's front edge at z 0.95. The stairs are turned round
    /// to climb against z and end at the rear edge, z 2.25. Moving the platform means moving both.
    /// </summary>
    static readonly Mesh slide = Shapes.Combine(
        Box(Palette.Wood, 1.3f, 0.1f, 1.3f, 0, 1.5f, 1.6f), Box(Palette.Blue, 0.1f, 2.9f, 0.1f, -0.6f, 0, 1),
        Box(Palette.Blue, 0.1f, 2.9f, 0.1f, 0.6f, 0, 1), Box(Palette.Blue, 0.1f, 2.9f, 0.1f, -0.6f, 0, 2.2f),
        Box(Palette.Blue, 0.1f, 2.9f, 0.1f, 0.6f, 0, 2.2f),
        Shapes.Cylinder(1.15f, 0.8f, 4, 0).Turned(yaw: 45).Moved(0, 3.2f, 1.6f).Tinted(Palette.Red),
        Box(Palette.Yellow, 0.8f, 0.05f, 3.2f).Turned(pitch: -28).Moved(0, 0.78f, -0.45f),
        Box(Palette.Orange, 0.06f, 0.28f, 3.2f).Turned(pitch: -28).Moved(-0.42f, 0.75f, -0.45f),
        Box(Palette.Orange, 0.06f, 0.28f, 3.2f).Turned(pitch: -28).Moved(0.42f, 0.75f, -0.45f),
        Shapes.Stairs(0.9f, 1.5f, 1.5f, 5).Turned(yaw: 180).Standing().Moved(0, 0, 3).Tinted(Palette.Wood));

    static readonly Mesh frame = Shapes.Combine(
        Grid(Palette.Teal), Grid(Palette.Orange).Turned(yaw: 90));

    static readonly Mesh sandPit = Shapes.Combine(
        Post(Palette.Wood, 2.4f, 0.3f, sides: 6), Post(Palette.Butter.Darker(0.03f), 2.15f, 0.02f, 0, 0.3f, sides: 6),
        Post(Palette.Butter.Darker(0.12f), 0.35f, 0.3f, 0.6f, 0.3f, 0.3f, top: 0.2f),
        Post(Palette.Red, 0.13f, 0.25f, -0.7f, 0.3f, 0.4f, top: 0.17f),
        Box(Palette.Blue, 0.08f, 0.05f, 0.4f, -0.2f, 0.32f, -0.7f));

    /// <summary>
    /// The four handrails are one upright and one bar, repeated around the middle. The uprights
    /// start at 0.28, the top of the red deck (0.2 + 0.08).
    /// </summary>
    static readonly Mesh roundabout = Shapes.Combine(
        Post(Palette.Ink, 0.9f, 0.2f, sides: 8), Post(Palette.Red, 1.15f, 0.08f, 0, 0.2f, sides: 10),
        Post(Palette.Yellow, 0.05f, 0.9f, sides: 5), Post(Palette.Chalk, 0.3f, 0.05f, 0, 0.85f, sides: 8),
        Shapes.Combine(Box(Palette.Chalk, 0.04f, 0.65f, 0.04f, 0.95f, 0.28f),
            Box(Palette.Chalk, 0.95f, 0.04f, 0.04f, 0.48f, 0.9f)).Ring(4));

    static readonly Mesh horse = Shapes.Combine(
        Post(Palette.Iron, 0.12f, 0.4f, top: 0.1f), Box(Palette.Orange, 0.22f, 0.32f, 0.75f, 0, 0.4f),
        Box(Palette.Orange, 0.18f, 0.45f, 0.22f).Turned(pitch: 25).Moved(0, 0.9f, 0.42f),
        Box(Palette.Chalk, 0.2f, 0.18f, 0.3f, 0, 0.95f, 0.55f), Box(Palette.Ink, 0.5f, 0.04f, 0.04f, 0, 0.88f, 0.3f));

    static readonly Mesh table = Shapes.Combine(
        Box(Palette.Teal.Darker(0.15f), 2.7f, 0.07f, 1.5f, 0, 0.7f), Box(Palette.Chalk, 2.7f, 0.01f, 0.04f, 0, 0.77f),
        Box(Palette.Steel, 0.04f, 0.16f, 1.6f, 0, 0.77f), Box(Palette.Concrete, 0.3f, 0.7f, 1.1f, -0.8f),
        Box(Palette.Concrete, 0.3f, 0.7f, 1.1f, 0.8f));

    /// <summary>
    /// Each cloth's x is its middle, so neighbours need half of both widths between them: the first
    /// ends at -1.2, the second begins at -1.05.
    /// </summary>
    static readonly Mesh washing = Shapes.Combine(
        Post(Palette.Chalk, 0.05f, 2.1f, -2.5f), Post(Palette.Chalk, 0.05f, 2.1f, 2.5f),
        Beam(Palette.Chalk, new(-2.5f, 2, 0), new(2.5f, 2, 0), 0.02f),
        Cloth(Palette.Chalk, -1.7f, 1, 1.1f), Cloth(Palette.Haze, -0.6f, 0.9f, 0.7f), Cloth(Palette.Rose, 0.35f, 0.6f, 0.7f),
        Cloth(Palette.Yellow, 1.05f, 0.55f, 0.5f), Cloth(Palette.Teal, 1.8f, 0.7f, 0.95f));

    /// <summary>
    /// Two beams lean together from z -0.7 and 0.7 and meet just above the crossbar.
    /// </summary>
    static Mesh Legs(float x) => Shapes.Combine(
        Beam(Palette.Red, new(x, 0, -0.7f), new(x, 2.45f, 0), 0.1f), Beam(Palette.Red, new(x, 0, 0.7f), new(x, 2.45f, 0), 0.1f));

    /// <summary>
    /// Built hanging down from the origin, then turned, then lifted to the bar. Turning first makes
    /// the seat swing about its point of suspension.
    /// </summary>
    static Mesh Seat(float x, Color color, float swung) => Shapes.Combine(
        Box(Palette.Ink, 0.03f, 1.9f, 0.03f, -0.25f, -1.9f), Box(Palette.Ink, 0.03f, 1.9f, 0.03f, 0.25f, -1.9f),
        Box(color, 0.6f, 0.05f, 0.25f, 0, -1.92f)).Turned(pitch: swung).Moved(x, 2.4f, 0);

    /// <summary>
    /// Four uprights a metre apart on two opposite sides, with three rails each at 0.76, 1.56 and
    /// 2.36. The rails are 3.07 long to cover the outer uprights' full thickness.
    /// </summary>
    static Mesh Grid(Color color) => Shapes.Combine(
        Box(color, 0.07f, 2.4f, 0.07f).Row(4, 1).Moved(-1.5f, 0, -1.5f),
        Box(color, 0.07f, 2.4f, 0.07f).Row(4, 1).Moved(-1.5f, 0, 1.5f),
        Box(color, 3.07f, 0.07f, 0.07f).Row(3, 0, 0.8f).Moved(0, 0.76f, -1.5f),
        Box(color, 3.07f, 0.07f, 0.07f).Row(3, 0, 0.8f).Moved(0, 0.76f, 1.5f));

    /// <summary>
    /// Hangs from the cord at height 2: a cloth 0.7 high starts at 1.3.
    /// </summary>
    static Mesh Cloth(Color color, float x, float width, float height) => Box(color, width, height, 0.03f, x, 2 - height);
}
