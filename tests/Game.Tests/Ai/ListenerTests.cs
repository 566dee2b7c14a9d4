/*
 * Checks that the places around a street musician fill only once somebody plays there, and empty
 * when he stops.
 */
using App.Spawn;
using Content.City.Props.Street;

namespace Game.Tests.Ai;

public sealed class ListenerTests : StreetLifeTest
{
    [Fact]
    public void Listeners_come_once_somebody_plays_and_go_when_he_has_gone()
    {
        var group = World.Place(Gatherings.Musician());
        group.Transform.Position = new(0, 0, 14);
        var places = group.FindAllBelow<RestingPlace>();
        var all = World.Place(new SceneObject("Places") { Components = { new RestingPlaces() } }).Find<RestingPlaces>()!;
        Run(0.1f);
        Assert.Null(all.FindFree(group.Transform.Position, 10));

        // Everybody starts 16 m away and is given a place of his own. The order matters: the first
        // person gets the first place, and it is his leaving that must send all the others away.
        var people = places.Select(place =>
        {
            var person = Citizen("Civilian", new(0, 0, 30)).FindBelow<PastimeAIModule>()!;
            person.Settle(place);
            return person;
        }).ToArray();
        Run(8);
        Assert.All(places, static place => Assert.True(place.Guest.Exists()));

        // He has had enough.
        people[0].Enabled = false;
        Run(12);
        Assert.All(places, static place => Assert.False(place.Guest.Exists()));
    }
}
