/*
 * Drives vehicles into walls, posts, trees and each other at a set speed and checks what becomes
 * of driver, health, wheels and picture. The constructor seats a driver in a saloon at the origin,
 * which Hit sends against a wall; TakeAnother does the same for another vehicle at x = 20, out of
 * the way of the first. Speeds are written straight into the body, so vehicles must look along Z.
 * CarStopper is disabled where a test needs a body that nothing else holds back.
 */
namespace Game.Tests.Vehicles;

public sealed class HardCrashTests : DrivingTest
{
    readonly SceneObject car, driver;
    readonly VehicleComponents hub;

    public HardCrashTests()
    {
        car = Vehicle("saloon");
        hub = car.Find<VehicleComponents>()!;
        car.Find<CarStopper>()!.Enabled = false;
        driver = Person(new(6, 0, 0));
        Run(0.5f);
        driver.Find<CarDriver>()!.RunDirectlySitting(hub);
        Run(0.2f);
    }

    /// <param name="speed">Metres a second, against something that stands five metres ahead.</param>
    void Hit(float speed, float width = 12, float aside = 0)
    {
        // Placed from where the car is now, so Hit can be called again after a crash. The wall is
        // 1 m thick and its near face is 4.5 m from the car's middle.
        var wall = World.Place(new SceneObject("Wall") { Transform = { LocalPosition = car.Transform.Position + new Vector3(aside, 1, 5) },
            Components = { new BoxCollider { size = new(width, 4, 1) } } });
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(1.5f);
        // Removed, so that the next Hit meets only its own wall.
        wall.Destroy();
    }

    [Fact]
    public void A_hard_crash_throws_the_driver_out_through_the_windscreen_and_a_bump_does_not()
    {
        driver.Find<CarDriver>()!.isPlayer = true;
        // The bump comes first: after the hard crash there would be no driver left to stay in.
        Hit(7);
        Assert.Equal(driver.Transform, hub.Driver);
        Hit(45);
        Assert.False(hub.Driver.Exists());
        Assert.True(driver.Transform.Position.Z > car.Transform.Position.Z);
        Assert.True(hub.LostRider.InProgress(), "He would take another one.");
    }

    /// <summary>In one who carries somebody, that person wants to get out by then.</summary>
    [Theory]
    [InlineData("saloon", 0.1f, 0.6f)]
    [InlineData("taxi", 0.75f, 0.9f)]
    public void Each_hard_crash_costs_health_also_when_the_nose_is_pushed_in_already(string id, float least, float most)
    {
        var ride = Vehicle(id, new(20, 0, 0));
        TakeTheWheel(ride);
        World.Place(new SceneObject("Wall") { Components = { new BoxCollider { center = new(20, 2, 7), size = new(12, 4, 1) } } });
        var left = 1f;
        for (var i = 0; i < 5; i++)
        {
            // Only the pose is restored and the dents stay, so later rounds strike with a nose
            // that is pushed in already.
            ride.Transform.SetPose(new(20, 0.1f, 0), Quaternion.Identity);
            ride.Find<Body>()!.Velocity = new(0, 0, 19);
            Run(1);
            // Each round must cost at least a hundredth of full health, compared with what the
            // round before left.
            Assert.InRange(ride.Find<Health>()!.GetCurrentHealth(), 0, left - 0.01f);
            left = ride.Find<Health>()!.GetCurrentHealth();
        }
        Assert.InRange(left, least, most);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_picture_shakes_when_the_player_hits_something_and_not_when_others_do(bool isPlayer)
    {
        // Otherwise the driver from the constructor stays at the wheel, who isn't the player.
        if (isPlayer)
            TakeTheWheel(car);
        Hit(7);
        Assert.Equal(isPlayer, Camera.Main!.Find<CameraShake>().Exists());
    }

    /// <summary>What happens at his bonnet his own car would hide. A lamp breaks loose, and hardly slows him.</summary>
    [Theory]
    [InlineData(3, false, false)]
    [InlineData(18, false, true)]
    [InlineData(18, true, false)]
    public void A_hard_crash_throws_dust_and_glass_over_the_roof_and_the_radiator_steams(float speed, bool isLamp, bool flies)
    {
        TakeTheWheel(car);
        if (isLamp)
            Resources.Load<SceneObject>("City/Props/Lantern")!.Instantiate(new(0, 0, 5), Quaternion.Identity);
        else
            World.Place(new SceneObject("Wall") { Components = { new BoxCollider { center = new(0, 1, 6), size = new(12, 4, 1) } } });
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(1);
        // The burst is looked for in the whole world, the steam only below the car, since it has
        // to move along with it.
        Assert.Equal(flies, World.FindAll<GameplayEffect>().Exists(static effect => effect.Object.Name == "Hard crash"));
        Assert.Equal(flies, car.FindAllBelow<GameplayEffect>().Exists(static effect => effect.Object.Name == "Steam"));
    }

    /// <param name="speed">Metres a second.</param>
    [Theory]
    [InlineData("bus", 14)]
    [InlineData("garbageTruck", 14)]
    [InlineData("clownCar", 35)]
    public void Whoever_fells_a_tree_right_before_his_seat_stays_at_the_wheel(string id, float speed)
    {
        var (ride, seat) = TakeAnother(id);
        // In line with the seat and not with the middle of the vehicle, so that the trunk comes
        // straight at the driver.
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(seat.sitPoint!.Position.X, 0, 7), Quaternion.Identity);
        ride.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(1.5f);
        // Being past the tree's place shows that it fell and didn't stop him.
        Assert.True(seat.Driver.Exists() && ride.Transform.Position.Z > 7);
    }

