using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Districts;

/// <summary>A brick hall with loading gates, under saw teeth, a barrel or a flat roof.</summary>
static class Warehouse
{
    public static SceneObject Build(Lot lot)
    {
        var hall = new Construction("Warehouse", lot.Seed);
        var look = Storeys.Brick[hall.Random.Next(Storeys.Brick.Length)];
        var walls = Footprint.Box(-lot.Width / 2 + 1.5f, lot.Width / 2 - 1.5f, 2, lot.Depth - 3);
        var storeys = 1 + hall.Random.Next(2);
        var top = Bay.Height + storeys * Storey.Height;
        for (var side = 0; side < 4; side++)
        {
            var wall = walls.Wall(side);
            var bays = new Bay[wall.Bays()];
            for (var bay = 0; bay < bays.Length; bay++)
                bays[bay] = bay % 3 == 1 ? Bays.LoadingGate : Bays.SteelDoor;
            hall.GroundFloor(wall, bays);
            hall.Windows(wall, look, Bay.Height, storeys);
        }
        hall.Solid(walls, 0, top);
        hall.Shell.Parapet(walls, top, 0.6f, look.Wall.Darker(0.2f), Palette.Stone);
        hall.Board(walls.Wall(0), Signs.Works[hall.Random.Next(Signs.Works.Length)], walls.Width / 2, Bay.Height - 0.2f, 1.6f, 14);
        return hall.Finish();
    }
}
