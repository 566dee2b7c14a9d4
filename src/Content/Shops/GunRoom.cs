/*
 * Furnishes the weapon shop between side walls at ±Side, with the goods at z 0 and everything else
 * towards -z. Most of it is merged into one mesh, furniture, which Build shows as Fittings;
 * counter and crates are solid objects of their own. The meshes are static fields, made once from
 * the small builders below them, so the order of these fields matters. Random parts take fixed
 * seeds and come out the same each time.
 */
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Purposes;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>Counter, panelling and stock of the weapon shop. The wall with the goods is at z 0, the customers stand before -z.</summary>
static class GunRoom
{
    /// <summary>From the goods to the middle of the counter; the eye of whoever chooses stands between the two.</summary>
    public const float CounterAway = 2.1f;

    /// <summary>From the way in on the left to the wall on the right: the clerk stands behind that end.</summary>
    const float CounterLeft = -4.5f, CounterWidth = Side - CounterLeft, CounterHeight = 1.05f;

    /// <summary>
    /// The x of the right wall, and negated that of the left. The counter runs up to it, so its
    /// width follows that of the room: a Side of 6 would give 10.5.
    /// </summary>
    const float Side = SalesRoom.Width / 2, Panelling = 1.15f;

    /// <summary>Metres from which on nobody sees it through the door.</summary>
    const float Sight = 45;

    /// <summary>
    /// Has to stay above the meshes: static fields are set in the order of the text, and counter
    /// and furniture read these colours while they are made.
    /// </summary>
    static readonly Color brass = Palette.Gold.Darker(0.1f), felt = Palette.Pine.Lighter(0.05f);

    public static SceneObject Build()
    {
        // The limit of sight applies to the fittings alone; counter and crates are not part of it.
        var things = Scenery("Fittings", furniture).Coated(Construction.Lamplit).Unshading();
        things.SeenUntil(Sight, things.Find<MeshRenderer>()!);
        // Half its width from CounterLeft puts the counter's ends exactly at CounterLeft and at
        // the right wall. The crates' box begins 5 cm from the left wall.
        return new("Room")
        {
            Children =
            {
                things,
                Solid("Counter", counter, new(CounterWidth, CounterHeight, 0.7f)).At(CounterLeft + CounterWidth / 2, 0, -CounterAway),
                Solid("Crates", crates, new(0.9f, 1.1f, 1.9f)).At(0.5f - Side, 0, -5.3f),
            },
        };
    }

    /// <summary>Its panels look at the customers.</summary>
    static readonly Mesh counter = Shapes.Combine(
        Box(Palette.DarkWood, CounterWidth, 0.95f, 0.56f), Box(Palette.Wood.Lighter(0.1f), CounterWidth, 0.1f, 0.75f, 0, 0.95f),
        Box(Palette.Ink, CounterWidth, 0.1f, 0.6f),
        Shapes.Combine(Box(Palette.Wood.Darker(0.12f), 1.14f, 0.64f, 0.02f),
            Box(Palette.DarkWood.Lighter(0.06f), 0.98f, 0.48f, 0.03f, 0, 0.08f))
            .Row(8, CounterWidth / 8).Moved(CounterWidth / 16 - CounterWidth / 2, 0.21f, -0.285f),
        Box(brass, CounterWidth, 0.035f, 0.035f, 0, 0.16f, -0.4f));

    /// <summary>
    /// Label and latches are on the +x side, which looks into the room from the left wall. The
    /// label's middle is at 0.405, so it stands out 1 cm from the side at 0.4.
    /// </summary>
    static readonly Mesh crate = Shapes.Combine(
        Box(Palette.Leaf.Darker(0.35f), 0.8f, 0.5f, 0.85f), Box(Palette.Leaf.Darker(0.22f), 0.84f, 0.07f, 0.89f, 0, 0.43f),
        Box(Palette.Yellow, 0.01f, 0.12f, 0.4f, 0.405f, 0.17f), Box(Palette.Iron, 0.03f, 0.09f, 0.08f, 0.42f, 0.36f, -0.25f),
        Box(Palette.Iron, 0.03f, 0.09f, 0.08f, 0.42f, 0.36f, 0.25f));

