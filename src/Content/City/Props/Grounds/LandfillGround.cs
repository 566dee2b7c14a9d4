/*
 * Lays out a landfill block whose gate lies in the west, at negative x. Build does it all on one
 * Plot: tracks and concrete first, then the fixed heaps, machines and rows of cars, then scattered
 * scrap, fences and patches of colour on the soil. A counter named next runs through the rows and
 * the scattering, so that pressed cars and debris are numbered on and on. Finish comes last and
 * yields the scene object.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;

namespace Content.City.Props.Grounds;

/// <summary>Heaps of rubbish behind a fence, with a yard for lorries at the street in the west.</summary>
static class LandfillGround
{
    /// <summary>
    /// Places and sizes, from which Build derives the rest. The heap at 22, -64 sums to -42, whose
    /// last two bits make 2, where a remainder by 4 would give -2. Its turn is 22 * 17 degrees, and
    /// its radius 11 * 1.05, or 11.55 metres.
    /// </summary>
    static readonly (float X, float Z, float Size)[] heaps =
    [
        (20, 4, 1.15f), (30, 34, 1.1f), (26, 66, 1), (30, -30, 1.2f), (22, -64, 1.05f),
        (6, 82, 0.5f), (-36, 32, 0.55f), (-36, -34, 0.6f), (4, -40, 0.5f), (8, 44, 0.55f),
    ];

    public static SceneObject Build(Block block)
    {
        var plot = new Plot(block.Name, block.Ground);
        var (east, north) = (plot.HalfWidth, plot.HalfDepth);
        // Both ways share the point -18, 0, which the concrete disc covers, so the fork has no
        // visible seam.
        plot.Path(Palette.Soil.Lighter(0.25f), 9, new(-east, 0), new(-18, 0), new(-10, 22), new(-14, 52), new(-32, 70))
            .Path(Palette.Soil.Lighter(0.25f), 9, new(-18, 0), new(-10, -24), new(-16, -54), new(-32, -70)).Over()
            .Disc(Palette.Concrete.Darker(0.1f), -18, 0, 9).Floor(Palette.Concrete.Darker(0.1f), -east, -7, 9 - east, 7)
            .Put(Sheds.YardGate("LANDFILL"), 1 - east, 0, 90, 0.5f).Put(Sheds.GateHouse(), 8 - east, -9.5f, 180, 2);
        plot.Over();
        // Two wheel tracks, 2.2 metres apart, along the same points as the ways above. The shift
        // goes into z where the way leads east and into x where it leads north or south, which
        // keeps the tracks side by side. If a way moves, these points have to move with it.
        foreach (var side in new[] { -1.1f, 1.1f })
            plot.Path(Palette.Soil, 0.5f, new(-east, side), new(-18, side), new(-10 + side, 22), new(-14 + side, 52),
                new(-32, 70 + side))
                .Path(Palette.Soil, 0.5f, new(-18, side), new(-10 + side, -24), new(-16 + side, -54), new(-32, -70 + side));
        // Where the bulldozer turns before the rows.
        foreach (var side in new[] { -1.1f, 1.1f })
            plot.Path(Palette.Soil.Darker(0.14f), 0.5f, new(-20 + side, 40), new(-20 + side, 20), new(-14 + side, 11))
                .Path(Palette.Soil.Darker(0.14f), 0.5f, new(-20 + side, -40), new(-20 + side, -20), new(-14 + side, -11));
        // Their kind goes by where they lie; the last two bits are never below 0.
        foreach (var (x, z, size) in heaps)
            plot.Put(Scrap.Heap((int)(x + z) & 3, size), x, z, x * 17, 11 * size);
        plot.Put(Scrap.Crane(), 2, 24, 60, 4).Put(Scrap.Bulldozer(), 2, -16, 60, 3).Put(Scrap.Skip(), -36, 12, 90, 3)
            .Put(Scrap.Skip(), -36, -12, 90, 3)
            .Put(Sheds.Store("LANDFILL", Palette.Mint.Darker(0.35f)), -34, 52, -90, 9).Put(Lamps.Floodlight(), -44, 10, 90, 0.6f)
            .Put(Lamps.Floodlight(), -44, -52, 90, 0.6f);
        var ground = new Area(3 - east, 3 - north, east - 3, north - 3);
        // In rows on both sides of the gate: what waits for the press, and what comes out of it.
        var next = 0;
        // Product and remainder go from left to right, so the wrecks are turned by 90, 94, 98, 91,
        // 95 and 99 degrees and look carelessly parked. The pressed cars alternate between 90 and
        // 270. Both rows step by 3.4 metres, away from the gate.
        for (var place = 0; place < 6; place++)
            plot.Put(Scrap.CarWreck(place), -25, -18 - place * 3.4f, 90 + place * 37 % 11, 2.1f)
                .Put(Scrap.PressedCars(next++), -25, 18 + place * 3.4f, 90 + place % 2 * 180, 2.1f);
        // The lambdas share the variable next itself, not its value at this point. After the rows
        // it stands at 6, and each call takes the following number, also in the debris further
        // down.
        plot.Scatter(16, 2.6f, new(6 - east, 6 - north, 12, north - 6), () => Scrap.CarWreck(plot.Random.Next(3)),
            () => Scrap.PressedCars(next++), () => Scrap.PressedCars(next++))
            .Scatter(
                22, 1.5f, new(6 - east, 6 - north, 16, north - 6), Scrap.Tyres, Kerbside.Barrel, Kerbside.Bags,
                Kerbside.Pallet, Greenery.GrassTuft)
            .Scatter(150, 0.5f, ground, Greenery.GrassTuft, Scrap.Rubble)
            .Scatter(170, 0.8f, new(4 - east, 4 - north, east - 4, north - 4), () => Scrap.Debris(next++));
        for (var z = Fences.MeshLength / 2 - north; z < north; z += Fences.MeshLength)
            plot.Put(Fences.Mesh(), east - 0.6f, z, 90, 0.2f);
        // It is the middle of a panel that counts, so openings come in whole panels: one at 64 is
        // 6 metres from 70 and is left out, one at 80 is 10 metres away and stands.
        for (var z = Fences.MeshLength / 2 - north; z < north; z += Fences.MeshLength)
            // Open at the gate, and where a tank and a mech stand.
            if (MathF.Abs(z) > 9 && MathF.Abs(MathF.Abs(z) - 70) > 8)
                plot.Put(Fences.Mesh(), 0.8f - east, z, 90, 0.2f);
        plot.Mottle(90, 7, ground, Palette.Soil.Darker(0.1f), Palette.Soil.Lighter(0.08f), Palette.Soil.Darker(0.05f));
        // Gravel, ashes and oil.
        plot.Over().Mottle(1400, 0.9f, ground, Palette.Soil.Darker(0.16f), Palette.Soil.Lighter(0.14f), Palette.Soil.Darker(0.24f),
            Color.Lerp(Palette.Soil, Palette.Stone, 0.5f), Color.Lerp(Palette.Soil, Palette.Stone, 0.75f));
        return plot.Finish();
    }
}
