/*
 * Makes the ground floor of a building into a room that is open to the street. Open encloses the
 * room within the footprint, closes the strip between its ceiling and the next storey, and has
 * Furnish fit out the inside.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Purposes;

/// <summary>A ground floor that one walks into through its open front, between two shop windows.</summary>
static class SalesRoom
{
    public const float Width = 13, Depth = 7, Height = 3.6f;

    const float DoorWidth = 6.4f, DoorHeight = 3, FrontThickness = 0.3f;

    static readonly Color wall = Palette.Sand.Lighter(0.35f);

    /// <summary>From the street to the face of the back wall.</summary>
    public static float BackOf(float forecourt) => forecourt + FrontThickness + Depth;

    public static void Open(Construction house, Footprint walls, Shop shop)
    {
        var (front, middle) = (walls.Wall(0), walls.Width / 2);
        // What remains beside and behind the room, so the walls need at least 13 by 7.3 m. With 15
        // by 12 it is 1 m on each side and 4.7 m at the back.
        var (side, back) = ((walls.Width - Width) / 2, walls.Depth - Depth - FrontThickness);
        Opening door = new(middle - DoorWidth / 2, middle + DoorWidth / 2, 0, DoorHeight);
        house.Enclose(walls, new(FrontThickness, Height, shop.Panel, wall), side, back, [door], []);
        house.Shell.Walls(walls, Height, Bay.Height, shop.Panel);
        // Solid only above the ceiling; starting at 0 would block the room.
        house.Solid(walls, Height, Bay.Height);
        Furnish(house, walls.Shrunk(side, side, FrontThickness, back), shop.Panel);
        foreach (var (left, right) in (ReadOnlySpan<(float, float)>)[(0.4f, door.Left - 0.4f), (door.Right + 0.4f, front.Length - 0.4f)])
            house.Fronts.Panel(front, left, right, 0, Height, shop.Window.Swatch, 0.04f);
        house.Detail.Add(shop.Awning, Matrix4x4.CreateScale(DoorWidth / Bay.Width * 1.08f, 1, 1) * front.Pose(middle, DoorHeight + 0.55f));
    }

    static void Furnish(Construction house, Footprint room, Color skirting)
    {
        house.Indoors.Ceiling(room, Height, Palette.Chalk);
        // The negative inset carries the boards forward through the thickness of the front wall,
        // to the outer edge of the doorway.
        house.Indoors.Floor(room.Shrunk(0, 0, -FrontThickness, 0), 0.02f, Palette.Wood);
        for (var lamp = -1; lamp <= 1; lamp++)
            house.Tube(new(room.Center.X + lamp * 4, Height - 0.12f, room.Center.Z), 2.6f, 0.3f);
        house.Indoors.Panel(new Wall(room.Corners[3], room.Corners[2]), 0, Width, 0, 0.2f, skirting, 0.02f);
        house.Add(Floors.Walkable(room));
    }
}
