/*
 * Builds the casino as one scene object from meshes that are made once, as static fields, and
 * shared by each call of Build. The solid parts are combined into one mesh, while glass, bulbs and
 * neon tubes are separate because each needs its own material. Collision comes from a few boxes
 * and convex meshes that repeat the measures of the visible parts, so a change to a wall, roof or
 * ledge usually has to be made in both. Static fields are set from top to bottom, so a mesh that
 * uses another field must stand below it.
 */
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>A palace of light bulbs. Its entrance looks towards x.</summary>
static class CasinoHouse
{
    /// <summary>
    /// Front and Back are x positions and Wide is half the width, so the main block is 42 deep and
    /// 54 wide, with its centre at x = (20 - 22) / 2 = -1. Roof is the height of the walls and also
    /// the foot of the tower and of the two upper blocks.
    /// </summary>
    const float Front = 20, Back = -22, Wide = 27, Roof = 9, TowerX = -6;

    /// <summary>Of the slabs on the roof, on which one walks.</summary>
    const float Top = Roof + 0.56f;

    /// <summary>
    /// Must stay above the meshes: pillar, rings and house read these colours while they are being
    /// initialised, and further down they would still hold their default value.
    /// </summary>
    static readonly Color wall = Palette.Violet.Darker(0.2f), gold = Palette.Gold;

    /// <summary>
    /// Puts the renderers, colliders and signs on the house. The box colliders end at the walking
    /// surfaces: the main one at Top, the two on the roof at 9 + 5.46 = 14.46, where their concrete
    /// slabs end. The occluder stops at Roof instead and stays within the walls. Tower, ledges and
    /// dome each get a collider of their own, since one convex shape round them together would fill
    /// the steps between them. The pillars are added after Climbable, as nobody is meant to climb
    /// them.
    /// </summary>
    public static SceneObject Build() => Scenery("Casino", house)
        .With(new MeshRenderer { mesh = glass, material = Palette.Glass, isStatic = true })
        .With(new MeshRenderer { mesh = bulbs, material = Palette.LampLight, isStatic = true, castsShadow = false })
        .With(new MeshRenderer { mesh = Neon(), material = neon, isStatic = true, castsShadow = false })
        .With(new BoxCollider { center = new((Front + Back) / 2, Top / 2, 0), size = new(Front - Back, Top, Wide * 2) })
        .With(new BoxCollider { center = new(-14, Roof + 2.73f, 17), size = new(12, 5.46f, 16) })
        .With(new BoxCollider { center = new(-14, Roof + 2.73f, -17), size = new(12, 5.46f, 16) })
        .With(new BoxCollider { center = new(Front + 0.2f, 11.9f, 0), size = new(1.2f, 5.8f, 20.6f) })
        .With(new Occluder { center = new((Front + Back) / 2, Roof / 2, 0), size = new(Front - Back, Roof, Wide * 2) })
        .With(new MeshCollider { mesh = tower, convex = true }).With(new MeshCollider { mesh = rings[0], convex = true })
        .With(new MeshCollider { mesh = rings[1], convex = true }).With(new MeshCollider { mesh = rings[2], convex = true })
        .With(new MeshCollider { mesh = dome, convex = true })
        .Showing(Shapes.Combine(
            Boards.Panel("CASINO AURORA", 4.6f).Turned(yaw: -90).Moved(Front + 0.75f, 9.6f, 0),
            Boards.Panel("CASINO AURORA", 3.4f).Moved(0, 4.6f, -Wide - 0.25f),
            Boards.Panel("CASINO AURORA", 3.4f).Turned(yaw: 180).Moved(0, 4.6f, Wide + 0.25f)), lit: true)
        .Climbable().With(Pillar(-8)).With(Pillar(-3.5f)).With(Pillar(3.5f)).With(Pillar(8));

    /// <summary>Under the edge of the canopy. Nobody climbs it.</summary>
    static SceneObject Pillar(float z) => Upright("Pillar", pillar, 0.28f, 4.2f).At(Front + 7.4f, 0, z);

