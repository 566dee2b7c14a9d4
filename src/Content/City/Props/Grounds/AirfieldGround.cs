/*
 * Lays out the airfield block on a Plot, in metres from the middle of its ground, with x to the
 * east and z to the north, so that the street side is at -HalfDepth. Build floors the ground, lets
 * Paint lay asphalt, wear and markings, then puts buildings, fences, lights and plants and returns
 * what Finish makes of it. Paint calls Wear after the asphalt and before the markings. The
 * constants and the list of taxiways tie surfaces, signs and beacons together, but many places are
 * plain numbers that don't follow them.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;

namespace Content.City.Props.Grounds;

/// <summary>A runway in the north, hangars and the tower between it and the street.</summary>
static class AirfieldGround
{
    /// <summary>Middle and half the width of the runway, in metres north of the middle of the ground.</summary>
    public const float Runway = 30, RunwayHalf = 11;

    /// <summary>Where the concrete before the hangars ends.</summary>
    public const float Apron = -8;

    /// <summary>
    /// The bands in Build (-159 to 305) and the yellow line in Paint (-140 to 290) are plain
    /// numbers within these limits and must be moved by hand with them.
    /// </summary>
    const float ApronWest = -160, ApronEast = 306;

    /// <summary>The gate to the stunt tracks, in metres east of the middle. The fence is open there.</summary>
    const float TrackGate = -290;

    const float TaxiwayWidth = 9;

    /// <summary>
    /// Middles of the taxiways, sorted from west to east. Wear pairs their edges in this order,
    /// signs get their letter from the index, and a negative x gets a longer yellow line.
    /// </summary>
    static readonly float[] taxiways = [-120, 60, 230];

    static readonly Color worn = Color.Lerp(Palette.Grass, Palette.Soil.Lighter(0.3f), 0.35f);

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        // The fields between the taxiways, from z = -8 to 19, are missing here because Wear
        // softens them along with its strips.
        plot.Floor(Palette.Stone.Lighter(0.12f), ApronWest, 3 - north, ApronEast, Apron)
            .Soften(-east, -north, ApronWest, Apron).Soften(ApronEast, -north, east, Apron)
            .Soften(-east, Runway + RunwayHalf, east, north)
            // Before both ends of the runway.
            .Soften(-east, Apron, 6 - east, Runway + RunwayHalf).Soften(east - 6, Apron, east, Runway + RunwayHalf)
            .Mottle(120, 13, new(14 - east, 6 - north, east - 14, north - 6), Palette.Grass.Darker(0.06f), Palette.Grass.Lighter(0.07f))
            .Over()
            .Bands(Palette.Stone, 9, new(-159, 4 - north, 305, Apron - 1), 0.12f);
        Paint(plot, east);
        // Yard gates are planned in city coordinates. Those in this block are shifted to the
        // plot's x, first to leave the fence open, then to put the gates there.
        float[] gates = [.. CityPlan.YardGates.Where(block.Ground.Contains).Select(gate => gate.X - block.Ground.Center.X)];
        for (var x = -150; x <= -78; x += 36)
            plot.Put(Sheds.Hangar(), x, -37, 180, 13);
        plot.Put(AirfieldThings.Tower(), 46, -38, 0, 6).Put(AirfieldThings.Terminal(), 73, -39, 180, 11)
            .Put(AirfieldThings.TrackGate(), TrackGate, 17.5f - north, 0, 2)
            .Put(AirfieldThings.Windsock(), -150, 11)
            .Put(AirfieldThings.Windsock(), 240, 11)
            .Put(AirfieldThings.FuelTanks(), -205, -38, 0, 6).Put(AirfieldThings.Radar(), -240, 5, 0, 3)
            .Put(AirfieldThings.Tanker(), -30, -42, 80, 3).Put(AirfieldThings.Tanker(), 96, -45, 95, 3)
            .Put(AirfieldThings.Carts(), 88, -28, 60, 3).Put(AirfieldThings.Carts(), 60, -26, 100, 3)
            .Put(Kerbside.Pallet(), 22, -46).Put(Kerbside.Pallet(), 24, -45, 30).Put(Kerbside.Barrel(), -53, -45)
            .Put(Kerbside.Barrel(), -52, -44)
            .Put(Kerbside.Cone(), -90, -10).Put(Kerbside.Cone(), -70, -12).Put(Kerbside.Cone(), 30, -12)
            .Put(Kerbside.Cone(), 60, -12);
        foreach (var x in new[] { -170f, -40, 28, 96, 175, 225, 270 })
            plot.Put(Lamps.Floodlight(), x, 5 - north, 180, 0.6f);
        for (var x = Fences.MeshLength / 2 - east; x < east; x += Fences.MeshLength)
        {
            // The test is on the middle of a fence piece: within 9 m of a gate it is left out. The
            // fence in the north has no gaps.
            if (MathF.Abs(x - TrackGate) > 9 && !Array.Exists(gates, gate => MathF.Abs(x - gate) < 9))
                plot.Put(Fences.Mesh(), x, 1 - north, 0, 0.3f);
            plot.Put(Fences.Mesh(), x, north - 1.2f, 0, 0.3f);
        }
        foreach (var gate in gates)
            plot.Put(Sheds.YardGate("AIRFIELD"), gate, 1 - north, 0, 0.5f);
        plot.Put(Sheds.GateHouse(), 131, 5 - north, 180, 2).Put(AirfieldThings.Beacons([.. Beacons(east)]), 0, 0, 0, 0);
        // A, B and C from west to east. A stands at x = -109.5, 6 m from the edge of its taxiway
        // and 4 m before the runway.
        foreach (var (way, x) in taxiways.Index())
            plot.Put(AirfieldThings.WaySign((char)('A' + way)), x + 10.5f, 15, 0, 2);
        plot.Mottle(150, 2.4f, new(14 - east, -5, east - 14, 17), worn, worn.Lighter(0.05f), Palette.Grass.Darker(0.1f));
        plot.Scatter(26, 3, new(5 - east, 6 - north, -175, 4), Trees.Pine, Trees.Birch, Greenery.Bush)
            .Scatter(240, 1, new(5 - east, -6, east - 5, 17), Greenery.WildFlowers, Greenery.GrassTuft, Greenery.GrassTuft,
                Greenery.GrassTuft);
        return plot.Finish();
    }

    static void Paint(Plot plot, float east)
    {
        plot.Pave(Palette.Asphalt, RunwayHalf * 2, new(6 - east, Runway), new(east - 6, Runway));
        // They run on to the middle of the runway, so that no gap shows where the two meet.
        foreach (var x in taxiways)
            plot.Pave(Palette.Asphalt, TaxiwayWidth, new(x, Apron), new(x, Runway));
        Wear(plot, east);
        plot.Over().Pave(Palette.Yellow, 0.25f, new(-140, -14), new(290, -14));
        // The one in the west goes on towards the hangars.
        foreach (var x in taxiways)
            plot.Pave(Palette.Yellow, 0.25f, new(x, x < 0 ? -20 : -14), new(x, Runway - 4));
        // Side serves twice: as south and north for the edge lines, as west and east for the marks
        // at both ends.
        foreach (var side in new[] { -1, 1 })
        {
            plot.Pave(Palette.Chalk, 0.5f, new(8 - east, Runway + side * (RunwayHalf - 0.8f)),
                new(east - 8, Runway + side * (RunwayHalf - 0.8f)));
            // Eight bars at each end, 2, 4.1, 6.2 and 8.3 m from the centre line on either half.
            // The outermost ends at 8.95 m, inside the edge line, which begins at 9.95 m.
            for (var bar = 0; bar < 4; bar++)
                foreach (var half in new[] { -1, 1 })
                    plot.Pave(
                        Palette.Chalk, 1.3f, new(side * (east - 10), Runway + half * (2 + bar * 2.1f)),
                        new(side * (east - 24), Runway + half * (2 + bar * 2.1f)));
            foreach (var half in new[] { -4, 4 })
                plot.Pave(Palette.Chalk, 2.2f, new(side * (east - 70), Runway + half), new(side * (east - 88), Runway + half));
            // Rubber of all that touched down here.
            foreach (var half in new[] { -2.4f, 2.4f })
                plot.Pave(Palette.Asphalt.Darker(0.2f), 1, new(side * (east - 94), Runway + half), new(side * (east - 170), Runway + half));
            // Runways are numbered by heading in tens of degrees: whoever lands at the west end
            // flies east, at 90 degrees, and gets 09; the other way it is 270 and 27.
            plot.Put(Boards.Painted(side < 0 ? "09" : "27", 8), side * (east - 34), Runway, -side * 90, 0);
        }
        for (var x = 60 - east; x < east - 60; x += 18)
            plot.Pave(Palette.Chalk, 0.6f, new(x, Runway), new(x + 10, Runway));
    }

    /// <summary>Where wheels leave the asphalt, and where the fire engine drives along to its post.</summary>
    static void Wear(Plot plot, float east)
    {
        const float Half = TaxiwayWidth / 2;
        // Read in pairs, each a stretch without a taxiway: from the west end to -124.5, -115.5 to
        // 55.5, 64.5 to 225.5, and 234.5 to the east end. This needs taxiways that are sorted and
        // don't overlap.
        float[] ends = [6 - east, .. taxiways.SelectMany(x => new[] { x - Half, x + Half }), east - 6];
        for (var i = 0; i < ends.Length; i += 2)
            plot.Pave(worn, 1.1f, new(ends[i], Runway - RunwayHalf - 0.55f), new(ends[i + 1], Runway - RunwayHalf - 0.55f))
                .Soften(ends[i], Apron, ends[i + 1], Runway - RunwayHalf);
        plot.Pave(worn, 1.1f, new(6 - east, Runway + RunwayHalf + 0.55f), new(east - 6, Runway + RunwayHalf + 0.55f));
        // Two wheel tracks 1.8 m apart. Side is added to x but taken from z, so the right track
        // stays on the right when the way bends from north to east.
        foreach (var side in new[] { -0.9f, 0.9f })
            plot.Path(worn.Darker(0.06f), 0.45f, new(-100 + side, Apron + 0.1f), new(-82 + side, 4 - side), new(-40, 11 - side),
                    new(45, 12 - side))
                .Path(worn.Darker(0.06f), 0.45f, new(90 + side, Apron + 0.1f), new(108 + side, 3 - side), new(150, 9 - side),
                    new(215, 10 - side));
    }

    /// <summary>White along the runway, blue along the ways to it; whoever lands crosses green ones first and stops before red.</summary>
    static IEnumerable<(Vector2 At, Color Color)> Beacons(float east)
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var x = 20 - east; x < east; x += 26)
                yield return (new(x, Runway + side * (RunwayHalf + 1)), Palette.LampLight.color);
            // Nine lights across. Steps of 2.5 are exact in a float, so the one at 10 is not lost.
            for (var across = -10f; across <= 10; across += 2.5f)
            {
                yield return (new(side * (east - 3), Runway + across), Palette.Red);
                yield return (new(side * (east - 4.5f), Runway + across), Palette.Green);
            }
            for (var light = 0; light < 4; light++)
                yield return (new(side * (east - 80), Runway - RunwayHalf - 3 - light * 1.2f), light < 2 ? Palette.Chalk : Palette.Red);
            // Five on each side of a taxiway, at z = -6, -1, 4, 9 and 14, 0.6 m outside its edge.
            foreach (var x in taxiways)
                for (var z = Apron + 2; z < Runway - RunwayHalf - 2; z += 5)
                    yield return (new(x + side * (TaxiwayWidth / 2 + 0.6f), z), Palette.Blue);
        }
    }
}
