/*
 * Builds a house from its lot: shop floor, upper floors, solid body, billboards on bare side
 * walls, then the roof. Build hands one Construction through all the steps, and they draw from its
 * random numbers in turn, so a draw that is added or moved changes what follows for the same seed.
 * The number of storeys and the terrace come from a separate generator, which lets Shape answer
 * for a neighbour without building it.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>A narrow house with a shop below, two to four floors, under tiles or with a terrace on top.</summary>
static class OldTownHouse
{
    static readonly Color[] tiles = [Palette.Terracotta, Palette.Terracotta.Darker(0.12f), Palette.Brick.Lighter(0.08f),
        Palette.Slate.Lighter(0.15f)];

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction("Old house", lot.Seed);
        var random = house.Random;
        var walls = lot.Building();
        var look = lot.Pick(Storeys.OldTown);
        var (storeys, hasTerrace) = Shape(lot);
        // Storeys are counted above the shop: 3 of them make a house of four floors.
        var top = Bay.Height + storeys * Storey.Height;

        GroundFloor(house, walls, lot);
        house.UpperFloors(walls, lot, look, Bay.Height, storeys);
        house.Solid(walls, 0, top);
        // Over a terrace two floors lower the wall is bare and seen from the street.
        foreach (var side in (ReadOnlySpan<int>)[1, 3])
            if (storeys == 3 && lot.IsHidden(side) && lot.Neighbour(side) is { Site: null } lower && Shape(lower) is (1, true))
                Billboard.OnFireWall(house, walls.Wall(side), top);
        Roof(house, walls, lot, top, look, hasTerrace);
        return house.Finish();
    }

    /// <summary>Known before it is built, so that neighbours can look over it.</summary>
    static (int Storeys, bool HasTerrace) Shape(Lot lot)
    {
        // The lot's own seed decides about the rest of the house.
        var (random, isCorner) = (new Random(~lot.Seed), lot.OpenLeft || lot.OpenRight);
        // Between neighbours 1 house in 3 gets a terrace, on a corner 1/3 + 2/3 * 1/2 = 2 in 3.
        // Nothing but the lot may enter here, or a neighbour would reckon with another house than
        // the one that gets built.
        return (1 + random.Next(3), random.Next(3) == 0 || isCorner && random.Next(2) == 0);
    }

    static void GroundFloor(Construction house, Footprint walls, Lot lot)
    {
        var front = walls.Wall(0);
        var tenant = lot.Shop();
        var bays = front.Bays(Bays.StoneDoor, Bays.StoneDoor);
        // Narrow houses are nothing but shop.
        var first = bays.Length > 2 ? 1 : 0;
        // With more than two bays the shop starts at bay 1, so bay 0 stays the way into the house,
        // as a door or as this gate.
        if (house.Random.Next(3) == 0)
            bays[0] = Bays.StoneGate;
        house.Let(front, bays, first, bays.Length - first, tenant);
        house.GroundFloor(front, bays);
        // A hidden side gets no ground floor. An open one shows a window of the same tenant as the
        // front.
        if (!lot.IsHidden(3))
            house.GroundFloor(walls.Wall(3), Bays.StoneWindow, Bays.StoneDoor, tenant.Shop.Window);
        if (!lot.IsHidden(1))
            house.GroundFloor(walls.Wall(1), tenant.Shop.Window, Bays.StoneWindow, Bays.StoneGate);
        house.GroundFloor(walls.Wall(2),
            walls.Wall(2).Bays(Bays.StoneWindow, house.Random.Next(3) == 0 ? Bays.StoneGate : Bays.StoneDoor));
    }

    static void Roof(Construction house, Footprint walls, Lot lot, float top, Storey look, bool hasTerrace)
    {
        var random = house.Random;
        var isCorner = lot.OpenLeft || lot.OpenRight;
        if (hasTerrace)
        {
            house.Shell.Parapet(walls, top, 0.7f, look.Wall.Lighter(0.2f), Palette.Terracotta.Lighter(0.25f));
            house.Shell.Ledge(walls.Wall(0), 0, lot.Width, top - 0.1f, top + 0.2f, 0.3f,
                Palette.Chalk with { A = Color.Vanishes });
            RoofThings.StairHouse(house, new(random.Next(2) * 4 - 2, top, lot.Depth - 3), look.Wall);
            // The 4.5 m taken off the back keep the furniture away from the stair house, which
            // stands 3 m before the end of the lot.
            RoofThings.Furnish(house, walls.Shrunk(0, 0, 0, 4.5f), top, RoofThings.OnOldHouses, 0.7f);
            return;
        }
        // The rise lies between 3 and 4.4 m. On a corner the second value is true without a draw.
        var (rise, along) = (3 + random.NextSingle() * 1.4f, isCorner || random.Next(3) > 0);
        PitchedRoof.Raise(house, walls, top, rise, along, tiles[random.Next(tiles.Length)], look.Wall);
        // Here x counts from the middle of the lot: 0.3 widths to the left or right of it.
        house.Stand(RoofThings.Chimney, new(lot.Width * (random.Next(2) * 0.6f - 0.3f), top + rise * 0.55f, lot.Depth * 0.6f));
        // Dormers count from the corner of the front instead: 10 m of width give 2 of them, at 2.5
        // and 7.5 m. Below 4 m the count is 0 and the loop never divides by it. The slope is the
        // rise over half the depth, so 3 m over 6 m give 0.5.
        if (along)
            for (var (x, count) = (0, (int)(lot.Width / 4)); x < count; x++)
                Dormer.Add(house, walls.Wall(0), (x + 0.5f) * lot.Width / count, top, rise / (lot.Depth / 2), look);
    }
}