    /// <summary>
    /// The height of 4.2 meets the underside of the canopy's gold plate in house, and Pillar passes
    /// the same radius and height on to Upright. Change the three together.
    /// </summary>
    static readonly Mesh pillar = Shapes.Combine(Post(gold, 0.28f, 4.2f, sides: 8), FirmPost.Foot(0.66f));

    static readonly Material neon = new() { Name = "Neon", color = Palette.Rose.Lighter(0.1f), glow = 1 };

    /// <summary>
    /// Only for collision. The visible tower in house repeats this profile with its colours, so
    /// both need the same numbers. The radius shrinks from 9 at the roof to 8 at height 38; at 16
    /// it is about 8.76, so the lowest ledge, 9.6 wide, sticks out by some 0.84.
    /// </summary>
    static readonly Mesh tower = Shapes.Lathe([new(0, 38), new(8, 38), new(9, Roof)], 16).Moved(TowerX, 0, 0);

    /// <summary>Ledges around the tower.</summary>
    static readonly Mesh[] rings =
    [
        Post(gold, 9.6f, 0.7f, TowerX, 16, sides: 16), Post(gold, 9.3f, 0.7f, TowerX, 24, sides: 16),
        Post(gold, 9, 0.7f, TowerX, 32, sides: 16),
    ];

    /// <summary>Between the points of the crown.</summary>
    static readonly Mesh dome = Post(Palette.Violet.Lighter(0.15f), 6.4f, 3, TowerX, 38, sides: 12, top: 2);

    /// <summary>
    /// Box takes its size, then x, the height of its underside, and z, so parts are stacked by
    /// adding heights: walls to 9, gold rim to 9.5, slab to 9.56, which is Top. The blocks on the
    /// roof follow the same pattern from 9 to 14.46. Reads rings directly and dome through Crown,
    /// so both must be declared above it.
    /// </summary>
    static readonly Mesh house = Shapes.Combine(
        Box(wall, Front - Back, Roof, Wide * 2, (Front + Back) / 2),
        Box(gold, Front - Back + 0.8f, 0.5f, Wide * 2 + 0.8f, (Front + Back) / 2, Roof),
        Box(gold, Front - Back + 0.3f, 0.3f, Wide * 2 + 0.3f, (Front + Back) / 2, 3.9f),
        Box(Palette.Concrete.Darker(0.1f), Front - Back - 1, 0.06f, Wide * 2 - 1, (Front + Back) / 2, Roof + 0.5f),
        Box(Palette.Violet.Darker(0.45f), 1, 5.4f, 20, Front + 0.2f, 9.2f), Box(gold, 1.2f, 0.4f, 20.6f, Front + 0.2f, 14.5f),
        Shapes.Extrusion([new(-6, 0), new(0, 4.5f), new(6, 0)], 1).Turned(yaw: 90).Moved(Front + 0.2f, 14.8f, 0)
            .Tinted(Palette.Violet),
        Shapes.Lathe([new(0, 38), new(8, 38), new(9, Roof)], 16).Moved(TowerX, 0, 0).Graded(wall, Palette.Violet.Lighter(0.15f)),
        Crown(),
        rings[0], rings[1], rings[2],
        Box(wall.Lighter(0.1f), 12, 5, 16, -14, Roof, 17), Box(wall.Lighter(0.1f), 12, 5, 16, -14, Roof, -17),
        Box(gold, 12.4f, 0.4f, 16.4f, -14, Roof + 5, 17), Box(gold, 12.4f, 0.4f, 16.4f, -14, Roof + 5, -17),
        Box(Palette.Concrete, 11.6f, 0.06f, 15.6f, -14, Roof + 5.4f, 17),
        Box(Palette.Concrete, 11.6f, 0.06f, 15.6f, -14, Roof + 5.4f, -17),
        Pillars(-Wide), Pillars(Wide), Box(gold, 0.7f, Roof, 0.9f).Row(3, 0, 0, 5.6f).Moved(Front, 0, 10.8f),
        Box(gold, 0.7f, Roof, 0.9f).Row(3, 0, 0, 5.6f).Moved(Front, 0, -22),
        Box(gold, 0.7f, Roof, 0.9f).Row(9, 0, 0, 6.6f).Moved(Back, 0, -26.4f), Cards(Back - 0.15f),
        Box(Palette.Red, 8, 0.5f, 18, Front + 4, 4.3f).Vanishing(), Box(gold, 8.3f, 0.25f, 18.3f, Front + 4, 4.2f).Vanishing(),
        Portal());

