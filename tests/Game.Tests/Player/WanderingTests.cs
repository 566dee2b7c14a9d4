/*
 * Lets a Wanderer play the loaded quiet city for a set time with seeded luck, and fails with his
 * list of complaints if he ended in a place from which he did not get away.
 */
using Content.City.Plan;

namespace Game.Tests.Player;

public sealed class WanderingTests : GameTest
{
    /// <summary>More, in seconds, when somebody has the time: the whole city takes half an hour.</summary>
    static readonly float seconds = float.TryParse(Environment.GetEnvironmentVariable("WANDER_SECONDS"), out var more) ? more : 60;

    [Fact]
    public void Whatever_he_does_nobody_gets_stuck_in_the_city()
    {
        HeroTest.UseKeys();
        LoadQuietCity();

        var seed = int.TryParse(Environment.GetEnvironmentVariable("WANDER_SEED"), out var other) ? other : 7;
        var wanderer = new Wanderer(Hands, new Random(seed));
        wanderer.Play(World.FindByTag(Tags.Player)!, seconds, CityPlan.Border.Contains);

        Console.WriteLine($"He was {string.Join(", ", wanderer.Seen)}.");
        Assert.True(wanderer.Complaints.Count == 0, string.Join("\n", wanderer.Complaints));
        // An empty list of complaints would also come from a hero whom no key reaches, so at least
        // three different running modes must have been seen.
        Assert.True(wanderer.Seen.Count >= 3, "He hardly did anything.");
    }
}
