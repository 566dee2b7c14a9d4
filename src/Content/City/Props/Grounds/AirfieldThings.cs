/*
 * Makes the buildings, vehicles, signs and lights of an airfield. Each factory method wraps a mesh
 * from the static fields below in a scene object and adds collision shapes, glass or lettering
 * where the mesh alone won't do. The meshes are combined once, when the class is initialised, from
 * coloured boxes, posts and cylinders, and are shared by the objects made from them. Beacons
 * differs: it builds a new mesh from the lights it is given. Tower and Radar both get their
 * turning antenna from Searching, at a height that must match the top of their mast.
 */
using App.Showpieces;
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

static class AirfieldThings
{
    /// <summary>Seen from half of the city.</summary>
    [Template("City/Props/ControlTower")]
    public static SceneObject Tower() => Scenery("Control tower", tower)
        .With(new MeshRenderer { mesh = cabin, material = Palette.Glass, isStatic = true })
        .With(new MeshCollider { mesh = shaft, convex = true }).With(new MeshCollider { mesh = top, convex = true })
        .With(new BoxCollider { center = new(0, 2, 0), size = new(12, 4, 9) }).Climbable().Searching(MastTop, Sight);

    /// <summary>
    /// The panes are a mesh of their own because they need the glass material. The box is 5.6 m
    /// high to take in walls of 5 m and a roof of 0.5 m.
    /// </summary>
    [Template("City/Props/Terminal")]
    public static SceneObject Terminal() => Solid("Terminal", terminal, new(20, 5.6f, 10))
        .With(new MeshRenderer { mesh = windows, material = Palette.Glass, isStatic = true }).Climbable()
        .With(Shaped("Columns", columns));

    [Template("City/Props/Windsock")]
    public static SceneObject Windsock() => Upright("Windsock", windsock, 0.1f, 6).Falling(50);

    /// <summary>
    /// The height is that of the tanks: their middle lies at 2.1 m and their radius is 1.5 m.
    /// </summary>
    [Template("City/Props/FuelTanks")]
    public static SceneObject FuelTanks() => Solid("Fuel tanks", tanks, new(9, 3.6f, 6)).Climbable();

    /// <summary>
    /// The antenna sits at 5.4 m, where the post ends: 2.4 m of cabin and 3 m of post. It is
    /// smaller than the tower, so its sight is half as far, 350 m.
    /// </summary>
    [Template("City/Props/Radar")]
    public static SceneObject Radar() => Solid("Radar", radar, new(3, 6, 3)).Searching(5.4f, Sight / 2);

    /// <summary>Brings fuel; drives towards z.</summary>
    [Template("City/Props/FuelTruck")]
    public static SceneObject Tanker() => Solid("Fuel truck", tanker, new(2.2f, 2.6f, 6.4f));

    /// <summary>Three with suitcases, in a row.</summary>
    [Template("City/Props/LuggageCarts")]
    public static SceneObject Carts() => Solid("Luggage carts", carts, new(1.4f, 1.2f, 7)).Bursting(300);

    /// <summary>Begins the way to the stunt tracks; read by someone who comes from -z.</summary>
    [Template("City/Props/TrackGate")]
    public static SceneObject TrackGate() => Scenery("Track gate", gate).With(Pillar(-GateHalf)).With(Pillar(GateHalf))
        .Showing("AIR TRACKS", 1.8f, 0, GateHeight - 0.1f, -0.32f);

    /// <summary>Tells pilots, who come from -z, which way this is, and where to wait for a free runway.</summary>
    public static SceneObject WaySign(char way) => Solid("Taxiway sign", waySign, new(3.8f, 1, 0.24f)).Falling(40, 1500)
        .Showing(Boards.Panel("HOLD", 0.6f).Moved(-0.6f, 0.35f, -0.14f), lit: true)
        .Showing(Boards.Panel($"TAXIWAY {way}", 0.6f).Moved(1.2f, 0.35f, -0.14f), lit: true);

    /// <summary>Bulbs on short posts, seen from one end of the runway to the other.</summary>
    public static SceneObject Beacons(IEnumerable<(Vector2 At, Color Color)> lights)
    {
        // Gathers the lights in one mesh, so that a whole runway of them is a single object. The Y
        // of a light's place on the ground becomes z.
        var all = new MeshBuilder();
        foreach (var (at, color) in lights)
            all.Add(beacon.Tinted(color), Matrix4x4.CreateTranslation(at.X, 0, at.Y));
        return Lights.Shining("Runway lights", all.Build("Runway lights"));
    }

