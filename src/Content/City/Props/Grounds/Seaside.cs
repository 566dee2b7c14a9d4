/*
 * Makes what stands or lies on a beach, from umbrellas and towels to a lifeguard tower, a
 * volleyball court and a bar. The public methods hand out meshes that are built once, when the
 * class is first used, and add colliders and lettering. Umbrellas, loungers and towels exist once
 * for each colour in stripes and in the same order, so one stripe number finds parts that match;
 * it is taken by remainder and must not be negative. Collider sizes are written out apart from the
 * meshes, so whoever changes a mesh has to check them too.
 */
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What people bring to a beach or find there. Everything looks to the sea at -z.</summary>
static class Seaside
{
    /// <summary>
    /// Has to stay above the next fields: static fields are filled from top to bottom, and
    /// ConvertAll throws on a null array. One more colour here is enough for one more umbrella,
    /// pair of loungers and towel.
    /// </summary>
    static readonly Color[] stripes = [Palette.Red, Palette.Teal, Palette.Orange, Palette.Blue, Palette.Yellow];

    /// <summary>
    /// Two methods are called Towel. The one meant here takes a Color and builds a mesh; the public
    /// one takes a number and looks that mesh up.
    /// </summary>
    static readonly Mesh[] umbrellas = Array.ConvertAll(stripes, Parasol), loungers = Array.ConvertAll(stripes, Loungers),
    towels = Array.ConvertAll(stripes, Towel);

    /// <summary>With two loungers.</summary>
    [Template("City/Props/BeachUmbrella")]
    public static SceneObject Umbrella() => Umbrella(0);

    /// <summary>
    /// The added box covers both loungers. It ends at 0.4, the top of their seats (0.35 + 0.05),
    /// and its width of 2.6 goes a little beyond their outer edges at ±1.2. Stripe 6 gives the
    /// second colour, 6 % 5 = 1.
    /// </summary>
    public static SceneObject Umbrella(int stripe) => Upright("Beach umbrella", umbrellas[stripe % stripes.Length], 0.1f, 2.2f)
        .With(new BoxCollider { center = new(0, 0.2f, 0), size = new(2.6f, 0.4f, 1.9f) })
        .Detailed(loungers[stripe % stripes.Length]).Falling(25, 1500);

    public static SceneObject Towel(int stripe) => Scenery("Towel", towels[stripe % stripes.Length]);

    /// <summary>
    /// The lower box fills the room between the legs up to 2.4, the upper one goes on from there to
    /// 5 around the cabin, and the ramp leads up to where they meet.
    /// </summary>
    [Template("City/Props/LifeguardTower")]
    public static SceneObject Tower() => Scenery("Lifeguard tower", tower)
        .With(new BoxCollider { center = new(0, 3.7f, 0.2f), size = new(2.4f, 2.6f, 2.4f) })
        .With(new BoxCollider { center = new(0, 1.2f, 0), size = new(3, 2.4f, 3) })
        .With(new MeshCollider { mesh = ramp, convex = true });

    /// <summary>
    /// The net is a child of its own, so that Bursting concerns it and its posts but not the lines
    /// and the ball. There are colliders at the posts only, none across the net.
    /// </summary>
    [Template("City/Props/Volleyball")]
    public static SceneObject Volleyball() => new SceneObject("Volleyball").Detailed(court).With(new SceneObject("Net").Detailed(net)
        .With(new BoxCollider { center = new(0, 1.2f, -4.6f), size = new(0.15f, 2.4f, 0.15f) })
        .With(new BoxCollider { center = new(0, 1.2f, 4.6f), size = new(0.15f, 2.4f, 0.15f) }).Bursting(60));

    /// <summary>
    /// The board's faces are at z ±1.975, so lettering at ±2.02 stands just in front of them. The
    /// second one is turned by 180 degrees to be read from behind.
    /// </summary>
    [Template("City/Props/BeachBar")]
    public static SceneObject Bar() => Solid("Beach bar", bar, new(6, 2.8f, 3.6f)).Showing("BEACH", 0.9f, 0, 2.95f, -2.02f)
        .Showing("BEACH", 0.9f, 0, 2.95f, 2.02f, 180);

    [Template("City/Props/Surfboards")]
    public static SceneObject Surfboards() => Solid("Surfboards", boards, new(2.6f, 1.8f, 0.5f)).Bursting(30, 1500);

    [Template("City/Props/BeachCabins")]
    public static SceneObject Cabins() => Solid("Beach cabins", cabins, new(8, 2.6f, 1.8f));

