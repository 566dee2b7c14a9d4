/*
 * Builds the shelters, stalls, poster columns and advertising boards of the streets. Each public
 * factory wraps a mesh that is built once and shared, then chains on colliders, lettering,
 * pictures and the places where people wait, sit or sell. Colliders, pictures and places are given
 * in the finished object's frame and repeat measures of the mesh, so a changed mesh needs the same
 * change there. Poster makes both the flat advertisements and those bent around a column, from
 * areas of one picture sheet.
 */
using Content.City.Buildings.Fronts;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>Small houses and large boards along the streets. Their fronts look towards z, to the walkers.</summary>
static class Stands
{
    /// <summary>
    /// StreetFurniture finds shelters and billboards by comparing an object's name with these, so
    /// the factories must go on using them.
    /// </summary>
    public const string BusStopName = "Bus stop", BillboardName = "Billboard";

    /// <summary>Where a picture hangs on a large board: above the ground, and before the middle, in metres.</summary>
    public const float PictureHeight = 5.4f, AvenueHeight = 4.75f, PictureDepth = 0.22f;

    /// <summary>Four metres long, open towards the street at -z.</summary>
    [Template("City/Props/BusStop")]
    public static SceneObject BusStop() => Scenery(BusStopName, busStop)
        .With(new BoxCollider { center = new(0, 1.2f, 0.65f), size = new(4, 2.4f, 0.12f) })
        .With(new BoxCollider { center = new(-1.95f, 1.25f, 0.05f), size = new(0.1f, 1.9f, 1.1f) }).Bursting(260, 5000)
        .Showing(Shapes.Combine(
            Boards.Panel("STOP BUS", 0.3f).Turned(yaw: 180).Moved(0, 2.42f, 0.74f),
            Boards.Panel("STOP BUS", 0.3f).Moved(0, 2.42f, -0.74f),
            Boards.Panel("Bus", 0.6f).Turned(yaw: 90).Moved(-2.35f, 2.4f, 0),
            Boards.Panel("Bus", 0.6f).Turned(yaw: -90).Moved(-2.29f, 2.4f, 0)).Turned(yaw: 180))
        .Advertising(3, 0.5f, -1.88f, 1.3f, 0.05f, -90).Advertising(6, 0.5f, -2.02f, 1.3f, 0.05f, 90)
        .Visited(Seats.Seat(-0.5f, -0.05f), Seats.Seat(0.8f, -0.05f), Seats.Spot(-1.2f, -0.5f, 170));

    /// <summary>
    /// Its name is written on both long sides, at 0.96, two centimetres before the upper box, which
    /// is 1.88 deep. The first customer looks at the counter; the others stand to the side and look
    /// along the queue towards the first.
    /// </summary>
    [Template("City/Props/Kiosk")]
    public static SceneObject Kiosk() =>
        Solid("Kiosk", kiosk, new(2.6f, 2.7f, 1.5f)).Bursting(400, 9000).Showing("KIOSK", 0.48f, 0, 2.42f, 0.96f, 180)
            .Showing("KIOSK", 0.48f, 0, 2.42f, -0.96f)
            .Visited(Seats.Spot(0.3f, 1.4f, 180), Seats.Spot(1.05f, 1.55f, -80), Seats.Spot(1.8f, 1.6f, -85));

    /// <summary>On the layer on which room is looked for before a car is set down, or one might stand inside it.</summary>
    [Template("City/Props/IceCreamStand")]
    public static SceneObject IceCream()
    {
        // The sellers' side is -z: the vendor stands at -0.65, behind a body that ends at -0.45,
        // and looks over it at the customers. The lettering is two centimetres off the body on
        // either side.
        var stand = Solid("Ice cream stand", iceCream, new(1.8f, 1.1f, 0.9f)).Bursting(80).Showing("ICE", 0.36f, 0, 0.5f, 0.47f, 180)
            .Showing("ICE", 0.36f, 0, 0.5f, -0.47f).Visited(
                Seats.Spot(0.2f, 1.1f, 180), Seats.Spot(0.9f, 1.3f, -80), Seats.Spot(1.65f, 1.4f, -85), Seats.Vendor(0, -0.65f));
        stand.Layer = Layers.Impact;
        return stand;
    }