    /// <summary>In metres.</summary>
    const float GateHalf = 4, GateHeight = 4.6f, MastTop = 29.2f;

    /// <summary>Metres from which on nobody can tell whether an antenna is there.</summary>
    const float Sight = 700;

    /// <summary>Carries an antenna that goes round and round.</summary>
    static SceneObject Searching(this SceneObject mast, float height, float sight)
    {
        // An object of its own, so that it can turn while the mast stands still. Its renderer is
        // not marked static, unlike the tower's glass.
        var turning = new SceneObject("Antenna") { Components = { new MeshRenderer { mesh = antenna }, new TowerRadar() } }
            .At(0, height, 0);
        return mast.With(turning).With(new vypinanicoiinu { child = turning, hideDistance = sight });
    }

    /// <summary>
    /// Reaches from the ground to GateHeight. With legs at -4 and 4 that are 0.8 m thick, 7.2 m
    /// stay open between them.
    /// </summary>
    static BoxCollider Pillar(float x) => new() { center = new(x, GateHeight / 2, 0), size = new(0.8f, GateHeight, 0.8f) };

    /// <summary>Chequered like a finishing line.</summary>
    static readonly Mesh gate = Shapes.Combine(
        Box(Palette.Chalk, 0.8f, GateHeight, 0.8f).Row(2, GateHalf * 2).Moved(-GateHalf, 0, 0),
        Box(Palette.Ink, 0.84f, 0.6f, 0.84f).Row(4, 0, 1.2f).Row(2, GateHalf * 2).Moved(-GateHalf, 0, 0),
        Box(Palette.Ink, GateHalf * 2 + 1.4f, 2, 0.6f, 0, GateHeight - 0.2f),
        Box(Palette.Yellow, GateHalf * 2 + 1.8f, 0.25f, 0.8f, 0, GateHeight + 1.8f));

    /// <summary>
    /// Must stay above the tower mesh, which uses the shaft: static fields are initialised in the
    /// order of the text. The top serves as a collision shape alone. It widens from 3.4 to 4.4 m
    /// and so follows the glass of the cabin closely: at 20.6 m its radius is about 3.63 m, that of
    /// the glass 3.6 m.
    /// </summary>
    static readonly Mesh shaft = Post(Palette.Chalk, 2.6f, 20, sides: 10, top: 2.1f),
    top = Post(Palette.Red, 3.4f, 4.8f, 0, 19.5f, sides: 8, top: 4.4f);

    /// <summary>
    /// From the bottom up: a house 4 m high, the shaft, the floor of the cabin at 20.3 m, its roof
    /// from 23.6 m, and a mast from 24.2 m that is 5 m long and so ends at MastTop. Windows are
    /// deeper than the house and show on both sides of it. The eight bars around the glass are
    /// turned by half of their 45 degree spacing.
    /// </summary>
    static readonly Mesh tower = Shapes.Combine(
        shaft.Graded(Palette.Chalk.Darker(0.15f), Color.White), Box(Palette.Chalk.Darker(0.06f), 12, 4, 9),
        Box(Palette.Red, 12.4f, 0.4f, 9.4f, 0, 4),
        Window(9).Row(2, 2.2f).Moved(-4.6f, 0, 0), Window(9).Row(2, 2.2f).Moved(2.4f, 0, 0),
        Window(12).Turned(yaw: 90).Row(3, 0, 0, 2.7f).Moved(0, 0, -2.7f), Box(Palette.Slate.Darker(0.15f), 12.06f, 0.5f, 9.06f),
        Box(Palette.Slate, 1.8f, 2.5f, 9.16f), Box(Palette.Teal, 1.5f, 2.35f, 9.22f),
        Box(Palette.Haze.Darker(0.35f), 1, 0.8f, 9.26f, 0, 1.3f),
        Box(Palette.Red, 2.6f, 0.14f, 11, 0, 2.75f),
        Post(Palette.Red, 2.4f, 1.8f, 0, 18.6f, sides: 8, top: 3.7f), Post(Palette.Chalk, 4.5f, 0.35f, 0, 20.3f, sides: 8),
        Post(Palette.Red, 4.7f, 0.7f, 0, 23.6f, sides: 8, top: 3.9f), Post(Palette.Slate, 0.1f, 5, 0, 24.2f),
        Post(Palette.Slate, 0.06f, 3, 1.6f, 24.2f, 0.6f), Post(Palette.Chalk, 0.9f, 0.7f, -1.5f, 24.2f, 0, 8, 0.3f),
        Post(Palette.Red, 2.62f, 1.6f, 0, 9, sides: 10, top: 2.58f),
        Box(Palette.Chalk, 0.14f, 3, 0.14f, 4.02f, 20.6f).Ring(8).Turned(yaw: 22.5f));

