/*
 * Lays out one city block in the plot's own coordinates, where x grows to the east, z grows to the
 * north and 0, 0 is the middle. Build makes a Plot from the block and hands that same plot to
 * Parking and StreetSide, which add their parts to it. Put takes x, z, a turn in degrees, a radius
 * and a height. Finish yields the scene object, so it has to come last.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;

namespace Content.City.Props.Grounds;

/// <summary>The hall between a square with banners and its parking ground.</summary>
static class HallGround
{
    /// <summary>
    /// The building, its two approaches and the things along the street follow hall. Only the ring
    /// follows helipad: the strokes of the H are written out around x 72 and have to be moved with
    /// it.
    /// </summary>
    static readonly Vector2 hall = new(-14, 0), helipad = new(72, 0);

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (west, north) = (-plot.HalfWidth, plot.HalfDepth);
        plot.Put(Hall.Build(), hall.X, hall.Y, radius: Hall.Radius + 3);
        // Two strips, 8 metres wide, join the street edges in the south and north to the hall.
        // Over stands between shapes that overlap, so that the rings and the red strip lie above
        // the round square at -66, 0.
        plot.Floor(Palette.Terracotta.Lighter(0.25f), hall.X - 4, -north, hall.X + 4, -Hall.Radius)
            .Floor(Palette.Terracotta.Lighter(0.25f), hall.X - 4, Hall.Radius, hall.X + 4, north)
            .Floor(Palette.Asphalt, 19, 4 - north, 58, north - 4).Disc(Palette.Terracotta.Lighter(0.25f), -66, 0, 15).Over()
            .Disc(Palette.Chalk, -66, 0, 12, inner: 11).Disc(Palette.Terracotta.Lighter(0.1f), -66, 0, 6)
            .Over().Floor(Palette.Red.Darker(0.05f), west + 1, -2.5f, -52, 2.5f);
        // Rows 1, 2 and 3 stand at x -71, -64 and -57, mirrored at z 9 and -9. Row 0 would land on
        // the red strip. An odd negative row leaves a remainder of -1, which isn't 0 either, so
        // both sides get the same colours.
        for (var row = -3; row <= 3; row++)
            if (row != 0)
                plot.Put(Banner(row % 2 == 0 ? Palette.Red : Palette.Yellow), -78 + MathF.Abs(row) * 7, MathF.Sign(row) * 9, 0,
                    0.6f);
        for (var at = -30; at <= 30; at += 10)
            if (at != 0)
                plot.Put(Trees.Plane(), west + 4, at, at * 9).Put(Seats.StoneBench(), west + 8, at, 90, 1.5f);
        for (var visitors = 0; visitors < 5; visitors++)
            plot.Put(Gatherings.Outing(visitors + 2), -74 + visitors * 4, visitors % 2 == 0 ? 10 : -8, 0, 0);
        Parking(plot);
        foreach (var side in new[] { -1, 1 })
            StreetSide(plot, side);
        plot.Disc(Palette.Yellow, helipad.X, helipad.Y, 8.4f, inner: 7.8f)
            .Pave(Palette.Chalk, 0.8f, new(69.5f, -3), new(69.5f, 3))
            .Pave(Palette.Chalk, 0.8f, new(74.5f, -3), new(74.5f, 3)).Pave(Palette.Chalk, 0.8f, new(69.5f, 0), new(74.5f, 0));
        plot.Scatter(10, 3, new(60, 12, 84, north - 2), Trees.Linden, Trees.Plane)
            .Scatter(10, 3, new(60, 2 - north, 84, -12), Trees.Linden, Trees.Plane)
            .Scatter(14, 1.5f, new(west + 2, 14, 10, north - 1.5f), Greenery.Planter, Greenery.Bush, Trees.Cypress)
            .Scatter(14, 1.5f, new(west + 2, 1.5f - north, 10, -14), Greenery.Planter, Greenery.Bush, Trees.Cypress)
            .Put(Stands.Kiosk(), -58, 20, 200, 2).Put(Stands.IceCream(), -60, -19, 20, 1.5f).Put(Stands.PosterColumn(), -75, 18)
            .Put(Stands.PosterColumn(), -75, -18);
        return plot.Finish();
    }

    /// <summary>Flags, flowers and benches between the pavement and a side door of the hall.</summary>
    /// <param name="side">-1 in the south, 1 in the north.</param>
    static void StreetSide(Plot plot, int side)
    {
        var edge = plot.HalfDepth;
        for (var at = 1; at <= 4; at++)
            foreach (var way in new[] { -1, 1 })
            {
                // The offsets are 6, 13, 20 and 27 metres to either side, so the nearest banner
                // keeps 2 metres from the approach, which reaches 4 metres out. The bench or
                // flower bed stands 3.5 metres further, halfway to the next banner.
                var x = hall.X + way * (at * 7 - 1);
                plot.Put(Banner(at % 2 == 0 ? Palette.Red : Palette.Yellow), x, side * (edge - 2), radius: 0.6f);
                if (at % 2 == 0)
                    plot.Put(Seats.StoneBench(), x + way * 3.5f, side * (edge - 2), side > 0 ? 180 : 0, 1.2f);
                else
                    plot.Put(Greenery.FlowerBed(), x + way * 3.5f, side * (edge - 2), radius: 1.2f);
            }
    }

    static void Parking(Plot plot)
    {
        foreach (var x in new[] { 25f, 39, 52 })
            for (var z = -28f; z <= 28; z += 2.8f)
                plot.Pave(Palette.Chalk, 0.12f, new(x - 2.6f, z), new(x + 2.6f, z));
        // Between the columns of marks, which end 2.6 metres from their middles at x 25, 39 and
        // 52.
        foreach (var (x, z) in new[] { (32f, -20f), (32, 20), (46, 0) })
            plot.Put(Lamps.Double(), x, z, 90);
    }

    /// <summary>
    /// The cloth begins at x 0.1, just beside the pole. Its pale band is 0.01 thicker than the
    /// cloth, so that it shows on both faces.
    /// </summary>
    static SceneObject Banner(Color color) => Upright("Banner", Shapes.Combine(
        Post(Palette.Steel, 0.09f, 8, top: 0.06f), Box(color, 1.3f, 4.6f, 0.05f, 0.75f, 3.1f),
        Box(Palette.Chalk, 1.3f, 0.7f, 0.06f, 0.75f, 5.2f), Post(Palette.Gold, 0.12f, 0.2f, 0, 8, sides: 5, top: 0)), 0.12f, 8)
        .Falling(120);
}
