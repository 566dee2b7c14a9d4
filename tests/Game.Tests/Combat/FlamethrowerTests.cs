/*
 * Fires the flamethrower with the simulated mouse and checks its use of ammunition, its flame, its
 * sound and whom it burns. The weapon is entered in the save with Own before Meet brings the hero,
 * then drawn. After that the tests read ammunition, particles, health or the audio source.
 */
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class FlamethrowerTests : CombatTest
{
    [Fact]
    public void A_flamethrower_burns_sixteen_units_a_second()
    {
        Own(GunType.Flamethrower, 100, 1);
        var weapon = Draw(Meet(), GunType.Flamethrower);

        PullTrigger(2);

        // Two seconds at 16 units are 32, which leaves 68 of 100; two units either way are
        // allowed.
        Assert.InRange(weapon.GetAmmo(), 66, 70);
    }

    [Fact]
    public void A_flamethrower_that_was_put_away_while_it_burned_shows_its_flame_when_it_burns_again()
    {
        Own(GunType.Flamethrower, 100, 0);
        var hero = Meet();
        var weapon = (FlamethrowerWeapon)Draw(hero, GunType.Flamethrower);
        Hands.Hold(Key.MouseLeft);
        RunUntil(IsSeen);

        // The button stays down through both changes of weapon, so the flame has to come back
        // without a new click.
        Draw(hero, GunType.Pistol);
        Draw(hero, GunType.Flamethrower);

        RunUntil(() => weapon.flameCollider.Object.ActiveInHierarchy, 5);
        RunUntil(IsSeen, 0.3f);

        bool IsSeen() => weapon.flameParticles!.FindAllBelow<ParticleSystem>().Any(static jet => jet.Count > 0);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.7f)]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void Whoever_burns_somebody_at_arms_length_does_not_catch_fire_himself(float distance)
    {
        Own(GunType.Flamethrower, 100, 0);
        var hero = Meet();
        Draw(hero, GunType.Flamethrower);
        var victim = Opponent(new(0, 0, distance), health: 1000);
        // Straight behind the hero instead of beside him, so that the aim runs through both at
        // every distance.
        Eye.Transform.Position = new(0, 1.8f, -3);
        Eye.Transform.LookAt(victim.Transform.Position + new Vector3(0, 1.1f, 0));
        Run(0.2f);
        var health = HealthOf(hero);

        PullTrigger(1.5f);

        Assert.Equal(health, HealthOf(hero));
        Assert.InRange(HealthOf(victim), 0, 999);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    public void A_flamethrower_falls_silent_under_the_map_however_long_one_has_played(float hours)
    {
        Own(GunType.Flamethrower, 100, 0);
        Draw(Meet(), GunType.Flamethrower);
        // Ten hours are 36000 seconds. A time kept as a float moves there in steps of about 0.004,
        // so tiny scaled steps added to it would be lost.
        Time.Skip(hours * 3600);
        Hands.Hold(Key.MouseLeft);
        Run(0.5f);
        var roar = World.Find<FlamethrowerWeapon>()!.Find<AudioSource>()!;
        Assert.True(roar.IsPlaying);
        // Time all but stands still before the button goes up, so the sound can't wait for game
        // time to pass.
        Time.Scale = 0.0001f;
        Hands.Release(Key.MouseLeft);
        Run(0.5f);
        Assert.False(roar.IsPlaying);
    }
}