    /// <summary>Two panes with a sill, on both sides of a house that is so deep.</summary>
    static Mesh Window(float deep) => Shapes.Combine(
        Box(Palette.Slate, 1.6f, 1.5f, deep + 0.08f, 0, 1.4f),
        Box(Palette.Haze.Darker(0.35f), 0.68f, 1.3f, deep + 0.12f, 0, 1.5f).Row(2, 0.76f).Moved(-0.38f, 0, 0),
        Box(Palette.Red, 1.8f, 0.12f, deep + 0.3f, 0, 1.3f));

    static readonly Mesh cabin = Post(Color.White, 3.6f, 3, 0, 20.6f, sides: 8, top: 4.2f);

    /// <summary>
    /// The roof is shifted to -z and reaches to z = -7, over the columns at -6.6. That side is the
    /// front.
    /// </summary>
    static readonly Mesh terminal = Shapes.Combine(
        Box(Palette.Plaster, 20, 5, 10), Box(Palette.Teal.Darker(0.1f), 21.5f, 0.5f, 12.4f, 0, 5, -0.8f),
        Box(Palette.Concrete, 3, 1, 2, -5, 5.5f, 1), Box(Palette.Concrete, 2, 0.8f, 2, 4, 5.5f, 2));

    /// <summary>Under the edge of its roof. Nobody climbs them.</summary>
    static readonly Mesh columns = Shapes.Combine(Box(Palette.Chalk, 0.3f, 5, 0.3f), FirmPost.Foot()).Row(5, 4.9f).Moved(-9.8f, 0, -6.6f);

    /// <summary>
    /// Panes are 0.1 m thick and centred 0.02 m outside the walls, so they stand out by 0.07 m and
    /// don't flicker against them. Those at the front are taller and start lower.
    /// </summary>
    static readonly Mesh windows = Shapes.Combine(
        Box(Color.White, 18.6f, 3.4f, 0.1f, 0, 0.6f, -5.02f), Box(Color.White, 18.6f, 1.6f, 0.1f, 0, 2, 5.02f),
        Box(Color.White, 0.1f, 1.6f, 8, 10.02f, 2), Box(Color.White, 0.1f, 1.6f, 8, -10.02f, 2));

    static readonly Mesh windsock = Shapes.Combine(
        Post(Palette.Chalk, 0.08f, 6.2f), Sock(0, Palette.Orange), Sock(1, Palette.Chalk), Sock(2, Palette.Orange),
        Sock(3, Palette.Chalk), Sock(4, Palette.Orange));

    static readonly Mesh tanks = Shapes.Combine(
        Tank(-2.2f), Tank(2.2f), Box(Palette.Concrete, 9.4f, 0.3f, 6.4f), Box(Palette.Red, 0.7f, 1.5f, 0.5f, 0, 0.3f, -2.9f),
        Box(Palette.Chalk, 0.5f, 0.4f, 0.52f, 0, 1.2f, -2.9f));

    static readonly Mesh radar = Shapes.Combine(
        Box(Palette.Chalk, 3, 2.4f, 3), Post(Palette.Iron, 0.35f, 3, 0, 2.4f));

    /// <summary>A bent screen, and the arm before it that it throws everything back to.</summary>
    static readonly Mesh antenna = Shapes.Combine(
        Post(Palette.Iron, 0.3f, 0.5f),
        Shapes.Extrusion([new(-2.6f, -0.9f), new(-2.6f, 0.9f), new(2.6f, 0.9f), new(2.6f, -0.9f)], 0.15f)
            .Bent(point => point + new Vector3(0, 0, point.X * point.X * 0.12f)).Turned(pitch: -12).Moved(0, 0.9f, -0.3f)
            .Tinted(Palette.Red),
        Beam(Palette.Iron, new(0, 0.3f, 0), new(0, 0.9f, 1.4f), 0.15f));

