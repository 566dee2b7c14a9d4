/*
 * Takes one picture of each of five entrances, placing the hero before it by the city's plan.
 */
using Content.City.Plan;

namespace Views.Journeys;

/// <summary>The marked doors of the city, as someone sees them who comes near.</summary>
public sealed class EntrancesView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        .. Approach(PlaceKind.Casino), .. Approach(PlaceKind.DanceClub), .. Approach(PlaceKind.HairSalon),
        .. Approach(PlaceKind.FightClub), .. Approach(PlaceKind.StuntTrack),
    ];

    static Step[] Approach(PlaceKind kind)
    {
        var place = CityLayout.Place(kind);
        // The twelve metres are turned with the place: at yaw 90 they run along +x, and he looks
        // back with yaw 270.
        var from = place.Position + Vector3.Transform(new(0, 0.3f, 12), Maths.Euler(0, place.Yaw));
        return [Put(from, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f), Picture(kind.ToString())];
    }
}
