/*
 * Puts an officer on a motorbike near a hero with three stars. He must get off, no longer attached
 * to any parent, and come within 60 units; with the stars gone he must ride off on the same bike.
 */
namespace Game.Tests.Law;

public sealed class PatrolBikeTests : EmergencyTest
{
    [Fact]
    public void An_officer_on_a_motorbike_gets_off_for_a_wanted_hero_and_rides_on_when_all_is_over()
    {
        var bike = Put("motorbike", 20);
        var officer = Crew(bike, EnemyType.Police);
        Want(stars: 3);
        RunUntil(() => !bike.Driver.Exists() && !officer.Parent.Exists(), 40, "the officer on foot");
        Assert.InRange(Vector3.Distance(officer.Transform.Position, Hero.Transform.Position), 0, 60);

        Want(stars: 0);
        RunUntil(() => bike.Driver == officer.Transform && bike.Speed > 3, 60, "his departure");
        Assert.Empty(Log.Errors);
    }
}