    /// <summary>
    /// The panes sit midway between the gold pillars of house. On the front the pillars stand at z
    /// = 10.8, 16.4 and 22, so the panes go to 13.6 and 19.2; along the sides the first pillars are
    /// at x = -21.3 and -14.7, so the first pane goes to -18. The three rings of tower windows fit
    /// below and between the ledges. Move a row of pillars and its panes must follow.
    /// </summary>
    static readonly Mesh glass = Shapes.Combine(
        Box(Color.White, 0.2f, 2.7f, 4.1f).Row(2, 0, 0, 5.6f).Moved(Front, 0.6f, 13.6f),
        Box(Color.White, 0.2f, 2.7f, 4.1f).Row(2, 0, 0, 5.6f).Moved(Front, 0.6f, -19.2f),
        Box(Color.White, 0.2f, 3, 4).Row(2, 0, 0, 15).Moved(Front, 0.4f, -7.5f),
        Box(Color.White, 5, 2.6f, 0.2f).Row(6, 6.6f).Moved(Back + 4, 0.7f, -Wide),
        Box(Color.White, 5, 2.6f, 0.2f).Row(6, 6.6f).Moved(Back + 4, 0.7f, Wide),
        Box(Color.White, 0.3f, 6, 2.2f, 8.6f).Ring(12).Moved(TowerX, 17.2f, 0),
        Box(Color.White, 0.3f, 6, 2.2f, 8.35f).Ring(12).Moved(TowerX, 25.2f, 0),
        Box(Color.White, 0.3f, 5, 2, 8.95f).Ring(12).Moved(TowerX, 10.4f, 0));

    /// <summary>
    /// The first row is the lit door panes, which share their spacing of 1.5 and start of -2.25
    /// with the door leaves in Portal. A row that runs from edge to edge needs one bulb more than
    /// it has gaps: 21 bulbs at a spacing of 1 go from -10 to 10 along the sign. The rings lie just
    /// outside the radius of their ledges, 9.7 against 9.6 for the lowest.
    /// </summary>
    static readonly Mesh bulbs = Shapes.Combine(
        Box(Color.White, 0.04f, 1.9f, 0.86f).Row(4, 0, 0, 1.5f).Moved(Front + 0.21f, 1, -2.25f),
        Bulb.Scaled(0.6f).Row(9, 0, 0, 0.75f).Moved(Front + 0.62f, 3.42f, -3),
        Bulb.Row(21, 0, 0, 1).Moved(Front + 0.85f, 9.25f, -10), Bulb.Row(21, 0, 0, 1).Moved(Front + 0.85f, 14.35f, -10),
        Bulb.Row(19, 0, 0, 1).Moved(Front + 8.1f, 4.45f, -9), Bulb.Row(10, 0, 0.52f).Moved(Front + 0.85f, 9.4f, -10),
        Bulb.Row(10, 0, 0.52f).Moved(Front + 0.85f, 9.4f, 10),
        Bulb.Row(27, 0, 0, 2).Moved(Front + 0.45f, Roof + 0.15f, -26), Bulb.Row(21, 2).Moved(Back, Roof + 0.15f, -Wide - 0.45f),
        Bulb.Row(21, 2).Moved(Back, Roof + 0.15f, Wide + 0.45f),
        Bulb.Moved(9.7f, 0, 0).Ring(24).Moved(TowerX, 16.2f, 0), Bulb.Moved(9.4f, 0, 0).Ring(24).Moved(TowerX, 24.2f, 0),
        Bulb.Moved(9.1f, 0, 0).Ring(24).Moved(TowerX, 32.2f, 0), Bulb.Moved(8.6f, 0, 0).Ring(24).Moved(TowerX, 38.3f, 0));

    /// <summary>
    /// A property, not a field, because bulbs above reads it while the static fields are still
    /// being set; a field at this place would be null by then.
    /// </summary>
    static Mesh Bulb => Shapes.Box(0.3f, 0.3f, 0.3f);

