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
}
