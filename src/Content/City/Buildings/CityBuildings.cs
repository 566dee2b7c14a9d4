using Content.City.Buildings.Districts;
using Content.City.Plan;

namespace Content.City.Buildings;

/// <summary>One builder a district. Each puts its building into the frame of the lot.</summary>
static class CityBuildings
{
    public static SceneObject Build(Lot lot) => lot.District switch
    {
        District.Downtown => OfficeTower.Build(lot),
        District.OldTown => OldTownHouse.Build(lot),
        District.Housing => ApartmentHouse.Build(lot),
        District.Villas => Villa.Build(lot),
        _ => Warehouse.Build(lot),
    };
}
