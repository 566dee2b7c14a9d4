using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Purposes;

/// <summary>A showroom like a little hangar. One of the goods flies above its door.</summary>
static class AeroplaneShop
{
    const float Top = Bay.Height + 1;

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building().Shrunk(2, 2, 0, 9);
        for (var side = 0; side < 4; side++)
        {
            house.GroundFloor(walls.Wall(side), walls.Wall(side).Bays(Bays.Lobby, Bays.LobbyDoor));
            house.Shell.Panel(walls.Wall(side), 0, walls.Wall(side).Length, Bay.Height, Top, Palette.Teal);
        }
        house.Solid(walls, 0, Top);
        ArchedRoof.Raise(house, walls, Top, 5.5f, Palette.Teal.Lighter(0.15f), Palette.Chalk);
        var front = walls.Wall(0);
        house.Board(front, lot.Site.Name, front.Length / 2, Top + 0.4f, 2, 12, 0.2f);
        house.Shell.Box(front.At(front.Length / 2, Top + 5, -6), new(0.4f, 3, 0.4f), Palette.Steel);
        house.Shell.Add(Emblems.Aeroplane.Vanishing(), front.Pose(front.Length / 2, Top + 4, -6));
        Garden.Lay(house, lot, walls, drive: 0, path: 8);
        return house.Finish();
    }
}
