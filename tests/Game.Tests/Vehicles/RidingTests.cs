/*
 * Checks how persons get on, off and thrown from motorbikes, bicycles and boards, and how these
 * rides roll, steer and collide. A test places a ride and a person, and then either starts the
 * driver with Run, which mounts over a span of game time, or seats him at once with
 * RunDirectlySitting. The VehicleComponents of the ride are the meeting point: their Driver tells
 * who is riding, and their handle triggers where one mounts. For the collisions a test writes a
 * velocity into the body and lets a short time pass. Conditions given to RunUntil often also
 * record the extremes of a movement while it lasts.
 */
namespace Game.Tests.Vehicles;

public sealed class RidingTests : DrivingTest
{
    [Theory]
    [InlineData("motorbike", typeof(BikeDriver))]
    [InlineData("bicycle", typeof(BicycleDriver))]
    [InlineData("gyroboard", typeof(GyroboardDriver))]
    [InlineData("skateboard", typeof(SkateboardDriver))]
    public void A_person_gets_on_and_off(string id, Type kind)
    {
        var ride = Vehicle(id);
        var hub = ride.Find<VehicleComponents>()!;
        Run(0.3f);
        var person = Person(hub.handleTrigger!.Position, isPlayer: true);
        // The kind of driver comes in as data, so the component is picked by its runtime type and
        // not by a type argument.
        var driver = person.FindAll<AbstractVehicleDriver>().Find(kind.IsInstanceOfType)!;
        Run(0.2f);

        driver.Run(false, false, false);
        RunUntil(() => hub.Driver.Exists());
        Assert.True(driver.SittingInVehicle);

        driver.Stop();
        // Stop only begins the dismount. The seat is checked once the driver has finished running.
        RunUntil(() => !driver.Running());
        Assert.False(hub.Driver.Exists());
    }

    [Theory]
    [InlineData("bicycle", false)]
    [InlineData("bicycle", true)]
    [InlineData("motorbike", false)]
    [InlineData("motorbike", true)]
    public void Whoever_mounts_from_one_side_swings_the_leg_that_is_farther_from_it_over_the_saddle(string id, bool isFromRight)
    {
        var hub = Vehicle(id).Find<VehicleComponents>()!;
        Run(0.3f);
        var person = Person((isFromRight ? hub.rightHandleTrigger : hub.handleTrigger)!.Position);
        Run(0.2f);
        person.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.Run(false, false, false);
        var animator = person.Find<PlayerAnimatorHandler>()!;
        // Takes the greatest height that each foot reaches while the mounting animation plays.
        // Bicycles and motorbikes have different animation states.
        var (left, right) = Farthest(person, HumanBone.LeftFoot, HumanBone.RightFoot,
            id == "bicycle" ? animator.GetOnBicycleState : animator.GetOnBikeState, static foot => foot.Y);
        // Reads as (left > right) == isFromRight. From the right the left leg is the far one, so
        // with the left foot at 1.2 m and the right at 0.4 m both sides are true.
        Assert.True(left > right == isFromRight, $"His left foot comes {left:0.0} m high, his right one {right:0.0} m.");
    }

    [Theory]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void Whoever_comes_to_a_board_from_the_right_steps_onto_it_from_the_left(string id)
    {
        var hub = Vehicle(id).Find<VehicleComponents>()!;
        Run(0.3f);
        var person = Person(hub.rightHandleTrigger!.Position);
        person.Find<VehicleHandleSensor>()!.SetTargetHandle(hub.rightHandleTrigger);
        Run(0.2f);
        person.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.Run(false, true, false);
        // He begins at the right handle, so he must first come within 5 cm of the left one. Only
        // then is he expected on the board.
        RunUntil(() => Vector3.Distance(person.Transform.Position, hub.handleTrigger!.Position) < 0.05f, 3);
        RunUntil(() => hub.Driver == person.Transform, 5);
    }

