/*
 * Puts helicopters into a test yard and checks their smoke after damage, the answer to a pilot who
 * wants out high up, and a landing on a roof that is then taken away. Put places a machine, Take
 * seats the player in it, and Run or RunUntil lets the game go on before anything is asserted.
 */
namespace Game.Tests.Vehicles;

public sealed class HelicopterTests : YardTest
{
    [Theory]
    [InlineData("helicopter")]
    [InlineData("enemyHelicopter")]
    public void A_damaged_one_smokes_long_before_it_falls(string id)
    {
        var machine = Put(id, new(0, 0, 10));
        Run(0.5f);
        Assert.False(IsSmoking());

        // Takes 30 percent of full health, so smoke has to show with 70 percent left.
        machine.health!.ApplyDamage(machine.health.MaxHealth * 0.3f, DamageTypes.Shot, null);
        Run(0.2f);

        Assert.True(IsSmoking());

        bool IsSmoking() => machine.FindAllBelow<ParticleSystem>().Count > 0;
    }

    [Fact]
    public void A_pilot_who_wants_to_get_out_too_high_up_is_told_to_fly_lower()
    {
        var told = 0;
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, _) => told++);
        var helicopter = Take(Put("helicopter"));
        Run(6);
        helicopter.Transform.Position = new(0, 60, 0);
        Run(0.5f);
        // Height alone must bring no message, so that the one counted below comes from the key.
        Assert.Equal(0, told);
        Press(Key.E);
        Run(0.5f);
        Assert.Equal((1, false), (told, helicopter.helicopterManager!.IsLanding));
    }

    [Fact]
    public void One_that_has_landed_on_a_van_comes_down_when_the_van_drives_off_and_flies_again()
    {
        var van = Put("van");
        var helicopter = Take(Put("helicopter", new(0, 12, 0)));
        Run(4);
        Press(Key.E);
        RunUntil(() => !helicopter.helicopterManager!.active, 12);
        // Anything above one metre means it stands on the van; on the ground the rest would prove
        // nothing.
        Assert.True(helicopter.Transform.Position.Y > 1, $"It stands at {helicopter.Transform.Position}.");
        van.Transform.Position += new Vector3(40, 0, 0);
        Run(3);
        Assert.InRange(helicopter.Transform.Position.Y, -0.2f, 0.5f);

        Take(helicopter);
        RunUntil(() => helicopter.Find<HelicopterController>()!.Enabled);
        var height = helicopter.Transform.Position.Y;
        Run(3);
        Assert.Equal(height, helicopter.Transform.Position.Y, 1f);
    }
}