    /// <summary>Two double doors at the end of the carpet, with light behind their panes.</summary>
    static Mesh Portal() => Shapes.Combine(
        Box(gold, 0.8f, 3.9f, 0.6f, Front + 0.1f, 0, -3.3f), Box(gold, 0.8f, 3.9f, 0.6f, Front + 0.1f, 0, 3.3f),
        Box(gold, 1, 0.55f, 7.2f, Front + 0.1f, 3.15f), Box(Palette.Slate, 1.4f, 0.06f, 6, Front + 0.5f),
        Box(Palette.Red.Darker(0.35f), 0.2f, 3.1f, 1.46f).Row(4, 0, 0, 1.5f).Moved(Front + 0.1f, 0.05f, -2.25f),
        Box(gold, 0.05f, 0.5f, 0.9f).Row(4, 0, 0, 1.5f).Moved(Front + 0.21f, 0.3f, -2.25f),
        Box(gold, 0.16f, 0.9f, 0.08f).Row(2, 0, 0, 3).Moved(Front + 0.28f, 1.2f, -1.62f),
        Box(gold, 0.16f, 0.9f, 0.08f).Row(2, 0, 0, 3).Moved(Front + 0.28f, 1.2f, -1.38f));

    /// <summary>
    /// Seven pillars along one side wall, from x = -21.3 to 18.3. The side panes in glass rely on
    /// the spacing of 6.6.
    /// </summary>
    static Mesh Pillars(float z) => Box(gold, 0.9f, Roof, 0.7f).Row(7, 6.6f).Moved(Back + 0.7f, 0, z);

    /// <summary>Playing cards between the pillars of the back wall.</summary>
    static Mesh Cards(float x) => Shapes.Combine(
        Box(Palette.Chalk, 0.1f, 4, 3, 0, 4.4f).Row(4, 0, 0, 13.2f).Moved(x, 0, -23.1f),
        Shapes.Extrusion([new(-0.9f, 0), new(0, 1.4f), new(0.9f, 0), new(0, -1.4f)], 0.12f).Turned(yaw: 90).Moved(0, 6.4f, 0)
            .Tinted(Palette.Red)
            .Row(4, 0, 0, 13.2f).Moved(x - 0.05f, 0, -23.1f));

    /// <summary>A star on tall points.</summary>
    static Mesh Crown() => Shapes.Combine(
        Shapes.Cylinder(0.9f, 6, 4, 0.05f).Moved(6.6f, 41, 0).Tinted(gold).Ring(8).Moved(TowerX, 0, 0),
        dome, Post(gold, 0.3f, 5, TowerX, 41),
        Star().Moved(TowerX, 48, 0), Star().Turned(yaw: 90).Moved(TowerX, 48, 0));

    static Mesh Star()
    {
        // Ten points, 36 degrees apart, alternate between the tips at 3 and the notches at 1.25.
        // The first is (0, 3), so a tip points up; the second is about (0.73, 1.01). They run
        // clockwise, like the other outlines given to Extrusion here, and the count must stay even
        // or two tips would meet at the seam.
        var points = new Vector2[10];
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            points[i] = new Vector2(sin, cos) * (i % 2 == 0 ? 3 : 1.25f);
        }
        return Shapes.Extrusion(points, 0.5f).Tinted(Palette.Yellow);
    }

    /// <summary>Tubes that climb the corners and cross the front.</summary>
    static Mesh Neon() => Shapes.Combine(
        Box(Color.White, 0.2f, Roof - 0.6f, 0.2f, Front + 0.1f, 0.3f).Row(2, 0, 0, Wide * 2).Moved(0, 0, -Wide),
        Box(Color.White, 0.16f, 0.16f, 16, Front + 0.1f, 5.6f, -18.5f),
        Box(Color.White, 0.16f, 0.16f, 16, Front + 0.1f, 5.6f, 18.5f),
        Box(Color.White, 0.16f, 0.16f, 16, Front + 0.1f, 6.6f, -18.5f),
        Box(Color.White, 0.16f, 0.16f, 16, Front + 0.1f, 6.6f, 18.5f),
        Box(Color.White, 0.2f, 21, 0.2f, 8.9f, 16.6f).Ring(6).Turned(yaw: 15).Moved(TowerX, 0, 0));
}
