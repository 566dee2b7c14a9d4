/*
 * Builds a shop with one upper storey and an emblem on its roof. The public Build picks windows,
 * storey and emblem by the kind of place, and the private one puts the house together from the
 * ground up. Only the weapon shop gets a room to walk into, from SalesRoom; the others have a
 * solid ground floor.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Purposes;

/// <summary>A shop that one comes for from the other end of the city: its sign and its emblem stand on the roof.</summary>
static class ShopHouse
{
    /// <summary>
    /// The lot must have a site, and a new kind of shop needs a case here, or it ends in the
    /// exception.
    /// </summary>
    public static SceneObject Build(Lot lot) => lot.Site!.Kind switch
    {
        PlaceKind.WeaponShop => Build(lot, Bays.Armoury, Storeys.OldTown[4], Emblems.Target),
        PlaceKind.ClothesShop => Build(lot, Bays.Clothes, Storeys.OldTown[1], Emblems.Spool),
        PlaceKind.SkateboardShop => Build(lot, Bays.Boards, Storeys.OldTown[5], Emblems.Board),
        PlaceKind.HairSalon => Build(lot, Bays.Salon, Storeys.OldTown[3], Emblems.Scissors),
        var kind => throw new ArgumentException($"There is no window and no emblem for a {kind}."),
    };

    static SceneObject Build(Lot lot, Shop shop, Storey look, Mesh emblem)
    {
        const int Floors = 1;
        const float Top = Bay.Height + Floors * Storey.Height;
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building();
        var front = walls.Wall(0);
        if (lot.Site.Kind == PlaceKind.WeaponShop)
            SalesRoom.Open(house, walls, shop);
        else
        {
            var bays = front.Bays(shop.Window, shop.Window);
            house.Let(front, bays, 0, bays.Length, shop, awnings: true);
            house.GroundFloor(front, bays);
            house.GroundFloor(walls.Wall(2), Bays.StoneWindow, Bays.StoneDoor);
            house.Solid(walls, 0, Bay.Height);
        }
        house.UpperFloors(walls, lot, look, Bay.Height, Floors);
        // Starts above the ground floor because each branch has already added the solids that it
        // needs below.
        house.Solid(walls, Bay.Height, Top);
        house.Shell.Parapet(walls, Top, 0.7f, shop.Panel, Palette.Terracotta.Lighter(0.25f));
        house.Board(front, lot.Site.Name, front.Length / 2, Top - 0.35f, 1.7f, front.Length - 1, 0.3f);
        var stand = front.At(front.Length / 2, Top, -1.8f);
        house.Shell.Box(stand, new(5, 1.4f, 2), shop.Panel);
        // Repeats the size of the box above, 5 by 2 m around the stand, measured along the axes of
        // the world.
        house.Solid(Footprint.Box(stand.X - 2.5f, stand.X + 2.5f, stand.Z - 1, stand.Z + 1), Top, Top + 1.4f);
        house.Crown(emblem, front.Pose(front.Length / 2, Top + 1.4f, -1.6f));
        // The stand reaches 2.8 m back from the front, so 5 m keep the other things clear of it.
        RoofThings.Furnish(house, walls.Shrunk(0, 0, 5, 0), Top, RoofThings.OnOldHouses, 0.8f);
        return house.Finish();
    }
}