    /// <summary>
    /// The upper crate rests on both lids, at 0.43 + 0.07 = 0.5, and ends at 1.0, within the 1.1
    /// that Build gives the solid. It needs crate to be set before.
    /// </summary>
    static readonly Mesh crates = Shapes.Combine(
        crate.Moved(0, 0, -0.47f), crate.Moved(0, 0, 0.47f), crate.Turned(yaw: 9).Moved(0, 0.5f, -0.1f));

    /// <summary>Paper, shot at; it hangs on the right wall.</summary>
    static Mesh Target(int seed)
    {
        // The seed fixes the holes: the same number gives the same target.
        var (random, parts) = (new Random(seed), new List<Mesh>
        {
            Box(Palette.Wood.Darker(0.1f), 0.94f, 1.14f, 0.03f, 0, -0.57f), Box(Palette.Chalk, 0.86f, 1.06f, 0.04f, 0, -0.53f),
        });
        // Radii go from 0.38 down to 0.06. Each ring is 3 mm thicker than the one around it and so
        // is not hidden by it. The red middle is asked for first, because 4 is even too and would
        // turn dark.
        for (var ring = 0; ring < 5; ring++)
            parts.Add(Shapes.Cylinder(0.38f - ring * 0.08f, 0.044f + ring * 0.003f, 24).Turned(pitch: 90)
                .Tinted(ring == 4 ? Palette.Red : ring % 2 == 0 ? Palette.Ink.Lighter(0.1f) : Palette.Chalk));
        // Holes stay within 0.26 of the middle, inside the outer ring of 0.38, and gather towards
        // the centre because the distance is drawn evenly. At 0.07 they are longer than the
        // thickest ring, 0.056, and show on all of them.
        for (var shot = 0; shot < 9; shot++)
        {
            var (sin, cos) = MathF.SinCos(random.Between(0, MathF.Tau));
            var away = random.Between(0, 0.26f);
            parts.Add(Shapes.Cylinder(0.014f, 0.07f, 6).Turned(pitch: 90).Moved(sin * away, cos * away, 0).Tinted(Palette.Butter));
        }
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// What stands on the counter takes its height and depth from the counter's constants and moves
    /// with them. The x values are fixed and have to lie between CounterLeft and Side. The shelves
    /// are 0.55 apart.
    /// </summary>
    static readonly Mesh furniture = Shapes.Combine(
        Boards().Moved(0.02f - Side, 0, 0), Boards().Moved(Side - 0.02f, 0, 0),
        Target(1).Turned(yaw: 90).Moved(Side - 0.03f, 2.05f, -3.2f), Target(2).Turned(yaw: 90).Moved(Side - 0.03f, 2.05f, -4.4f),
        Target(3).Turned(yaw: 90).Moved(Side - 0.03f, 2.05f, -5.6f),
        Ammunition(1).Turned(yaw: -90).Moved(-Side, 1.5f, -3.9f), Ammunition(2).Turned(yaw: -90).Moved(-Side, 2.05f, -3.9f),
        Ammunition(3).Turned(yaw: -90).Moved(-Side, 2.6f, -3.9f),
        Rug(), Till().Moved(4.7f, CounterHeight, -CounterAway), Bench().Moved(-3.7f, CounterHeight, -CounterAway),
        Boxes().Moved(3.4f, CounterHeight, -CounterAway));

    /// <summary>Along a side wall.</summary>
    static Mesh Boards()
    {
        // Planks fill the depth from z 0 to the far end without gaps. plank * 7 % 3 runs 0, 1, 2
        // and over again, for three shades from 0.05 to 0.1.
        const int Planks = 20;
        const float Width = SalesRoom.Depth / Planks;
        return Shapes.Combine([
            .. Enumerable.Range(0, Planks).Select(plank =>
                Box(Palette.DarkWood.Lighter(0.05f + plank * 7 % 3 * 0.025f), 0.04f, Panelling, Width, 0, 0, -(plank + 0.5f) * Width)),
            Box(Palette.Wood, 0.12f, 0.06f, SalesRoom.Depth, 0, Panelling, -SalesRoom.Depth / 2),
            Box(Palette.Ink, 0.07f, 0.12f, SalesRoom.Depth, 0, 0, -SalesRoom.Depth / 2)]);
    }

    /// <summary>A shelf of cartons, sorted as they are sold.</summary>
    static Mesh Ammunition(int seed)
    {
        const int Piles = 13;
        const float Width = 3.3f;
        Color[] colors = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Orange, Palette.Blue];
        var random = new Random(seed);
        return Shapes.Combine([
            Box(Palette.Wood, Width, 0.04f, 0.32f, 0, 0, -0.16f),
            .. Enumerable.Range(0, Piles).Select(pile =>
            {
                // The whole-number division gives three neighbouring piles one colour, and the
                // seed shifts the start: with 1, piles 0 to 2 are yellow and pile 12 is red again.
                // Piles are 0.25 apart and cartons 0.2 wide.
                var (color, x) = (colors[(pile / 3 + seed) % colors.Length], (pile + 0.5f) * Width / Piles - Width / 2);
                // Next leaves out its upper bound, so a pile has one to three cartons, each 4 mm
                // aside from the one below. Three reach 0.34, which fits under the next shelf.
                return Shapes.Combine(Box(color, 0.2f, 0.1f, 0.2f), Box(Palette.Chalk, 0.13f, 0.05f, 0.21f, 0, 0.025f))
                    .Row(random.Next(1, 4), 0.004f, 0.102f).Moved(x, 0.04f, -0.17f);
            })]);
    }

