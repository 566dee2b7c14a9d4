/*
 * Builds the flat in two Constructions: the ground floor with bakery, stairs and garage, and the
 * storey above, which Build adds raised by Plan.Floor and whose heights start at its own floor.
 * From left to right, the bakery reaches to Plan.RoomsRight, the stairs follow, and the garage
 * under the terrace takes the rest. The bakery is only a front on a solid block, while stairwell
 * and garage are real rooms. Positions in the plan count from the middle of the house, those on a
 * wall from its left end.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Buildings.Homes;

/// <summary>A room over a bakery, with a terrace over its garage.</summary>
static class ShopFlat
{
    public static readonly StairHome Plan = new(Width: 22, Depth: 8.8f, Floor: 3.4f, StairsLeft: 2.1f, StairsRight: 4);

    /// <summary>
    /// Of the ceiling within. It has to stay below Plan.Floor less the thickness of the floor, for
    /// the solid slab under the terrace fills the space between.
    /// </summary>
    const float GarageHeight = 3;

    static readonly Color wall = Palette.Butter.Lighter(0.5f), stairwell = Palette.Chalk.Darker(0.04f), wood = Palette.Wood.Lighter(0.08f);

    static readonly Shop shop = Bays.Bakery;

    static readonly Storey look = Storeys.OldTown[3];

    /// <summary>The middle of the garage's.</summary>
    public static float Gate => (Plan.TerraceLeft + Plan.Right) / 2;

    public static SceneObject Build(Lot lot)
    {
        var (house, front) = (new Construction(lot.Site!.Name, lot.Seed), lot.Forecourt);
        var street = new Wall(new(-Plan.Width / 2, 0, front), new(Plan.Width / 2, 0, front));
        house.Forecourt(lot, Palette.Chalk.Darker(0.1f));
        Bakery(house, Footprint.Box(-Plan.Width / 2, Plan.RoomsRight, front, front + Plan.Depth));
        // No openings on either side of the stairs: the bakery next to them is solid, so a door
        // would lead nowhere.
        Plan.Stairwell(house, front, stairwell, wood, [], []);
        Garage(house, front);
        HomeDoors.Frame(house, street, Plan.StairsMiddle + Plan.Width / 2, Gate + Plan.Width / 2, look.Accent);
        house.Board(street, lot.Site.Name, Plan.StairsMiddle + Plan.Width / 2, 2.5f, 0.45f, 2.4f, 0.2f);
        house.Add(Upstairs(lot).At(0, Plan.Floor, 0));
        return house.Finish(isRoofed: false);
    }

    static void Bakery(Construction house, Footprint walls)
    {
        // Three equal bays, a window on each side of the door.
        var (front, width) = (walls.Wall(0), walls.Width / 3);
        // Its front is higher than the floor above and stands out from that wall.
        house.GroundFloor(new(front.At(0, 0, 0.05f), front.At(front.Length, 0, 0.05f)), shop.Window, shop.Door, shop.Window);
        // Only the windows, bays 0 and 2, get an awning. It is made for a bay of the usual width,
        // so it is stretched along the wall first and then placed at the middle of its bay.
        foreach (var bay in (ReadOnlySpan<int>)[0, 2])
            house.Detail.Add(shop.Awning, Matrix4x4.CreateScale(width / Bay.Width, 1, 1) * front.Pose((bay + 0.5f) * width, 2.95f));
        // Always the third of the bakery's names, so that list must keep at least three. Tenants
        // has no part in it.
        house.Board(front, shop.Names[2], front.Length / 2, 3.05f, 0.6f, 6);
        house.Shell.Panel(walls.Wall(3), 0, walls.Depth, 0, Plan.Floor, look.Wall);
        // Closes the whole block to the height of the floor above, so nobody gets behind the shop
        // windows.
        house.Solid(walls, 0, Plan.Floor - Floors.Thickness);
    }

    static void Garage(Construction house, float front)
    {
        var plain = new Partition(StairHome.Thickness, Plan.Floor, look.Wall, stairwell);
        var room = Footprint.Box(Plan.TerraceLeft, Plan.Right, front + StairHome.Thickness, front + Plan.Back);
        // This wall begins at RoomsRight and not at the corner of the house, so that is what has
        // to be taken off for door and gate. Frame gets the same places counted from the whole
        // front, with half the width added instead.
        house.Divide(new(new(Plan.RoomsRight, 0, front), new(Plan.Width / 2, 0, front)), plain,
            HomeDoors.Hole(Plan.StairsMiddle - Plan.RoomsRight), HomeDoors.GateHole(Gate - Plan.RoomsRight));
        house.Divide(Plan.Inwards(Plan.Width / 2, front), plain);
        // Goes from right to left, as one sees it from behind, so that its outer face is turned
        // away from the house.
        house.Divide(new(new(Plan.Width / 2, 0, front + Plan.Depth), new(Plan.RoomsRight, 0, front + Plan.Depth)), plain);
        // Behind the bakery there is no room, so a panel on the outside is enough.
        house.Shell.Panel(new(new(Plan.RoomsRight, 0, front + Plan.Depth), new(-Plan.Width / 2, 0, front + Plan.Depth)), 0,
            Plan.RoomsRight + Plan.Width / 2, 0, Plan.Floor, look.Wall);
        HomeDoors.Garage(house, room, GarageHeight);
        // Covers the garage alone and leaves the stairs open to the flat.
        house.Solid(Plan.Terrace(front), GarageHeight, Plan.Floor - Floors.Thickness);
    }

    static SceneObject Upstairs(Lot lot)
    {
        var (walls, terrace) = (Plan.UpperWalls(lot.Forecourt), Plan.Terrace(lot.Forecourt));
        var house = Plan.Upstairs(lot.Seed + 1, lot.Forecourt, look, wall, wood, Palette.Terracotta.Lighter(0.25f),
            [new(1.2f, 4, 0.8f, 2.5f), new(4.9f, 7.7f, 0.8f, 2.5f), new(8.6f, 11.4f, 0.8f, 2.5f)], [new(5, 7.6f, 1, 2.4f)]);
        Furnish(house, walls);
        // A band of wall from the ceiling up to the foot of the roof. Both use the same 0.3, or a
        // gap would show between them.
        house.Shell.Walls(walls, StairHome.Height, StairHome.Height + 0.3f, look.Wall);
        PitchedRoof.Raise(house, walls, StairHome.Height + 0.3f, 2.6f, along: true, Palette.Terracotta, look.Wall);
        house.Stand(RoofThings.Chimney, new(walls.Left + 3, StairHome.Height + 1.4f, walls.Center.Z + 1));
        // The terrace is level with the flat's floor, so its parapet starts at 0.
        house.Shell.Parapet(terrace, 0, 0.9f, look.Wall, Palette.Terracotta.Lighter(0.25f));
        house.Detail.Add(RoofThings.Parasol, Matrix4x4.CreateTranslation(terrace.Center));
        foreach (var z in (ReadOnlySpan<float>)[terrace.Front + 1, terrace.Back - 1])
            house.Detail.Add(RoofThings.PottedTree, Matrix4x4.CreateTranslation(terrace.Right - 1, 0, z));
        return house.Finish();
    }

    static void Furnish(Construction house, Footprint walls)
    {
        // Across the house the places below are fixed, while those along its depth are added to
        // the front wall's, so the furniture follows the forecourt.
        var (z, ceiling) = (walls.Front, StairHome.Height);
        house.Rug(new(-6.3f, 0, z + 4.9f), 4.6f, 3.4f, Palette.Red.Darker(0.1f), Palette.Butter);
        house.Painting(walls.Wall(3).Inner(), 7.2f, 0, 1.5f);
        house.Painting(Plan.RoomsWall(z), 3.2f, 2);
        foreach (var (x, along) in (ReadOnlySpan<(float, float)>)[(-6.3f, 4.9f), (-1.4f, 3)])
            house.Pendant(new(x, ceiling, z + along), Palette.Orange);
        foreach (var (x, along) in (ReadOnlySpan<(float, float)>)[(-10.2f, 0.9f), (1.3f, 0.9f), (-7.8f, 8)])
            house.Plant(new(x, 0, z + along));
        // Beams of the old roof.
        for (var x = Plan.Left + 1.5f; x < Plan.RoomsRight; x += 2.2f)
            house.Indoors.Add(Things.Crafting.Box(Palette.DarkWood, 0.18f, 0.2f, Plan.Back - StairHome.Thickness, x, ceiling - 0.2f,
                z + Plan.Depth / 2));
    }
}
