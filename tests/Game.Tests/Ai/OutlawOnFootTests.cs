/*
 * Checks who runs away, and from what: a wanted hero, a fight, a shot, a tank or an explosion.
 * Each test places somebody at a known distance, sets off the scare and measures a few seconds
 * later how far he has got. Temperament and kind decide who should have run.
 */
namespace Game.Tests.Ai;

public sealed class OutlawOnFootTests : StreetLifeTest
{
    [Theory]
    [InlineData(AITemperament.Fearful, 5, true)]
    [InlineData(AITemperament.Fearful, 0, false)]
    [InlineData(AITemperament.Brave, 5, false)]
    public void Only_the_fearful_run_from_a_hero_and_only_after_a_crime(AITemperament temper, float crime, bool runs)
    {
        // A crime of 5 is short of even the first threshold of 10, yet must be enough to frighten.
        // A decrease speed of 0 keeps it from fading meanwhile.
        var law = World.Find<CrimeManager>()!;
        (law.criminalityTresholds, law.decreaseCriminalitySpeed) = ([10, 100, 200, 500], 0);
        law.SetCrime(crime);
        var person = Citizen("Civilian", new(0, 0, 4), temper);
        // A chance of 1 leaves it not to luck whether he looks.
        person.FindBelow<PastimeAIModule>()!.lookChance = 1;

        Run(2.5f);

        // He starts 4 m away, so only somebody who really ran is past 9 m after 2.5 s.
        Assert.Equal(runs, DistanceToHero(person) > 9);
    }

    [Fact]
    public void A_fight_scatters_the_fearful_around_it()
    {
        World.Find<CrimeManager>()!.SetCrime(50);
        var person = Citizen("Civilian", new(0, 0, 7), AITemperament.Fearful);
        // The hero fights without an opponent; that he is fighting has to be enough.
        Hero.Find<AdvancedFightController>()!.Run();
        Run(3);
        Assert.True(DistanceToHero(person) > 12);
    }

    [Theory]
    [InlineData("Civilian", AITemperament.Fearful, true)]
    [InlineData("Civilian", AITemperament.Brave, true)]
    [InlineData("Gangster", AITemperament.Brave, false)]
    public void A_shot_in_the_air_scatters_all_who_carry_no_gun_themselves(string kind, AITemperament temper, bool runs)
    {
        var person = Citizen(kind, new(0, 0, 12), temper);
        // Nobody is out jogging.
        var pastime = person.FindBelow<PastimeAIModule>()!;
        (pastime.jogChance, pastime.Enabled) = (0, false);
        pastime.Enabled = true;
        // Stands in for the shot: the noise is reported as heard just now, and no weapon is
        // needed.
        AIScanner.LastNoiseTime = Time.Now;
        Run(3);
        Assert.Equal(runs, DistanceToHero(person) > 18);
    }

    [Theory]
    [InlineData("tank", false, "Civilian")]
    [InlineData("tank", false, "Gangster")]
    [InlineData("saloon", true, "Civilian")]
    public void People_run_from_a_tank_and_from_wherever_something_blows_up(string ride, bool explodes, string kind)
    {
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{ride}")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        // The hero has several drivers; the one that fits this type of vehicle has to take the
        // seat.
        Hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.Find<VehicleComponents>()!.type)!
            .RunDirectlySitting(vehicle.Find<VehicleComponents>()!);
        var person = Citizen(kind, new(0, 0, 14), AITemperament.Brave);
        var before = person.Transform.Position;
        if (explodes)
            Scares.Add(new(0, 0, 20));
        Run(3);
        // The sign tells the direction. The tank stands at z = 0, so he flees forward by 5 to 20
        // m; the explosion at z = 20 is beyond him, so he flees back by as much.
        Assert.InRange(person.Transform.Position.Z - before.Z, explodes ? -20 : 5, explodes ? -5 : 20);
    }
}
