/*
 * Lays out the park block around a few fixed points, given from its middle: fountain, bandstand,
 * playground, meadow, pond and shed. Build sends one Plot through the helpers, from paths, hedges
 * and pond to visitors, benches and the playing field. Groves and wild flowers are scattered at
 * the end, once the pond and the meadow have been reserved with Keep. Paths, hedge gaps and gates
 * agree only through matching numbers, so a way out has to be changed in all three.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;

namespace Content.City.Props.Grounds;

/// <summary>Meadows and groves around a pond, with a fountain where the paths meet.</summary>
static class ParkGround
{
    static readonly Color gravel = Palette.Sand.Lighter(0.12f);

    /// <summary>
    /// Paths end in these points, except for the meadow, so moving one bends its paths too. The
    /// groves, benches and lanterns below have places of their own and don't follow.
    /// </summary>
    static readonly Vector2 fountain = new(8, 0), bandstand = new(-42, 48), playground = new(45, -50), meadow = new(-43, -30);

    /// <summary>From the middle of the park.</summary>
    public static readonly Vector2 pond = new(40, 38);

    /// <summary>
    /// Build puts the shed here and Hideout points here, so both move together.
    /// </summary>
    static readonly Vector2 shed = new(-67, 40);

    /// <summary>Nobody sees into the shed who doesn't stand before its door.</summary>
    public static Vector3 Hideout => CityLayout.Block("C4").Ground.Center with { Y = BlockSlab.Height } + new Vector3(shed.X, 0, shed.Y);

    static readonly Area all = new(-84, -84, 84, 84);

    /// <summary>
    /// Count is the number of trees; Build adds a third as many bushes and rocks to the same area.
    /// Some areas reach into the meadow, which is why Build reserves it first.
    /// </summary>
    static readonly (int Count, Area Area, Func<SceneObject>[] Trees)[] groves =
    [
        (18, new(-84, 58, -8, 84), [Trees.Jacaranda, Trees.Blossom, Trees.Linden]),
        (10, new(-84, 18, -58, 58), [Trees.Blossom, Trees.Jacaranda]),
        (14, new(-84, -84, -60, 0), [Trees.Pine, Trees.Birch]), (12, new(-60, -84, 4, -60), [Trees.Birch, Trees.Pine]),
        (12, new(20, -84, 84, -64), [Trees.Plane, Trees.Linden]), (9, new(64, -64, 84, -8), [Trees.Plane, Trees.Linden]),
        (12, new(4, 62, 84, 84), [Trees.Linden, Trees.Birch]), (7, new(70, 8, 84, 62), [Trees.Birch, Trees.Linden]),
        (9, new(14, -40, 40, -6), [Trees.Plane, Trees.Blossom]), (6, new(-30, -60, 2, -8), [Trees.Linden]),
        (5, new(-34, 14, -6, 44), [Trees.Linden, Trees.Plane]),
    ];

    /// <summary>Along the paths.</summary>
    static readonly (float X, float Z, float Yaw)[] benches =
    [
        (32, 6, 0), (54, 5.5f, 0), (70, -4, 180), (-26, 14, -10), (-54, 12, 5), (-7, 44, 90), (8, -28, 90), (-76, -30, -90),
        (-30, -76, 170), (-10, -69, 150), (70, 30, 90), (56, 63, 30), (30, 66, 0), (40, 9, 0),
    ];

    static readonly (float X, float Z)[] lanterns =
    [
        (76, 4), (60, -3.5f), (44, 5.5f), (28, -3), (-8, 2), (-24, 6), (-46, 6), (-68, 9), (-5, 70), (-6, 50), (0, 28),
        (18, -70), (18, -50), (14, -26), (-68, -18), (-68, -50), (-50, -72), (-20, -70), (74, 32), (70, 56), (48, 70),
        (20, 69),
    ];

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        Paths(plot);
        Hedges(plot);
        Pond(plot);
        Playground(plot);
        plot.Put(ParkBuildings.Fountain(), fountain.X, fountain.Y, radius: 4)
            .Put(ParkBuildings.Bandstand(), bandstand.X, bandstand.Y, radius: 7)
            .Put(ParkBuildings.Shed(), shed.X, shed.Y, 90, 4)
            .Put(Stands.Kiosk(), 24, -14, 140, 2).Put(Stands.IceCream(), -8, 12, 60, 1.5f);
        Visitors(plot);
        Benches(plot);
        PlayingField(plot);
        plot.Mottle(46, 11, all, Palette.Grass.Darker(0.05f), Palette.Grass.Lighter(0.05f), Palette.Grass.Darker(0.02f));
        // The corners of the mown field lie about 21.8 metres from its middle, so 24 takes in all
        // of it. This has to come before the scattering, or trees could end up on the field.
        plot.Keep(meadow.X, meadow.Y, 24);
        // The division drops the remainder: a grove of 14 trees gets 4 bushes or rocks, one of 5
        // gets 1.
        foreach (var grove in groves)
            plot.Scatter(grove.Count, 3.2f, grove.Area, grove.Trees)
                .Scatter(grove.Count / 3, 1.2f, grove.Area, Greenery.Bush, Greenery.FlowerBush, Greenery.Rock);
        plot.Scatter(50, 1, all, Greenery.WildFlowers);
        return plot.Finish();
    }

    /// <summary>
    /// The first four lead from the edges to the fountain and end where Hedges leaves gaps and sets
    /// gates: 0 in the east and north, 8 in the west, 10 in the south. The narrower ones begin on
    /// those, as at -4, 54 on the northern path, so that all hang together. The rings come after
    /// Over, since they cross the gravel.
    /// </summary>
    static void Paths(Plot plot) => plot
        .Path(gravel, 5, new(plot.HalfWidth, 0), new(45, 2), fountain)
        .Path(gravel, 4, new(-plot.HalfWidth, 8), new(-62, 6), new(-38, 12), new(-14, 6), fountain)
        .Path(gravel, 4, new(0, plot.HalfDepth), new(-4, 60), new(-2, 36), new(4, 18), fountain)
        .Path(gravel, 4, new(10, -plot.HalfDepth), new(16, -60), new(12, -36), new(10, -16), fountain)
        .Path(gravel, 3, new(-4, 54), new(-22, 52), bandstand)
        .Path(gravel, 3, new(-44, 11), new(-66, -10), new(-74, -36), new(-64, -62), new(-38, -72), new(-12, -64), new(2, -44),
            new(12, -34))
        .Path(gravel, 3, new(60, 2), new(73, 18), new(76, 42), new(62, 65), new(36, 70), new(12, 64), new(-3, 54))
        .Path(gravel, 3, new(15, -52), new(30, -54), playground)
        .Disc(gravel, fountain.X, fountain.Y, 13).Over()
        .Disc(Palette.Terracotta.Lighter(0.3f), fountain.X, fountain.Y, 9.5f, inner: 8.7f)
        .Disc(Palette.Plaster, fountain.X, fountain.Y, 7, inner: 6.2f)
        .Disc(gravel, bandstand.X, bandstand.Y, 10);

    /// <summary>Along all four sides, open where a path leads out and before the stall that looks to the street.</summary>
    static void Hedges(Plot plot)
    {
        // Turns the shop's place in the city into a z on this plot. The block is looked up by
        // name, as in Hideout, so the gap is right only when Build is given that same block.
        var stall = CityLayout.Place(PlaceKind.LootShop).Position.Z - CityLayout.Block("C4").Ground.Center.Z;
        var (east, north) = (plot.HalfWidth - 1.2f, plot.HalfDepth - 1.2f);
        // One run of positions serves as x in the north and south and as z in the east and west,
        // which counts on a plot about as deep as it is wide.
        for (var at = 6 - plot.HalfWidth; at < plot.HalfWidth - 4; at += 6.3f)
        {
            // Narrow gaps between the gates, for those who cut across.
            if (MathF.Abs(MathF.Abs(at) - 45) < 3.2f)
                continue;
            if (MathF.Abs(at) > 7)
                plot.Put(Greenery.Hedge(), at, north);
            if (MathF.Abs(at - 10) > 7)
                plot.Put(Greenery.Hedge(), at, -north);
            // Two openings on this side: 8 metres either way of the gate, and 6 of the stall.
            if (MathF.Abs(at) > 8 && MathF.Abs(at - stall) > 6)
                plot.Put(Greenery.Hedge(), east, at, 90);
            if (MathF.Abs(at - 8) > 7)
                plot.Put(Greenery.Hedge(), -east, at, 90);
        }
        plot.Put(ParkBuildings.Gate(), east, 0, 90, 0).Put(ParkBuildings.Gate(), 0, north, 0, 0)
            .Put(ParkBuildings.Gate(), 10, -north, 0, 0)
            .Put(ParkBuildings.Gate(), -east, 8, 90, 0);
    }

    static void Pond(Plot plot)
    {
        // The reserved circle is 2 metres wider than the pond's own radius, which leaves room for
        // what grows along the shore.
        plot.Keep(pond.X, pond.Y, 26, isPaved: true).Put(ParkBuildings.Pond(), pond.X, pond.Y, radius: 24)
            .Put(ParkBuildings.Jetty(), pond.X - 10, pond.Y - 21, 20, 2);
        for (var i = 0; i < 34; i++)
        {
            // 4 percent outside the shoreline, so that the plants stand on the bank. Dividing by
            // 34f matters: with whole numbers each fraction would be 0, and all of them would
            // share one spot.
            var at = PondBed.Shore(i / 34f) * 1.04f + pond;
            var thing = (i % 3) switch
            {
                0 => Greenery.Reeds(),
                1 => Greenery.Rock().Sized(plot.Random.Between(0.4f, 0.9f)),
                _ => Greenery.GrassTuft(),
            };
            plot.Put(thing, at.X, at.Y, i * 77, 0.3f);
        }
    }

    /// <summary>
    /// Only the disc and the path leading here follow the playground's point. The equipment has
    /// fixed places within the disc's 14 metres, the benches and the picnic table just outside it,
    /// and all of them have to be moved by hand.
    /// </summary>
    static void Playground(Plot plot) => plot.Disc(Palette.Butter.Darker(0.05f), playground.X, playground.Y, 14)
        .Put(Playthings.Swing(), 40, -42, 20, 2.5f).Put(Playthings.Slide(), 52, -46, 120, 3)
        .Put(Playthings.SandPit(), 44, -56, radius: 3)
        .Put(Playthings.ClimbingFrame(), 53, -57, 30, 2.5f)
        .Put(Playthings.Roundabout(), 36, -52, radius: 1.5f).Put(Playthings.SpringHorse(), 46, -48)
        .Put(Playthings.SpringHorse(), 48, -50, 70)
        .Put(Seats.Bench(), 31, -60, 220).Put(Seats.Bench(), 58, -40, 40).Put(Seats.Picnic(), 34, -40, 30);

    /// <summary>Mown in stripes, with lines of chalk and nothing else, so that there is room for anything.</summary>
    static void PlayingField(Plot plot)
    {
        // Half and Depth both count from the middle, so the field measures 36 by 22.5 metres.
        // Eight stripes of 4.5 fill the 36 exactly; whoever changes one of the three numbers has
        // to adapt the others.
        const float Half = 18, Depth = 11.25f, Stripe = 4.5f, Line = 0.15f;
        var (x, z) = (meadow.X, meadow.Y);
        for (var stripe = 0; stripe < 8; stripe++)
        {
            // Middle of the stripe: -58.75 for the first and -27.25 for the last, around the
            // meadow's x of -43. The stripes reach a metre beyond the chalk at both ends.
            var at = x - Half + (stripe + 0.5f) * Stripe;
            plot.Pave(stripe % 2 == 0 ? Palette.Grass.Darker(0.07f) : Palette.Grass.Lighter(0.04f), Stripe, new(at, z - Depth - 1),
                new(at, z + Depth + 1));
        }
        plot.Over().Disc(Palette.Chalk, x, z, 4, inner: 4 - Line).Pave(Palette.Chalk, Line, new(x, z - Depth), new(x, z + Depth));
        // With each side come one long line, one short line and a box 10 metres wide that reaches
        // 5 metres into the field.
        foreach (var side in new[] { -1, 1 })
            plot.Pave(Palette.Chalk, Line, new(x - Half, z + side * Depth), new(x + Half, z + side * Depth))
                .Pave(Palette.Chalk, Line, new(x + side * Half, z - Depth), new(x + side * Half, z + Depth))
                .Pave(Palette.Chalk, Line, new(x + side * Half, z - 5), new(x + side * (Half - 5), z - 5),
                    new(x + side * (Half - 5), z + 5), new(x + side * Half, z + 5));
    }

    /// <summary>Around the fountain, and inside the gate where the game begins.</summary>
    static void Visitors(Plot plot) => plot
        .Put(Gatherings.Musician(), fountain.X, fountain.Y + 6, 180, 0).Put(Gatherings.Birds(), fountain.X + 6, fountain.Y, -90, 0)
        .Put(Gatherings.Photographer(), fountain.X - 6, fountain.Y, 90, 0).Put(Gatherings.Chat(), fountain.X, fountain.Y - 6, 0, 0)
        .Put(Gatherings.Birds(), 66, 2.5f, 0, 0).Put(Gatherings.Chat(), 73, -1, 180, 0).Put(Gatherings.Outing(1), 48, 2.6f, 0, 0)
        .Put(Gatherings.Musician(), 70, -5.2f, 180, 0).Put(Gatherings.Friends(), 78.5f, 7, 0, 0)
        .Put(Gatherings.Photographer(), 79, -7.5f, 200, 0)
        .Put(Gatherings.Date(), 62, 5.6f, 20, 0).Put(Gatherings.Outing(6), 68, 9, 30, 0);

    static void Benches(Plot plot)
    {
        // Beside the path on which the game begins.
        foreach (var (x, z) in new[] { (82.2f, 4.4f), (82.2f, -4.4f), (75.6f, 4.6f), (75.6f, -4.6f) })
            plot.Put(x > 80 ? Greenery.FlowerBed() : Greenery.LavenderBed(), x, z);
        for (var i = 0; i < 8; i++)
        {
            // Half a step puts the eight at 22.5, 67.5 degrees and so on, which keeps the four
            // directions of the main paths free. Sine goes to x and cosine to z, so the angle
            // counts from north and serves as the turn as well. The first bench stands at about
            // 12.4, 10.6.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            plot.Put(i % 2 == 0 ? Seats.Bench() : Greenery.FlowerTub(), fountain.X + sin * 11.5f, fountain.Y + cos * 11.5f,
                (i + 0.5f) * 45, 1);
        }
        foreach (var (x, z, yaw) in benches)
            plot.Put(Seats.Bench(), x, z, yaw);
        foreach (var (x, z) in lanterns)
            plot.Put(Lamps.Lantern(), x, z);
    }
}
