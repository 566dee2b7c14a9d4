using Content.City.Buildings.Fronts;
using Content.City.Plan;

namespace Content.City.Buildings.Masonry;

/// <summary>Puts windows, glass and signs on walls.</summary>
static class Fronting
{
    /// <summary>
    /// Stone laid over the ground reaches this far onto the pavement, so that no grass shows between the two. Metres.
    /// </summary>
    public const float Seam = 0.12f;

    /// <summary>Upper floors with as many windows as fit.</summary>
    public static void Windows(this Construction house, in Wall wall, Storey look, float bottom, int storeys)
    {
        var count = Math.Max(1, (int)MathF.Round(wall.Length / Storey.WindowWidth));
        var width = wall.Length / count;
        for (var storey = 0; storey < storeys; storey++)
            for (var (at, part) = (0, 0); at < count; at += part)
            {
                part = Math.Min(count - at, look.Rhythm > 1 ? look.Rhythm : Storey.Windows);
                var first = house.Random.Next((Storey.Windows - part) / look.Rhythm + 1) * look.Rhythm;
                var y = bottom + storey * Storey.Height;
                house.Fronts.Panel(wall, at * width, (at + part) * width, y, y + Storey.Height, look.From(first, part));
            }
    }

    /// <summary>Upper floors around a house; plain walls where the neighbours stand.</summary>
    public static void UpperFloors(this Construction house, Footprint walls, Lot lot, Storey look, float bottom, int storeys)
    {
        for (var side = 0; side < 4; side++)
            if (lot.IsHidden(side))
                house.Shell.Panel(walls.Wall(side), 0, walls.Wall(side).Length, 0, bottom + storeys * Storey.Height, look.Wall);
            else
                house.Windows(walls.Wall(side), look, bottom, storeys);
    }

    /// <summary>Stone in front of the building, from the pavement to its wall.</summary>
    public static void Forecourt(this Construction house, Lot lot, Color stone) =>
        house.Shell.Floor(Footprint.Box(-lot.Width / 2, lot.Width / 2, -Seam, lot.Forecourt), 0.03f, stone);

    /// <summary>What the lot leaves for a building.</summary>
    public static Footprint Building(this Lot lot) => Footprint.Box(-lot.Width / 2, lot.Width / 2, lot.Forecourt, lot.Depth);

    /// <summary>The shining front of a tower.</summary>
    public static void Glazing(this Construction tower, in Wall wall, Glass look, float bottom, float top)
    {
        var count = Math.Max(1, (int)MathF.Round(wall.Length / Glass.WindowWidth));
        for (var y = bottom; y < top - 0.01f; y += Glass.Height)
        {
            var height = MathF.Min(Glass.Height, top - y);
            tower.Glass.Panel(wall, 0, wall.Length, y, y + height, look.Row(tower.Random.Next(Glass.Windows), count, height));
        }
    }

    /// <summary>A board with a name, as long as the name needs, but no longer than told. Far from the wall it stands on a canopy.</summary>
    public static void Board(this Construction house, in Wall wall, string name, float middle, float bottom, float height,
        float longest, float outwards = 0.15f)
    {
        const float Rim = 0.06f, Deepest = 0.3f;
        var (picture, aspect, ground) = Signs.Find(name);
        height = MathF.Min(height, longest / aspect);
        var (left, right) = (middle - height * aspect / 2, middle + height * aspect / 2);
        if (outwards <= Deepest)
            house.Detail.Ledge(wall, left - Rim, right + Rim, bottom - Rim, bottom + height + Rim, outwards, ground);
        else
            house.Detail.Box(wall.At(middle, bottom - Rim, outwards - Deepest / 2),
                new(right - left + 2 * Rim, height + 2 * Rim, Deepest), ground);
        house.Fronts.Panel(wall, left, right, bottom, bottom + height, picture, outwards + 0.03f);
    }
}
