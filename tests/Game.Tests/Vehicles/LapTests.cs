/*
 * Steers vehicles along the laps that Lap finds in the city's traffic lanes, and takes parked cars
 * out of their rows. In each physics step Follow answers how far to turn and how fast to go; the
 * tests make controller input or key presses of that, and Check fails them as soon as a vehicle
 * tips, lifts off, strays or is damaged. The constructor loads the city before each test, as the
 * laps and the parked cars come from it.
 */
namespace Game.Tests.Vehicles;

/// <summary>Everything that drives goes round a block of the real city, in its lane and past what is parked there.</summary>
public sealed class LapTests : GameTest
{
    static readonly string[] engines =
    [
        "hatchback", "saloon", "pickup", "sportsCar", "policeCar", "taxi", "van", "ambulance", "fireTruck", "garbageTruck", "motorbike",
    ];

    public LapTests()
    {
        LoadQuietCity();
    }

    [Fact]
    public void Every_vehicle_with_an_engine_keeps_its_lane_round_a_block()
    {
        // All vehicles drive at the same time, each on a lap of its own that shares no lane with
        // another. The city has to offer eleven such laps.
        var laps = Lap.All().Take(engines.Length).ToArray();
        Assert.Equal(engines.Length, laps.Length);
        var drivers = engines.Zip(laps, (id, lap) => (Id: id, Lap: lap, Vehicle: Place(id, lap))).ToList();
        foreach (var (_, _, vehicle) in drivers)
            vehicle.Find<CarStopper>()!.Enabled = false;
        for (var time = 0f; drivers.Count > 0; time += Time.PhysicsStep)
        {
            Assert.True(time < 120, $"{string.Join(", ", drivers.Select(driver => driver.Id))} never come round.");
            foreach (var (id, lap, vehicle) in drivers)
            {
                // Speed along its nose, which is negative when it rolls backwards.
                var speed = Vector3.Dot(vehicle.Find<Body>()!.Velocity, vehicle.Transform.Forward);
                var (turn, goal) = lap.Follow(vehicle.Transform, speed);
                // Steering reaches 1 at 28 degrees. Throttle and brake exclude each other: at 8
                // m/s with 11 wanted the throttle is 1 and the brake 0; at 7 with 5 wanted the
                // throttle is 0 and the brake -0.8.
                vehicle.Find<IVehicleController>()!.Move(turn / 28, Math.Clamp(goal - speed, 0, 1),
                    Math.Clamp((goal - speed) * 0.4f, -1, 0), 0);
                Check(id, lap, vehicle, widest: 2.5f);
            }
            Loop.Frame(Time.PhysicsStep);
            // Done after the loop, since a list must not change while it is enumerated.
            drivers.RemoveAll(static driver => driver.Lap.IsDone);
        }
    }

    [Theory]
    [InlineData("bicycle", typeof(BicycleDriver))]
    [InlineData("gyroboard", typeof(GyroboardDriver))]
    [InlineData("skateboard", typeof(SkateboardDriver))]
    public void The_hero_rides_round_a_block_with_keys_alone(string id, Type kind)
    {
        var lap = Lap.All().First();
        var ride = Place(id, lap);
        var hub = ride.Find<VehicleComponents>()!;
        var hero = World.FindByTag(Tags.Player)!;
        hero.FindAll<AbstractVehicleDriver>().Find(kind.IsInstanceOfType)!.RunDirectlySitting(hub);
        Run(0.5f);
        for (var time = 0f; !lap.IsDone; time += Time.PhysicsStep)
        {
            Assert.True(time < 150, $"The {id} never comes round: it is at {ride.Transform.Position}.");
            Assert.True(hub.Driver == hero.Transform, $"He fell off the {id} at {ride.Transform.Position}.");
            var speed = ride.Find<Body>()!.Velocity.Length();
            var (turn, goal) = lap.Follow(ride.Transform, speed);
            // Like every rider he stops steering before the way is reached, or he swings over it.
            turn -= ride.Find<Body>()!.AngularVelocity.Y * Maths.RadiansToDegrees * 0.3f;
            // Pedals up to 7 m/s at most, even where the lap would allow 11, and brakes from half
            // a metre a second above the goal. In between he rolls.
            Hold(Key.W, speed < MathF.Min(goal, 7));
            Hold(Key.S, speed > goal + 0.5f);
            // Within four degrees to either side he holds neither key, which keeps him from
            // wavering. A spin of 1 rad/s to the right has already taken about 17 degrees off the
            // turn.
            Hold(Key.D, turn > 4);
            Hold(Key.A, turn < -4);
            Check(id, lap, ride, widest: 2.5f);
            Loop.Frame(Time.PhysicsStep);
        }
    }

    [Fact]
    public void Whoever_takes_a_car_out_of_a_row_gets_into_the_street_with_one_turn_of_the_wheel()
    {
        Run(3);
        var parked = World.FindAllByTag(Tags.Vehicle).Where(static car => car.Find<CarController>().Exists()).ToArray();
        // Seen from the car, another one stands 1 to 9 m ahead and less than a metre to the side.
        // The lower bound also leaves out the car itself, which lies at zero.
        var hemmedIn = parked.Where(car =>
            parked.Any(other => car.Transform.InverseTransformPoint(other.Transform.Position) is { X: > -1 and < 1, Z: > 1 and < 9 }))
            .Take(4).ToArray();
        Assert.Equal(4, hemmedIn.Length);
        var driver = World.FindByTag(Tags.Player)!.Find<CarDriver>()!;
        foreach (var car in hemmedIn)
        {
            driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
            Run(0.5f);
            // Left is noted before he steers, because the car's own axes turn with it.
            var (start, left) = (car.Transform.Position, -car.Transform.Right);
            Hands.Hold(Key.A);
            Run(0.2f);
            Hands.Hold(Key.W);
            // A van takes its time.
            for (var time = 0f; Vector3.Dot(car.Transform.Position - start, left) < 2; time += 0.1f)
            {
                Assert.True(time < 4, $"The {car.Find<VehiclePrefabId>()!.tid} at {start} is stuck.");
                Run(0.1f);
            }
            Hands.Release(Key.A);
            Hands.Release(Key.W);
            driver.ResetStates();
        }
    }

    /// <summary>
    /// Stands it on the first point of the lap, five centimetres up, facing the way the lap begins.
    /// </summary>
    static SceneObject Place(string id, Lap lap) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(lap.Start + new Vector3(0, 0.05f, 0), Maths.Euler(0, lap.StartYaw));

    static void Check(string id, Lap lap, SceneObject vehicle, float widest)
    {
        var place = vehicle.Transform;
        // An upward axis of 0.85 is a lean of about 32 degrees, which leaves room for two-wheelers
        // in a bend.
        Assert.True(place.Up.Y > 0.85f, $"The {id} rolls over at {place.Position}.");
        Assert.True(place.Position.Y is > -0.3f and < 0.6f, $"The {id} leaves the ground at {place.Position}.");
        Assert.True(lap.Off(place) < widest, $"The {id} leaves its lane at {place.Position}.");
        // Health must still be exactly 1, so the slightest damage counts as a collision.
        Assert.True(vehicle.Find<Health>()!.GetCurrentHealth() == 1, $"The {id} hits something at {place.Position}.");
    }

    /// <summary>
    /// Called in each step with what the key should be now, so a key is let go as soon as its
    /// condition ends.
    /// </summary>
    void Hold(Key key, bool isHeld)
    {
        if (isHeld)
            Hands.Hold(key);
        else
            Hands.Release(key);
    }
}
