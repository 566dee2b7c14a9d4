/*
 * Furnishes the beach block on a Plot, with the promenade along its north edge and the water
 * beyond -HalfDepth. Build first spares the beach's building lots, then lays the promenade and the
 * pier, then puts what has a fixed place. Bathers and the scattering fill the sand after that,
 * since Bathers asks the plot what is taken. Finish turns it all into one scene object.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;

namespace Content.City.Props.Grounds;

/// <summary>Sand between a promenade in the north and the sea.</summary>
static class BeachGround
{
    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        foreach (var lot in CityLayout.Lots.Where(lot => lot.District == District.Beach))
            plot.Spare(lot.Ground.Area);
        Promenade(plot, east, north);
        // At the end of the avenue.
        var avenue = Array.Find(CityPlan.NorthwardStreets,
            street => street.Kind == StreetKind.Avenue)!.At - block.Ground.Center.X;
        // The boards cross the sand from the promenade to the south edge, which is 2 * north - 6
        // metres. The pier gets the same length as its shore. An avenue that runs north must
        // exist, or the search above finds nothing.
        plot.Pave(Palette.Wood, 13, new(avenue, north - 6), new(avenue, -north))
            .Put(Pier.Build(shore: 2 * north - 6), avenue, north - 6, radius: 0);
        // Twelve courts 45 m apart, counted from the west edge. The last one is 528 m from it, so
        // a narrower beach needs fewer.
        for (var net = 0; net < 12; net++)
        {
            var x = 20 - east + net * 45;
            if (net is 3 or 5 or 10)
                plot.Put(Seaside.Tower(), x, -12, 0, 3);
            plot.Put(Seaside.Volleyball(), x + 13, 6, 0, 9);
        }
        plot.Put(Seaside.Bar(), -120, 14, 0, 4).Put(Seaside.Bar(), 60, 14, 0, 4).Put(Seaside.Bar(), 215, 14, 0, 4)
            .Put(Seaside.Cabins(), -60, 17, 0, 4.5f).Put(Seaside.Cabins(), 24, 17, 0, 4.5f)
            .Put(Seaside.Cabins(), 160, 17, 0, 4.5f)
            .Put(Seaside.Cabins(), -220, 17, 0, 4.5f);
        // Has to come after the courts, bars and cabins, or umbrellas would land on them.
        Bathers(plot, east);
        plot.Scatter(40, 2.2f, new(6 - east, 6, east - 6, north - 9), Trees.Palm, Trees.YoungPalm, Greenery.GrassTuft)
            .Scatter(14, 2, new(6 - east, -20, east - 6, 8), Seaside.SandCastle, Seaside.Surfboards, Ships.RowingBoat,
                Greenery.Rock);
        // South of the plot's edge, out on the water, hence the height of the sea as the last
        // argument.
        plot.Put(Ships.Sailboat(), -60, -north - 34, 30, 0, CityPlan.SeaLevel)
            .Put(Ships.Sailboat(), 30, -north - 52, 200, 0, CityPlan.SeaLevel)
            .Put(Ships.Sailboat(), 140, -north - 40, 75, 0, CityPlan.SeaLevel)
            .Put(Ships.Sailboat(), -170, -north - 58, 130, 0, CityPlan.SeaLevel);
        plot.Mottle(
            90, 7, new(8 - east, 4 - north, east - 8, north - 9), Palette.Sand.Lighter(0.22f), Palette.Sand.Lighter(0.08f),
            Palette.Sand.Lighter(0.18f));
        return plot.Finish();
    }

    /// <summary>Boards along the street, with ways down to the water.</summary>
    static void Promenade(Plot plot, float east, float north)
    {
        plot.Floor(Palette.Wood.Lighter(0.12f), -east, north - 6, east, north);
        plot.Over();
        for (var x = 4 - east; x < east; x += 8)
            plot.Pave(Palette.Wood.Darker(0.08f), 0.12f, new(x, north - 6), new(x, north));
        for (var x = 30 - east; x < east - 20; x += 60)
            plot.Pave(Palette.Wood.Lighter(0.05f), 2, new(x, north - 6), new(x, 8 - north))
                .Put(Seaside.Shower(), x + 3, north - 8)
                .Put(Kerbside.Bin(), x - 2, north - 5);
        // Bench, tub and people repeat every 20 m. The cast comes before the division, so the
        // groups are numbered 0, 1, 2: at 14 m from the west edge 14 / 20 gives 0, at 34 m it
        // gives 1.
        for (var x = 14 - east; x < east; x += 20)
            plot.Put(Seats.Bench(), x, north - 5.2f).Put(Greenery.FlowerTub(), x + 8, north - 5)
                .Put(Gatherings.Outing((int)(x + east) / 20), x + 14, north - 2.5f, 0, 0);
    }

    /// <summary>Rows of umbrellas with towels between them, thinner towards the ends.</summary>
    static void Bathers(Plot plot, float east)
    {
        foreach (var z in new[] { -16f, -10, -3 })
            for (var x = 12 - east; x < east - 8; x += 7.5f)
            {
                var (at, chance) = (x + plot.Random.Between(-1.5f, 1.5f), plot.Random.NextSingle());
                // About a third get an umbrella and a fifth a towel. Where an umbrella doesn't
                // fit, the second test still holds for its chance, so a towel, which needs less
                // room, may lie there instead.
                if (chance < 0.34f && !plot.IsTaken(at, z, 1.8f))
                    plot.Put(Seaside.Umbrella(plot.Random.Next(5)), at, z, plot.Random.Next(-12, 12), 1.8f);
                else if (chance < 0.55f && !plot.IsTaken(at, z, 1.2f))
                    plot.Put(Seaside.Towel(plot.Random.Next(5)), at, z, plot.Random.Next(-30, 30), 1.2f);
            }
    }
}