    /// <summary>A column covered with posters. A car would lie on a fallen one, and not get off it.</summary>
    [Template("City/Props/PosterColumn")]
    public static SceneObject PosterColumn() => Upright("Poster column", posterColumn.Yielding(), 0.6f, 3)
        .With(new MeshRenderer { mesh = columnPosters, material = columnPaper, castsShadow = false })
        .Bursting(350, 8000);

    /// <summary>Eight by four metres on two legs, seen from both sides, with an evening at sea until somebody hangs a picture.</summary>
    [Template("City/Props/Billboard")]
    public static SceneObject Billboard() => Overhead(BillboardName, billboard)
        .With(new BoxCollider { center = new(0, PictureHeight, 0), size = new(8.4f, 4.4f, 0.4f) })
        .With(FirmPost.Solid(3.2f, -2.6f)).With(FirmPost.Solid(3.2f, 2.6f));

    /// <summary>Five by two and a half metres on one leg: narrow enough for the green strip in the middle of an avenue.</summary>
    [Template("City/Props/AvenueBoard")]
    public static SceneObject AvenueBoard() => Overhead("Avenue board", avenueBoard)
        .With(new BoxCollider { center = new(0, AvenueHeight, 0), size = new(5.25f, 2.75f, 0.4f) })
        .With(FirmPost.Solid(3.4f));

    /// <summary>High vehicles drive past so near that their pictures would be pressed onto their roofs.</summary>
    static SceneObject Overhead(string name, Mesh mesh)
    {
        // Only the looks and the tag come from here; each caller adds a box for the panel and one
        // for every leg.
        var board = Scenery(name, mesh);
        board.Tag = Tags.Overhead;
        return board;
    }

    /// <summary>People come here and stay for a while.</summary>
    public static SceneObject Visited(this SceneObject stand, params SceneObject[] places)
    {
        // As children they keep their coordinates in the stand's frame and go where it goes. The
        // stand itself is returned so that the chain can continue.
        stand.Children.Add(places);
        return stand;
    }

    /// <summary>
    /// Must stay above the shelter's mesh, which reads it while the static fields are set in the
    /// order of the text.
    /// </summary>
    static readonly Color frame = Palette.Slate;

    /// <summary>
    /// Written with its open side towards z and turned half round at the end, so x and z change
    /// their signs. The side panel at x = 1.95, z = -0.05 ends up at -1.95 and 0.05, which is where
    /// its collider is; the back wall goes from z = -0.65 to 0.65. New parts need coordinates from
    /// before the turn.
    /// </summary>
    static readonly Mesh busStop = Shapes.Combine(
        Box(frame, 0.08f, 2.4f, 0.08f, -1.95f, 0, -0.65f), Box(frame, 0.08f, 2.4f, 0.08f, 0, 0, -0.65f),
        Box(frame, 0.08f, 2.4f, 0.08f, 1.95f, 0, -0.65f), Box(frame, 0.08f, 2.4f, 0.08f, 1.95f, 0, 0.55f),
        Box(Palette.Green.Darker(0.25f), 4.2f, 0.12f, 1.5f, 0, 2.4f),
        Box(Palette.Green.Darker(0.25f), 2.4f, 0.34f, 0.06f, 0, 2.4f, 0.7f),
        Box(Palette.Green.Darker(0.25f), 2.4f, 0.34f, 0.06f, 0, 2.4f, -0.7f),
        Box(Palette.Haze, 3.8f, 1.6f, 0.03f, 0, 0.5f, -0.65f), Box(frame, 3.9f, 0.06f, 0.06f, 0, 0.44f, -0.65f),
        Box(Palette.Chalk, 0.1f, 1.9f, 1.1f, 1.95f, 0.3f, -0.05f), Box(Palette.Wood, 3, 0.07f, 0.4f, -0.2f, 0.45f, -0.35f),
        Box(frame, 0.06f, 0.45f, 0.3f, -1.4f, 0, -0.35f), Box(frame, 0.06f, 0.45f, 0.3f, 1, 0, -0.35f),
        Post(Palette.Steel, 0.04f, 3.1f, -2.32f, 0, 0, 5), Box(frame, 0.04f, 0.64f, 0.64f, -2.32f, 2.38f)).Turned(yaw: 180);

