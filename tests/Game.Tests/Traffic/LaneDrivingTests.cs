/*
 * Puts cars on straight lanes laid out by hand and checks how they follow them, queue, give way
 * and stop. The constructor builds the street from z 0 to 120 and leads it into next, which runs
 * on to 240; a test adds other lanes, people or cars, lets simulated time pass with Run and then
 * reads place, speed and mode. Two counters on a route carry most of the right of way:
 * VehicleCount for the cars on it or about to enter, WaiterCount for those held before it. A route
 * listed in mustBeEmptyRoutes closes a lane while it is taken.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class LaneDrivingTests : GameTest
{
    /// <summary>Metres of half a car and half a person.</summary>
    const float HalfWidth = 0.9f, Radius = 0.3f;

    readonly TrafficRoute street, next;

    public LaneDrivingTests()
    {
        Place(new VehiclesManager());
        street = Streets.Build([new(0, 0, 0), new(0, 0, 120)]).routes[0];
        next = Streets.Build([new(0, 0, 120), new(0, 0, 240)]).routes[0];
        street.LeadsTo(next);
    }

    [Fact]
    public void A_car_follows_its_lane_at_the_speed_limit()
    {
        // The road is built along x 0 while the car is expected at Streets.Lane, and it starts a
        // metre to the side of that, so it has to steer back. From z 10 it needs 110 m to reach
        // next at 120; at 14.5 m/s it covers at most 174 m in the 12 seconds, so it can't have run
        // past the end at 240.
        var car = TestCar.On(street, 10);
        car.Transform.Position += new Vector3(1, 0, 0);
        Run(8);

        Assert.Equal(Streets.Lane, car.Transform.Position.X, 0.4f);
        Assert.InRange(car.Speed, 12, 14.5f);
        Run(4);
        Assert.Equal((next, 0, 1), (car.Seeker.Route, street.VehicleCount, next.VehicleCount));
    }

    /// <summary>Also on its way around something.</summary>
    [Theory]
    [InlineData(AIVehicleMode.Common)]
    [InlineData(AIVehicleMode.Target)]
    public void It_waits_before_a_crossing_that_is_taken_and_goes_when_it_is_free(AIVehicleMode mode)
    {
        // This route has no segments and no place: its count alone closes next, and setting the
        // count to 0 opens it again.
        var crossing = new TrafficRoute { VehicleCount = 1 };
        next.mustBeEmptyRoutes = [crossing];
        var car = TestCar.On(street, 40);
        // The target lies 40 m past the start of next, so in Target mode too the way leads through
        // the closed lane.
        car.FindBelow<TargettingVehicleController>(includeInactive: true)!.SetTarget(new(Streets.Lane, 0, 160), TargetMode.RoadPoint);
        car.Modes.SetMode(mode);
        Run(20);

        Assert.Equal(0, car.Speed, 0.01f);
        Assert.InRange(car.Transform.Position.Z, 110, 118.5f);
        // The car must be counted as a waiter while it stands and be taken off again once it
        // enters, or lanes that heed waiters would stay closed for nobody.
        Assert.Equal(1, next.WaiterCount);
        crossing.VehicleCount = 0;
        Run(8);
        Assert.Equal((next, 0), (car.Seeker.Route, next.WaiterCount));
    }

    /// <summary>One drives by after the other, without a gap.</summary>
    [Fact]
    public void Whoever_has_waited_long_before_a_busy_avenue_is_let_in()
    {
        // The two lanes shut each other out while taken, but next alone also names across in
        // noWaiterRoutes, so the rules are not the same for both sides.
        var across = Streets.Build([new(-8, 0, 135), new(8, 0, 135)]).routes[0];
        (next.mustBeEmptyRoutes, across.mustBeEmptyRoutes, next.noWaiterRoutes) = ([across], [next], [across]);
        var avenue = Streets.Build([new(-200, 0, 135), new(-8, 0, 135)]).routes[0];
        avenue.LeadsTo(across);
        across.LeadsTo(Streets.Build([new(8, 0, 135), new(400, 0, 135)]).routes[0]);
        TestCar? car = null;
        for (var i = 0; i < 24; i++)
        {
            // The avenue gets a car every 2 seconds. The one in the street joins at i = 5, when
            // the crossing traffic is already flowing, and then has 19 rounds of 2 seconds less
            // the one just run, 36 seconds, to cover the 20 m to next and be let in.
            TestCar.On(avenue, 100);
            Run(2);
            if (i == 5)
                car = TestCar.On(street, 100);
        }
        Assert.Equal(next, car!.Seeker.Route);
    }

    /// <summary>At the crossing one can turn west, go on or turn east; from the east a street leads back south.</summary>
    [Theory]
    [InlineData(-80, 130, 0)]
    [InlineData(10, 230, 1)]
    [InlineData(90, 110, 2)]
    [InlineData(110, 30, 2)]
    public void A_car_that_is_called_takes_the_turn_that_leads_there(float x, float z, int expected)
    {
        // West and east leave from the point where the street ends. The target (110, 30) lies
        // beside the road back south, 90 m beyond the end of east, and must still lead the car
        // into east.
        var (west, east) =
            (Streets.Build([new(0, 0, 120), new(-100, 0, 120)]).routes[0], Streets.Build([new(0, 0, 120), new(100, 0, 120)]).routes[0]);
        east.LeadsTo(Streets.Build([new(100, 0, 120), new(100, 0, 0)]).routes[0]);
        // The order matters: the expected number of the test data is an index into this array.
        TrafficRoute[] turns = [west, next, east];
        street.LeadsTo(turns);
        var car = TestCar.On(street, 40);
        Run(0.1f);

        // The destination is set only once the car is under way, so the choice of the turn has to
        // follow a call that comes during the drive.
        car.Seeker.Destination = new(x, 0, z);
        Run(10);
        Assert.Equal(expected, Array.IndexOf(turns, car.Seeker.Route));
    }

    /// <summary>Its last lane led somewhere else.</summary>
    [Fact]
    public void A_car_that_comes_back_to_the_lanes_within_a_crossing_goes_on_from_there()
    {
        var elsewhere = Streets.Build([new(200, 0, 0), new(200, 0, 100)]).routes[0];
        var beyond = Streets.Build([new(200, 0, 100), new(200, 0, 220)]).routes[0];
        elsewhere.LeadsTo(beyond);
        var car = TestCar.On(street, 40);
        Run(0.1f);

        // Elsewhere ends at z 100, so the car now stands 2 m inside beyond, although it is
        // connected to the first segment of elsewhere. It has to find its way forwards into
        // beyond; the range from 106 shows that it doesn't turn back for the lane it was given.
        car.Transform.Position = new(200 + Streets.Lane, 0, 102);
        car.Seeker.Connect(elsewhere.BeginSegment!, elsewhere);
        Run(4);
        Assert.Equal(beyond, car.Seeker.Route);
        Assert.InRange(car.Transform.Position.Z, 106, 150);
    }

    [Fact]
    public void It_stops_for_somebody_in_the_road_honks_and_drives_on_behind_him()
    {
        var car = TestCar.On(street, 10);
        // The horn is wired up by hand so that the test can watch its source.
        var horn = new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Vehicles/Horn") };
        var sounds = new CarSounds { horn = horn };
        World.Place(new("Sounds") { Components = { sounds, horn } });
        car.Find<VehicleComponents>()!.carSounds = sounds;
        Run(4);
        var person = Somebody(car.Transform.Position + new Vector3(0, 0, 14));
        Run(4);

        Assert.Equal(0, car.Speed, 0.01f);
        Assert.True(car.Transform.Position.Z < person.Transform.Position.Z - 2);
        // Stopping alone must not set off the horn; it sounds only after the car has stood for a
        // while.
        Assert.False(horn.IsPlaying);
        RunUntil(() => horn.IsPlaying);
        Run(3);
        // For a person the car keeps waiting in its lane, even after honking, and doesn't change
        // to Target to drive around him.
        Assert.Equal(AIVehicleMode.Common, car.Modes.Mode);
        person.DestroyNow();
        Run(3);
        Assert.True(car.Speed > 2);
    }

    /// <param name="aside">Metres between them.</param>
    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.4f, true)]
    public void Having_stopped_for_somebody_it_stays_until_he_has_left_its_front_corner(float aside, bool goes)
    {
        var car = TestCar.On(street, 10);
        Run(4);
        var person = Somebody(car.Transform.Position + new Vector3(0, 0, 14));
        Run(4);
        Assert.Equal(0, car.Speed, 0.01f);

        // With aside 0.1 the person's middle is 0.9 + 0.3 + 0.1 = 1.3 m to the side, which still
        // holds the car; with 0.4 it is 1.6 m and the car goes.
        person.Transform.Position = car.Seeker.Place + new Vector3(HalfWidth + Radius + aside, 0, 0.3f);
        Run(3);
        Assert.Equal(goes, car.Speed > 2);
    }

    /// <summary>Whoever drives around something there is counted on no lane.</summary>
    [Fact]
    public void It_waits_while_somebody_who_is_on_no_lane_stands_in_a_crossing()
    {
        var across = Streets.Build([new(-50, 0, 135), new(50, 0, 135)]).routes[0];
        next.mustBeEmptyRoutes = [across];
        // Across begins at x -50, so this distance puts the other car at x = Streets.Lane, right
        // in the path of next. Target mode takes it off the count of across, so the count can't be
        // what holds the first car back.
        var other = TestCar.On(across, 50 + Streets.Lane);
        other.Modes.SetMode(AIVehicleMode.Target);
        var car = TestCar.On(street, 60);
        Run(12);
        Assert.InRange(car.Transform.Position.Z, 110, 118.5f);

        other.Object.DestroyNow();
        Run(8);
        Assert.Equal(next, car.Seeker.Route);
    }

    /// <param name="halt">Seconds for which somebody steps before him there.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void It_lets_somebody_pass_who_crosses_on_his_way_around_something(float halt)
    {
        var across = Streets.Build([new(-50, 0, 135), new(50, 0, 135)]).routes[0];
        next.mustBeEmptyRoutes = [across];
        var other = TestCar.On(across, 5);
        other.FindBelow<TargettingVehicleController>(includeInactive: true)!.SetTarget(across.EndPosition, TargetMode.RoadPoint);
        other.Modes.SetMode(AIVehicleMode.Target);
        // The brake comes after the mode is set, so in the second case the other car is held for 6
        // seconds before it crosses, and must still be let through.
        other.FindBelow<SkidBrake>()!.ForceBrake(halt);
        var car = TestCar.On(street, 90);

        RunUntil(() => other.Transform.Position.X > 0);
        // When the other car is past the middle of the crossing it must still be on its way
        // around, and the car from the street must not have entered next.
        Assert.Equal((AIVehicleMode.Target, street), (other.Modes.Mode, car.Seeker.Route));
    }

    [Fact]
    public void It_queues_behind_another_and_keeps_nobody_from_crossing_meanwhile()
    {
        next.mustBeEmptyRoutes = [new TrafficRoute { VehicleCount = 1 }];
        var first = TestCar.On(street, 80);
        var second = TestCar.On(street, 50);
        Run(20);

        Assert.Equal((0, 0), (first.Speed, second.Speed));
        Assert.InRange(first.Transform.Position.Z - second.Transform.Position.Z, 4.2f, 16);
        // Two cars stand in line but only the first counts as a waiter; the second would otherwise
        // hold up crossing traffic without being able to go itself.
        Assert.Equal(1, next.WaiterCount);
    }

    /// <summary>It had taken the crossing for itself already.</summary>
    [Fact]
    public void Whoever_is_held_up_before_a_crossing_lets_the_others_go()
    {
        // This crossing is empty, so nothing but the person at z 120, where next begins, stops the
        // car.
        next.mustBeEmptyRoutes = [new TrafficRoute()];
        var car = TestCar.On(street, 100);
        var person = World.Place(new("Person")
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy, Transform = { LocalPosition = new(Streets.Lane, 0, 120) },
            Components = { new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f } },
        });
        Run(10);
        // A held-up car must give back both its place on next and its place among the waiters,
        // since either could block others.
        Assert.Equal((0, 0, 0), (car.Speed, next.VehicleCount, next.WaiterCount));

        person.DestroyNow();
        Run(8);
        Assert.Equal((next, 1), (car.Seeker.Route, next.VehicleCount));
    }

    [Fact]
    public void It_keeps_a_crossing_free_while_there_is_no_room_behind_it()
    {
        // Beyond is only 8 m long and the jam is 5 m along it, so no second car fits behind next.
        var beyond = Streets.Build([new(0, 0, 240), new(0, 0, 248)]).routes[0];
        next.LeadsTo(beyond);
        var jam = TestCar.On(beyond, 5);
        var car = TestCar.On(street, 60);
        Run(15);

        Assert.Equal(0, car.Speed, 0.01f);
        Assert.Equal(street, car.Seeker.Route);
        jam.Object.DestroyNow();
        Run(8);
        Assert.Equal(next, car.Seeker.Route);
    }

    [Fact]
    public void Whoever_is_told_to_halt_on_the_way_stops_straight_on()
    {
        var car = TestCar.On(street, 40);
        Run(4);
        // No target is set, so the car has nowhere to steer to and must brake in line; 0.999
        // allows it to turn by about 2.6 degrees.
        car.Modes.SetMode(AIVehicleMode.Target);
        Run(4);

        Assert.Equal(0, car.Speed, 0.01f);
        Assert.True(car.Transform.Forward.Z > 0.999f, $"It looks along {car.Transform.Forward:0.00}.");
    }

    [Fact]
    public void Modes_hold_for_later_and_give_the_lane_free()
    {
        var car = TestCar.On(street, 20);
        Assert.Equal(1, street.VehicleCount);
        // While the handler is off, SetMode frees the lane at once, but the controller of the new
        // mode starts only when the handler is on again.
        car.Modes.Enabled = false;
        car.Modes.SetMode(AIVehicleMode.Target);
        Assert.Equal(0, street.VehicleCount);
        Assert.False(car.FindBelow<TargettingVehicleController>()!.Enabled);

        car.Modes.Enabled = true;
        Assert.True(car.FindBelow<TargettingVehicleController>()!.Enabled);
        car.Modes.SetMode(AIVehicleMode.Common);
        Assert.Equal(1, street.VehicleCount);
    }

    /// <summary>
    /// The collider's middle is at 0.9 of its 1.8 m height, so the given point is where the feet
    /// are.
    /// </summary>
    static SceneObject Somebody(Vector3 at) => World.Place(new("Person")
    {
        Tag = Tags.Enemy, Layer = Layers.Enemy, Transform = { LocalPosition = at },
        Components = { new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = Radius } },
    });
}