    [Theory]
    [InlineData("motorbike", typeof(BikeDriver))]
    [InlineData("bicycle", typeof(BicycleDriver))]
    [InlineData("gyroboard", typeof(GyroboardDriver))]
    [InlineData("skateboard", typeof(SkateboardDriver))]
    public void Whoever_pulls_a_rider_down_turns_to_him_and_draws_him_to_his_side(string id, Type kind)
    {
        var hub = Vehicle(id).Find<VehicleComponents>()!;
        Run(0.3f);
        var (rider, robber) = (Person(new(9, 0, 0)), Person(hub.handleTrigger!.Position, isPlayer: true));
        AbstractVehicleDriver DriverOf(SceneObject person) => person.FindAll<AbstractVehicleDriver>().Find(kind.IsInstanceOfType)!;
        Run(0.2f);
        DriverOf(rider).RunDirectlySitting(hub);
        Run(0.3f);
        // The hub's position is kept as a fixed point, so that the movement of the hips is
        // measured from where the ride stood.
        var (hips, seat) = (rider.Find<Animator>()!.GetBone(HumanBone.Hips)!, hub.Transform.Position);
        DriverOf(robber).Run(false, false, false);

        var (aside, turned) = (0f, 0f);
        RunUntil(() =>
        {
            // Once the rider is a ragdoll he falls freely, so the measuring ends here and counts
            // only what the robber's pull has done.
            if (rider.Find<RagdollHelper>()!.Ragdolled)
                return true;
            // Positive when the hips move towards -X, the side on which the robber stands. He
            // faces the rider when his own forward axis points to +X, and 0.8 allows about 37
            // degrees of error.
            aside = MathF.Max(aside, seat.X - hips.Position.X);
            turned = MathF.Max(turned, robber.Transform.Forward.X);
            return false;
        });
        Assert.True(turned > 0.8f && aside > 0.25f, $"He looks {turned:0.0} to the rider, who is drawn {aside:0.00} m to him.");

        RunUntil(() => hub.Driver == robber.Transform);
    }

    [Theory]
    [InlineData("bicycle", typeof(BicycleDriver))]
    [InlineData("gyroboard", typeof(GyroboardDriver))]
    [InlineData("skateboard", typeof(SkateboardDriver))]
    public void Drivers_see_who_gets_on_or_off_before_their_cars(string id, Type kind)
    {
        var lorry = Vehicle("garbageTruck", new(0, 0, -1.2f));
        lorry.Find<VehicleComponents>()!.vehicleModesHandler!.SetMode(VehicleMode.AI);
        var feeler = lorry.FindBelow<AICarBoxSensor>()!;
        // The ride stands across the lorry's way, a metre before the point from which its road
        // seeker measures, and on the ground.
        var ride = Vehicle(id, lorry.FindBelow<RoadSeeker>()!.referencePoint!.Position with { Y = 0 } + new Vector3(0, 0, 1), yaw: 90);
        var hub = ride.Find<VehicleComponents>()!;
        Run(0.3f);
        var driver = Person(hub.handleTrigger!.Position).FindAll<AbstractVehicleDriver>().Find(kind.IsInstanceOfType)!;
        Run(0.2f);
        var unseen = 0f;
        // Adds the length of a frame whenever the sensor feels nothing, before it asks whether the
        // wait is over. The sum runs on through getting on and getting off, so short gaps in both
        // count together towards the 0.1 s.
        void Watch(Func<bool> isOver) => RunUntil(() =>
        {
            unseen += feeler.Hit() ? 0 : Picture;
            return isOver();
        });

        driver.Run(false, false, false);
        Watch(() => hub.Driver.Exists());
        driver.Stop();
        Watch(() => !driver.Running());
        Assert.True(unseen < 0.1f, $"Nobody sees him for {unseen:0.0} s.");
    }