    [Template("City/Props/SandCastle")]
    public static SceneObject SandCastle() => Scenery("Sand castle", castle);

    [Template("City/Props/Shower")]
    public static SceneObject Shower() => Upright("Shower", shower, 0.12f, 2.4f).Falling(40);

    /// <summary>
    /// For collision only; what one sees is the plank in tower. Four metres long around z 3.5, it
    /// begins at z 1.5, where the lower box of Tower ends. The plank follows the same slope:
    /// atan(2.4 / 4) ≈ 31 degrees, and √(2.4² + 4²) ≈ 4.66 for its length.
    /// </summary>
    static readonly Mesh ramp = Shapes.Wedge(1.1f, 2.4f, 4).Turned(yaw: 180).Standing().Moved(0, 0, 3.5f);

    /// <summary>
    /// Each storey starts where the last one ends: platform at 2.4, red wall at 2.54, windows at
    /// 3.44. The wall's front is at z -0.8, and the white cross stands out from it by 0.04.
    /// </summary>
    static readonly Mesh tower = Shapes.Combine(
        Beam(Palette.Wood, new(-1.5f, 0, -1.5f), new(-1.2f, 2.4f, -1.2f), 0.18f),
        Beam(Palette.Wood, new(1.5f, 0, -1.5f), new(1.2f, 2.4f, -1.2f), 0.18f),
        Beam(Palette.Wood, new(-1.5f, 0, 1.5f), new(-1.2f, 2.4f, 1.2f), 0.18f),
        Beam(Palette.Wood, new(1.5f, 0, 1.5f), new(1.2f, 2.4f, 1.2f), 0.18f),
        Beam(Palette.Wood, new(-1.4f, 0.4f, -1.4f), new(1.25f, 2.2f, -1.25f), 0.1f),
        Box(Palette.Wood, 3.2f, 0.14f, 3.6f, 0, 2.4f, -0.1f),
        Box(Palette.Red, 2.2f, 0.9f, 2.2f, 0, 2.54f, 0.3f), Box(Palette.Haze.Darker(0.3f), 2.05f, 0.9f, 2.05f, 0, 3.44f, 0.3f),
        Box(Palette.Red, 0.15f, 1, 0.15f).Row(2, 2.05f).Moved(-1.02f, 3.4f, -0.75f),
        Box(Palette.Red, 0.15f, 1, 0.15f).Row(2, 2.05f).Moved(-1.02f, 3.4f, 1.3f),
        Shapes.Cylinder(2.1f, 0.7f, 4, 0.5f).Turned(yaw: 45).Moved(0, 4.7f, 0.2f).Tinted(Palette.Chalk),
        Box(Palette.Chalk, 0.9f, 0.3f, 0.04f, 0, 2.8f, -0.82f), Box(Palette.Chalk, 0.3f, 0.8f, 0.04f, 0, 2.58f, -0.82f),
        Box(Palette.Wood, 1.1f, 0.08f, 4.6f).Turned(pitch: 31).Moved(0, 1.25f, 3.5f),
        Post(Palette.Chalk, 0.05f, 2, -1.5f, 2.5f, -1.7f, 5),
        Shapes.Extrusion([new(0, 0), new(0, 0.8f), new(1.2f, 0.4f)], 0.04f).Moved(-1.45f, 3.7f, -1.7f).Tinted(Palette.Yellow));

    /// <summary>
    /// Sixteen cords at steps of 0.6 reach from z -4.5 to 4.5, just inside the posts. The posts at
    /// ±4.6 must stay where Volleyball puts its colliders.
    /// </summary>
    static readonly Mesh net = Shapes.Combine(
        Post(Palette.Wood, 0.07f, 2.5f, 0, 0, -4.6f), Post(Palette.Wood, 0.07f, 2.5f, 0, 0, 4.6f),
        Box(Palette.Chalk, 0.03f, 0.09f, 9.2f, 0, 2.35f),
        Box(Palette.Chalk, 0.03f, 0.06f, 9.2f, 0, 1.5f),
        Box(Palette.Slate, 0.02f, 0.85f, 0.03f).Row(16, 0, 0, 0.6f).Moved(0, 1.52f, -4.5f),
        Box(Palette.Slate, 0.02f, 0.03f, 9.2f, 0, 1.8f), Box(Palette.Slate, 0.02f, 0.03f, 9.2f, 0, 2.08f));

