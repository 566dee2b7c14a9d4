namespace Game.Tests.Ai;

public sealed class RobberyTests : StreetLifeTest
{
    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void Whoever_is_angry_drags_the_hero_out_of_what_he_sits_in(string kind)
    {
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        VehicleDrivers drivers = new(Hero);
        drivers.For(ride.type)!.RunDirectlySitting(ride);
        Run(1);
        Assert.True(drivers.For(ride.type)!.SittingInVehicle);

        var person = Citizen("Civilian", new(6, 0, 5), AITemperament.Brave);
        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        AIScanner.LastNoiseTime = Time.Now;
        for (var second = 0; second < 25 && ride.Driver.Exists(); second++)
            Run(1);
        Assert.False(ride.Driver.Exists());
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    public void Whom_the_heros_rope_tears_out_of_his_vehicle_takes_it_as_a_theft(string kind)
    {
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var person = Citizen("Civilian", new(4, 0, 20), AITemperament.Brave);
        new VehicleDrivers(person).For(ride.type)!.RunDirectlySitting(ride);
        Run(0.5f);
        var law = World.Find<CrimeManager>()!;
        Hero.Find<RopeController>()!.Run(new(ride.FindBelow<Collider>()!, ride.Transform.Position, -Vector3.UnitZ, 20));

        Assert.False(ride.Driver.Exists());
        Assert.True(person.FindBelow<AggressionTracker>()!.KickedOutOffVehicleRecently(30));
        Assert.InRange(law.CriminalityValue, law.stealVehicleWeight, law.stealVehicleWeight + law.punchPersonWeight);
    }
}
