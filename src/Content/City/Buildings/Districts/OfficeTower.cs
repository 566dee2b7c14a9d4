using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>Glass on a base with lobbies and shops. It steps back on its way up; the skyline rises towards the middle of downtown.</summary>
static class OfficeTower
{
    /// <summary>Where the highest towers stand, in world metres.</summary>
    static readonly Vector3 peak = new(765, 0, 590);

    static readonly Glass[] looks = [Glass.Sky, Glass.Sea, Glass.Bands, Glass.Sand, Glass.Copper, Glass.Grid, Glass.Night, Glass.Garden];

    public static SceneObject Build(Lot lot)
    {
        var tower = new Construction("Tower", lot.Seed);
        var random = tower.Random;
        var look = looks[random.Next(looks.Length)];
        var nearness = 1 - Math.Clamp(Vector3.Distance(lot.Ground.Origin, peak) / 260, 0, 1);
        var rows = 3 + (int)(nearness * 5) + random.Next(4);
        var lot38 = Footprint.Box(-lot.Width / 2, lot.Width / 2, 0, lot.Depth);

        var bottom = Base(tower, lot38, lot, look);
        var steps = 1 + random.Next(3);
        var walls = lot38.Shrunk(2 + random.Next(4), 2 + random.Next(4), 1.5f + random.Next(4), 3 + random.Next(4));
        for (var step = 0; step < steps; step++)
        {
            var top = bottom + Glass.Height * Math.Max(1, rows / steps);
            Raise(tower, walls, look, bottom, top);
            bottom = top;
            if (step < steps - 1)
                walls = walls.Shrunk(random.Next(5), random.Next(5), random.Next(5), random.Next(5));
        }
        Top(tower, walls, look, bottom);
        return tower.Finish();
    }

    /// <summary>Fills the lot; its roof is a terrace. Answers its height.</summary>
    public static float Base(Construction tower, Footprint walls, Lot lot, Glass look)
    {
        const float Top = Bay.Height + Glass.Height / 2;
        for (var side = 0; side < 4; side++)
        {
            var wall = walls.Wall(side);
            if (side == 1 && !lot.OpenRight || side == 3 && !lot.OpenLeft)
            {
                tower.Shell.Panel(wall, 0, wall.Length, 0, Top, look.Frame);
                continue;
            }
            var bays = new Bay[wall.Bays()];
            Array.Fill(bays, Bays.Lobby);
            bays[bays.Length / 2] = Bays.LobbyDoor;
            tower.GroundFloor(wall, bays);
            tower.Glazing(wall, look, Bay.Height, Top);
            if (side == 2)
                continue;
            tower.Shell.Ledge(wall, 0, wall.Length, Bay.Height - 0.3f, Bay.Height + 0.1f, 0.5f, look.Frame);
        }
        var front = walls.Wall(0);
        tower.Detail.Ledge(front, front.Length / 2 - 4, front.Length / 2 + 4, 3.1f, 3.35f, 2.4f, Palette.Slate);
        tower.Board(front, Signs.Offices[tower.Random.Next(Signs.Offices.Length)], front.Length / 2, 3.4f, 0.9f, 8, 2);
        if (tower.Random.Next(2) == 0)
            tower.Shopfront(front, Bays.Shops[tower.Random.Next(Bays.Shops.Length)], 0.4f, 12.4f, awnings: false);
        tower.Shell.Parapet(walls, Top, 0.8f, look.Frame, Palette.Concrete);
        tower.Solid(walls, 0, Top);
        RoofThings.Furnish(tower, walls.Shrunk(0, 0, 0, walls.Depth - 6.5f), Top, [RoofThings.Lawn, RoofThings.Terrace, RoofThings.Lemon], 0.5f);
        return Top;
    }

    public static void Raise(Construction tower, Footprint walls, Glass look, float bottom, float top)
    {
        for (var side = 0; side < walls.Corners.Length; side++)
            tower.Glazing(walls.Wall(side), look, bottom, top);
        tower.Shell.Parapet(walls, top, 0.9f, look.Frame, Palette.Concrete.Darker(0.05f));
        tower.Solid(walls, bottom, top);
    }

    static void Top(Construction tower, Footprint roof, Glass look, float height)
    {
        var machines = roof.Shrunk(roof.Width * 0.3f, roof.Width * 0.3f, roof.Depth * 0.35f, roof.Depth * 0.25f);
        tower.Shell.Box(machines, height, height + 3.5f, look.Frame.Darker(0.15f));
        tower.Solid(machines, height, height + 3.5f);
        if (tower.Random.Next(2) == 0)
            tower.Shell.Box(machines.Center with { Y = height + 3.5f }, new(0.3f, 9 + tower.Random.Next(8), 0.3f), Palette.Red);
        RoofThings.Furnish(tower, roof.Shrunk(0, 0, 0, roof.Depth * 0.66f), height, RoofThings.OnTowers, 0.7f);
    }
}
