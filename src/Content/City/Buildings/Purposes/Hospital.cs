/*
 * Builds a hospital on a lot. One Construction gathers masonry, solid volumes and scenery, and
 * Finish turns them into the scene object, so it has to be called last. Build lays the ground
 * floor, raises two wings and a taller tower from its upper edge, and passes the tower's footprint
 * and roof height on to LandingPad and Front. Garden works from the lot alone, with x 0 in its
 * middle and z growing from the street towards the walls.
 */
using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Ground;
using Content.City.Plan;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Purposes;

/// <summary>Two white wings around a tower with a landing pad.</summary>
static class Hospital
{
    const float GroundFloor = Bay.Height;

    /// <summary>Half the width of the drive under the canopy, in metres.</summary>
    const float Drive = 12;

    /// <summary>
    /// As tall as the underside of the canopy in Front, where the solid of the pillars repeats the
    /// 3.5.
    /// </summary>
    static readonly Mesh pillar = FirmPost.Look(3.5f);

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building();
        for (var side = 0; side < 4; side++)
            house.GroundFloor(walls.Wall(side), walls.Wall(side).Bays(Bays.Lobby, Bays.LobbyDoor));
        house.Shell.Parapet(walls, GroundFloor, 0.7f, Palette.Chalk, Palette.Mint.Lighter(0.2f));
        house.Solid(walls, 0, GroundFloor);

        // Leaves 13 m on either side of the middle, so the walls must be wider than 26 m. The
        // wings end 12.5 m from the middle and thus reach half a metre into the tower.
        var tower = walls.Shrunk(walls.Width / 2 - 13, walls.Width / 2 - 13, 2, 1);
        // Their ends are hidden in the tower.
        var end = walls.Width / 2 + 12.5f;
        foreach (var wing in (ReadOnlySpan<Footprint>)[walls.Shrunk(2, end, 5, 3), walls.Shrunk(end, 2, 5, 3)])
            OfficeTower.Raise(house, wing, Glass.Bands, GroundFloor, GroundFloor + 2 * Glass.Height);
        var top = GroundFloor + 5 * Glass.Height;
        OfficeTower.Raise(house, tower, Glass.Bands, GroundFloor, top);
        LandingPad(house, tower.Center, top);
        Front(house, walls, tower, top, lot.Site.Name);
        Garden(house, lot);
        return house.Finish();
    }

    static void Front(Construction house, Footprint walls, Footprint tower, float top, string name)
    {
        var (front, middle) = (walls.Wall(0), walls.Width / 2);
        house.Shell.Ledge(front, middle - 11, middle + 11, 3.5f, 4.1f, 5, Palette.Red);
        house.Board(front, name, middle, 4.3f, 1.7f, 20, 4.6f);
        foreach (var x in (ReadOnlySpan<float>)[middle - 10, middle + 10])
            house.Add(Scenery("Pillar", pillar).With(FirmPost.Solid(3.5f)).At(front.At(x, 0, 4.5f)));
        // This wall is 26 m long, which puts its middle at 13. The emblem hangs 0.07 m before the
        // red plate, itself 0.35 m thick.
        var face = tower.Wall(0);
        house.Shell.Ledge(face, 9.5f, 16.5f, top - 7.5f, top - 0.5f, 0.35f, Palette.Red);
        house.Shell.Add(Emblems.Letter.Vanishing(), Matrix4x4.CreateScale(1.6f, 1.6f, 1) * face.Pose(13, top - 4, 0.42f));
    }

    /// <summary>Lawns on both sides of the drive for ambulances, all of it flat.</summary>
    static void Garden(Construction house, Lot lot)
    {
        const float Edge = 1.5f, Height = 0.03f, Paint = 0.05f;
        // Lawns have a width only on a lot wider than 27 m. At 40 m the right one runs from 12 to
        // 18.5 and gets a single bush at 14, since 18 is past the limit of 17.5.
        var (side, wall) = (lot.Width / 2 - Edge, lot.Forecourt);
        foreach (var (left, right) in (ReadOnlySpan<(float, float)>)[(-side, -Drive), (Drive, side)])
        {
            house.Shell.Floor(Footprint.Box(left, right, Edge, wall - Edge), Height, Palette.Grass);
            house.Add(SoftGround.Lawn(new(left, Edge, right, wall - Edge)));
            for (var x = left + 2; x < right - 1; x += 4)
                house.Add(Greenery.Bush().Trimmed().At(x, 0, wall - Edge - 1, x * 40));
        }
        house.Shell.Floor(Footprint.Box(1 - Drive, Drive - 1, -Fronting.Seam, wall - 1), Height, Palette.Asphalt);
        foreach (var x in (ReadOnlySpan<float>)[-7.5f, 0, 7.5f])
            house.Detail.Floor(Footprint.Box(x - 0.1f, x + 0.1f, 0.5f, wall - Edge), Paint, Palette.Chalk);
        // The order matters: the letter is flattened, tipped over so that its top points at the
        // house, and only then moved between two painted lines.
        foreach (var x in (ReadOnlySpan<float>)[-3.75f, 3.75f])
            house.Detail.Add(Emblems.Letter, Matrix4x4.CreateScale(0.9f, 0.9f, 0.01f) * Matrix4x4.CreateRotationX(MathF.PI / 2)
                * Matrix4x4.CreateTranslation(x, Paint, wall / 2 - 1));
    }

    static void LandingPad(Construction house, Vector3 center, float roof)
    {
        var pad = Footprint.Round(center, 8.5f, 16);
        house.Shell.Box(pad, roof, roof + 1.2f, Palette.Red);
        // Each layer lies 2 cm above the last so that they don't flicker, and the smaller floor
        // leaves half a metre of red rim.
        house.Shell.Floor(pad.Shrunk(0.5f), roof + 1.22f, Palette.Slate.Lighter(0.1f));
        house.Shell.Add(Emblems.Letter,
            Matrix4x4.CreateScale(2, 2,
                0.1f) * Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(center with { Y = roof + 1.24f }));
        house.Solid(pad, roof, roof + 1.22f);
    }
}
