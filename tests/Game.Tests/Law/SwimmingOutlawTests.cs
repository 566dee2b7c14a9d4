/*
 * Lures five officers to the edge of the harbour, moves the hero into the water and checks once a
 * second for 35 seconds that nobody has sunk below -1.5.
 */
using App.Traffic;
using Content.City.Plan;

namespace Game.Tests.Law;

public sealed class SwimmingOutlawTests : EmergencyTest
{
    /// <summary>They drown there, and he is wanted for it.</summary>
    [Fact]
    public void Officers_on_the_quay_do_not_walk_into_the_harbour_after_a_hero_who_swims()
    {
        Chance.Seed(5);
        var quay = CityLayout.Block("Harbour").Ground;
        var edge = new Vector3(quay.Center.X + 20, 0.2f, quay.South + 3);
        Hero.Transform.Position = edge;
        // With so much health neither shots nor water end the scene early.
        Hero.Find<Health>()!.MaxHealth = 1e5f;
        Hero.Find<Health>()!.ResetHealth(1);
        Run(1);
        Want(stars: 2);
        var officers = Enumerable.Range(0, 5).Select(i => Officer(edge + new Vector3(2 * i, 0, 5), isArmed: i == 0)).ToArray();
        Run(2);
        // South is towards smaller Z, so he goes from 3 units inside the quay to 10 beyond it.
        Hero.Transform.Position = edge with { Y = -0.5f, Z = quay.South - 10 };

        for (var second = 0; second < 35; second++)
        {
            Run(1);
            Assert.All(officers, static officer => Assert.InRange(officer.Transform.Position.Y, -1.5f, 2));
        }
    }
}
