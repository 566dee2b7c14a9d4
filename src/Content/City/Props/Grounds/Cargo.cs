/*
 * Makes the things of a harbour quay: containers in several paints, a large crane, and small gear.
 * Factory methods wrap meshes that are combined once in static fields, and the small shape methods
 * at the end supply parts that occur several times. Containers are drawn in two layers, a plain
 * body and the ribs as detail, taken from two arrays with the same index. The crane carries such a
 * body as its load, and its collision boxes are set by hand to follow the mesh.
 */
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What stands on a quay.</summary>
static class Cargo
{
    public const float ContainerHeight = 2.6f;

    static readonly Color[] paints = [
        Palette.Red.Darker(0.1f), Palette.Blue.Darker(0.2f), Palette.Teal, Palette.Orange, Palette.Chalk.Darker(0.1f),
        Palette.Green.Darker(0.25f), Palette.Brick];

    /// <summary>
    /// Must stay below the paints, as static fields are initialised in the order of the text. Both
    /// arrays keep the order of the paints, so one index gives a body and its matching ribs.
    /// </summary>
    static readonly Mesh[] containers = Array.ConvertAll(paints, Body), ribs = Array.ConvertAll(paints, Ribs);

    /// <summary>Six metres along x.</summary>
    [Template("City/Props/Container")]
    public static SceneObject Container() => Container(0);

    /// <summary>
    /// Numbers beyond the last paint start over: with seven paints, 9 gives 2, which is teal. They
    /// must not be negative, as the remainder would be negative too.
    /// </summary>
    public static SceneObject Container(int paint) =>
        Solid("Container", containers[paint % containers.Length], new(6.1f, ContainerHeight, 2.44f))
            .Detailed(ribs[paint % ribs.Length]).Climbable();

    /// <summary>As tall as a house of twelve floors; its arm reaches over the water at -z.</summary>
    [Template("City/Props/HarbourCrane")]
    public static SceneObject Crane()
    {
        // Legs, girders, arm and machine house get boxes below; braces, cables and the load get
        // none. The lettering lies on the outer faces of the girders, at z = -5.8 and 6.8.
        var tall = Scenery("Harbour crane", crane).Climbable()
            .Showing(Shapes.Combine(Boards.Panel("HARBOUR", 2).Moved(0, 24.8f, -5.8f),
                Boards.Panel("HARBOUR", 2).Turned(yaw: 180).Moved(0, 24.8f, 6.8f)));
        foreach (var (x, z) in new[] { (-7f, -5f), (7, -5), (-7, 6), (7, 6) })
            tall.With(new BoxCollider { center = new(x, 12.3f, z), size = new(1.3f, 24.6f, 1.3f) });
        // No deeper than the legs, or whoever climbs one would bump his head.
        foreach (var girder in new[] { -5f, 6 })
            tall.With(new BoxCollider { center = new(0, 25.4f, girder), size = new(15.4f, 1.6f, 1.3f) });
        // The two beams of the arm run from z = -37 over the water to 25 on land.
        foreach (var beam in new[] { -1.6f, 1.6f })
            tall.With(new BoxCollider { center = new(beam, 28, -6), size = new(1.3f, 1.6f, 62) });
        // The machine house with its roof, from 28.8 to 33.2 m.
        return tall.With(new BoxCollider { center = new(0, 31, 16), size = new(5.2f, 4.4f, 8.2f) });
    }

    [Template("City/Props/MooringBollard")]
    public static SceneObject Bollard() => Upright("Mooring bollard", bollard, 0.35f, 0.7f);

    [Template("City/Props/Forklift")]
    public static SceneObject Forklift() => Solid("Forklift", forklift, new(1.3f, 2, 2.4f));

    [Template("City/Props/RopeCoil")]
    public static SceneObject Rope() => Scenery("Rope", rope);

    /// <summary>
    /// The load hangs around z = -16: the trolley under the arm, four cables, the yellow frame at
    /// 15.2 m and a container whose top is at 15.18 m, just below it. To move the load along the
    /// arm, change all of these together. A change to legs, girders, arm or house also needs its
    /// box in Crane changed.
    /// </summary>
    static readonly Mesh crane = Shapes.Combine(
        Leg(-7, -5), Leg(7, -5), Leg(-7, 6), Leg(7, 6),
        Beam(Palette.Red, new(-7, 8, -5), new(-7, 8, 6), 0.9f), Beam(Palette.Red, new(7, 8, -5), new(7, 8, 6), 0.9f),
        Beam(Palette.Red, new(-7, 8, 6), new(-7, 24, -5), 0.55f), Beam(Palette.Red, new(7, 8, 6), new(7, 24, -5), 0.55f),
        Beam(Palette.Red, new(-7, 16, 6), new(7, 16, 6), 0.7f), Beam(Palette.Red, new(-7, 24, 6), new(0, 16, 6), 0.4f),
        Beam(Palette.Red, new(7, 24, 6), new(0, 16, 6), 0.4f),
        Box(Palette.Red, 15.4f, 1.6f, 1.6f, 0, 24.6f, -5), Box(Palette.Red, 15.4f, 1.6f, 1.6f, 0, 24.6f, 6),
        Box(Palette.Red, 1.3f, 1.6f, 62, -1.6f, 27.2f, -6), Box(Palette.Red, 1.3f, 1.6f, 62, 1.6f, 27.2f, -6),
        Box(Palette.Chalk, 3.8f, 1.65f, 3, 0, 27.2f, -35.5f), Box(Palette.Chalk, 5, 4, 8, 0, 28.8f, 16),
        Box(Palette.Slate, 5.4f, 0.4f, 8.4f, 0, 32.8f, 16),
        Box(Palette.Haze.Darker(0.2f), 5.05f, 1, 6, 0, 30.6f, 16),
        Beam(Palette.Red, new(0, 28, -5), new(0, 42, 0), 0.9f), Beam(Palette.Red, new(0, 28, 6), new(0, 42, 0), 0.9f),
        Beam(Palette.Slate, new(0, 41.6f, 0), new(0, 28.8f, -34), 0.22f),
        Beam(Palette.Slate, new(0, 41.6f, 0), new(0, 28.8f, -18), 0.22f),
        Beam(Palette.Slate, new(0, 41.6f, 0), new(0, 32, 18), 0.22f),
        Box(Palette.Haze, 2.2f, 2.2f, 2.2f, 2.9f, 24.9f, -12), Box(Palette.Slate, 3, 0.8f, 3, 0, 26.4f, -16),
        Box(Palette.Yellow, 6.2f, 0.5f, 2.2f, 0, 15.2f, -16),
        Cable(-1, -15.2f), Cable(1, -15.2f), Cable(-1, -16.8f), Cable(1, -16.8f), Body(Palette.Teal).Moved(0, 12.6f, -16));

