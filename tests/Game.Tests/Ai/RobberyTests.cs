/*
 * Checks what happens when somebody is taken out of a vehicle by force: by an angry citizen, by
 * the hero or by his rope, and also when the robber dies halfway. Tests seat the driver with
 * RunDirectlySitting, which skips the way to the door, then give a reason for anger and wait until
 * the seat is empty or the anger shows. Blows come with a fresh LastNoiseTime, so that the victim
 * also notices where the hero is.
 */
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
        // Makes sure he really sits there, before an empty seat can be taken for a robbery.
        Assert.True(drivers.For(ride.type)!.SittingInVehicle);

        var person = Citizen("Civilian", new(6, 0, 5), AITemperament.Brave);
        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        AIScanner.LastNoiseTime = Time.Now;
        Run(8.5f);
        // After 8.5 seconds he must still be sitting, so the robbery leaves the player a chance to
        // escape; it then has 16 more to succeed.
        Assert.True(ride.Driver.Exists(), "He had no time to drive off.");
        RunUntil(() => !ride.Driver.Exists(), 16);
        // Something must be heard from the hero within a tenth of a second after he has lost his
        // seat.
        RunUntil(() => Hero.Find<AudioSource>()!.IsPlaying, 0.1f);
    }

    /// <summary>Nobody fits between the two.</summary>
    [Fact]
    public void Whoever_sits_in_a_car_with_its_door_at_a_wall_is_dragged_out_all_the_same()
    {
        Vector3 house = new(20, 4, 30);
        // Its side is at x = -11.6 + 10 = -1.6, close beside the car at x = 0. The obstacle cuts
        // the same box out of the navigation mesh, so no path leads to that door.
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(-11.6f, 2, 0) },
            Components = { new BoxCollider { size = house }, new NavigationObstacle { carves = true, size = house } },
        });
        var car = Park("saloon", 0);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(1);
        Citizen("Civilian", new(6, 0, 5), AITemperament.Brave).Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        AIScanner.LastNoiseTime = Time.Now;
        RunUntil(() => !car.Driver.Exists(), 25);
    }

    [Theory]
    [InlineData(15, false)]
    [InlineData(30, true)]
    public void An_officer_bears_being_touched_by_a_car_but_not_being_run_over(float speed, bool isAngry)
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [50, 300, 600, 900];
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        var officer = Citizen("Officer", new(0, 0, 8));
        // The car starts 5 m before him and 0.05 m above the ground, facing him.
        car.Transform.SetPose(officer.Transform.Position - new Vector3(0, -0.05f, 5), Quaternion.Identity);
        // The speeds are in km/h and become m/s here: 15 is about 4.2 and 30 about 8.3.
        car.Find<Body>()!.Velocity = new(0, 0, speed / Maths.KilometresPerHour);
        Run(1.5f);
        // The car is stopped after the blow, so that what he does next comes from this one
        // contact.
        car.Find<Body>()!.Velocity = default;
        Run(5.5f);
        Assert.Equal(isAngry, Does<FightAIModule>(officer));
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

        // No time has passed since the rope hit, so he must be thrown out within that very call.
        Assert.False(ride.Driver.Exists());
        Assert.True(person.FindBelow<AggressionTracker>()!.KickedOutOffVehicleRecently(30));
        // The theft must be counted, with at most one punch on top of it.
        Assert.InRange(law.CriminalityValue, law.stealVehicleWeight, law.stealVehicleWeight + law.punchPersonWeight);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Whoever_is_half_out_of_his_car_when_the_robber_dies_is_held_neither_there_nor_in_the_next_one(
        bool isByHero, bool isFromRight)
    {
        var car = Park("saloon", 10);
        // Each side of the car has its own handle and door leaf; the one that is used is also the
        // one that must be shut at the end.
        var (handle, leaf) = isFromRight ? (car.passengerHandleTrigger!, car.passengerDoor!) : (car.handleTrigger!, car.door!);
        var door = handle.Position with { Y = 0.02f };
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(door, Quaternion.Identity);
        // The two swap roles, so the hero is once the robber and once the victim.
        var (robber, victim) = isByHero ? (Hero, citizen) : (citizen, Hero);
        var driver = victim.Find<CarDriver>()!;
        driver.RunDirectlySitting(car);
        robber.Transform.Position = door;
        // The handle is given to the sensor directly, as nobody walks up to it here.
        robber.FindBelow<VehicleHandleSensor>()!.SetTargetHandle(handle);
        Run(1);
        robber.Find<CarDriver>()!.Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: false);
        // Waits until the victim is being thrown out, then 0.2 s more, so that death comes in the
        // middle of the movement.
        RunUntil(() => victim.Find<PlayerAnimatorHandler>()!.ThrowOutVictim);
        Run(0.2f);
        // The door must be open by now, or its being shut later would prove nothing.
        Assert.NotEqual(Quaternion.Identity, leaf.LocalRotation);
        robber.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(4);
        Assert.True(driver.SittingInVehicle, $"He is in {victim.Find<Animator>()!.GetState().Path}.");
        // Seated is not enough: he has to be exactly in his place, with no offset left from the
        // movement, and the door back in its frame.
        Assert.Equal((Vector3.Zero, Quaternion.Identity), (driver.Transform.LocalPosition, leaf.LocalRotation));

        // Whatever was left over from the broken robbery would show in another car, so he is reset
        // and must stay seated there, too.
        driver.ResetStates();
        driver.RunDirectlySitting(Park("hatchback", 20));
        Run(3);
        Assert.True(driver.SittingInVehicle, $"He is in {victim.Find<Animator>()!.GetState().Path}.");
    }

    /// <summary>
    /// Half a second lets the vehicle settle on its wheels before anybody reads the position of its
    /// handles.
    /// </summary>
    static VehicleComponents Park(string id, float z)
    {
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new Vector3(0, 0.05f, z), Quaternion.Identity);
        Run(0.5f);
        return vehicle.Find<VehicleComponents>()!;
    }
}
