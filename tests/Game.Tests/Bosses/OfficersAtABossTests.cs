/*
 * Sets six officers, a wanted hero and a boss together for thirty seconds and counts, through
 * damage events, who hits whom. The officers must neither punch nor arrest the hero and must hit
 * the boss more than five times.
 */
namespace Game.Tests.Bosses;

/// <summary>The police around a monster have other worries than a wanted hero who fights it.</summary>
public sealed class OfficersAtABossTests : BossTest
{
    [Theory]
    [InlineData("karcinomorph")]
    [InlineData("twinsting")]
    [InlineData("gravelKing")]
    public void None_of_them_beats_or_arrests_the_hero_and_those_with_a_gun_shoot_at_it(string id)
    {
        var (law, boss, blows, shots) = (World.Find<CrimeManager>()!, Call(id), 0, 0);
        (law.criminalityTresholds, law.decreaseCriminalitySpeed) = ([50, 300, 600, 900], 0);
        law.SetCrime(350);
        HeroHealth.maxHealth = 1e6f;
        // Fills him up to the new maximum, so that he outlives the whole time.
        HeroHealth.ResetHealth(1);
        HeroHealth.OnDamage += (_, type, by) => blows += type == DamageTypes.Punch && by.CompareTagSafe(Tags.Enemy) ? 1 : 0;
        boss.Health!.OnDamage += (_, _, by) => shots += by.CompareTagSafe(Tags.Enemy) ? 1 : 0;
        for (var i = 0; i < 6; i++)
        {
            var officer = Citizen("Officer", new(i * 4 - 10, 0, -6));
            officer.Find<Health>()!.MaxHealth = 1e5f;
            officer.Find<Health>()!.ResetHealth(1);
            // Officers 0 and 3 get a pistol, the other four none that is known.
            officer.FindBelow<ShotAIModule>()!.GunType = i % 3 == 0 ? GunType.Pistol : GunType.Unknown;
        }

        Run(30);

        Assert.Equal((0, false), (blows, law.Busted));
        Assert.True(shots > 5, $"They hit it {shots} times.");
    }
}