    static readonly Mesh bollard = Shapes.Combine(
        Post(Palette.Ink, 0.28f, 0.5f, top: 0.2f), Post(Palette.Yellow, 0.34f, 0.16f, 0, 0.5f, sides: 8, top: 0.28f));

    /// <summary>
    /// The forks point to -z, away from the driver's seat and the bulk of the machine.
    /// </summary>
    static readonly Mesh forklift = Shapes.Combine(
        Box(Palette.Yellow, 1.2f, 0.7f, 1.6f, 0, 0.25f, 0.3f),
        Box(Palette.Ink, 0.9f, 0.5f, 0.5f, 0, 0.95f, 0.75f),
        Box(Palette.Ink, 0.08f, 1.1f, 0.08f, -0.55f, 0.95f, -0.35f),
        Box(Palette.Ink, 0.08f, 1.1f, 0.08f, 0.55f, 0.95f, -0.35f),
        Box(Palette.Ink, 0.08f, 1.1f, 0.08f, -0.55f, 0.95f, 0.9f),
        Box(Palette.Ink, 0.08f, 1.1f, 0.08f, 0.55f, 0.95f, 0.9f),
        Box(Palette.Ink, 1.2f, 0.08f, 1.4f, 0, 2.02f, 0.28f),
        Box(Palette.Steel, 0.1f, 2.1f, 0.1f, -0.35f, 0.1f, -0.62f),
        Box(Palette.Steel, 0.1f, 2.1f, 0.1f, 0.35f, 0.1f, -0.62f),
        Box(Palette.Steel, 0.12f, 0.05f, 1, -0.3f, 0.15f, -1.15f),
        Box(Palette.Steel, 0.12f, 0.05f, 1, 0.3f, 0.15f, -1.15f),
        Tyre(-0.6f, -0.2f), Tyre(0.6f, -0.2f), Tyre(-0.6f, 0.9f), Tyre(0.6f, 0.9f));

    /// <summary>
    /// The second ring lies on the first, 0.16 m up, and is a bit smaller and off centre so that it
    /// looks coiled by hand.
    /// </summary>
    static readonly Mesh rope = Shapes.Combine(
        Shapes.Pipe(0.55f, 0.25f, 0.16f, 9).Standing().Tinted(Palette.Sand.Darker(0.12f)),
        Shapes.Pipe(0.48f, 0.25f, 0.14f, 9).Standing().Moved(0.04f, 0.16f, 0).Tinted(Palette.Sand));

    /// <summary>
    /// A little smaller than the collision box on all sides, which leaves room for the ribs to
    /// stand out without reaching beyond it.
    /// </summary>
    static Mesh Body(Color paint) => Box(paint, 6, ContainerHeight - 0.04f, 2.34f, 0, 0.02f);

    /// <summary>On the sides; doors at one end.</summary>
    static Mesh Ribs(Color paint) => Shapes.Combine(
        Box(paint.Lighter(0.08f), 6.1f, 0.16f, 2.44f, 0, ContainerHeight - 0.16f),
        Box(paint.Darker(0.2f), 6.1f, 0.16f, 2.44f),
        Box(paint.Darker(0.12f), 0.22f, 2.3f, 2.42f).Row(6, 1).Moved(-2.5f, 0.15f, 0),
        Box(Palette.Steel, 0.04f, 2.2f, 0.05f, 3.03f, 0.2f, -0.3f),
        Box(Palette.Steel, 0.04f, 2.2f, 0.05f, 3.03f, 0.2f, 0.3f));

    /// <summary>
    /// The leg starts at 0.8 m, inside its foot of 0.9 m, so no gap shows. The pale band is 0.04 m
    /// wider than the leg, or it would vanish in it.
    /// </summary>
    static Mesh Leg(float x, float z) => Shapes.Combine(Box(Palette.Red, 1.1f, 24.6f, 1.1f, x, 0.8f, z),
        Box(Palette.Slate, 1.6f, 0.9f, 3, x, 0, z), Box(Palette.Chalk, 1.14f, 1.2f, 1.14f, x, 3, z));

    /// <summary>
    /// From 15.6 to 26.6 m, so both ends are hidden: the lower in the yellow frame, the upper in
    /// the trolley.
    /// </summary>
    static Mesh Cable(float x, float z) => Box(Palette.Ink, 0.07f, 11, 0.07f, x, 15.6f, z);

    /// <summary>
    /// A single wheel, raised by its radius to stand on the ground.
    /// </summary>
    static Mesh Tyre(float x, float z) =>
        Shapes.Cylinder(0.28f, 0.22f, 8).Turned(roll: 90).Moved(x, 0.28f, z).Tinted(Palette.Rubber);
}