    /// <summary>
    /// Boxes are placed by their foot, but the roof by its middle: 3.29 less half of 0.7 is 2.94,
    /// the top of the box below. The roof is a cylinder of four sides; it is turned by 45 degrees
    /// before it is stretched, since stretching first would skew it against the walls.
    /// </summary>
    static readonly Mesh kiosk = Shapes.Combine(
        Box(Palette.Green.Darker(0.4f), 2.6f, 1, 1.5f), Box(Palette.Haze.Darker(0.35f), 2.45f, 1.3f, 1.35f, 0, 1),
        Box(Palette.Green.Darker(0.45f), 2.6f, 0.12f, 1.5f, 0, 2.3f),
        Box(Palette.Green.Darker(0.45f), 0.1f, 1.3f, 1.5f, -1.25f, 1),
        Box(Palette.Green.Darker(0.45f), 0.1f, 1.3f, 1.5f, 1.25f, 1), Box(Palette.Wood, 2.3f, 0.06f, 0.4f, 0, 0.98f, 0.85f),
        Box(Palette.Green.Darker(0.45f), 2.5f, 0.54f, 1.88f, 0, 2.4f),
        Shapes.Cylinder(1.5f, 0.7f, 4, 0.1f).Turned(yaw: 45).Scaled(1.3f, 1, 0.95f).Moved(0, 3.29f, 0)
            .Tinted(Palette.Teal.Darker(0.2f)),
        Post(Palette.Gold, 0.06f, 0.35f, 0, 3.6f, sides: 5, top: 0.01f),
        Stripes(2.4f, Palette.Chalk, Palette.Green).Moved(0, 2.25f, 0.94f),
        Box(Palette.Yellow, 0.3f, 0.4f, 0.03f, -0.9f, 0.45f, 0.76f), Box(Palette.Chalk, 0.3f, 0.4f, 0.03f, -0.5f, 0.45f, 0.76f),
        Box(Palette.Rose, 0.3f, 0.4f, 0.03f, -0.1f, 0.45f, 0.76f), Box(Palette.Haze, 0.3f, 0.4f, 0.03f, 0.3f, 0.45f, 0.76f),
        Box(Palette.Orange, 0.3f, 0.4f, 0.03f, 0.7f, 0.45f, 0.76f));

    /// <summary>
    /// The wheels are raised by their own radius and so touch the ground. The cone with its ball
    /// starts at 1.14, the upper side of the counter, which is 0.08 thick from 1.06.
    /// </summary>
    static readonly Mesh iceCream = Shapes.Combine(
        Box(Palette.Chalk, 1.8f, 0.8f, 0.9f, 0, 0.3f), Box(Palette.Rose, 1.86f, 0.08f, 0.96f, 0, 1.06f),
        CartWheel(0.3f).Moved(-0.95f, 0.3f, 0), CartWheel(0.3f).Moved(0.95f, 0.3f, 0),
        Post(Palette.Wood, 0.03f, 1.3f, 0, 1.1f, sides: 5),
        Shapes.Cone(1.3f, 0.45f, 8).Moved(0, 2.5f, 0).Tinted(Palette.Rose.Lighter(0.15f)),
        Post(Palette.Chalk, 1.32f, 0.1f, 0, 2.22f, sides: 8),
        Post(Palette.Wood, 0.03f, 0.3f, 0.6f, 1.14f, 0.1f, 6, 0.12f),
        Shapes.Sphere(0.13f, 6).Moved(0.6f, 1.5f, 0.1f).Tinted(Palette.Butter));

