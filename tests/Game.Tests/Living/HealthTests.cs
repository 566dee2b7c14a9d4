/*
 * Checks how damage, death, being run over and the credit for a kill work on a Health with 500
 * points. Listening writes each hurt and each death into told, so that a test can count the events
 * as well as read the health left. The credit test uses the same list for the message it
 * subscribes to.
 */
namespace Game.Tests.Living;

public sealed class HealthTests : GameTest
{
    readonly List<string> told = [];

    /// <summary>
    /// A shot of 100 leaves 400, a laser does nothing to somebody immune, and 999 stops at 0
    /// instead of going below.
    /// </summary>
    [Theory]
    [InlineData(DamageTypes.Shot, 100, 400)]
    [InlineData(DamageTypes.Laser, 100, 500)]
    [InlineData(DamageTypes.Shot, 999, 0)]
    public void Damage_takes_health_unless_its_kind_does_no_harm(int kind, float damage, float left)
    {
        var health = Listening(new() { IsLaserImmunity = true });
        health.ApplyDamage(damage, kind, null);

        Assert.Equal(left, health.GetCurrentHealthNumeric());
        // A blow that did no harm must not count as an attack either.
        Assert.Equal(left < 500, health.AttackedRecently(5));
    }

    [Fact]
    public void Everybody_dies_once_even_if_his_last_cry_hurts_him_again()
    {
        var health = Listening(new());
        var wasHurt = false;
        health.OnDamage += (_, _, _) =>
        {
            // The flag is set inside the condition, before the second blow, because that blow
            // raises OnDamage again and would otherwise repeat itself without end.
            if (!wasHurt && (wasHurt = true))
                health.ApplyDamage(1000, DamageTypes.Burn, null);
        };
        health.ApplyDamage(600, DamageTypes.Shot, null);
        health.ApplyDamage(600, DamageTypes.Shot, null);
        health.Kill(DamageTypes.Acid, null);
        health.Heal(100);

        Assert.Equal(["dead of 5"], told.FindAll(word => word.StartsWith("dead")));
        Assert.True(health.Dead());
        // The burn lands while the first shot is still being reported, so it is the one that
        // kills; the later shot and the acid change nothing.
        Assert.Equal(DamageTypes.Burn, health.DeathDamageType);
        health.ResetStates();
        Assert.Equal((1, false, 0), (health.GetCurrentHealth(), health.AttackedRecently(5), health.DeathDamageType));
    }

    [Theory]
    [InlineData(400, false, 200)]
    [InlineData(100, false, 100)]
    [InlineData(400, true, 0)]
    public void Whoever_is_run_over_keeps_little(float before, bool isCritical, float after)
    {
        var health = Place(new Health());
        // Brings him from 500 to the wanted start, for example by a blow of 100 for 400.
        health.ApplyDamage(500 - before, DamageTypes.Punch, null);
        health.Squash(isCritical, DamageTypes.TankSquash);
        Assert.Equal(after, health.GetCurrentHealthNumeric());
    }

    /// <summary>
    /// Credit needs both an enemy as victim and the hero as killer; the other rows lack one of
    /// them.
    /// </summary>
    [Theory]
    [InlineData(Layers.Enemy, true, 1)]
    [InlineData(Layers.Enemy, false, 0)]
    [InlineData(Layers.Default, true, 0)]
    public void The_hero_is_credited_with_the_enemies_he_killed(int layer, bool isByHero, int deaths)
    {
        var hero = Place(new Maquettes(), Tags.Player).Object;
        ServiceLocator.GetPlayerModel();
        ServiceLocator.SubscribeMessage(MessageID.Agent.Died, this, (_, _) => told.Add("credit"));
        var victim = Place(new Health());
        victim.Object.Layer = layer;
        victim.ApplyDamage(1000, DamageTypes.Punch, isByHero ? hero : victim.Object);
        Assert.Equal(deaths, told.Count);
    }

    Health Listening(Health health)
    {
        health.OnDamage += (damage, kind, _) => told.Add($"hurt by {damage}");
        health.OnDie += (_, kind) => told.Add($"dead of {kind}");
        return Place(health);
    }

    sealed class Maquettes : Component;
}
