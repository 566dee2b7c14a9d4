/*
 * Names twenty houses on each of two street sides, then checks that equal names are never less
 * than 35 m apart.
 */
using Content.City.Plan;

namespace Game.Tests.City;

public sealed class SpreadingTests
{
    /// <summary>
    /// A house on the second side sees at most five across (30 m at the farthest) and two behind
    /// it, so eight names leave one free.
    /// </summary>
    static readonly string[] names = ["Ash", "Birch", "Cedar", "Dogwood", "Elm", "Fir", "Gorse", "Hazel"];

    [Fact]
    public void A_name_comes_back_only_out_of_sight()
    {
        const float House = 12, Street = 18, Sight = 35;
        var (spreading, given) = (new Spreading(), new List<(string Name, Vector3 Place)>());
        // One side of the street after the other, as blocks are built.
        for (var side = 0; side < 2; side++)
            for (var house = 0; house < 20; house++)
            {
                var place = new Vector3(house * House, 0, side * Street);
                given.Add((spreading.Next(place, names), place));
            }

        foreach (var (name, place) in given)
            Assert.Single(given, other => other.Name == name && Vector3.Distance(other.Place, place) < Sight);
    }
}