    [Fact]
    public void A_motorbike_slows_down_and_stays_upright_while_its_rider_gets_off()
    {
        var bike = Vehicle("motorbike");
        var hub = bike.Find<VehicleComponents>()!;
        var driver = Person(new(9, 0, 0), isPlayer: true).Find<BikeDriver>()!;
        Run(0.2f);
        driver.RunDirectlySitting(hub);
        // The mode has to change to the player's before the bike is set rolling, so that the
        // dismount starts from normal riding.
        RunUntil(() => hub.vehicleModesHandler!.Mode == VehicleMode.Player);
        (bike.Find<Body>()!.Velocity, bike.Find<Body>()!.AngularVelocity) = (new(0, 0, 3), new(0, 0, 0.5f));
        // The throttle is left open when he gets off, so the bike has to slow down against its
        // last command.
        bike.Find<MotorbikeControl>()!.Control(0, 1, 0, 0);

        driver.Stop();
        // The height of the bike's up axis is the cosine of its lean, 1 when upright. A limit of
        // 0.99 allows about 8 degrees.
        var lowest = 1f;
        RunUntil(() =>
        {
            lowest = MathF.Min(lowest, bike.Transform.Up.Y);
            return !driver.Running();
        });
        Assert.True(lowest > 0.99f && SpeedOf(bike) < 1, $"It leans to {lowest} and does {SpeedOf(bike)} m/s.");
    }

