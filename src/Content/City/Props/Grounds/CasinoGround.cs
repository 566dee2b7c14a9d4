/*
 * Lays out the casino's block on one Plot, measured from its centre, with the street along +x. The
 * house, floors, carpet and fountains go down first; then a loop over the sides -1 and 1 mirrors
 * the planting and lamps across the carpet, varying only the people, and Finish yields the
 * returned scene object.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;

namespace Content.City.Props.Grounds;

/// <summary>The casino among palms, with a red carpet from the street in the east and a fountain on either side of it.</summary>
static class CasinoGround
{
    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        // The house's front lies 20 ahead of its own origin, so with the house at x = -8 it stands
        // at 12. Floors and carpet start at 11.5, half a unit under the wall, and leave no gap.
        plot.Put(CasinoHouse.Build(), -8, 0, radius: 24)
            .Floor(Palette.Rose.Lighter(0.3f), 11.5f, 3 - north, east - 1, north - 3).Over()
            .Bands(Palette.Rose.Lighter(0.15f), 4, new(11.5f, 3 - north, east - 1, north - 3), 0.12f).Over()
            .Floor(Palette.Red, 11.5f, -3, east, 3)
            .Pave(Palette.Gold, 0.25f, new(11.5f, -3.2f), new(east, -3.2f)).Pave(Palette.Gold, 0.25f, new(11.5f, 3.2f), new(east, 3.2f))
            .Put(ParkBuildings.Fountain(), 29, 19, radius: 3).Put(ParkBuildings.Fountain(), 29, -19, radius: 3);
        foreach (var side in new[] { -1, 1 })
        {
            for (var at = 0; at < 4; at++)
                plot.Put(Trees.Palm().Sized(plot.Random.Between(0.95f, 1.2f)), east - 2.5f, side * (7 + at * 8.5f), at * 100)
                    .Put(Greenery.FlowerTub(), east - 2.5f, side * (11 + at * 8.5f));
            plot.Put(Greenery.LavenderBed(), 24, side * 12, 0, 1).Put(Greenery.FlowerBed(), 24, side * 26, 0, 1)
                .Put(Seats.StoneBench(), 33, side * 27, 90, 1).Put(Lamps.Column(), 20, side * 8)
                .Put(side > 0 ? Gatherings.Photographer() : Gatherings.Chat(), 33, side * 6, -90, 0)
                .Put(side > 0 ? Gatherings.Reader() : Gatherings.Birds(), 24, side * 21, 0, 0)
                .Put(Lamps.Column(), 27, side * 8);
            for (var x = -34; x < 16; x += 8)
                plot.Put(Trees.Palm(), x, side * (north - 3.5f), x * 31).Put(Greenery.Bush(), x + 4, side * (north - 3.5f));
            // The strip behind the house, whose back is at x = -30. The z bounds depend on the
            // side because the smaller one comes first: 2 to 33, or -33 to -2.
            plot.Scatter(6, 1.5f, new(-39, side > 0 ? 2 : -33, -33, side > 0 ? 33 : -2), Trees.Cypress, Greenery.FlowerBush);
        }
        return plot.Finish();
    }
}
