/*
 * Holds the few towers with a shape of their own and the lots they stand on. On tells whether a
 * lot has one, and the Landmark it returns carries the glass and the method that raises the tower
 * from the top of its base. Those methods stack outlines: OfficeTower.Raise makes the glazed
 * parts, and Shell and Solid, called side by side with the same measures, make the rest.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>
/// Towers that one knows by their outline, so that people find their way by them. Each takes the lot nearest to its place.
/// </summary>
static class Landmarks
{
    /// <summary>
    /// Worked out when the class is first used, from the lots of CityLayout. If two places had the
    /// same nearest lot, ToDictionary would throw, so places must lie far enough apart.
    /// </summary>
    static readonly Dictionary<Lot, Landmark> all = new (float X, float Z, Landmark Landmark)[]
    {
        (690, 599, new(Glass.Sky, Twins)), (788, 599, new(Glass.Sand, Needle)), (690, 311, new(Glass.Sea, Lantern)),
        (922, 581, new(Glass.Bands, Sail)), (827, 404, new(Glass.Garden, Terraces)), (788, 776, new(Glass.Night, Crown)),
    }.ToDictionary(place => CityLayout.Lots.MinBy(lot => Vector3.DistanceSquared(lot.Ground.Origin, new(place.X, 0, place.Z)))!,
        place => place.Landmark);

    /// <summary>Null for a tower like others.</summary>
    public static Landmark? On(Lot lot) => all.GetValueOrDefault(lot);

    /// <summary>Steps inwards again and again and ends in a spire.</summary>
    static void Needle(Construction tower, Footprint lot, Glass look, float bottom)
    {
        // A square of 26 metres in the middle, however large the lot is; a smaller lot would be
        // overrun.
        var walls = lot.Shrunk(lot.Width / 2 - 13, lot.Width / 2 - 13, lot.Depth / 2 - 13, lot.Depth / 2 - 13);
        // Twelve rows in four tiers. Each tier loses 2.6 on every side, so they are 26, 20.8, 15.6
        // and 10.4 wide.
        foreach (var rows in (ReadOnlySpan<int>)[6, 3, 2, 1])
        {
            var top = bottom + rows * Glass.Height;
            OfficeTower.Raise(tower, walls, look, bottom, top);
            (bottom, walls) = (top, walls.Shrunk(2.6f));
        }
        var spire = walls.Shrunk(-0.6f);
        // Each piece keeps 56 percent of the width of the one below: 6.4, then about 3.6, 2 and
        // 1.1.
        for (var piece = 0; piece < 4; piece++, spire = spire.Shrunk(spire.Width * 0.22f))
        {
            // Arguments are evaluated from left to right, so the box starts at the old bottom and
            // ends at the new one. The Solid below has to work back to the old value with the same
            // numbers: piece 1 is 4.1 high.
            tower.Shell.Box(spire, bottom, bottom += 4.5f - piece * 0.4f, piece % 2 == 0 ? Palette.Gold : Palette.Sand);
            tower.Solid(spire, bottom - 4.5f + piece * 0.4f, bottom);
        }
        tower.Shell.Box(walls.Center with { Y = bottom }, new(0.4f, 12, 0.4f), Palette.Gold);
    }

    /// <summary>Two slender towers that hold hands.</summary>
    static void Twins(Construction tower, Footprint lot, Glass look, float bottom)
    {
        var top = bottom + 9 * Glass.Height;
        // Leaves 8 metres between the two. On a lot 40 deep the southern one covers 3 to 16 and
        // the northern one 24 to 37.
        var (south, north) = (lot.Shrunk(8, 8, 3, lot.Depth / 2 + 4), lot.Shrunk(8, 8, lot.Depth / 2 + 4, 3));
        OfficeTower.Raise(tower, south, look, bottom, top);
        // One row lower than its twin, which the crowns below have to follow.
        OfficeTower.Raise(tower, north, look, bottom, top - Glass.Height);
        var bridge = Footprint.Box(lot.Center.X - 3, lot.Center.X + 3, south.Back, north.Front);
        var floor = top - 4 * Glass.Height;
        // Only the long sides are glazed, since the other two lie against the towers.
        foreach (var side in (ReadOnlySpan<int>)[1, 3])
            tower.Glazing(bridge.Wall(side), Glass.Night, floor, floor + Glass.Height / 2);
        tower.Shell.Floor(bridge, floor + Glass.Height / 2, Palette.Chalk);
        tower.Shell.Ceiling(bridge, floor, Palette.Slate);
        tower.Solid(bridge, floor, floor + Glass.Height / 2);
        foreach (var (walls, height) in (ReadOnlySpan<(Footprint, float)>)[(south, top), (north, top - Glass.Height)])
        {
            var crown = walls.Shrunk(3);
            tower.Shell.Box(crown, height, height + 3, Palette.Chalk);
            tower.Solid(crown, height, height + 3);
            tower.Shell.Box(crown.Center with { Y = height + 3 }, new(0.5f, 14, 0.5f), Palette.Chalk);
        }
    }

    /// <summary>A round tower with a bright gallery under its dome.</summary>
    static void Lantern(Construction tower, Footprint lot, Glass look, float bottom)
    {
        const int Sides = 12;
        var top = bottom + 6 * Glass.Height;
        OfficeTower.Raise(tower, Footprint.Round(lot.Center, 14, Sides), look, bottom, top);
        var gallery = Footprint.Round(lot.Center, 11, Sides);
        tower.Lights.Walls(gallery, top, top + 5, Palette.LampLight.color);
        tower.Solid(gallery, top, top + 5);
        // Four rings whose radius follows a cosine, which rounds the dome: 12, then about 11.1,
        // 8.7 and 5.
        for (var (ring, height) = (0, top + 5); ring < 4; ring++, height += 2.4f)
        {
            var dome = Footprint.Round(lot.Center, 12 * MathF.Cos(ring * 0.38f), Sides);
            tower.Shell.Box(dome, height, height + 2.4f, ring == 0 ? Palette.Chalk : Palette.Teal.Lighter(0.08f * ring));
            tower.Solid(dome, height, height + 2.4f);
        }
        // The dome ends here: 5 for the gallery and 4 rings of 2.4 make 14.6. Whoever changes
        // either must change this too.
        tower.Shell.Box(lot.Center with { Y = top + 14.6f }, new(0.5f, 7, 0.5f), Palette.Gold);
    }

    /// <summary>Steps up from one side to the other like a sail in the wind.</summary>
    static void Sail(Construction tower, Footprint lot, Glass look, float bottom)
    {
        const int Steps = 6;
        var hull = lot.Shrunk(3, 3, 9, 10);
        var width = hull.Width / Steps;
        for (var step = 0; step < Steps; step++)
        {
            // Each ends inside the next one, a little behind its back wall.
            var more = Steps - 1 - step;
            // The front is pushed out by up to 4 metres along a sine, which gives the belly of the
            // sail. The 9 cut off the front of the hull leave room for it. Max keeps the last part
            // from sticking out beyond the hull.
            var part = hull.Shrunk(step * width, MathF.Max(0, more * width - 0.4f), -MathF.Sin(step * 0.5f + 0.4f) * 4, more * 0.1f);
            // From 3 rows at the low end to 10.5 at the high one.
            OfficeTower.Raise(tower, part, look, bottom, bottom + (3 + step * 1.5f) * Glass.Height);
        }
    }

    /// <summary>A hill of hanging gardens.</summary>
    static void Terraces(Construction tower, Footprint lot, Glass look, float bottom)
    {
        var walls = lot.Shrunk(1.5f);
        for (var step = 0; step < 6; step++)
        {
            // Five steps of one row and a last one of two. By then 1.5 + 5 * 2.7 = 15 metres are
            // gone from every side, so the lot must be more than 30 wide and deep.
            var top = bottom + (step == 5 ? 2 : 1) * Glass.Height;
            OfficeTower.Raise(tower, walls, look, bottom, top);
            tower.Shell.Floor(walls.Shrunk(0.3f), top + 0.06f, Palette.Grass);
            Planting.Around(tower, walls, top + 0.06f);
            (bottom, walls) = (top, walls.Shrunk(2.7f));
        }
    }

    /// <summary>A dark tower with golden points around its head.</summary>
    static void Crown(Construction tower, Footprint lot, Glass look, float bottom)
    {
        var walls = Footprint.Round(lot.Center, 15, 8);
        var top = bottom + 8 * Glass.Height;
        OfficeTower.Raise(tower, walls, look, bottom, top);
        // Runs over the 8 sides given to Round above; the two numbers belong together.
        for (var side = 0; side < 8; side++)
        {
            var wall = walls.Wall(side);
            tower.Shell.Color = Palette.Gold;
            tower.Shell.Triangle(wall.At(0, top), wall.At(wall.Length / 2, top + 9, -1.5f), wall.At(wall.Length, top));
            tower.Shell.Color = Palette.Gold.Darker(0.2f);
            // The same triangle with its corners in the opposite order, so that the point can also
            // be seen from behind, in a darker gold.
            tower.Shell.Triangle(wall.At(0, top), wall.At(wall.Length, top), wall.At(wall.Length / 2, top + 9, -1.5f));
        }
        // The colour stays in Shell, so without this whatever it draws next in its current colour
        // would be golden.
        tower.Shell.Color = Color.White;
    }
}
