using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Plan;

namespace Content.City.Buildings.Purposes;

/// <summary>Two white wings around a tower with a landing pad.</summary>
static class Hospital
{
    const float GroundFloor = Bay.Height;

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building();
        for (var side = 0; side < 4; side++)
            house.GroundFloor(walls.Wall(side), walls.Wall(side).Bays(Bays.Lobby, Bays.LobbyDoor));
        house.Shell.Parapet(walls, GroundFloor, 0.7f, Palette.Chalk, Palette.Mint.Lighter(0.2f));
        house.Solid(walls, 0, GroundFloor);

        var tower = walls.Shrunk(walls.Width / 2 - 13, walls.Width / 2 - 13, 2, 1);
        OfficeTower.Raise(house, walls.Shrunk(2, walls.Width / 2 + 13, 5, 3), Glass.Bands, GroundFloor,
            GroundFloor + 2 * Glass.Height);
        OfficeTower.Raise(house, walls.Shrunk(walls.Width / 2 + 13, 2, 5, 3), Glass.Bands, GroundFloor,
            GroundFloor + 2 * Glass.Height);
        var top = GroundFloor + 5 * Glass.Height;
        OfficeTower.Raise(house, tower, Glass.Bands, GroundFloor, top);
        LandingPad(house, tower.Center, top);
        Front(house, walls, tower, top, lot.Site.Name);
        return house.Finish();
    }

    static void Front(Construction house, Footprint walls, Footprint tower, float top, string name)
    {
        var (front, middle) = (walls.Wall(0), walls.Width / 2);
        house.Shell.Ledge(front, middle - 11, middle + 11, 3.5f, 4.1f, 5, Palette.Red);
        house.Board(front, name, middle, 4.3f, 1.7f, 20, 4.6f);
        foreach (var x in (ReadOnlySpan<float>)[middle - 10, middle + 10])
            house.Shell.Box(front.At(x, 0, 4.5f), new(0.5f, 3.5f, 0.5f), Palette.Chalk);
        var face = tower.Wall(0);
        house.Shell.Ledge(face, 9.5f, 16.5f, top - 7.5f, top - 0.5f, 0.35f, Palette.Red);
        house.Shell.Add(Emblems.Letter, Matrix4x4.CreateScale(1.6f, 1.6f, 1) * face.Pose(13, top - 4, 0.42f));
    }

    static void LandingPad(Construction house, Vector3 center, float roof)
    {
        var pad = Footprint.Round(center, 8.5f, 16);
        house.Shell.Box(pad, roof, roof + 1.2f, Palette.Red);
        house.Shell.Floor(pad.Shrunk(0.5f), roof + 1.22f, Palette.Slate.Lighter(0.1f));
        house.Shell.Add(Emblems.Letter,
            Matrix4x4.CreateScale(2, 2,
                0.1f) * Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(center with { Y = roof + 1.24f }));
        house.Solid(pad, roof, roof + 1.22f);
    }
}
