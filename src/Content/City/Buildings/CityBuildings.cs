/*
 * Chooses the builder for a lot. The purpose of its site comes first; a lot without a site falls
 * through to Ordinary, which goes by district alone.
 */
using Content.City.Buildings.Districts;
using Content.City.Buildings.Homes;
using Content.City.Buildings.Purposes;
using Content.City.Plan;

namespace Content.City.Buildings;

/// <summary>One builder a purpose or a district. Each puts its building into the frame of the lot.</summary>
static class CityBuildings
{
    /// <summary>
    /// The arms are tried from the top, so the two houses with a district must stand before the
    /// plain House, which takes those of the other districts. A new PlaceKind without an arm ends
    /// in the exception.
    /// </summary>
    public static SceneObject Build(Lot lot) => lot.Site?.Kind switch
    {
        PlaceKind.Hospital => Hospital.Build(lot),
        PlaceKind.PoliceStation => PoliceStation.Build(lot),
        PlaceKind.WeaponShop or PlaceKind.ClothesShop or PlaceKind.SkateboardShop or PlaceKind.HairSalon => ShopHouse.Build(lot),
        PlaceKind.AeroplaneShop => AeroplaneShop.Build(lot),
        PlaceKind.DanceClub => DanceClub.Build(lot),
        PlaceKind.House when lot.District == District.Housing => ShopFlat.Build(lot),
        PlaceKind.House when lot.District == District.Beach => SeaVilla.Build(lot),
        PlaceKind.House => TownHouse.Build(lot),
        PlaceKind.Garage => GarageHouse.Build(lot),
        null => Ordinary(lot),
        var kind => throw new ArgumentException($"CityBuildings has no house for the kind {kind}."),
    };

    /// <summary>
    /// Any district not named here gets a warehouse, the beach included.
    /// </summary>
    static SceneObject Ordinary(Lot lot) => lot.District switch
    {
        District.Downtown => OfficeTower.Build(lot),
        District.OldTown => OldTownHouse.Build(lot),
        District.Housing => ApartmentHouse.Build(lot),
        District.Villas => Villa.Build(lot),
        _ => Warehouse.Build(lot),
    };
}
