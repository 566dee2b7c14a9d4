using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>
/// Glass on a base with lobbies and shops. It steps back on its way up; the skyline rises towards the middle of downtown.
/// </summary>
static class OfficeTower
{
    /// <summary>Where the highest towers stand, in world metres.</summary>
    static readonly Vector3 peak = new(765, 0, 590);

    static readonly Glass[] looks =
        [Glass.Sky, Glass.Sea, Glass.Bands, Glass.Sand, Glass.Copper, Glass.Grid, Glass.Night, Glass.Garden];

    public static SceneObject Build(Lot lot)
    {
        var tower = new Construction("Tower", lot.Seed);
        var random = tower.Random;
        var landmark = Landmarks.On(lot);
        var look = landmark?.Look ?? lot.Pick(looks);
        var nearness = 1 - Math.Clamp(Vector3.Distance(lot.Ground.Origin, peak) / 260, 0, 1);
        var rows = 3 + (int)(nearness * 5) + random.Next(4);
        var ground = lot.Building();

        var bottom = Base(tower, ground, lot, look);
        if (landmark is not null)
        {
            landmark.Raise(tower, ground, look, bottom);
            return tower.Finish();
        }
        var steps = 1 + random.Next(3);
        var walls = ground.Shrunk(2 + random.Next(4), 2 + random.Next(4), 1.5f + random.Next(4), 3 + random.Next(4));
        for (var step = 0; step < steps; step++)
        {
            var top = bottom + Glass.Height * Math.Max(1, rows / steps);
            Raise(tower, walls, look, bottom, top);
            bottom = top;
            if (step < steps - 1)
                walls = walls.Shrunk(Setback(), Setback(), Setback(), Setback());
        }
        lot.Pick(TowerTop.All)(tower, walls, look, bottom);
        return tower.Finish();

        // At least behind the parapet of the step below, or the two would lie in one plane.
        float Setback() => MathF.Max(0.4f, random.Next(5));
    }

    /// <summary>Fills the lot; its roof is a terrace. Answers its height.</summary>
    static float Base(Construction tower, Footprint walls, Lot lot, Glass look)
    {
        const float Top = Bay.Height + Glass.Height / 2;
        for (var side = 0; side < 4; side++)
        {
            var wall = walls.Wall(side);
            if (lot.IsHidden(side))
            {
                tower.Shell.Panel(wall, 0, wall.Length, 0, Top, look.Frame);
                continue;
            }
            var bays = wall.Bays(Bays.Lobby, Bays.LobbyDoor);
            // No shops at the back.
            if (side != 2)
                Shops(tower, lot, wall, bays, side, look);
            tower.GroundFloor(wall, bays);
            tower.Glazing(wall, look, Bay.Height, Top);
        }
        Entrance(tower, lot, walls.Wall(0));
        tower.Shell.Parapet(walls, Top, 0.8f, look.Frame, Palette.Concrete);
        tower.Solid(walls, 0, Top);
        // As near to the street as the parapet allows: the tower may begin a few steps behind it.
        RoofThings.Furnish(tower, walls.Shrunk(0, 0, -0.7f, walls.Depth - 5.5f), Top,
            [RoofThings.Lawn, RoofThings.Parasol, RoofThings.PottedTree], 0.5f);
        return Top;
    }

    /// <summary>One on either side of the lobby, between piers.</summary>
    static void Shops(Construction tower, Lot lot, in Wall wall, Span<Bay> bays, int side, Glass look)
    {
        var middle = bays.Length / 2;
        tower.Let(wall, bays, 0, 2 + tower.Random.Next(middle - 2), lot.Shop(side));
        if (tower.Random.Next(5) > 0)
            tower.Let(wall, bays, bays.Length - 3, 3, lot.Shop(side, 1));
        tower.Shell.Ledge(wall, 0, wall.Length, Bay.Height - 0.3f, Bay.Height + 0.1f, 0.5f, look.Frame);
        for (var pier = 0; pier <= bays.Length; pier++)
        {
            var x = pier * wall.Length / bays.Length;
            tower.Detail.Ledge(wall, MathF.Max(0, x - 0.3f), MathF.Min(wall.Length, x + 0.3f), 0, Bay.Height - 0.3f, 0.3f,
                look.Frame);
        }
    }

    static void Entrance(Construction tower, Lot lot, in Wall front)
    {
        var middle = front.Length / 2;
        tower.Detail.Ledge(front, middle - 4, middle + 4, 3.1f, 3.35f, 2.4f, Palette.Slate);
        tower.Board(front, lot.Company(), middle, 3.4f, 0.9f, 8, 2);
    }

    public static void Raise(Construction tower, Footprint walls, Glass look, float bottom, float top)
    {
        for (var side = 0; side < walls.Corners.Length; side++)
            tower.Glazing(walls.Wall(side), look, bottom, top);
        tower.Shell.Parapet(walls, top, 0.9f, look.Frame, Palette.Concrete.Darker(0.05f));
        tower.Solid(walls, bottom, top);
    }
}
