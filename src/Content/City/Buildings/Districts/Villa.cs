using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>A house with one or two floors in a garden behind a hedge.</summary>
static class Villa
{
    public static SceneObject Build(Lot lot)
    {
        var villa = new Construction("Villa", lot.Seed);
        var random = villa.Random;
        var look = Storeys.OldTown[random.Next(Storeys.OldTown.Length)];
        var side = random.Next(2) * 2 - 1;
        var (width, depth) = (11 + random.Next(4), 9 + random.Next(3));
        var middle = side * (lot.Width / 2 - 2 - width / 2f);
        var walls = Footprint.Box(middle - width / 2f, middle + width / 2f, 8, 8 + depth);
        House(villa, walls, look, 1 + random.Next(2), random.Next(3) > 0);
        return villa.Finish();
    }

    static void House(Construction villa, Footprint walls, Storey look, int storeys, bool pitched)
    {
        var top = storeys * Storey.Height + 0.4f;
        for (var side = 0; side < 4; side++)
        {
            villa.Shell.Panel(walls.Wall(side), 0, walls.Wall(side).Length, 0, 0.4f, Palette.Stone);
            villa.Windows(walls.Wall(side), look, 0.4f, storeys);
        }
        villa.Solid(walls, 0, top);
        if (pitched)
            PitchedRoof.Raise(villa, walls, top, 2.6f, walls.Width > walls.Depth, Palette.Terracotta, look.Wall);
        else
            villa.Shell.Parapet(walls, top, 0.5f, look.Wall.Lighter(0.3f), Palette.Sand);
    }
}