    /// <summary>A tyre, and a painted disc on its hub.</summary>
    static Mesh CartWheel(float radius) => Shapes.Combine(
        Shapes.Cylinder(radius, 0.08f, 18).Tinted(Palette.Rubber), Shapes.Cylinder(radius * 0.76f, 0.1f, 14).Tinted(Palette.Rose),
        Shapes.Cylinder(radius * 0.22f, 0.14f, 8).Tinted(Palette.Chalk)).Turned(roll: 90);

    /// <summary>
    /// Stacked from below: 0.35 of base and 2.4 of shaft make 2.75, and with the ring 2.91, where
    /// the roof begins. A changed height moves all that is above it.
    /// </summary>
    static readonly Mesh posterColumn = Shapes.Combine(
        Post(Palette.Slate, 0.68f, 0.35f, sides: 12), Post(Palette.Plaster, 0.6f, 2.4f, 0, 0.35f, sides: 12),
        Post(Palette.Green.Darker(0.5f), 0.74f, 0.16f, 0, 2.75f, sides: 12),
        Post(Palette.Green.Darker(0.5f), 0.66f, 0.5f, 0, 2.91f, sides: 12, top: 0.1f));

    static readonly Material columnPaper = Billboards.Opening(Signs.Material);

    /// <summary>
    /// Two rows of two, at 0.6 and 1.7, each 0.95 high, so they stay on the shaft between 0.35 and
    /// 2.75. The upper pair is turned by a quarter, so that its seams are not above those of the
    /// lower one.
    /// </summary>
    static readonly Mesh columnPosters =
        Shapes.Combine(Wrapped(1, 0.6f, 0), Wrapped(4, 0.6f, 180), Wrapped(6, 1.7f, 90), Wrapped(2, 1.7f, 270)).Yielding();

    /// <summary>
    /// Row starts at zero, so the legs come to stand at -2.6 and 2.6, like their colliders. The
    /// panel goes from 3.2 to 7.6 and has its middle at PictureHeight. Only the panel and its lamps
    /// are yielding, not the legs.
    /// </summary>
    static readonly Mesh billboard = Shapes.Combine(
        FirmPost.Look(3.2f).Row(2, 5.2f).Moved(-2.6f, 0, 0), Shapes.Combine(
        Box(Palette.Slate, 8.4f, 4.4f, 0.38f, 0, 3.2f), Box(Palette.Iron, 8.2f, 0.08f, 0.9f, 0, 3.05f, 0.5f),
        Box(Palette.Iron, 0.08f, 0.08f, 0.8f, -2.5f, 7.6f, 0.5f), Box(Palette.Iron, 0.08f, 0.08f, 0.8f, 2.5f, 7.6f, 0.5f),
        Box(Palette.LampLight.color, 0.5f, 0.1f, 0.2f, -2.5f, 7.5f, 0.9f),
        Box(Palette.LampLight.color, 0.5f, 0.1f, 0.2f, 2.5f, 7.5f, 0.9f), Evening(8, PictureHeight)).Yielding());

    /// <summary>
    /// The panel's foot is half its height below AvenueHeight, at 3.375, so the leg of 3.4 reaches
    /// a little into it.
    /// </summary>
    static readonly Mesh avenueBoard = Shapes.Combine(
        FirmPost.Look(3.4f),
        Shapes.Combine(Box(Palette.Slate, 5.25f, 2.75f, 0.38f, 0, AvenueHeight - 2.75f / 2), Evening(5, AvenueHeight)).Yielding());

