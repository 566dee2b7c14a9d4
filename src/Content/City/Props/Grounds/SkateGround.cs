/*
 * Furnishes one block as a skate ground. Build goes from the floor and its painted colours to the
 * ramps, then to seats and lights, then to the planting; each step adds to the same Plot, and
 * Finish turns that into the scene object. Positions count from the middle of the plot: plain
 * numbers stay put whatever the block's size, while those reckoned from east and north follow its
 * edges.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;

namespace Content.City.Props.Grounds;

/// <summary>Ramps, rails and a bowl on painted concrete; whoever only watches sits at the edge.</summary>
static class SkateGround
{
    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        // The concrete stops 5 short of each edge. The three bands run beside each other from x
        // -33 to 33, 5, 2.5 and 1.2 wide.
        plot.Floor(Palette.Concrete.Lighter(0.2f), 5 - east, 5 - north, east - 5, north - 5)
            .Over().Disc(Palette.Haze.Darker(0.08f), -21, 22, 13)
            .Disc(Palette.Haze.Darker(0.08f), 14, -18, 13, stretch: 1.4f, inner: 7)
            .Pave(Palette.Teal.Lighter(0.2f), 5, new(-33, -6), new(-18, -2), new(-4, 4), new(10, 3), new(33, 12))
            .Pave(Palette.Orange.Lighter(0.1f), 2.5f, new(-33, -10.5f), new(-16, -6.5f), new(-3, -0.5f), new(10, -1.5f),
                new(33, 7))
            .Pave(Palette.Butter, 1.2f, new(-33, -13), new(-15, -9), new(-2, -3), new(10, -4), new(33, 4));
        // The bowl of radius 9 shares its middle with the painted disc of radius 13 at (-21, 22),
        // so the two have to move together.
        plot.Put(Ramps.HalfPipe(), 21, 21, 90, 8).Put(Ramps.Bowl(), -21, 22, radius: 9).Put(Ramps.Funbox(), -4, 28, 80, 5)
            .Put(Ramps.Loop(), -1, 14, radius: 6)
            .Put(Ramps.Pyramid(), 20, -2, 10, 5)
            .Put(Ramps.Stairs(), -16, -17, -75, 4).Put(Ramps.QuarterPipe(), -33, -6, -90, 4)
            .Put(Ramps.QuarterPipe(), -33, 2.1f, -90, 4)
            .Put(Ramps.QuarterPipe(), 33, -20, 90, 4).Put(Ramps.QuarterPipe(), 33, -11.9f, 90, 4)
            .Put(Ramps.Bank(), -32, -22, -90, 4).Put(Ramps.GrindRail(), -4, -12, 15, 2.5f)
            .Put(Ramps.GrindRail(), 16, -24, 30, 2.5f)
            .Put(Ramps.GrindRail(), -16, 4, 80, 2.5f)
            .Put(Ramps.Ledge(), 4, -21, -10, 2).Put(Ramps.Ledge(), 9, -12, 60, 2).Put(Ramps.Ledge(), -8, 10, 20, 2)
            .Put(Ramps.PaintedWall(), -8, 33, 0, 1).Put(Ramps.PaintedWall(), 21, 33, 0, 1)
            .Over().Disc(Palette.Orange, 8, -26, 4, 20, inner: 3.2f).Disc(Palette.Rose, 22, -14, 3)
            .Disc(Palette.Butter, -24, -8, 3.4f, inner: 2.4f);
        plot.Put(Ramps.Gate(), 0, 3 - north, radius: 1).Put(Stands.IceCream(), 9, -31, 170, 1.5f)
            .Put(Seats.Picnic(), -10, -31, radius: 1.5f)
            .Put(Seats.Picnic(), -15, -31.5f, radius: 1.5f)
            .Put(Seats.StoneBench(), -10, 15, 90, 1.5f).Put(Seats.StoneBench(), -10, 20, 90, 1.5f)
            .Put(Seats.StoneBench(), 22, -31, radius: 1.5f)
            .Put(Lamps.Floodlight(), 1, 33, 0, 1).Put(Lamps.Floodlight(), -30, -32, 200, 1)
            .Put(Lamps.Floodlight(), 33, -31, 160, 1);
        // Seven rounds, from -30 to 30, plant three edges and leave out the gate's. Palms at x
        // -27, -17 and so on alternate with planters at -32, -22. Multiples of at turn neighbours
        // differently.
        for (var at = -30; at <= 30; at += 10)
            plot.Put(Trees.Palm().Sized(plot.Random.Between(0.85f, 1.1f)), at + 3, north - 2.2f, at * 7)
                .Put(Greenery.Planter(), at - 2, north - 2.2f)
                .Put(Trees.YoungPalm(), 2.2f - east, at, at * 5).Put(Greenery.Bush(), east - 2.2f, at, at * 9)
                .Put(Greenery.FlowerBush(), east - 2.4f, at + 4, at * 3);
        return plot.Finish();
    }
}