    /// <summary>
    /// The cab is at +z, with one axle under it and two under the tank.
    /// </summary>
    static readonly Mesh tanker = Shapes.Combine(
        Box(Palette.Yellow, 2.1f, 1.7f, 1.6f, 0, 0.55f, 2.3f), Box(Palette.Haze.Darker(0.45f), 2.15f, 0.7f, 1.4f, 0, 1.4f, 2.45f),
        Box(Palette.Slate, 1.8f, 0.3f, 6.2f, 0, 0.5f),
        Shapes.Cylinder(1, 4.2f, 10).Turned(pitch: 90).Moved(0, 1.75f, -0.9f).Tinted(Palette.Chalk),
        Box(Palette.Red, 2.04f, 0.3f, 4, 0, 1.6f, -0.9f),
        Tyres(2.1f), Tyres(-1), Tyres(-2.2f));

    /// <summary>
    /// One cart with its drawbar, repeated every 2.4 m and moved back so that the middle one is at
    /// the origin. A cart begins at -0.9 and its bar ends at 1.5, just where the next cart begins.
    /// </summary>
    static readonly Mesh carts = Shapes.Combine(
        Box(Palette.Blue, 1.3f, 0.15f, 1.8f, 0, 0.45f), Box(Palette.Ink, 1.1f, 0.4f, 0.3f, 0, 0.06f, -0.5f),
        Box(Palette.Ink, 1.1f, 0.4f, 0.3f, 0, 0.06f, 0.5f), Box(Palette.Red, 0.5f, 0.4f, 0.7f, -0.3f, 0.6f, -0.3f),
        Box(Palette.Teal, 0.5f, 0.5f, 0.6f, 0.3f, 0.6f, 0.2f), Box(Palette.DarkWood, 0.5f, 0.35f, 0.6f, -0.25f, 0.6f, 0.45f),
        Box(Palette.Steel, 0.06f, 0.06f, 0.6f, 0, 0.45f, 1.2f)).Row(3, 0, 0, 2.4f).Moved(0, 0, -2.4f);

    static readonly Mesh beacon = Shapes.Combine(
        Post(Palette.Slate, 0.05f, 0.3f, sides: 4), Post(Color.White, 0.15f, 0.2f, 0, 0.28f, sides: 6, top: 0.1f));

    /// <summary>
    /// The board's front is at z = -0.12. WaySign puts its panels at -0.14, just before it.
    /// </summary>
    static readonly Mesh waySign = Shapes.Combine(
        Box(Palette.Ink, 3.8f, 0.7f, 0.24f, 0, 0.3f), Box(Palette.Steel, 0.1f, 0.3f, 0.1f).Row(3, 1.6f).Moved(-1.6f, 0, 0));

    /// <summary>
    /// One ring of the sock, counted from the pole. Each starts as wide as the last one ended: 0.5
    /// to 0.44 m, then 0.44 to 0.38 m. They are 0.62 m long but 0.6 m apart, so they overlap a
    /// little, and tilt and drop grow with the number to let the end hang: the fifth is 0.48 m
    /// lower.
    /// </summary>
    static Mesh Sock(int part, Color color) =>
        Shapes.Cylinder(0.5f - part * 0.06f, 0.62f, 7, 0.44f - part * 0.06f).Turned(roll: -90 - part * 4)
            .Moved(0.4f + part * 0.6f, 6 - part * part * 0.03f, 0).Tinted(color);

    /// <summary>
    /// The red band is 3.04 m wide around a tank of 3 m, so that it shows on both sides.
    /// </summary>
    static Mesh Tank(float x) => Shapes.Combine(
        Shapes.Cylinder(1.5f, 5.4f, 12).Turned(pitch: 90).Moved(x, 2.1f, 0).Tinted(Palette.Chalk),
        Box(Palette.Red, 3.04f, 0.4f, 5.2f, x, 1.95f),
        Box(Palette.Iron, 2.6f, 0.9f, 0.3f, x, 0.3f, -1.7f), Box(Palette.Iron, 2.6f, 0.9f, 0.3f, x, 0.3f, 1.7f));

    /// <summary>
    /// A single cylinder across the truck stands for both wheels of an axle. Its middle is one
    /// radius above the ground, so it touches the road.
    /// </summary>
    static Mesh Tyres(float z) => Shapes.Cylinder(0.45f, 2.2f, 9).Turned(roll: 90).Moved(0, 0.45f, z).Tinted(Palette.Rubber);
}