    static readonly Mesh court = Shapes.Combine(
        Box(Palette.Blue, 16, 0.02f, 0.08f, 0, 0, -4), Box(Palette.Blue, 16, 0.02f, 0.08f, 0, 0, 4),
        Box(Palette.Blue, 0.08f, 0.02f, 8, -8),
        Box(Palette.Blue, 0.08f, 0.02f, 8, 8), Shapes.Sphere(0.16f, 6).Moved(3, 0.16f, 1).Tinted(Palette.Yellow));

    /// <summary>
    /// The roof is a cylinder with four sides. The turn by 45 degrees sets them parallel to the
    /// walls, and only then may x be stretched; the other way round it would become a slanting
    /// rhombus. Rows are centred by moving them back by half their span: five posts at steps of 1.1
    /// span 4.4, hence -2.2.
    /// </summary>
    static readonly Mesh bar = Shapes.Combine(
        Box(Palette.Wood, 6, 1.05f, 3.4f), Box(Palette.DarkWood, 6.4f, 0.1f, 3.8f, 0, 1.05f),
        Box(Palette.DarkWood.Darker(0.3f), 4.6f, 1.6f, 1.6f, 0, 1.1f), Box(Palette.DarkWood, 0.16f, 2.8f, 0.16f, -2.9f, 0, -1.6f),
        Box(Palette.DarkWood, 0.16f, 2.8f, 0.16f, 2.9f, 0, -1.6f), Box(Palette.DarkWood, 0.16f, 2.8f, 0.16f, -2.9f, 0, 1.6f),
        Box(Palette.DarkWood, 0.16f, 2.8f, 0.16f, 2.9f, 0, 1.6f),
        Box(Palette.Rose, 5, 1, 3.95f, 0, 2.9f),
        Shapes.Cylinder(3.4f, 1.7f, 4, 0.4f).Turned(yaw: 45).Scaled(1.55f, 1, 1).Moved(0, 4.5f, 0)
            .Graded(Palette.Sand.Darker(0.25f), Palette.Sand),
        Post(Palette.Chalk, 0.22f, 0.7f, 0, 0, -2.5f, top: 0.16f).Row(5, 1.1f).Moved(-2.2f, 0, 0),
        Post(Palette.Orange, 0.06f, 0.2f, 0, 1.15f, -1.6f, 5).Row(4, 1.2f).Moved(-1.8f, 0, 0));

    static readonly Mesh boards = Shapes.Combine(
        Box(Palette.DarkWood, 2.6f, 0.1f, 0.1f, 0, 0.9f, 0.15f), Box(Palette.DarkWood, 0.1f, 0.95f, 0.1f, -1.2f, 0, 0.15f),
        Box(Palette.DarkWood, 0.1f, 0.95f, 0.1f, 1.2f, 0, 0.15f),
        Surfboard(Palette.Yellow, -0.9f), Surfboard(Palette.Teal, -0.3f), Surfboard(Palette.Rose, 0.3f),
        Surfboard(Palette.Chalk, 0.9f));

    /// <summary>
    /// The middles are 2 metres apart, the width of one roof, so the roofs touch and the row is 8
    /// metres wide, as the collider in Cabins expects.
    /// </summary>
    static readonly Mesh cabins = Shapes.Combine(Cabin(Palette.Teal, -3), Cabin(Palette.Yellow, -1), Cabin(Palette.Rose, 1),
        Cabin(Palette.Blue, 3));

    /// <summary>
    /// Ring(4) repeats the one corner tower around the middle. The flag is 0.16 long with its
    /// middle at x 0.08, so it begins at the pole.
    /// </summary>
    static readonly Mesh castle = Shapes.Combine(
        Box(Palette.Sand.Darker(0.08f), 1.2f, 0.35f, 1.2f),
        Post(Palette.Sand.Darker(0.04f), 0.22f, 0.6f, 0.55f, 0, 0.55f, top: 0.16f).Ring(4),
        Post(Palette.Sand, 0.3f, 0.8f, top: 0.2f), Post(Palette.Red, 0.015f, 0.3f, 0, 0.8f, sides: 3),
        Box(Palette.Red, 0.16f, 0.1f, 0.01f, 0.08f, 1), Post(Palette.Blue, 0.14f, 0.26f, 1, 0, 0.3f, top: 0.18f));

    static readonly Mesh shower = Shapes.Combine(
        Box(Palette.Concrete, 1.6f, 0.08f, 1.6f), Post(Palette.Teal, 0.07f, 2.4f),
        Beam(Palette.Steel, new(0, 2.3f, 0), new(0.4f, 2.3f, 0), 0.05f), Post(Palette.Steel, 0.12f, 0.08f, 0.4f, 2.2f));