    [Fact]
    public void A_motorbike_steered_into_a_lorry_stays_beside_it()
    {
        Vehicle("garbageTruck");
        var bike = Vehicle("motorbike", new(1.5f, 0, -3));
        var control = bike.Find<MotorbikeControl>()!;
        bike.Find<Body>()!.Velocity = new(0, 0, 4);
        for (var step = 0; step < 200; step++)
        {
            // Steers steadily towards the lorry at x = 0 and opens the throttle only below 3 m/s,
            // so the bike keeps pressing against it.
            control.Control(-0.6f, SpeedOf(bike) < 3 ? 1 : 0, 0, 0);
            Loop.Frame(Time.PhysicsStep);
            // Checked after every single step, because a bike that slips in and is pushed out
            // again would pass a check at the end.
            Assert.True(bike.Transform.Position.X > 1.2f, $"It is inside at {bike.Transform.Position}.");
        }
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    public void One_hears_how_fast_it_rolls(string id)
    {
        var ride = Vehicle(id);
        var sound = ride.Find<RollingSound>()!.source!;
        Run(0.5f);
        Assert.False(sound.IsPlaying);

        var heard = new List<float>();
        foreach (var speed in (float[])[2, 6])
        {
            ride.Find<Body>()!.Velocity = new(0, 0, speed);
            Run(Time.PhysicsStep);
            // Loudness is taken as volume times pitch. At three times the speed it has to be more
            // than twice as great.
            heard.Add(sound.volume * sound.pitch);
        }
        Assert.True(sound.IsPlaying && heard[0] > 0 && heard[1] > heard[0] * 2);
    }

    [Fact]
    public void A_rider_who_hits_a_wall_flies_off()
    {
        var ride = Vehicle("bicycle");
        var hub = ride.Find<VehicleComponents>()!;
        var person = Person(new(9, 0, 0));
        Run(0.2f);
        person.Find<BicycleDriver>()!.RunDirectlySitting(hub);
        ride.Find<StreetVehicleModesHelper>()!.SetPlayerState();
        Run(0.1f);
        // The wall is added once he is riding. Its near face is at z = 4.5, which the bicycle
        // reaches at 13 m/s in about 0.35 s.
        World.Place(new SceneObject("Wall") { Transform = { LocalPosition = new(0, 1, 5) },
            Components = { new BoxCollider { size = new(9, 4, 1) } } });
        ride.Find<Body>()!.Velocity = new(0, 0, 13);
        Run(0.8f);

        Assert.True(person.Find<RagdollHelper>()!.Ragdolled);
        Assert.False(hub.Driver.Exists());
        Assert.Equal(StreetVehicleMode.Free, ride.Find<StreetVehicleModesHelper>()!.Mode);
    }

    /// <summary>It used to be pushed along before him, where nobody saw it.</summary>
    /// <param name="speed">Metres a second.</param>
    [Theory]
    [InlineData(9, true)]
    [InlineData(17, true)]
    [InlineData(28, false)]
    public void A_motorbike_that_another_one_runs_into_goes_aside_and_a_fast_hit_throws_both_riders_off(float speed, bool staysOn)
    {
        // The second bike stands 6 m ahead and only 5 cm off the line, so the hit is almost in the
        // middle.
        var (own, other) = (Vehicle("motorbike"), Vehicle("motorbike", new(0.05f, 0, 6)));
        Run(0.1f);
        Person(new(9, 0, 0), isPlayer: true).Find<BikeDriver>()!.RunDirectlySitting(own.Find<VehicleComponents>()!);
        Person(new(9, 0, 6)).Find<BikeDriver>()!.RunDirectlySitting(other.Find<VehicleComponents>()!);
        Run(0.1f);
        Hands.Hold(Key.W);
        own.Find<Body>()!.Velocity = new(0, 0, speed);
        // The other bike is seen in the frame of the one that hits it, so only a shift to its side
        // counts, even if the first has turned.
        RunUntil(() => MathF.Abs(own.Transform.InverseTransformPoint(other.Transform.Position).X) > 0.6f, 2);
        Assert.All((SceneObject[])[own, other], bike => Assert.Equal(staysOn, bike.Find<VehicleComponents>()!.Driver.Exists()));
    }

    /// <summary>A little off its middle. How far one gets in his last step is luck, so there are several.</summary>
    [Theory]
    [InlineData("Bollard")]
    [InlineData("Lamp")]
    public void Nobody_rides_a_fast_motorbike_past_a_post_that_stands_in_his_way(string post)
    {
        // Eight lanes lie 60 m apart, each with its own post at z = 9. The bikes start 0 to 0.49 m
        // further back, so each meets its post at another point of a physics step. ToArray is
        // needed because Select is lazy and would place everything again on each pass.
        var bikes = Enumerable.Range(0, 8).Select(number =>
        {
            Resources.Load<SceneObject>("City/Props/" + post)!.Instantiate(new(number * 60, 0, 9), Quaternion.Identity);
            return Vehicle("motorbike", new(number * 60 + 0.15f, 0, number * -0.07f));
        }).ToArray();
        Run(0.1f);
        foreach (var bike in bikes)
            Person(bike.Transform.Position + Vector3.UnitX * 3).Find<BikeDriver>()!.RunDirectlySitting(bike.Find<VehicleComponents>()!);
        Run(0.1f);
        foreach (var bike in bikes)
            bike.Find<Body>()!.Velocity = new(0, 0, 28);
        // At 28 m/s this is enough for almost 20 m, so a bike that missed its post would be far
        // beyond it with its rider still on.
        Run(0.7f);
        Assert.All(bikes, static bike => Assert.False(bike.Find<VehicleComponents>()!.Driver.Exists()));
    }

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(-1.5f, 0)]
    [InlineData(0, 0.5f)]
    public void A_parked_motorbike_that_somebody_bumps_into_stays_where_it_is(float aside, float roll)
    {
        var bike = Vehicle("motorbike");
        var body = bike.Find<Body>()!;
        // Starts from a bike that has come to rest, so what it does later is due to the push
        // alone.
        RunUntil(() => body.IsSleeping);

        body.Wake();
        (body.Velocity, body.AngularVelocity) = (new(aside, 0, 0), new(0, 0, roll));
        Run(6);
        Assert.True(Vector3.Distance(Vector3.Zero, bike.Transform.Position) < 0.4f, $"It is at {bike.Transform.Position}.");
        // It must have fallen asleep again as well, so a bike that keeps creeping or trembling
        // fails even if it is still close by.
        Assert.True(body.IsSleeping && bike.Transform.Up.Y > 0.99f);
    }