    /// <summary>
    /// Three sheets with their tops at 0.04, 0.046 and 0.052, so no two faces coincide. Each is
    /// smaller than the one below, which leaves a red edge of 0.15 and a brass line of 0.07.
    /// </summary>
    static Mesh Rug() => Shapes.Combine(
        Box(Palette.Red.Darker(0.35f), 6, 0.02f, 2.4f, 0, 0.02f, -4.2f), Box(brass, 5.7f, 0.02f, 2.1f, 0, 0.026f, -4.2f),
        Box(Palette.Red.Darker(0.2f), 5.56f, 0.02f, 1.96f, 0, 0.032f, -4.2f));

    /// <summary>
    /// The sloping body stands on the 0.16 high drawer. The mint display is 5 mm deeper than its
    /// dark case and so shows on its faces.
    /// </summary>
    static Mesh Till() => Shapes.Combine(
        Shapes.Block(0.46f, 0.16f, 0.4f, 0.02f).Standing().Tinted(brass),
        Shapes.Extrusion([new(-0.19f, 0), new(0.19f, 0), new(0.19f, 0.3f), new(0.05f, 0.3f)], 0.42f).Turned(yaw: -90).Moved(0, 0.16f, 0)
            .Tinted(brass.Darker(0.12f)),
        Box(Palette.Ink, 0.36f, 0.13f, 0.05f, 0, 0.44f, -0.1f), Box(Palette.Mint, 0.2f, 0.07f, 0.055f, 0, 0.47f, -0.1f));

    /// <summary>Where a pistol is taken apart and oiled.</summary>
    static Mesh Bench() => Shapes.Combine(
        Box(felt, 1, 0.012f, 0.5f), Box(Palette.Iron, 0.3f, 0.035f, 0.04f, -0.2f, 0.012f, 0.06f),
        Box(Palette.Slate, 0.24f, 0.03f, 0.035f).Turned(yaw: 14).Moved(0.1f, 0.03f, -0.1f),
        Box(Palette.DarkWood, 0.06f, 0.03f, 0.13f, -0.32f, 0.012f, -0.02f), Post(brass, 0.035f, 0.12f, 0.36f, 0.01f, 0.1f, 10, 0.02f),
        Beam(Palette.Steel, new(0.2f, 0.02f, 0.12f), new(0.34f, 0.02f, -0.16f), 0.014f));

    static Mesh Boxes() => Shapes.Combine(
        Box(Palette.Red, 0.2f, 0.1f, 0.2f), Box(Palette.Red.Darker(0.1f), 0.2f, 0.1f, 0.2f).Turned(yaw: 16).Moved(0.02f, 0.1f, 0),
        Box(Palette.Yellow, 0.2f, 0.1f, 0.2f, -0.26f), Post(brass, 0.05f, 0.035f, 0.4f, 0, -0.1f, 12, 0.03f));
}
