/*
 * Follows a chase between two cars on one lane, the hero's 35 metres ahead of a manned police car.
 * The constructor seats both drivers, makes the hero wanted and lets the lane driver steer his
 * car, so each test begins with the flight under way. The tests then stop or move the car and
 * watch the siren, the gap and the arrest.
 */
namespace Game.Tests.Law;

public sealed class ChaseTests : EmergencyTest
{
    readonly CrimeManager crime;
    readonly VehicleComponents car, police;

    public ChaseTests()
    {
        car = Put("saloon", 50);
        police = Put("policeCar", 15);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Crew(police, EnemyType.Police);
        Run(0.5f);
        crime = Want(stars: 2);
        Flee();
    }

    float Gap => Vector3.Distance(car.Transform.Position, police.Transform.Position);

    bool HasSiren => police.policeCarAI!.sirene!.Running;

    [Fact]
    public void Whoever_flees_by_car_is_chased_round_corners_and_arrested_when_he_stops()
    {
        var begin = car.Transform.Position;
        for (var second = 0; second < 25; second++)
        {
            Run(1);
            // The first five checks are free, as the police need time to set out. From then on
            // both siren and distance must hold at every full second.
            Assert.True(second < 5 || HasSiren && Gap < 45, $"After {second} seconds the police are {Gap:0} m behind.");
        }
        // Without this a hero who never moved would pass, since the police would stay close to
        // him.
        Assert.True(Vector3.Distance(car.Transform.Position, begin) > 60, "Nobody fled.");

        Halt();
        RunUntil(() => crime.Busted, 40, "his arrest");
        Assert.Null(car.Driver);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_gets_out_of_sight_has_escaped()
    {
        var home = car.Transform.Position;
        Run(8);
        Assert.True(HasSiren);
        Halt();
        // They still have an idea of where he went, and go there. By then he is somewhere else.
        car.Transform.Position = home - new Vector3(0, 0, 270);
        Run(10);
        // This is 400 metres from the place where he was a moment ago, so the police arrive where
        // he no longer is.
        car.Transform.Position = home + new Vector3(0, 0, 130);
        RunUntil(() => !HasSiren, 40, "the end of the chase");
        Assert.Equal((true, false, VehicleMode.AI), (crime.StarCount > 0, crime.Busted, police.vehicleModesHandler!.Mode));
    }

    /// <summary>Somebody who knows the lanes steers for him.</summary>
    void Flee()
    {
        car.Find<PlayerCarControl>()!.Enabled = false;
        car.FindBelow<AIVehicleModesHandler>(includeInactive: true)!.Enabled = true;
    }

    void Halt()
    {
        // The lane driver goes first, or it would go on giving orders to the car after the one
        // below.
        car.FindBelow<AIVehicleModesHandler>()!.Enabled = false;
        car.Find<CarController>()!.Move(0, 0, -1, 1);
    }
}
