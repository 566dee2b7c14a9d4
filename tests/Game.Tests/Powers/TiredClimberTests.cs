/*
 * Checks that a key whose action can't be carried out doesn't pull the hero off a wall. He climbs
 * above 6, is left nearly without energy, and then presses a ray, the laser eyes or a grenade.
 */
using App.Player;

namespace Game.Tests.Powers;

public sealed class TiredClimberTests : TrialTest
{
    [Theory]
    [InlineData(Key.Digit1)]
    [InlineData(Key.MouseRight)]
    [InlineData(Key.G)]
    public void Whoever_is_too_tired_for_a_ray_or_has_no_grenade_stays_on_the_wall(Key key)
    {
        (InputMap.Buttons["Laser"], InputMap.Buttons["Grenade"]) = ([Key.MouseRight], [Key.G]);
        Learn("winterBreath");
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        Hands.Hold(Key.W);
        RunUntil(() => Hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        // Spends all but 2, too little for either ray; done only now, so that the climb itself
        // isn't cut short.
        Of<EnergyScript>(Hero).ConsumeEnergy(Of<EnergyScript>(Hero).CurrentEnergy - 2);
        Run(0.1f);

        Press(key);
        Run(0.5f);

        Assert.True(Of<ClimbController>(Hero).Running());
    }
}
