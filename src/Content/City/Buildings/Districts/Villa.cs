/*
 * Builds a detached house with a porch, a garage against one side and the garden around both.
 * Build works out the two footprints in the lot's own metres, with x = 0 in its middle, and passes
 * them on to the steps. DoorAt ties these together: the porch and the garden path both ask it, so
 * the path ends at the door. The steps share one random generator, so their order decides what a
 * seed looks like.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Buildings.Districts;

/// <summary>A house with one or two floors in a garden, with a garage beside it.</summary>
static class Villa
{
    const float Plinth = 0.4f;
    /// <summary>
    /// The width sets both the garage's footprint and the middle of the drive.
    /// </summary>
    const float GarageWidth = 4.6f, GarageHeight = 3.1f;

    /// <summary>
    /// Shared by the mesh and the solid body, so that what one sees and what one hits agree. The
    /// height of 3 m reaches just to the underside of the canopy.
    /// </summary>
    static readonly Vector3 postSize = new(0.2f, 3, 0.2f);

    /// <summary>The canopy holds without them when a car has broken them.</summary>
    static readonly Mesh post = Shapes.Box(postSize.X, postSize.Y, postSize.Z).Standing().Tinted(Palette.Chalk).Vanishing();

    static readonly Color[] tiles = [Palette.Terracotta, Palette.Slate.Lighter(0.2f), Palette.Brick.Lighter(0.1f)];

    public static SceneObject Build(Lot lot)
    {
        var villa = new Construction("Villa", lot.Seed);
        var random = villa.Random;
        var look = lot.Pick(Storeys.OldTown);
        var (width, depth, front) = (10.5f + random.Next(3), 9 + random.Next(3), 7 + random.Next(4));
        var garageSide = random.Next(2) == 0 ? -1 : 1;
        // The house makes room for it.
        var middle = -garageSide * 2.6f;
        // With the garage on the right and a width of 10.5 m the house runs from -7.85 to 2.65 and
        // the garage on to 7.25, so the pair stands roughly in the middle.
        var walls = Footprint.Box(middle - width / 2, middle + width / 2, front, front + depth);
        House(villa, walls, look, 1 + random.Next(2));
        var edge = middle + garageSide * width / 2;
        // On the left side the outer edge is the smaller number, hence Min and Max. The garage
        // ends 8 m behind the front line and the house 9 m or more, so it never sticks out at the
        // back.
        Garage(villa, Footprint.Box(MathF.Min(edge, edge + garageSide * GarageWidth),
            MathF.Max(edge, edge + garageSide * GarageWidth), front + 1.5f, front + 8), look);
        // DoorAt counts from the corner of the wall, the garden from the middle of the lot, so the
        // left edge is added.
        Garden.Lay(villa, lot, walls, drive: edge + garageSide * GarageWidth / 2, path: walls.Left + DoorAt(walls));
        return villa.Finish();
    }

    static void House(Construction villa, Footprint walls, Storey look, int storeys)
    {
        var top = Plinth + storeys * Storey.Height;
        for (var side = 0; side < 4; side++)
            villa.Windows(walls.Wall(side), look, Plinth, storeys);
        villa.Shell.Walls(walls, 0, Plinth, Palette.Stone);
        villa.Solid(walls, 0, top);
        // One villa in four is flat, with a furnished roof behind a parapet.
        if (villa.Random.Next(4) == 0)
        {
            villa.Shell.Parapet(walls, top, 0.5f, look.Wall.Lighter(0.3f), Palette.Sand);
            RoofThings.Furnish(villa, walls, top, RoofThings.OnFlats, 0.8f);
        }
        else
            PitchedRoof.Raise(villa, walls, top, 2.8f, villa.Random.Next(3) > 0, tiles[villa.Random.Next(tiles.Length)],
                look.Wall);
        Porch(villa, walls.Wall(0), DoorAt(walls), look);
    }

    /// <summary>In place of a window near the middle; metres from the left corner.</summary>
    static float DoorAt(Footprint walls)
    {
        var windows = (int)MathF.Round(walls.Width / Storey.WindowWidth);
        // The middle of one window's share of the wall. Whole division picks it: 5 windows on 10.5
        // m give number 2 at 5.25 m, the exact middle, while 4 on 12 m give 7.5 m, right of it.
        // The wall must be wide enough to round to one window at least.
        return (windows / 2 + 0.5f) * walls.Width / windows;
    }

    static void Porch(Construction villa, in Wall front, float middle, Storey look)
    {
        villa.Door(front, Bays.StoneDoor, middle, Bays.HouseDoorFrame);
        villa.Shell.Ledge(front, middle - 1.9f, middle + 1.9f, 3, 3.2f, 1.5f, look.Accent);
        // The posts stand 0.2 m inside the canopy's ends and 1.3 m out from the wall, where it
        // reaches 1.5 m, so it covers them fully.
        foreach (var x in (ReadOnlySpan<float>)[middle - 1.7f, middle + 1.7f])
            villa.Add(Solid("Porch post", post, postSize).Bursting(30, 2000).At(front.At(x, 0, 1.3f)));
    }

    static void Garage(Construction villa, Footprint walls, Storey look)
    {
        for (var side = 1; side < 4; side++)
            villa.Shell.Panel(walls.Wall(side), 0, walls.Wall(side).Length, 0, GarageHeight, look.Wall);
        // One picture of a gate is stretched over the whole front, which is why the loop above
        // leaves out side 0.
        villa.Fronts.Panel(walls.Wall(0), 0, walls.Width, 0, GarageHeight, Bays.GarageGate.Swatch);
        villa.Shell.Parapet(walls, GarageHeight, 0.3f, Palette.Chalk, Palette.Concrete);
        villa.Solid(walls, 0, GarageHeight);
    }
}
