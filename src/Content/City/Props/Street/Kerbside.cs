/*
 * Makes small street objects from meshes that are built once, in static fields. Each public method
 * hands its mesh and rough outer measures to Upright, which takes a radius and a height, or to
 * Solid, which takes width, height and depth; the measures are written by hand and have to follow
 * the mesh when it changes. Falling or Bursting then completes all but the cash machine. In Box
 * and Post, y is the underside of a part, so what rests on another part starts where that one
 * ends. The helpers at the end build the parts that are used more than once.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>
/// What a city puts on its pavements for everyone: water, post, waste, news. Fronts look towards z, away from the kerb.
/// </summary>
static class Kerbside
{
    /// <summary>
    /// The radius of 0.2 is that of the foot, and 0.8 rounds up the top of the yellow cap at 0.72 +
    /// 0.07 = 0.79.
    /// </summary>
    [Template("City/Props/Hydrant")]
    public static SceneObject Hydrant() => Upright("Hydrant", hydrant, 0.2f, 0.8f).Falling(50);

    [Template("City/Props/Bin")]
    public static SceneObject Bin() => Upright("Bin", bin, 0.3f, 1).Falling(25, 1500);

    [Template("City/Props/Mailbox")]
    public static SceneObject Mailbox() => Solid("Mailbox", mailbox, new(0.55f, 1.25f, 0.5f)).Falling(70, 2500);

    [Template("City/Props/NewsBoxes")]
    public static SceneObject NewsBoxes() => Solid("News boxes", news, new(1.5f, 1.05f, 0.4f)).Falling(50, 2000);

    [Template("City/Props/ParkingMeter")]
    public static SceneObject Meter() => Upright("Parking meter", meter, 0.1f, 1.4f).Falling(20, 1500);

    [Template("City/Props/Bollard")]
    public static SceneObject Bollard() => Upright("Bollard", bollard, 0.12f, 0.9f).Falling(40, 9000);

    [Template("City/Props/BicycleRack")]
    public static SceneObject Bicycles() => Solid("Bicycles", bicycles, new(2.2f, 0.9f, 0.5f)).Falling(40, 1500);

    [Template("City/Props/SwitchBox")]
    public static SceneObject SwitchBox() => Solid("Switch box", switchBox, new(1, 1.3f, 0.45f)).Falling(120);

    [Template("City/Props/Recycling")]
    public static SceneObject Recycling() => Solid("Recycling", recycling, new(3.1f, 1.5f, 1)).Falling(150);

    /// <summary>
    /// The size ends at 2.1, the top of the housing. The square sign above it, from 2.28 to 3.32,
    /// juts out over the pavement and is not counted. The lettering is a mesh of its own because
    /// Showing takes it apart from the body, as lit.
    /// </summary>
    [Template("City/Props/CashMachine")]
    public static SceneObject CashMachine() => Solid("Cash machine", cashMachine, new(0.95f, 2.1f, 0.6f))
        .Showing(cashSigns, lit: true);

    [Template("City/Props/TrashBags")]
    public static SceneObject Bags() => Solid("Trash bags", bags, new(1.2f, 0.6f, 1)).Bursting(15, 300);

    [Template("City/Props/Barrel")]
    public static SceneObject Barrel() => Upright("Barrel", barrel, 0.32f, 0.95f).Falling(30, 1000);

    [Template("City/Props/Pallet")]
    public static SceneObject Pallet() => Solid("Pallet", pallet, new(1.2f, 1.1f, 1)).Bursting(60, 2000);

    [Template("City/Props/Cone")]
    public static SceneObject Cone() => Upright("Traffic cone", cone, 0.2f, 0.6f).Falling(3, 200);

    [Template("City/Props/Barrier")]
    public static SceneObject Barrier() => Solid("Barrier", barrier, new(1.8f, 1, 0.4f)).Bursting(20, 800);

    /// <summary>
    /// The yellow cylinders are laid down. The one turned by roll is 0.42 long, so both its ends
    /// stick out of the body of radius 0.13. The one turned by pitch is pushed forward by half its
    /// length, so it shows only at the front.
    /// </summary>
    static readonly Mesh hydrant = Shapes.Combine(
        Post(Palette.Red.Darker(0.15f), 0.2f, 0.08f), Post(Palette.Red, 0.13f, 0.5f), Post(Palette.Red, 0.17f, 0.06f, 0, 0.5f),
        Post(Palette.Red, 0.14f, 0.16f, 0, 0.56f, top: 0.05f), Post(Palette.Yellow, 0.04f, 0.07f, 0, 0.72f, sides: 5),
        Shapes.Cylinder(0.065f, 0.42f, 6).Turned(roll: 90).Moved(0, 0.38f, 0).Tinted(Palette.Yellow),
        Shapes.Cylinder(0.085f, 0.2f, 6).Turned(pitch: 90).Moved(0, 0.34f, 0.1f).Tinted(Palette.Yellow)).Vanishing();

    /// <summary>
    /// The dark band starts at 0.78, a little inside the body that ends at 0.8, so no slit opens
    /// between them.
    /// </summary>
    static readonly Mesh bin = Shapes.Combine(
        Post(Palette.Teal.Darker(0.35f), 0.23f, 0.8f, sides: 8, top: 0.28f), Post(Palette.Ink, 0.24f, 0.16f, 0, 0.78f, sides: 8),
        Post(Palette.Teal.Darker(0.25f), 0.3f, 0.08f, 0, 0.94f, sides: 8, top: 0.2f)).Vanishing();

    /// <summary>
    /// The round top is a lying cylinder with its axis at 0.95, just where the blue box ends (0.2 +
    /// 0.75). Its radius of 0.24 is half the depth of the box, so the curve runs on from front and
    /// back while its lower half stays hidden.
    /// </summary>
    static readonly Mesh mailbox = Shapes.Combine(
        Box(Palette.Ink, 0.42f, 0.2f, 0.36f), Box(Palette.Blue, 0.55f, 0.75f, 0.48f, 0, 0.2f),
        Shapes.Cylinder(0.24f, 0.55f, 8).Turned(roll: 90).Moved(0, 0.95f, 0).Tinted(Palette.Blue.Lighter(0.08f)),
        Box(Palette.Ink, 0.38f, 0.05f, 0.04f, 0, 0.86f, 0.24f), Box(Palette.Chalk, 0.3f, 0.2f, 0.02f, 0, 0.5f, 0.25f)).Vanishing();

    /// <summary>
    /// Each box is 0.44 wide and they stand 0.5 apart, which leaves gaps of 0.06 and makes 1.44 in
    /// all, within the 1.5 given to Solid.
    /// </summary>
    static readonly Mesh news = Shapes.Combine(NewsBox(Palette.Red, -0.5f), NewsBox(Palette.Yellow, 0),
        NewsBox(Palette.Teal, 0.5f)).Vanishing();

    static readonly Mesh meter = Shapes.Combine(
        Post(Palette.Iron, 0.035f, 1.1f, sides: 5), Box(Palette.Slate, 0.2f, 0.32f, 0.14f, 0, 1.1f),
        Box(Palette.Haze, 0.13f, 0.1f, 0.02f, 0, 1.25f, 0.07f)).Vanishing();

    static readonly Mesh bollard = Shapes.Combine(
        Post(Palette.Slate, 0.1f, 0.78f), Post(Palette.Chalk, 0.105f, 0.08f, 0, 0.58f),
        Post(Palette.Slate, 0.12f, 0.1f, 0, 0.78f, top: 0.05f)).Vanishing();

    static readonly Mesh switchBox = Shapes.Combine(
        Box(Palette.Concrete, 1.05f, 0.12f, 0.5f), Box(Palette.Mint.Darker(0.3f), 1, 1.1f, 0.42f, 0, 0.12f),
        Box(Palette.Mint.Darker(0.4f), 1.08f, 0.08f, 0.5f, 0, 1.22f), Box(Palette.Ink, 0.015f, 0.95f, 0.01f, 0, 0.18f, 0.22f));

    /// <summary>
    /// Bells of radius 0.48 at 1.05 from each other leave gaps of 0.09 and make 3.06 in all, within
    /// the 3.1 given to Solid.
    /// </summary>
    static readonly Mesh recycling = Shapes.Combine(
        Bell(Palette.Green.Darker(0.15f), -1.05f), Bell(Palette.Blue, 0), Bell(Palette.Yellow.Darker(0.08f), 1.05f));

    /// <summary>
    /// The front is built in layers, each standing out a little from the one behind, so that no two
    /// faces share a plane and flicker: the housing ends at z 0.25, the slate plate at 0.265, the
    /// screen at 0.28.
    /// </summary>
    static readonly Mesh cashMachine = Shapes.Combine(
        Box(Palette.Blue.Darker(0.35f), 0.95f, 2.1f, 0.5f), Box(Palette.Teal, 1.05f, 0.36f, 0.62f, 0, 1.85f),
        Box(Palette.Slate, 0.75f, 0.75f, 0.02f, 0, 0.95f, 0.255f),
        Box(Palette.Haze.Lighter(0.2f), 0.42f, 0.32f, 0.02f, -0.08f, 1.3f, 0.27f),
        Box(Palette.Steel, 0.75f, 0.06f, 0.22f, 0, 0.95f, 0.33f),
        Box(Palette.Ink, 0.3f, 0.03f, 0.02f, -0.08f, 1.18f, 0.27f), Box(Palette.Green, 0.1f, 0.2f, 0.03f, 0.27f, 1.32f, 0.27f),
        Box(Palette.Slate, 0.06f, 0.12f, 0.4f, 0, 2.18f, 0.1f), Box(Palette.Ink, 0.1f, 1.04f, 1.04f, 0, 2.28f, 0.32f));

    /// <summary>Across the pavement, for those who come along it, and a small one over the screen.</summary>
    static readonly Mesh cashSigns = Shapes.Combine(
        Boards.Panel("CASH", 1).Turned(yaw: 90).Moved(-0.055f, 2.3f, 0.32f),
        Boards.Panel("CASH", 1).Turned(yaw: -90).Moved(0.055f, 2.3f, 0.32f),
        Boards.Panel("CASH", 0.34f).Turned(yaw: 180).Moved(0, 1.86f, 0.315f));

    static readonly Mesh bags = Shapes.Combine(
        Bag(0.38f, 0, 0), Bag(0.32f, 0.55f, 0.15f), Bag(0.3f, 0.2f, -0.45f)).Vanishing();

    /// <summary>
    /// The hoops stand out by 0.02. They have the same nine sides as the drum, which keeps them
    /// equally wide all round.
    /// </summary>
    static readonly Mesh barrel = Shapes.Combine(
        Post(Palette.Blue.Darker(0.2f), 0.3f, 0.95f, sides: 9), Post(Palette.Blue.Darker(0.35f), 0.32f, 0.05f, 0, 0.3f, sides: 9),
        Post(Palette.Blue.Darker(0.35f), 0.32f, 0.05f, 0, 0.62f, sides: 9)).Vanishing();

    /// <summary>
    /// Stacked without gaps: runners up to 0.1, boards to 0.15, two boxes to 0.65 and a third on
    /// both of them to 1.05.
    /// </summary>
    static readonly Mesh pallet = Shapes.Combine(
        Box(Palette.Wood, 1.2f, 0.05f, 1, 0, 0.1f), Box(Palette.DarkWood, 0.12f, 0.1f, 1, -0.5f),
        Box(Palette.DarkWood, 0.12f, 0.1f, 1, 0.5f),
        Box(Palette.Sand.Darker(0.12f), 0.55f, 0.5f, 0.85f, -0.29f, 0.15f),
        Box(Palette.Sand.Darker(0.2f), 0.55f, 0.5f, 0.85f, 0.29f, 0.15f),
        Box(Palette.Sand.Darker(0.15f), 0.6f, 0.4f, 0.6f, 0.1f, 0.65f, 0.05f)).Vanishing();

    /// <summary>
    /// The chalk band follows the slope from just outside. At its lower edge, 0.26, the cone has a
    /// radius of 0.14 - 0.11 * 0.22 / 0.55 = 0.096 and the band 0.105; at its upper edge, 0.38, it
    /// is 0.072 against 0.085. A changed slope needs a changed band, or the orange comes through.
    /// </summary>
    static readonly Mesh cone = Shapes.Combine(
        Box(Palette.Orange, 0.4f, 0.04f, 0.4f), Post(Palette.Orange, 0.14f, 0.55f, 0, 0.04f, top: 0.03f),
        Post(Palette.Chalk, 0.105f, 0.12f, 0, 0.26f, top: 0.085f)).Vanishing();

    /// <summary>
    /// The red fields are 0.01 higher and thicker than the chalk board and start 0.005 lower, so
    /// they cover it on all the sides they share.
    /// </summary>
    static readonly Mesh barrier = Shapes.Combine(
        Box(Palette.Chalk, 1.8f, 0.25f, 0.05f, 0, 0.7f), Box(Palette.Red, 0.3f, 0.26f, 0.06f, -0.65f, 0.695f),
        Box(Palette.Red, 0.3f, 0.26f, 0.06f, 0, 0.695f), Box(Palette.Red, 0.3f, 0.26f, 0.06f, 0.65f, 0.695f),
        Box(Palette.Iron, 0.06f, 0.9f, 0.06f, -0.75f), Box(Palette.Iron, 0.06f, 0.9f, 0.06f, 0.75f),
        Box(Palette.Iron, 0.08f, 0.05f, 0.55f, -0.75f), Box(Palette.Iron, 0.08f, 0.05f, 0.55f, 0.75f)).Vanishing();

    static readonly Mesh bicycles = Shapes.Combine(
        Beam(Palette.Steel, new(-1.1f, 0.12f, 0), new(1.1f, 0.12f, 0), 0.06f), Bicycle(Palette.Red, -0.55f),
        Bicycle(Palette.Teal, 0.45f)).Vanishing();

    /// <summary>
    /// The slate strip lies across the chalk plate and has the same middle in z, so it shows only
    /// because it is thicker: its front is at 0.2025, that of the plate at 0.2.
    /// </summary>
    static Mesh NewsBox(Color color, float x) => Shapes.Combine(
        Box(Palette.Ink, 0.3f, 0.25f, 0.25f, x), Box(color, 0.44f, 0.75f, 0.38f, x, 0.25f),
        Box(Palette.Chalk, 0.32f, 0.32f, 0.02f, x, 0.58f, 0.19f), Box(Palette.Slate, 0.32f, 0.08f, 0.025f, x, 0.8f, 0.19f));

    /// <summary>
    /// The lower part narrows to 0.42 at a height of 1, and the upper one starts there with the
    /// same radius. The dark opening reaches z 0.46, just beyond the wall, which is about 0.43 from
    /// the middle at that height.
    /// </summary>
    static Mesh Bell(Color color, float x) => Shapes.Combine(
        Post(color, 0.48f, 1, x, 0, 0, 8, 0.42f), Post(color.Lighter(0.08f), 0.42f, 0.4f, x, 1, 0, 8, 0.15f),
        Post(Palette.Ink, 0.1f, 0.03f, x, 1.38f, 0, 6), Box(Palette.Ink, 0.22f, 0.18f, 0.2f, x, 0.82f, 0.36f));

    /// <summary>
    /// The flattened sphere is 1.7 radii high. The knot starts at 1.6, so it is sunk into the top
    /// at any size: for a radius of 0.38 it starts at 0.608, below the top at 0.646.
    /// </summary>
    static Mesh Bag(float radius, float x, float z) => Shapes.Combine(
        Shapes.Sphere(radius, 6).Scaled(1, 0.85f, 1).Faceted().Standing().Graded(Palette.Ink, Palette.Slate),
        Post(Palette.Slate, 0.05f, 0.12f, 0, radius * 1.6f, sides: 4, top: 0.1f)).Moved(x, 0, z);

    /// <summary>Stands across the rack.</summary>
    static Mesh Bicycle(Color color, float x)
    {
        // Lifted by its own radius, a wheel just touches the ground. The lean comes before the
        // move along x, so each bicycle tilts about the line on which its wheels stand.
        var wheel = Hoop(0.33f);
        return Shapes.Combine(
            wheel.Moved(0, 0.33f, -0.5f), wheel.Moved(0, 0.33f, 0.5f),
            Beam(color, new(0, 0.33f, -0.5f), new(0, 0.75f, -0.25f), 0.045f),
            Beam(color, new(0, 0.35f, 0), new(0, 0.72f, 0.36f), 0.045f),
            Beam(color, new(0, 0.72f, -0.28f), new(0, 0.72f, 0.36f), 0.045f),
            Beam(color, new(0, 0.33f, 0.5f), new(0, 0.92f, 0.34f), 0.04f),
            Box(Palette.Ink, 0.1f, 0.05f, 0.24f, 0, 0.82f, -0.3f), Box(Palette.Ink, 0.5f, 0.04f, 0.04f, 0, 0.92f, 0.34f))
            .Turned(roll: 6, yaw: 8).Moved(x, 0, 0);
    }

    /// <summary>A thin wheel, seen from both sides, rolling towards z.</summary>
    static Mesh Hoop(float radius)
    {
        const int Sides = 10;
        var builder = new MeshBuilder { Color = Palette.Ink };
        // A point on the rim, in the plane x = 0; a share below 1 brings it nearer to the hub.
        Vector3 At(int side, float share) => new(0, MathF.Cos(side * MathF.Tau / Sides) * radius * share,
            MathF.Sin(side * MathF.Tau / Sides) * radius * share);
        for (var side = 0; side < Sides; side++)
        {
            // One piece of the ring between the full radius and 0.84 of it. For the last side,
            // side + 1 is a whole turn, which leads back to the first points and closes the ring.
            var (a, b, c, d) = (At(side, 1), At(side + 1, 1), At(side + 1, 0.84f), At(side, 0.84f));
            // A quad is seen from one side only, so the same corners follow in reverse order for
            // the other side.
            builder.Quad(a, b, c, d).Quad(d, c, b, a);
        }
        return builder.Build("Hoop");
    }
}
