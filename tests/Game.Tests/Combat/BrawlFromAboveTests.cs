/*
 * Drops the hero eighty times into a crowd of eight, with random places, speeds and keys, and
 * checks in each picture that no body is flung off or sinks through the ground. Everything random
 * comes from the one field luck, so the order of its calls decides the whole course of the test.
 */
using Game.Tests.Player;

namespace Game.Tests.Combat;

public sealed class BrawlFromAboveTests : CombatTest
{
    /// <summary>Metres a second that no fall, blow or rope gives anybody.</summary>
    const float Fastest = 60;

    static readonly Key[] keys = [Key.W, Key.LeftShift, Key.Q, Key.Space, Key.F, Key.MouseLeft, Key.C, Key.R];

    /// <summary>
    /// The fixed seed gives the same numbers on each run, so a failing drop can be played again.
    /// </summary>
    readonly Random luck = new(1);

    /// <summary>Also in the midst of a grab, when he is put elsewhere and the grab takes him back.</summary>
    [Fact]
    public void Whoever_drops_into_a_brawl_hurls_nobody_away_and_lands_on_the_ground()
    {
        var hero = Meet();
        var people = Enumerable.Range(0, 8).Select(_ => Opponent(Somewhere(2), luck.Next(360), health: 10000)).ToList();
        var bodies = people.Append(hero).Select(static person => person.Find<Body>()!).ToList();
        for (var drop = 0; drop < 80; drop++)
        {
            Of<Health>(hero).ResetHealth(1);
            // Whoever lies limp stays where he is; only those on their feet are gathered in again.
            foreach (var person in people)
                if (!person.Find<RagdollHelper>()!.Ragdolled)
                    person.Transform.Position = Somewhere(2);
            hero.Transform.Position = Somewhere(3) + Vector3.UnitY * luck.Next(12);
            Of<Body>(hero).Velocity = new(luck.Next(-15, 15), -luck.Next(35), luck.Next(-15, 15));
            // Each key is held with a chance of one in three and let go otherwise, so none stays
            // down from the drop before by accident.
            foreach (var key in keys)
                if (luck.Next(3) == 0)
                    Hands.Hold(key);
                else
                    Hands.Release(key);
            for (var time = 0f; time < 1.2f; time += Picture)
            {
                Run(Picture);
                foreach (var body in bodies)
                    Assert.True(body.Velocity.Length() < Fastest && body.Transform.Position.Y > -1,
                        $"{body.Object.Name} moved by {body.Velocity:0} at {body.Transform.Position:0.0} after drop {drop}.");
            }
        }
    }

    /// <summary>
    /// Spreads over a square, not a circle: with a radius of 2, X and Z each run from -2 to 2.
    /// </summary>
    Vector3 Somewhere(float radius) => new((luck.NextSingle() * 2 - 1) * radius, 0, (luck.NextSingle() * 2 - 1) * radius);
}
