namespace Game.Tests.Ai;

public sealed class GrudgeTests : StreetLifeTest
{
    /// <param name="hasGone">He has left the city, and isn't dead.</param>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Whoever_is_rid_of_his_attacker_turns_on_the_hero_only_if_he_has_struck_him_too(bool hasGone, bool hasHeroStruck)
    {
        // Without a gun he would leave it at that.
        var (victim, thug) = (Citizen("Gangster", new(3, 0, 0), AITemperament.Brave), Citizen("Civilian", new(5, 0, 0)));
        victim.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, thug);
        Run(1);
        Assert.True(Does<ShotAIModule>(victim));
        if (hasHeroStruck)
            victim.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);

        if (hasGone)
            thug.Active = false;
        else
            thug.Find<Health>()!.Kill(DamageTypes.Explosion, null);
        Run(2);

        Assert.Equal(hasHeroStruck, Does<FightAIModule>(victim));
    }
}