    [Fact]
    public void Whoever_is_rammed_at_his_wing_stays_at_the_wheel()
    {
        // Turned by 90 degrees it drives along X and strikes the side of the waiting car, ahead of
        // its middle.
        var other = Vehicle("saloon", new(-4, 0, 2), 90);
        other.Find<Body>()!.Velocity = new(20, 0, 0);
        Run(1.5f);
        Assert.Equal(driver.Transform, hub.Driver);
        // Shows that the blow has really landed; a miss would also leave him at the wheel.
        Assert.True(car.Find<ImpactDeformable>()!.StructuralDamage > 0);
    }

    [Theory]
    [InlineData("ambulance")]
    [InlineData("bus")]
    [InlineData("clownCar")]
    [InlineData("hatchback")]
    [InlineData("pickup")]
    [InlineData("sportsCar")]
    public void A_wall_at_full_speed_throws_the_driver_out_of_any_car(string id)
    {
        var (ride, seat) = TakeAnother(id);
        World.Place(new SceneObject("Wall") { Components = { new BoxCollider { center = new(20, 2, 7), size = new(12, 4, 1) } } });
        ride.Find<Body>()!.Velocity = new(0, 0, 40);
        Run(1);
        Assert.False(seat.Driver.Exists());
    }

    (SceneObject Ride, VehicleComponents Seat) TakeAnother(string id)
    {
        var ride = Vehicle(id, new(20, 0, 0));
        var seat = ride.Find<VehicleComponents>()!;
        ride.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
        Person(new(26, 0, 0)).Find<CarDriver>()!.RunDirectlySitting(seat);
        Run(0.2f);
        return (ride, seat);
    }

    /// <param name="health">Below a third it is in flames.</param>
    /// <param name="speed">Metres a second.</param>
    [Theory]
    [InlineData(0.3f, 7, 4, 4)]
    [InlineData(0.3f, 45, 2, 3)]
    [InlineData(1, 45, 4, 4)]
    public void A_heavy_crash_at_a_wheel_takes_it_when_the_car_is_done_for(float health, float speed, int fewest, int most)
    {
        // Health is a share of the full amount. Only the case with 0.3 and 45 m/s must lose a
        // wheel: a weak blow or a sound car keeps all four.
        hub.health!.ResetHealth(health);
        Run(0.1f);
        // The obstacle reaches from -1.2 to -0.4 beside the car's middle, so it meets only the
        // wheel on one side.
        Hit(speed, width: 0.8f, aside: -0.8f);
        Assert.InRange(car.Find<CarController>()!.m_WheelMeshes.Count(static wheel => wheel.Active), fewest, most);
    }

    [Theory]
    [InlineData("taxi")]
    [InlineData("sportsCar")]
    public void Whoever_rams_a_post_with_either_wing_at_full_speed_drives_on_straight(string id)
    {
        var ride = Vehicle(id, new(20, 0, 0)).Transform;
        ride.Find<CarStopper>()!.Enabled = false;
        var body = ride.Find<Body>()!;
        // The car isn't repaired between the two blows, so it has to drive straight with both
        // wings dented.
        foreach (var side in (float[])[-0.7f, 0.7f])
        {
            var post = World.Place(new SceneObject("Post")
                { Components = { new BoxCollider { center = new(20 + side, 2, 6), size = new(0.6f, 4, 0.6f) } } });
            ride.SetPose(new(20, 0.02f, 0), Quaternion.Identity);
            body.Velocity = new(0, 0, 40);
            Run(1);
            post.Destroy();
        }
        // Put back at rest, so that no spin or speed from the last blow helps or spoils the drive.
        ride.SetPose(new(20, 0.02f, 0), Quaternion.Identity);
        (body.Velocity, body.AngularVelocity) = (default, default);
        RunUntil(() =>
        {
            ride.Find<CarController>()!.Move(0, 1, 0, 0);
            return ride.Position.Z > 40;
        }, 6);
        // After 40 m it may be 0.3 m off its line, which even a slight pull to one side would
        // exceed.
        Assert.Equal(20, ride.Position.X, 0.3f);
    }

    [Fact]
    public void A_crushed_car_that_has_burnt_is_gone_when_nobody_looks()
    {
        // Crushed before it is killed, so the car that burns out is already a deformed one.
        car.Find<Deformation>()!.Crash();
        Run(1);
        hub.health!.Kill(0, null);
        var eye = ServiceLocator.GetCamera()!.Transform;
        // Turns the camera away, as the car has to vanish while it is out of sight.
        eye.Forward = -eye.Forward;
        Run(60);
        Assert.False(car.Exists());
    }
}
