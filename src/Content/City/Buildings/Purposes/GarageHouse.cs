/*
 * Puts up a garage that one can enter through an open gate, and what stands above and behind it.
 * Build fits the walls to the lot, lets Inside make the room and its front, and then chooses
 * storeys, roof and surroundings by district. Inside keeps the room at a fixed size and lets the
 * walls take up what is left over. Beside dresses the front on either side of the gate.
 */
using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Crafting;

namespace Content.City.Buildings.Purposes;

/// <summary>Room for cars behind a wide opening; in a row of houses people live above it.</summary>
static class GarageHouse
{
    public const float Width = 11, Depth = 10, Height = 6.3f;

    /// <summary>To the street. A mech is 4.4 m high.</summary>
    public const float GateWidth = 4.5f, GateHeight = 4.7f;

    /// <summary>
    /// Leaves 0.4 m between the ceiling of the room and the roof or the next floor; a band of outer
    /// wall closes it.
    /// </summary>
    const float Top = 6.7f;

    static readonly Color inside = Palette.Plaster.Lighter(0.3f);

    /// <summary>
    /// Panes and tyres use the same step of 0.82 m and the same shift, so there is one tyre in the
    /// middle of each pane.
    /// </summary>
    static readonly Mesh window = Shapes.Combine(Box(Palette.Slate, 2.6f, 1.3f, 0.08f), Box(Palette.Stone, 2.8f, 0.1f, 0.3f, 0, -0.1f),
        Box(Palette.Haze.Darker(0.45f), 0.74f, 1.1f, 0.1f).Row(3, 0.82f).Moved(-0.82f, 0.1f, 0),
        Workshop.Tyre.Turned(yaw: 90).Row(3, 0.82f).Moved(-0.82f, 0.44f, -0.06f));

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var ground = lot.Building();
        // At most 2 m deeper than the room. Of 20 m the back loses 8, which leaves 12; a building
        // of 11 m stays as it is.
        var walls = ground.Shrunk(0, 0, 0, MathF.Max(0, ground.Depth - Depth - 2));
        var look = lot.District == District.Warehouses ? Storeys.Brick[2] : lot.Pick(Storeys.OldTown);
        Inside(house, walls, look.Wall);
        house.Forecourt(lot, Palette.Concrete);
        var front = walls.Wall(0);
        house.Detail.Ledge(front, 0.2f, front.Length - 0.2f, Top - 0.12f, Top + 0.06f, 0.25f, Palette.Chalk);
        var isInRow = lot.District is District.OldTown or District.Housing;
        var top = Top + (isInRow ? 2 * Storey.Height : 0);
        if (isInRow)
            house.UpperFloors(walls, lot, look, Top, 2);
        // Starts at the ceiling, as a solid from the ground up would fill the room. Below it
        // Enclose makes the solids, with the gate left free.
        house.Solid(walls, Height, top);
        if (lot.District == District.Villas)
            PitchedRoof.Raise(house, walls, top, 3, along: true, Palette.Terracotta, look.Wall);
        else
        {
            house.Shell.Parapet(walls, top, 0.6f, Palette.Terracotta, Palette.Concrete);
            RoofThings.Furnish(house, walls, top, RoofThings.OnFlats, 0.7f);
        }
        // In a row the board's rim, 0.06 m, rests on the ledge: Top + 0.12 - 0.06 is just the
        // ledge's upper edge.
        house.Board(front, lot.Site.Name, front.Length / 2, isInRow ? Top + 0.12f : Top - 0.05f, 0.8f, 6, 0.3f);
        if (lot.District == District.Villas)
            Garden.Lay(house, lot, walls, 0, 0);
        else if (lot.District == District.Warehouses)
            Warehouse.Hall(house, ground.Shrunk(1, 1, walls.Depth + 3, 3), Storeys.Brick[1]);
        return house.Finish();
    }

    static void Inside(Construction house, Footprint walls, Color color)
    {
        // The thickness of the side walls and the back wall is what remains around a room of 11 by
        // 10 m, after 0.3 m for the front. Walls of 16 by 12 m get sides of 2.5 m and a back of
        // 1.7. The walls must therefore be wider than 11 m and deeper than 10.3.
        var (side, back, middle) = ((walls.Width - Width) / 2, walls.Depth - Depth - 0.3f, walls.Width / 2);
        house.Enclose(walls, new(0.3f, Height, color, inside), side, back,
            [new(middle - GateWidth / 2, middle + GateWidth / 2, 0, GateHeight)], []);
        house.Shell.Walls(walls, Height, Top, color);
        var room = walls.Shrunk(side, side, 0.3f, back);
        house.Indoors.Ceiling(room, Height, Palette.Chalk);
        // Unlike the ceiling, the floor runs on through the gate to the outer face of the front.
        house.Indoors.Floor(walls.Shrunk(side, side, 0, back), 0.02f, Palette.Concrete.Darker(0.15f));
        // The three walls without the gate, as one sees them from inside: left, back, right.
        foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(0, 3), (3, 2), (2, 1)])
        {
            // The stripes hang 2 cm in front of the faces that Enclose has made, so that the two
            // don't lie in one plane.
            Wall wall = new(room.Corners[from], room.Corners[to]);
            house.Indoors.Panel(wall, 0, wall.Length, 0, 1, Palette.Terracotta, 0.02f);
            house.Indoors.Panel(wall, 0, wall.Length, 1, 1.1f, Palette.Chalk, 0.02f);
        }
        for (var lamp = 0; lamp < 2; lamp++)
            house.Tube(new(room.Center.X + lamp * 5 - 2.5f, Height - 0.12f, room.Center.Z), 0.3f, 5);
        house.Add(Floors.Walkable(room));
        house.Add(Workshop.Build().At(room.Center.X, 0, room.Front));
        // Workshop brings only the look of the bench here; its solid is set against the back wall
        // from the same measures.
        house.Solid(Footprint.Box(room.Center.X - Workshop.BenchWidth / 2, room.Center.X + Workshop.BenchWidth / 2,
            room.Back - Workshop.BenchDepth, room.Back), 0, Workshop.BenchHeight);
        var front = walls.Wall(0);
        // Each x is the left edge of a post, so the left one starts a post's width before the gate
        // and the right one at its edge. The beam below covers both.
        foreach (var x in (ReadOnlySpan<float>)[middle - GateWidth / 2 - 0.35f, middle + GateWidth / 2])
            house.Detail.Ledge(front, x, x + 0.35f, 0, GateHeight, 0.12f, Palette.Yellow);
        house.Detail.Ledge(front, middle - GateWidth / 2 - 0.35f, middle + GateWidth / 2 + 0.35f, GateHeight, GateHeight + 0.3f,
            0.12f, Palette.Yellow);
        Beside(house, front, 0, middle - GateWidth / 2 - 0.35f);
        Beside(house, front, middle + GateWidth / 2 + 0.35f, front.Length);
    }

    /// <summary>The same stripe as inside, and over it a window and the tyres that are on offer.</summary>
    static void Beside(Construction house, in Wall front, float from, float to)
    {
        house.Detail.Panel(front, from, to, 0, 1, Palette.Terracotta, 0.03f);
        house.Detail.Panel(front, from, to, 1, 1.1f, Palette.Chalk, 0.04f);
        // The window's sill is 2.8 m wide, so a narrower stretch of wall goes without.
        if (to - from > 3)
            house.Detail.Add(window, front.Pose((from + to) / 2, 1.75f, 0.02f));
    }
}
