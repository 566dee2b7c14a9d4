/*
 * Deals out shops and firm names once, before the first look-up, and keeps them by the origin of
 * the lot. The constructor sends a single Spreading through the lots without a site of their own,
 * so that the names handed out are kept track of in one place. Shop and Company only read the
 * result, and throw for a lot, side or number that was dealt nothing.
 */
using Content.City.Buildings.Masonry;
using Content.City.Plan;

namespace Content.City.Buildings.Fronts;

/// <summary>Who has moved in where. Nobody meets the same name twice in one street.</summary>
static class Tenants
{
    static readonly Dictionary<(Vector3 Lot, int Side, int Number), Tenant> shops = [];

    static readonly Dictionary<Vector3, string> companies = [];

    static Tenants()
    {
        var spreading = new Spreading();
        foreach (var lot in CityLayout.Lots.Where(lot => lot.Site is null))
        {
            var place = lot.Ground.Origin;
            if (lot.District is District.Downtown or District.Warehouses)
                companies[place] = spreading.Next(place, lot.District == District.Downtown ? Signs.Offices : Signs.Works);
            for (var side = 0; side < 4; side++)
                for (var number = 0; number < ShopsOn(lot, side); number++)
                {
                    // Two numbers to a side give each front its own count: side 1, number 1 picks
                    // with 9.
                    var shop = lot.Pick(Bays.Shops, (2 * side + number) * 3);
                    shops[(place, side, number)] = new(shop, spreading.Next(place, shop.Names));
                }
        }
    }

    /// <param name="side">Counted as in <see cref="Masonry.Footprint.Wall"/>.</param>
    public static Tenant Shop(this Lot lot, int side = 0, int number = 0) => shops[(lot.Ground.Origin, side, number)];

    /// <summary>The firm that the whole building belongs to.</summary>
    public static string Company(this Lot lot) => companies[lot.Ground.Origin];

    static int ShopsOn(Lot lot, int side) => lot.District switch
    {
        District.Downtown when side != 2 && !lot.IsHidden(side) => 2,
        District.OldTown or District.Housing when side == 0 => 1,
        _ => 0,
    };
}
