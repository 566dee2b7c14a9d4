/*
 * Checks whom a citizen turns on after being hurt: the one who did it, and the hero only if he had
 * a hand in it. A test lets a boss, a thug or the hero do damage, runs the world for a moment and
 * asks which module is at work, ShotAIModule or FightAIModule. In several tests the innocent hero
 * is left alone first and then strikes as well, which shows that the citizen was able to turn on
 * him all along.
 */
namespace Game.Tests.Ai;

public sealed class GrudgeTests : StreetLifeTest
{
    /// <summary>An officer would have dragged him out of his car, in the middle of his fight against that boss.</summary>
    [Theory]
    [InlineData("Officer", DamageTypes.Punch, false)]
    [InlineData("Officer", DamageTypes.Explosion, false)]
    [InlineData("Civilian", DamageTypes.Punch, false)]
    [InlineData("Officer", DamageTypes.Punch, true)]
    [InlineData("Officer", DamageTypes.Explosion, true)]
    public void Whoever_is_struck_by_a_boss_leaves_the_hero_alone_until_he_strikes_him_too(string kind, int damage, bool isArmed)
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        var victim = Citizen(kind, new(6, 0, 0), kind == "Officer" ? AITemperament.Policeman : AITemperament.Brave);
        victim.FindBelow<ShotAIModule>()!.GunType = isArmed ? GunType.Pistol : GunType.Unknown;
        // It has a million points of health, so an armed victim can't shoot it dead before the
        // test is over.
        var boss = World.Place(new("Boss")
        {
            Tag = Tags.Boss, Layer = Layers.Enemy, Transform = { LocalPosition = new(12, 0, 6) },
            Components = { new Health { maxHealth = 1e6f }, new BoxCollider { center = new(0, 2, 0), size = new(2, 4, 2) } },
        });

        victim.Find<Health>()!.ApplyDamage(1, damage, boss);
        Run(2);
        // With a pistol he shoots at the boss, and without one he does nothing. In both cases the
        // boss must be remembered as the last attacker.
        Assert.Equal((isArmed, false, boss), (Does<ShotAIModule>(victim), Does<FightAIModule>(victim),
            victim.FindBelow<AITransitions>()!.LastAttacker!.Object));
        // A crime of 150 is above the second limit of 100. Even a wanted hero must not draw him
        // into a fist fight while his grudge is against the boss.
        World.Find<CrimeManager>()!.SetCrime(150);
        Run(1);
        Assert.False(Does<FightAIModule>(victim));

        victim.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(1);
        Assert.True(Does<FightAIModule>(victim));
    }

    [Theory]
    [InlineData("Officer", DamageTypes.Shot)]
    [InlineData("Gangster", DamageTypes.Shot)]
    [InlineData("Officer", DamageTypes.Explosion)]
    public void Whom_a_shot_hits_that_was_meant_for_the_hero_does_not_turn_on_him(string kind, int damage)
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var (victim, thug) = (Citizen(kind, new(0, 0, 12)), Citizen("Gangster", new(4, 0, 14)));
        victim.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        // The time of the last noise lies 30 seconds ahead, so it doesn't grow old during the 4
        // seconds of this test.
        AIScanner.LastNoiseTime = Time.Now + 30;

        victim.Find<Health>()!.ApplyDamage(5, damage, thug);
        Run(3);
        Assert.False(Does<ShotAIModule>(victim) || Does<FightAIModule>(victim));

        // The same damage now comes from the hero, so the attacker is the only difference.
        victim.Find<Health>()!.ApplyDamage(5, damage, Hero);
        Run(1);
        Assert.True(Does<ShotAIModule>(victim));
    }

    /// <summary>
    /// The thug's shot at the driver comes first in all three cases. What decides is who then takes
    /// a fifth of the car's health.
    /// </summary>
    [Theory]
    [InlineData("Officer", true)]
    [InlineData("Gangster", true)]
    [InlineData("Officer", false)]
    public void Whoever_has_to_leave_his_wrecked_car_turns_on_the_hero_only_if_it_was_him(string kind, bool isHero)
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 14), Quaternion.Identity);
        var (driver, thug) = (Citizen(kind, new(4, 0, 14)), Citizen("Gangster", new(-8, 0, 20)));
        driver.FindBelow<ShotAIModule>()!.GunType = GunType.Pistol;
        driver.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        driver.FindBelow<AIScanner>()!.Track(30);
        Run(1);

        driver.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, thug);
        // He shoots, too, but perhaps at somebody else.
        AIScanner.LastNoiseTime = Time.Now;
        car.Find<Health>()!.ApplyDamage(car.Find<Health>()!.MaxHealth / 5, DamageTypes.Shot, isHero ? Hero : thug);
        Run(6);
        // He has to be out of the car either way. Only the second half of the pair depends on the
        // hero.
        Assert.Equal((false, isHero), (driver.Find<CarDriver>()!.Running(), Does<ShotAIModule>(driver) || Does<FightAIModule>(driver)));
    }

    /// <summary>
    /// This damage names no attacker, yet he must not take it as an accident. He is made to track
    /// beforehand, so that he is already alert when it comes.
    /// </summary>
    [Fact]
    public void Whoever_survives_the_heros_hot_rays_hits_back()
    {
        var victim = Citizen("Gangster", new(0, 0, 12));
        victim.FindBelow<AIScanner>()!.Track(30);
        victim.Find<Health>()!.ApplyNamelessDamage(5, DamageTypes.Laser);
        Run(1);
        Assert.True(Does<ShotAIModule>(victim));
    }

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
        // The hero strikes while the thug is still there, so the victim has two enemies when the
        // first one goes.
        if (hasHeroStruck)
            victim.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);

        if (hasGone)
            thug.Active = false;
        else
            thug.Find<Health>()!.Kill(DamageTypes.Explosion, null);
        // The thug's death names no attacker, so it can't be what turns the victim on the hero.
        Run(2);

        Assert.Equal(hasHeroStruck, Does<FightAIModule>(victim));
    }
}