    [Theory]
    [InlineData(0, 32)]
    [InlineData(17, 18)]
    [InlineData(40, 6)]
    public void A_motorbike_steers_less_the_faster_it_is(float speed, float degrees)
    {
        var bike = Vehicle("motorbike");
        Run(0.1f);
        var control = bike.Find<MotorbikeControl>()!;
        bike.Find<Body>()!.Velocity = new(0, 0, speed);
        control.Control(1, 0.1f, 0, 0);
        // Read straight after Control, with no step between, so Control itself has to set the
        // angle. At full steering it falls from 32 degrees at rest to 18 at 17 m/s and 6 at 40
        // m/s.
        Assert.Equal(degrees, control.frontWheel!.steerAngle, 1.5f);
    }

    [Theory]
    [InlineData("pickup", 1.35f, false)]
    [InlineData("van", 0.9f, true)]
    public void The_watch_minds_a_board_inside_a_car_but_not_in_its_load_bed(string kind, float height, bool isFault)
    {
        var car = Vehicle(kind);
        Person(new(9, 0, 0)).Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        var board = Vehicle("skateboard", new(0, height, -1.3f), yaw: 90);
        // In the van both bodies are held fixed, so the board stays inside the car where it was
        // put. In the pickup both stay free and the board lies in the load bed by its own weight.
        car.Find<Body>()!.isKinematic = board.Find<Body>()!.isKinematic = isFault;
        var eyes = new Bots.StreetWatch();
        // Steps by hand for 4 s, because the watch has to look after every physics step.
        for (var time = 0f; time < 4; time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            eyes.Look();
        }
        // A board that had dropped out would make the answer of the watch meaningless, so this is
        // checked first.
        Assert.True(board.Transform.Position.Y > 0.3f, "It lies in the street.");
        Assert.Equal(isFault, eyes.Faults.Any());
    }

    [Fact]
    public void A_board_whose_roll_dies_away_stands_still()
    {
        var board = Vehicle("skateboard");
        Run(0.3f);
        board.Find<PlayerSkateboardController>()!.Enabled = true;
        // Squares of such speeds fall below the smallest float, about 1.4e-45, and become zero
        // while the speed itself is not, so dividing by a length could yield no number. The lower
        // limit matters too: at five times that smallest float, a division by 1.1 rounds back to
        // the same value and the loop would not end.
        for (var speed = 1e-21f; speed > 1e-44f; speed /= 1.1f)
        {
            board.Find<Body>()!.Velocity = new(speed, 0, speed / 2);
            Run(Time.PhysicsStep);
        }
        Assert.DoesNotContain(Log.Errors, static error => error.Contains("no number"));
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    [InlineData("gyroboard")]
    public void A_hard_hit_throws_off_and_hurts_whoever_rides_however_many_light_ones_came_before(string id)
    {
        var ride = Vehicle(id).Find<VehicleComponents>()!;
        var person = Person(new(30, 0, 0), isPlayer: true);
        Run(0.3f);
        person.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == ride.type)!.RunDirectlySitting(ride);
        Run(0.5f);
        // Five hits of 40 add up to 200 and he must still sit there, so it is the strength of a
        // single hit that decides and not the sum.
        for (var hit = 0; hit < 5; hit++)
            ride.health!.ApplyDamage(40, DamageTypes.Shot, null);
        Assert.Equal(person.Transform, ride.Driver);

        ride.health!.ApplyDamage(60, DamageTypes.Shot, null);

        // No time passes between the hit of 60 and these checks, so he has to be thrown off and
        // hurt within the call that deals the damage.
        Assert.False(ride.Driver.Exists());
        Assert.True(person.Find<Health>()!.GetCurrentHealth() < 1);
    }
}
