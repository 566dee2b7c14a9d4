/*
 * Builds a block of flats on a lot, from the ground floor up to the things on its roof. Build
 * fixes the look and the height, then passes the same Construction to each step, and Finish turns
 * it into the scene object. The steps draw from the one Random of that construction, so an added
 * or moved draw changes what comes after it.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>Four to seven floors with pairs of balconies and a roof for everybody.</summary>
static class ApartmentHouse
{
    /// <summary>
    /// How far a balcony stands out from the wall.
    /// </summary>
    const float BalconyReach = 1.3f;

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction("Apartments", lot.Seed);
        var random = house.Random;
        var walls = lot.Building();
        var look = lot.Pick(Storeys.Housing);
        // Gives 3 to 6 upper storeys, as the end of Next is exclusive. With the ground floor that
        // makes four to seven.
        var storeys = 3 + random.Next(4);
        var top = Bay.Height + storeys * Storey.Height;

        GroundFloor(house, walls, lot, look);
        house.UpperFloors(walls, lot, look, Bay.Height, storeys);
        Balconies(house, walls.Wall(0), look, storeys);
        Balconies(house, walls.Wall(2), look, storeys);
        house.Solid(walls, 0, top);
        Roof(house, walls, top, look);
        return house.Finish();
    }

    static void GroundFloor(Construction house, Footprint walls, Lot lot, Storey look)
    {
        // A tint for this ground floor only. The colour stays in Fronts until it is set again,
        // which is why it goes back to white after the loop.
        house.Fronts.Color = Color.Lerp(Color.White, look.Accent.Lighter(0.35f), 0.45f);
        for (var side = 0; side < 4; side++)
        {
            if (lot.IsHidden(side))
                continue;
            var wall = walls.Wall(side);
            // The glass door goes to side 0 and the garage gate to side 2, the other two sides
            // have windows only.
            var bays = wall.Bays(Bays.PlainWindow, side == 0 ? Bays.GlassDoor : side == 2 ? Bays.GarageGate : Bays.PlainWindow);
            if (side == 0)
            {
                // The middle bay is taken for the door. On a wall of 20 metres with 5 bays each is
                // 4 wide and the door is number 2, so the canopy runs from 8.3 to 11.7.
                var (width, door) = (wall.Length / bays.Length, bays.Length / 2);
                house.Detail.Ledge(wall, door * width + 0.3f, (door + 1) * width - 0.3f, 3, 3.2f, 1.6f, Palette.Chalk);
                // One house in three lets the bays before the door to a shop. This has to come
                // before the bays are built below.
                if (house.Random.Next(3) == 0)
                    house.Let(wall, bays, 0, door, lot.Shop());
            }
            house.GroundFloor(wall, bays);
        }
        house.Fronts.Color = Color.White;
    }

    /// <summary>Each in front of the two doors in the middle of every four windows.</summary>
    static void Balconies(Construction house, in Wall wall, Storey look, int storeys)
    {
        // The windows are stretched to fill the wall, so the balconies need the real width and not
        // Storey.WindowWidth.
        var width = wall.Length / Math.Max(1, MathF.Round(wall.Length / Storey.WindowWidth));
        // Of eight windows, counted from 0, numbers 1 and 2 and numbers 5 and 6 get balconies. The
        // 0.1f lets a balcony end right at the end of the wall despite rounding; a wall of one or
        // two windows gets none.
        for (var left = width; left + 2 * width < wall.Length + 0.1f; left += 4 * width)
            for (var storey = 0; storey < storeys; storey++)
            {
                var (floor, right) = (Bay.Height + storey * Storey.Height, left + 2 * width);
                house.Detail.Ledge(wall, left + 0.1f, right - 0.1f, floor - 0.12f, floor + 0.95f, BalconyReach, look.Accent);
            }
    }

    static void Roof(Construction house, Footprint walls, float top, Storey look)
    {
        house.Shell.Parapet(walls, top, 0.6f, look.Wall.Lighter(0.2f), Palette.Concrete.Darker(0.08f));
        // Either 1 or -1: the end of the roof that carries the extra storey.
        var side = house.Random.Next(2) * 2 - 1;
        // On a roof 20 metres wide with side 1, the extra storey covers 11 to 18.5 and the open
        // rest 0 to 11. The shares 0.55 here and 0.45 below must add up to 1, or the two would
        // overlap or leave a strip.
        var upper = side > 0
            ? walls.Shrunk(walls.Width * 0.55f, 1.5f, 2.5f, 2.5f) : walls.Shrunk(1.5f, walls.Width * 0.55f, 2.5f, 2.5f);
        for (var wall = 0; wall < 4; wall++)
            house.Windows(upper.Wall(wall), look, top, 1);
        house.Shell.Parapet(upper, top + Storey.Height, 0.3f, look.Accent, Palette.Concrete);
        house.Solid(upper, top, top + Storey.Height);
        var rest = side > 0 ? walls.Shrunk(0, walls.Width * 0.45f, 0, 0) : walls.Shrunk(walls.Width * 0.45f, 0, 0, 0);
        if (house.Random.Next(5) == 0)
            Billboard.OnRoof(house, walls.Wall(0), side > 0 ? 6 : walls.Width - 6, top);
        RoofThings.Furnish(house, rest, top, RoofThings.OnFlats, 0.75f);
        RoofThings.Furnish(house, upper, top + Storey.Height, RoofThings.OnFlats, 0.4f);
    }
}
