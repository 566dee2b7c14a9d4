using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;

namespace Content.City.Props.Grounds;

/// <summary>A runway in the north, hangars and the tower between it and the street.</summary>
static class AirfieldGround
{
    /// <summary>Middle and half the width of the runway, in metres north of the middle of the ground.</summary>
    public const float Runway = 30, RunwayHalf = 11;

    const float Apron = -8;

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        plot.Floor(Palette.Stone.Lighter(0.12f), -160, 3 - north, 306, Apron).Over()
            .Bands(Palette.Stone, 9, new(-159, 4 - north, 305, Apron - 1), 0.12f);
        Paint(plot, east);
        for (var x = -150; x <= -78; x += 36)
            plot.Put(Sheds.Hangar(), x, -37, 180, 13);
        plot.Put(AirfieldThings.Tower(), 46, -38, 0, 6).Put(AirfieldThings.Terminal(), 73, -39, 180, 11)
            .Put(AirfieldThings.TrackGate(), -290, 17.5f - north, 0, 2)
            .Put(AirfieldThings.Windsock(), -150, 11)
            .Put(AirfieldThings.Windsock(), 240, 11)
            .Put(AirfieldThings.FuelTanks(), -205, -38, 0, 6).Put(AirfieldThings.Radar(), -240, 5, 0, 3)
            .Put(AirfieldThings.Tanker(), -30, -42, 80, 3).Put(AirfieldThings.Tanker(), 96, -45, 95, 3)
            .Put(AirfieldThings.Carts(), 88, -28, 60, 3).Put(AirfieldThings.Carts(), 60, -26, 100, 3)
            .Put(Utilities.Pallet(), 22, -46).Put(Utilities.Pallet(), 24, -45, 30).Put(Utilities.Barrel(), -53, -45)
            .Put(Utilities.Barrel(), -52, -44)
            .Put(Utilities.Cone(), -90, -10).Put(Utilities.Cone(), -70, -12).Put(Utilities.Cone(), 30, -12)
            .Put(Utilities.Cone(), 60, -12);
        foreach (var x in new[] { -170f, -40, 28, 96, 175, 225, 270 })
            plot.Put(Lamps.Floodlight(), x, 5 - north, 180, 0.6f);
        for (var x = Fences.MeshLength / 2 - east; x < east; x += Fences.MeshLength)
            if (MathF.Abs(x) > 9 && MathF.Abs(x + 290) > 9 && MathF.Abs(x - 120) > 9 && MathF.Abs(x - 240) > 9)
                plot.Put(Fences.Mesh(), x, 1 - north, 0, 0.3f);
        for (var x = 20 - east; x < east; x += 26)
            plot.Put(AirfieldThings.EdgeLight(), x, Runway - RunwayHalf - 1)
                .Put(AirfieldThings.EdgeLight(), x, Runway + RunwayHalf + 1);
        plot.Mottle(60, 10, new(14 - east, 10 - north, east - 14, north - 6), Palette.Grass.Darker(0.05f),
            Palette.Grass.Lighter(0.05f));
        plot.Scatter(26, 3, new(5 - east, 6 - north, -175, 4), Trees.Pine, Trees.Birch, Greenery.Bush)
            .Scatter(40, 1, new(5 - east, -4, east - 5, 16), Greenery.WildFlowers, Greenery.GrassTuft);
        return plot.Finish();
    }

    static void Paint(Plot plot, float east)
    {
        plot.Pave(Palette.Asphalt, RunwayHalf * 2, new(6 - east, Runway), new(east - 6, Runway))
            .Pave(Palette.Asphalt, 9, new(-120, Apron), new(-120, Runway))
            .Pave(Palette.Asphalt, 9, new(60, Apron), new(60, Runway))
            .Pave(Palette.Asphalt, 9, new(230, Apron), new(230, Runway))
            .Over().Pave(Palette.Yellow, 0.25f, new(-120, -20), new(-120, Runway - 4))
            .Pave(Palette.Yellow, 0.25f, new(60, -14), new(60, Runway - 4))
            .Pave(Palette.Yellow, 0.25f, new(230, -14), new(230, Runway - 4))
            .Pave(Palette.Yellow, 0.25f, new(-140, -14), new(290, -14));
        foreach (var side in new[] { -1, 1 })
        {
            plot.Pave(Palette.Chalk, 0.5f, new(8 - east, Runway + side * (RunwayHalf - 0.8f)),
                new(east - 8, Runway + side * (RunwayHalf - 0.8f)));
            for (var bar = 0; bar < 4; bar++)
                foreach (var half in new[] { -1, 1 })
                    plot.Pave(
                        Palette.Chalk, 1.3f, new(side * (east - 10), Runway + half * (2 + bar * 2.1f)),
                        new(side * (east - 24), Runway + half * (2 + bar * 2.1f)));
            foreach (var half in new[] { -4, 4 })
                plot.Pave(Palette.Chalk, 2.2f, new(side * (east - 70), Runway + half), new(side * (east - 88), Runway + half));
            plot.Put(Boards.Painted(side < 0 ? "09" : "27", 8), side * (east - 34), Runway, -side * 90, 0);
        }
        for (var x = 60 - east; x < east - 60; x += 18)
            plot.Pave(Palette.Chalk, 0.6f, new(x, Runway), new(x + 10, Runway));
    }
}
