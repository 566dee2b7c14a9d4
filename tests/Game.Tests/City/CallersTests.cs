/*
 * Counts, in the shared loaded city, the usable standing spots within a straight distance of the
 * doors where people come to call. Seats do not count, and each kind of place has its own radius
 * and least number.
 */
using App.AI;
using Content.City.Plan;

namespace Game.Tests.City;

[Collection("city")]
public sealed class CallersTests(LoadedCity city)
{
    [Theory]
    [InlineData(PlaceKind.Hospital, 25, 6)]
    [InlineData(PlaceKind.PoliceStation, 18, 4)]
    [InlineData(PlaceKind.DanceClub, 18, 5)]
    [InlineData(PlaceKind.ClothesShop, 9, 2)]
    [InlineData(PlaceKind.WeaponShop, 9, 2)]
    public void People_can_stand_about_before_the_doors_they_come_for(PlaceKind kind, float around, int least)
    {
        // Errors while loading are reported first, since they could be why spots are missing.
        Assert.Empty(city.Errors);
        var door = CityLayout.Place(kind).Position;
        var spots = World.FindAll<RestingPlace>()
            .Where(spot => !spot.isSeat && Vector3.Distance(spot.Transform.Position, door) < around && spot.IsUsable);
        Assert.True(spots.Count() >= least, $"{spots.Count()} spots");
    }
}
