/*
 * Builds brick halls, either a complete warehouse on a lot or, through Hall, just the hall on a
 * footprint the caller chooses. Both ways run Raise for walls, doors and solid body, then Cover
 * for the roof. Cover takes the height as a number, so it has to match the storeys given to Raise:
 * plinth plus storeys times the storey height. Build alone adds the company's board, a chimney and
 * the boxes in the yard.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Buildings.Districts;

/// <summary>A brick hall with loading gates, under saw teeth, a barrel or a flat roof.</summary>
static class Warehouse
{
    const float Plinth = 0.6f;

    static readonly Color[] loads = [Palette.Wood, Palette.Teal, Palette.Orange, Palette.Wood.Lighter(0.15f), Palette.Steel];

    public static SceneObject Build(Lot lot)
    {
        var hall = new Construction("Warehouse", lot.Seed);
        var random = hall.Random;
        var look = Storeys.Brick[random.Next(Storeys.Brick.Length)];
        // Leaves 4 m free in front for the boxes and 3 m behind for the chimney.
        var walls = Footprint.Box(-lot.Width / 2 + 1.5f, lot.Width / 2 - 1.5f, 4, lot.Depth - 3);
        var storeys = 2 + random.Next(2);
        var top = Plinth + storeys * Storey.Height;
        Raise(hall, walls, look, storeys);
        Cover(hall, walls, look, top);
        hall.Board(walls.Wall(0), lot.Company(), walls.Width / 2, top - 0.9f, 2, 18, 0.2f);
        // One hall in three. The foot lies 1.5 m behind the back wall, as much as the radius of
        // the lowest piece, so the chimney touches the wall and ends with the lot.
        if (random.Next(3) == 0)
            Chimney(hall, new(walls.Right - 3, 0, walls.Back + 1.5f), look.Wall);
        Yard(hall, walls);
        return hall.Finish();
    }

    /// <summary>
    /// Two storeys high. It does not call Finish, so the caller can go on building and must finish
    /// the construction itself.
    /// </summary>
    public static void Hall(Construction hall, Footprint walls, Storey look)
    {
        Raise(hall, walls, look, 2);
        Cover(hall, walls, look, Plinth + 2 * Storey.Height);
    }

    static void Cover(Construction hall, Footprint walls, Storey look, float top)
    {
        // Out of five, two halls get saw teeth, two a barrel and one a flat roof.
        switch (hall.Random.Next(5))
        {
            case 0 or 1:
                SawtoothRoof.Raise(hall, walls, top, Palette.Slate.Lighter(0.25f), look.Wall);
                break;
            case 2 or 3:
                ArchedRoof.Raise(hall, walls, top, 5, Palette.Steel, look.Wall);
                break;
            default:
                hall.Shell.Parapet(walls, top, 0.8f, look.Wall.Darker(0.2f), Palette.Stone.Lighter(0.15f));
                RoofThings.Furnish(hall, walls, top, RoofThings.OnHalls, 0.5f);
                hall.Stand(RoofThings.WaterTower, new(walls.Left + 5, top, walls.Back - 5));
                break;
        }
    }

    /// <summary>A hall without its roof.</summary>
    static void Raise(Construction hall, Footprint walls, Storey look, int storeys)
    {
        for (var side = 0; side < 4; side++)
        {
            var wall = walls.Wall(side);
            hall.Shell.Panel(wall, 0, wall.Length, 0, Plinth, Palette.Concrete);
            hall.Windows(wall, look, Plinth, storeys);
            // One place for each full 6 m, spread evenly: 27 m give 4 places, the first at 3.375
            // m. A wall shorter than 6 m gets no doors.
            var places = (int)(wall.Length / 6);
            for (var place = 0; place < places; place++)
            {
                var x = (place + 0.5f) * wall.Length / places;
                // Front and back repeat two gates and a gap. The gap takes a steel door if its
                // number is even, so place 2 has one and place 5 stays wall. On the other sides
                // the even places get steel doors.
                if (side % 2 == 0 && place % 3 != 2)
                    hall.Door(wall, Bays.LoadingGate, x, Bays.GateFrame);
                else if (place % 2 == 0)
                    hall.Door(wall, Bays.SteelDoor, x, Bays.SteelDoorFrame);
            }
            if (side == 0)
                hall.Shell.Ledge(wall, 1, wall.Length - 1, 3.5f, 3.75f, 2.2f, Palette.Slate);
        }
        hall.Solid(walls, 0, Plinth + storeys * Storey.Height);
    }

    static void Chimney(Construction hall, Vector3 foot, Color brick)
    {
        // Three pieces of 8 m, each 0.2 m slimmer than the one below and the last in chalk. The
        // solid body is a single prism of 24 m instead.
        for (var piece = 0; piece < 3; piece++)
            hall.Shell.Box(Footprint.Round(foot, 1.5f - piece * 0.2f, 8), piece * 8, piece * 8 + 8,
                piece == 2 ? Palette.Chalk : brick);
        hall.Solid(Footprint.Round(foot, 1.4f, 8), 0, 24);
    }

    static void Yard(Construction hall, Footprint walls)
    {
        // The loop moves on by 3.1 m, and by 6.2 m after a stack.
        for (var x = walls.Left + 2; x < walls.Right - 2; x += 3.1f)
            if (hall.Random.Next(3) == 0)
            {
                var boxes = new List<Mesh>();
                // Draws anew before each box. The first always passes, the second in 2 of 3 cases,
                // the third in 1 of 3, and a fourth never, as Next(3) stays below 3.
                while (boxes.Count <= hall.Random.Next(3))
                    boxes.Add(Crafting.Box(loads[hall.Random.Next(loads.Length)], 1.2f - boxes.Count * 0.1f, 1, 1.1f, y: boxes.Count));
                // Each box is 1 m high, so their count is also the height of the solid body.
                hall.Add(Solid("Boxes", Shapes.Combine([.. boxes]).Vanishing(), new(1.2f, boxes.Count, 1.1f)).Trimmed().Bursting(30, 1500)
                    .At(x, 0, walls.Front - 1));
                // Pushed against others right behind them, they would hold a car.
                x += 3.1f;
            }
    }
}