    static Mesh Parasol(Color stripe)
    {
        // Must be even: with 7, panels 6 and 0 would both have the stripe and lie side by side.
        const int Panels = 8;
        var builder = new MeshBuilder();
        for (var panel = 0; panel < Panels; panel++)
        {
            // Rim(8) is a full turn and meets Rim(0) but for rounding, so the last panel closes
            // the canopy without a remainder.
            Vector3 Rim(int at) =>
                new(MathF.Sin(at * MathF.Tau / Panels) * 1.45f, 1.95f, MathF.Cos(at * MathF.Tau / Panels) * 1.45f);
            var top = new Vector3(0, 2.45f, 0);
            builder.Color = panel % 2 == 0 ? stripe : Palette.Chalk;
            builder.Triangle(top, Rim(panel), Rim(panel + 1));
            // The same triangle with two corners swapped faces downwards and gives the canopy a
            // darker underside.
            builder.Color = (panel % 2 == 0 ? stripe : Palette.Chalk).Darker(0.25f);
            builder.Triangle(top, Rim(panel + 1), Rim(panel));
        }
        return Shapes.Combine(Post(Palette.Chalk, 0.035f, 2.5f, sides: 4), builder.Build().Turned(roll: 8));
    }

    /// <summary>
    /// Row puts the second one at 1.7; moving both back by half of that leaves them at ±0.85, with
    /// the pole between them.
    /// </summary>
    static Mesh Loungers(Color cloth) => Lounger(cloth).Row(2, 1.7f).Moved(-0.85f, 0, 0);

    static Mesh Lounger(Color cloth) => Shapes.Combine(
        Box(Palette.Chalk, 0.7f, 0.06f, 1.3f, 0, 0.3f, -0.25f), Box(cloth.Lighter(0.15f), 0.6f, 0.05f, 1.3f, 0, 0.35f, -0.25f),
        Box(cloth.Lighter(0.15f), 0.66f, 0.07f, 0.75f).Turned(pitch: -35).Moved(0, 0.54f, 0.65f),
        Box(Palette.Chalk, 0.6f, 0.3f, 0.06f, 0, 0, -0.75f), Box(Palette.Chalk, 0.6f, 0.3f, 0.06f, 0, 0, 0.3f));

    /// <summary>
    /// The white bands are 0.01 wider and 0.005 higher than the cloth, since faces in one plane
    /// would flicker.
    /// </summary>
    static Mesh Towel(Color stripe) => Shapes.Combine(
        Box(stripe, 1, 0.03f, 1.9f), Box(Palette.Chalk, 1.01f, 0.035f, 0.2f, 0, 0, -0.6f),
        Box(Palette.Chalk, 1.01f, 0.035f, 0.2f, 0, 0, 0.6f),
        Shapes.Sphere(0.18f, 6).Moved(0.9f, 0.18f, 0.5f).Tinted(stripe.Lighter(0.2f)));

    /// <summary>
    /// The pitch leans the board back about its foot. At the height of the rail, 0.95, that makes
    /// 0.95 × sin 8° ≈ 0.13, which is within the rail's z from 0.1 to 0.2.
    /// </summary>
    static Mesh Surfboard(Color color, float x) => Shapes.Extrusion(
        [new(-0.16f, 0), new(-0.26f, 0.7f), new(-0.22f, 1.5f), new(0, 2.1f), new(0.22f, 1.5f), new(0.26f, 0.7f), new(0.16f, 0)],
        0.07f)
        .Turned(pitch: 8).Moved(x, 0, 0).Tinted(color);

    /// <summary>
    /// In front, walls end at z -0.85, stripes at -0.86 and the door at -0.885, so none of them
    /// hides another or shares its plane.
    /// </summary>
    static Mesh Cabin(Color color, float x) => Shapes.Combine(
        Box(color.Lighter(0.1f), 1.7f, 2, 1.7f, x), Box(Palette.Chalk, 0.3f, 2, 1.72f, x - 0.55f),
        Box(Palette.Chalk, 0.3f, 2, 1.72f, x + 0.55f), Box(color.Darker(0.25f), 0.7f, 1.7f, 0.05f, x, 0.05f, -0.86f),
        Shapes.Extrusion([new(-1, 0), new(0, 0.7f), new(1, 0)], 2).Moved(x, 2, 0).Tinted(Palette.Chalk));
}
