/*
 * Checks what the CrimeManager charges the hero with when people are hurt without his being named:
 * nothing for a train's victim, and one crime per victim for a lasting laser.
 */
using App.Vehicles;
using Content.City.Railway;

namespace Game.Tests.Ai;

public sealed class BlameTests : StreetLifeTest
{
    [Fact]
    public void Whom_the_train_runs_over_is_no_murder_of_the_hero()
    {
        var bumper = World.Place(CityTrain.Build()).FindBelow<TrainBumper>(includeInactive: true)!;
        var (victim, law) = (Citizen("Civilian", new(6, 0, 0)), World.Find<CrimeManager>()!);
        law.SetCrime(0);

        victim.Find<Health>()!.ApplyDamage(1000, DamageTypes.HitByVehicle, bumper.Object);

        Assert.Equal(0, law.CriminalityValue);
    }

    [Fact]
    public void Whoever_holds_hot_rays_on_people_commits_one_crime_for_each_of_them()
    {
        var (law, victims) = (World.Find<CrimeManager>()!, new[] { Citizen("Officer", new(6, 0, 0)), Citizen("Civilian", new(9, 0, 0)) });
        (law.criminalityTresholds, law.decreaseCriminalitySpeed) = ([50, 300, 600, 900], 0);
        // Twenty hits fall on two people, yet the expected value is twice the weight, not twenty
        // times. Nothing decays meanwhile, as the speed of decrease is 0.
        for (var step = 0; step < 10; step++)
            foreach (var victim in victims)
                victim.Find<Health>()!.ApplyNamelessDamage(1, DamageTypes.Laser);
        Run(0.1f);
        Assert.Equal((law.shotPersonWeight * 2, 1), (law.CriminalityValue, law.StarCount));
    }
}
