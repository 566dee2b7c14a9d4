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
}