    /// <summary>On both sides, from the sea up to the sky in broad stripes.</summary>
    static Mesh Evening(float width, float middle)
    {
        Color[] stripes = [Palette.Sea.Darker(0.25f), Palette.Sea, Palette.Butter, Palette.Peach, Palette.Rose];
        // Half as high as wide and centred on the given height: for 8 and 5.4 the foot is at 3.4,
        // and five stripes of 0.8 reach up to 7.4.
        var (foot, height) = (middle - width / 4, width / 2 / stripes.Length);
        // At 0.4 they are deeper than the panel's 0.38, so they stand out by a centimetre on both
        // sides.
        return Shapes.Combine([.. stripes.Select((stripe, number) => Box(stripe, width, height, 0.4f, 0, foot + number * height))]);
    }

    /// <summary>An advertisement from the city's roofs, twice as wide as high; it looks towards -z unless it is turned.</summary>
    public static SceneObject Advertising(this SceneObject thing, int number, float height, float x, float y, float z, float yaw = 0) =>
        thing.With(Picture(Poster(number, height, 1, point => new(point, 0)).Turned(yaw: yaw).Moved(x, y, z)));

    /// <summary>An advertisement around one half of a column.</summary>
    static Mesh Wrapped(int number, float y, float yaw) => Poster(number, 0.95f, 6, point =>
    {
        // Takes x as a length along the circle, which keeps the picture from being stretched. The
        // radius is a centimetre more than the shaft's. x runs to 0.95 on either side, and 0.95 /
        // 0.61 is about 89 degrees, so two posters almost close the ring.
        var (sin, cos) = MathF.SinCos(point.X / 0.61f);
        return new(sin * 0.61f, point.Y, -cos * 0.61f);
    }).Turned(yaw: yaw).Moved(0, y, 0);

    /// <summary>
    /// A strip of upright pieces, twice as wide as high; bend puts each flat point in its place.
    /// One piece is enough for a flat poster, while a curve needs several, as every piece is flat.
    /// </summary>
    static Mesh Poster(int number, float height, int pieces, Func<Vector2, Vector3> bend)
    {
        var (picture, builder) = (Signs.Advertisement(number), new MeshBuilder());
        for (var i = 0; i <= pieces; i++)
        {
            // x goes from -height to height while u crosses the picture. Without the casts,
            // whole-number division would give 0 for every step but the last.
            var (x, u) = (((float)i / pieces * 2 - 1) * height, Maths.Lerp(picture.Left, picture.Right, (float)i / pieces));
            var (foot, outwards) = (bend(new(x, 0)),
                Vector3.Normalize(Vector3.Cross(Vector3.UnitY, bend(new(x + 0.01f, 0)) - bend(new(x - 0.01f, 0)))));
            // Foot first, then top: step i owns the vertices 2i and 2i + 1, and the faces below
            // count on that. The first step has none before it to join, so six pieces give 14
            // vertices and 12 triangles.
            builder.Vertex(foot, -outwards, new(u, picture.Bottom));
            builder.Vertex(bend(new(x, height)), -outwards, new(u, picture.Top));
            if (i > 0)
                builder.Face(i * 2 - 2, i * 2 - 1, i * 2 + 1).Face(i * 2 - 2, i * 2 + 1, i * 2);
        }
        return builder.Build("Poster");
    }

    static MeshRenderer Picture(Mesh mesh) =>
        new() { mesh = mesh, material = Signs.Material, isStatic = true, castsShadow = false };

    static Mesh Stripes(float width, Color one, Color other)
    {
        // Must be even, as each colour gets half of the stripes.
        const int Count = 8;
        var stripe = Box(Color.White, width / Count, 0.2f, 0.04f).Turned(pitch: -20);
        // For a width of 2.4 a stripe is 0.3 wide and each colour repeats every 0.6. One starts at
        // -1.05 and the other at -0.75, so they fill each other's gaps from -1.2 to 1.2.
        return Shapes.Combine(
            stripe.Tinted(one).Row(Count / 2, width / Count * 2).Moved(width / Count / 2 - width / 2, 0, 0),
            stripe.Tinted(other).Row(Count / 2, width / Count * 2).Moved(width / Count * 1.5f - width / 2, 0, 0));
    }
}
