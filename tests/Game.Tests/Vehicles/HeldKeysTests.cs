/*
 * Drives vehicles through simulated time with keys held and released, and checks distances, speeds
 * and headings against ranges wide enough to describe how a ride should feel. A test calls Mount,
 * which fills the shared fields ride and body and seats a player. It then usually sets a velocity
 * directly, to skip the run-up, holds keys through Hands and lets time pass with Run or RunUntil.
 * The expectations rely on the ride starting near the origin with heading 0 along +Z, so Place.Z
 * serves as distance ahead and yaw as the angle turned. Obstacles go into World, and their
 * positions count from that same origin.
 */
namespace Game.Tests.Vehicles;

/// <summary>Everything that drives, as people drive it: keys are held, let go, and held again.</summary>
public sealed class HeldKeysTests : DrivingTest
{
    /// <summary>Degrees.</summary>
    const float Corner = 75;

    /// <summary>Metres over the ground.</summary>
    const float Highest = 0.3f;

    /// <summary>
    /// Both are null until Mount sets them, and a second Mount in the same test replaces them, so
    /// read nothing through them before it.
    /// </summary>
    SceneObject ride = null!;
    Body body = null!;

    /// <summary>
    /// Read anew at each use, so a test that needs an earlier position has to keep a copy, as with
    /// "from" or "held".
    /// </summary>
    Vector3 Place => ride.Transform.Position;

    /// <summary>Degrees between where it looks and where it goes.</summary>
    float Slide => Maths.Angle(Maths.LookRotation(Maths.Flat(ride.Transform.Forward)), Maths.LookRotation(Maths.Flat(body.Velocity)));

    /// <summary>
    /// Room is how far the ride may still travel along its old heading before it has turned by
    /// Corner. The test turns right and then left on one ride, so the second corner starts from
    /// whatever the first one left behind.
    /// </summary>
    [Theory]
    [InlineData("hatchback", 30, 8)]
    [InlineData("hatchback", 60, 18)]
    [InlineData("clownCar", 30, 8)]
    [InlineData("clownCar", 60, 20)]
    [InlineData("saloon", 30, 9)]
    [InlineData("saloon", 60, 21)]
    [InlineData("taxi", 60, 21)]
    [InlineData("pickup", 30, 10)]
    [InlineData("pickup", 60, 25)]
    [InlineData("sportsCar", 30, 9)]
    [InlineData("sportsCar", 60, 19)]
    [InlineData("sportsCar", 100, 40)]
    [InlineData("policeCar", 30, 9)]
    [InlineData("policeCar", 60, 21)]
    [InlineData("van", 30, 10)]
    [InlineData("van", 60, 23)]
    [InlineData("ambulance", 60, 23)]
    [InlineData("motorbike", 30, 8)]
    [InlineData("motorbike", 60, 23)]
    [InlineData("motorbike", 100, 62)]
    [InlineData("bus", 30, 14)]
    [InlineData("fireTruck", 30, 13)]
    [InlineData("garbageTruck", 30, 13)]
    [InlineData("bicycle", 20, 5)]
    [InlineData("gyroboard", 20, 5)]
    public void Takes_a_corner_with_the_throttle_held_and_goes_on_straight(string id, float speed, float room)
    {
        Mount(id);
        Hands.Hold(Key.W);
        // Starts at nine tenths of the speed, so the engine is already pulling when the corner
        // comes: for 30 km/h it begins at 27, which is 7.5 m/s.
        body.Velocity = ride.Transform.Forward * (speed * 0.9f / Maths.KilometresPerHour);
        RunUntil(() => SpeedOf(ride) * Maths.KilometresPerHour >= speed);

        foreach (var (key, side) in ((Key, int)[])[(Key.D, 1), (Key.A, -1)])
        {
            // Taken anew for each corner, because the second one begins at another place and
            // facing roughly along +X.
            var (from, heading) = (Place, ride.Transform.EulerAngles.Y);
            Hands.Hold(key);
            RunUntil(() => Turned() > Corner, 4);
            // Only the right turn is measured, since only there does the old heading run along Z.
            // After it, a difference in Z is no longer the way ahead.
            Assert.True(side < 0 || Place.Z - from.Z < room, $"It needs {Place.Z - from.Z:0} m.");
            Hands.Release(key);
            Run(1);
            // The key went up just past 75°, so a second later it may have overshot to 95° at
            // most.
            Assert.True(Turned() < Corner + 20, $"It has turned by {Turned():0}°.");
            var after = Turned();
            Run(0.5f);
            // For another half second the heading must hold within one degree, which catches slow
            // drifting that the check before would let through.
            Assert.Equal(after, Turned(), 1f);
            Assert.True(Slide < 2 && ride.Transform.Up.Y > 0.99f, "It slides.");

            // Multiplying by side makes a turn towards the held key positive either way: from
            // heading 80 to 5 is -75, and with side -1 that gives 75. DeltaAngle also copes with
            // the jump at 360.
            float Turned() => side * Maths.DeltaAngle(heading, ride.Transform.EulerAngles.Y);
        }
    }

    /// <param name="most">Degrees.</param>
    [Theory]
    [InlineData("saloon", 3.5f)]
    [InlineData("sportsCar", 3.5f)]
    [InlineData("bus", 3.5f)]
    [InlineData("motorbike", 3.5f)]
    public void Stays_in_its_lane_when_a_key_is_only_tapped(string id, float most)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * (60 / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        Run(0.1f);
        Hands.Release(Key.D);
        Run(1);
        // The lower limit matters as much as the upper one: a tap that turns it by less than half
        // a degree would mean the key does nothing.
        Assert.InRange(Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 0.5f, most);
    }

    /// <summary>
    /// Swings out to the left and straightens to the right, with equal presses and equal pauses, as
    /// in a change of lane at 80 km/h.
    /// </summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("bus")]
    [InlineData("motorbike")]
    public void Gets_past_a_slower_car_without_losing_speed(string id)
    {
        const float speed = 80;
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        foreach (var key in (Key[])[Key.A, Key.D])
        {
            Hands.Hold(key);
            Run(0.3f);
            Hands.Release(key);
            Run(0.3f);
        }
        // The sideways shift counts without its sign. Under a metre would not clear another car,
        // and over six would leave the road.
        Assert.InRange(MathF.Abs(Place.X), 1, 6);
        Assert.InRange(SpeedOf(ride) * Maths.KilometresPerHour, speed - 8, speed + 20);
    }

    /// <summary>On open ground nobody brakes for him: the curve itself slows him down, little by little.</summary>
    [Theory]
    [InlineData("fireTruck", 68)]
    [InlineData("garbageTruck", 60)]
    [InlineData("bus", 60)]
    [InlineData("taxi", 66)]
    [InlineData("sportsCar", 100)]
    [InlineData("motorbike", 100)]
    public void A_long_curve_costs_a_little_speed_and_then_more(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        // The spans add up, so the checks fall at 0.4, 1 and 2 seconds, each against the speed at
        // the start. A bus that came with 60 km/h must have between 24 and 54 left at the last
        // one.
        foreach (var (seconds, least, most) in ((float, float, float)[])[(0.4f, 0.95f, 1.1f), (0.6f, 0.7f, 1), (1, 0.4f, 0.9f)])
        {
            Run(seconds);
            Assert.InRange(SpeedOf(ride) * Maths.KilometresPerHour / speed, least, most);
        }
        // The upper limit of 180 also rules out a turn to the left, which would read as an angle
        // between 180 and 360.
        Assert.InRange(ride.Transform.EulerAngles.Y, 70, 180);
    }

    /// <param name="speed">Kilometres an hour that it reaches in two and a half seconds.</param>
    [Theory]
    [InlineData("taxi", 28)]
    [InlineData("fireTruck", 26)]
    [InlineData("garbageTruck", 26)]
    public void Sets_off_briskly_with_the_wheel_turned(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        Run(2.5f);
        // Takes the length of the velocity and not the speed ahead, because in a turn part of the
        // movement may go sideways.
        Assert.InRange(body.Velocity.Length() * Maths.KilometresPerHour, speed, speed + 10);
    }

    /// <summary>
    /// Compares a press of 0.1 s with one of 0.2 s on the same ride. The longer one must turn it
    /// two to five times as far: after a tap worth 2°, between 4° and 10°.
    /// </summary>
    [Theory]
    [InlineData("taxi", 15)]
    [InlineData("taxi", 60)]
    [InlineData("garbageTruck", 40)]
    [InlineData("motorbike", 60)]
    public void Turns_evenly_farther_the_longer_a_key_is_pressed(string id, float speed)
    {
        Mount(id);
        var tap = TurnedBy(0.1f);
        Assert.InRange(TurnedBy(0.2f) / tap, 2, 5);

        // Can be called again and again: it sets the velocity afresh along the present heading and
        // measures from that heading, so what an earlier press turned doesn't count.
        float TurnedBy(float press)
        {
            Hands.Hold(Key.W);
            var heading = ride.Transform.EulerAngles.Y;
            body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
            Hands.Hold(Key.D);
            Run(press);
            Hands.Release(Key.D);
            // Lets the turn die away before it is measured, so that what follows the release
            // belongs to the press too.
            Run(0.5f);
            return Maths.DeltaAngle(heading, ride.Transform.EulerAngles.Y);
        }
    }

    /// <summary>Also from a standstill, with the throttle held.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    [InlineData(25)]
    [InlineData(60)]
    public void The_same_press_turns_a_motorbike_about_as_far_at_any_speed_in_the_city(float speed)
    {
        Mount("motorbike");
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        Run(0.6f);
        Hands.Release(Key.D);
        Run(0.5f);
        // One range for all four speeds is the point: 0.6 s of steering gives 25° to 37°, whether
        // it stands or does 60 km/h.
        Assert.InRange(Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 25, 37);
    }

    /// <summary>
    /// Lets both set off from the same spot for 0.8 s and compares the distances. The motorbike
    /// must get at least a tenth farther, but not more than twice as far.
    /// </summary>
    [Fact]
    public void A_motorbike_sets_off_faster_than_a_sports_car()
    {
        // The two rides run one after the other, in the order of the names, and ToArray makes each
        // run exactly once. So ways[0] belongs to the sports car and ways[1] to the motorbike.
        var ways = new[] { "sportsCar", "motorbike" }.Select(id =>
        {
            Mount(id);
            var from = Place;
            Hands.Hold(Key.W);
            Run(0.8f);
            Hands.Release(Key.W);
            // Has to go before the next Mount, which puts its vehicle in the same place.
            ride.DestroyNow();
            return Vector3.Distance(from, Place);
        }).ToArray();
        Assert.InRange(ways[1] / ways[0], 1.1f, 2);
    }

    /// <summary>What the key has begun ends with it, or nobody could tell how long he has to press.</summary>
    [Theory]
    [InlineData("taxi", 20)]
    [InlineData("taxi", 60)]
    [InlineData("sportsCar", 60)]
    [InlineData("bus", 40)]
    [InlineData("motorbike", 40)]
    public void Stops_turning_as_soon_as_the_key_is_let_go(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        Run(0.5f);
        // Kept while the key is still down, so that the two checks below can tell the turn during
        // the press from the turn after it.
        var turned = ride.Transform.EulerAngles.Y;
        Hands.Release(Key.D);
        Run(1);
        Assert.InRange(turned, 12, 50);
        // The range starts at 0, so it may not swing back either, and may go on by five degrees at
        // most.
        Assert.InRange(Maths.DeltaAngle(turned, ride.Transform.EulerAngles.Y), 0, 5);
    }

    /// <summary>With W held, it doesn't ride on his nose for a whole block.</summary>
    [Theory]
    [InlineData("ambulance", 0.1f)]
    [InlineData("taxi", -0.3f)]
    public void A_car_that_is_rammed_slides_off_the_nose(string id, float aside)
    {
        Mount(id);
        var other = Vehicle("saloon", new(aside, 0, 9)).Transform;
        Run(0.2f);
        Hands.Hold(Key.W);
        // Seen from the ride itself, the other car's origin must come to less than a metre ahead.
        // That holds whichever way either of them has turned, where a comparison of world
        // positions would not.
        RunUntil(() => ride.Transform.InverseTransformPoint(other.Position).Z < 1, 8);
    }

    /// <summary>It turns along the wall by itself and scrapes on, but the faster it came the more that has cost it.</summary>
    [Fact]
    public void A_wall_that_it_hits_at_a_slant_costs_speed()
    {
        Mount("taxi");
        PlaceSlantingWall(50);
        const float speed = 15;
        body.Velocity = ride.Transform.Forward * speed;
        Run(2);
        // It must still move, but with no more than 7.5 of its 15 m/s.
        Assert.InRange(body.Velocity.Length(), 1, speed * 0.5f);
    }

    /// <summary>He gets along it. It used to turn him a little and let him run into it again, for seconds.</summary>
    [Theory]
    [InlineData("taxi", 0)]
    [InlineData("taxi", 25)]
    [InlineData("taxi", 45)]
    [InlineData("sportsCar", 22)]
    [InlineData("bus", 25)]
    [InlineData("garbageTruck", 30)]
    public void Whoever_keeps_his_foot_down_at_a_house_hits_it_only_once(string id, float wall)
    {
        Mount(id);
        PlaceSlantingWall(wall);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (40 / Maths.KilometresPerHour);
        // It comes with about 11 m/s, so falling below 7 tells that it has hit the wall, without
        // the test knowing the moment beforehand.
        RunUntil(() => SpeedOf(ride) < 7, 3);
        // Leaves out the rest of the first impact, which would otherwise count as a second one
        // below.
        Run(0.3f);
        for (var time = 0f; time < 3; time += Picture)
        {
            var before = body.Velocity;
            Run(Picture);
            // Compares whole velocities from picture to picture, so a sudden change of direction
            // counts like a sudden loss of speed. More than 1 m/s within one picture is taken as
            // another hit.
            Assert.InRange(Vector3.Distance(before, body.Velocity), 0, 1);
        }
    }

    /// <summary>It slips off to the left by itself, and he wants to get to the right.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("sportsCar")]
    [InlineData("ambulance")]
    [InlineData("garbageTruck")]
    public void Whoever_has_run_into_a_house_soon_gets_off_to_where_he_steers(string id)
    {
        const float wall = 20;
        Mount(id);
        PlaceSlantingWall(wall);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (40 / Maths.KilometresPerHour);
        RunUntil(() => SpeedOf(ride) < 3, 3);
        Run(0.3f);
        Hands.Hold(Key.D);
        // The wall's right-hand direction is a heading of 110°, so 65° is most of the way from
        // facing it to running along it. The limit of 180 keeps out a turn to the left, which
        // reads as more than 180.
        RunUntil(() => ride.Transform.EulerAngles.Y is > wall + 45 and < 180, 1);
    }

    /// <summary>He wants to turn off where the house ends, and is still beside it.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("bus")]
    [InlineData("motorbike")]
    public void Whoever_steers_against_the_wall_beside_him_keeps_his_speed_and_turns_off_behind_it(string id)
    {
        Mount(id);
        // The near side of the house is at x = 1.6, since 11.6 less half of 20 gives that, and it
        // reaches from z = -28 to z = 12. The ride begins right beside it with 12 metres still to
        // go.
        World.Place(new SceneObject("House")
            { Layer = Layers.Climbable, Components = { new BoxCollider { center = new(11.6f, 4, -8), size = new(20, 8, 40) } } });
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (40 / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        // At 40 km/h ten metres take 0.9 s, so the limit of 1.4 s leaves room for only a little
        // loss by scraping.
        RunUntil(() => Place.Z > 10, 1.4f);
        // Behind the end at z = 12 the key that was held all along must at last turn it.
        RunUntil(() => ride.Transform.EulerAngles.Y is > 60 and < 180, 2.5f);
    }

    /// <summary>It is no corner, round which one gets with what is left of his speed.</summary>
    [Theory]
    [InlineData("taxi", 100, 40)]
    [InlineData("sportsCar", 100, 55)]
    [InlineData("ambulance", 70, 55)]
    public void Only_its_engine_makes_it_faster_along_a_wall(string id, float speed, float yaw)
    {
        Mount(id);
        PlaceSlantingWall(yaw);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        // A loss of a fifth shows that it has reached the wall, because with the throttle held on
        // free ground the speed wouldn't drop like that.
        RunUntil(() => SpeedOf(ride) * Maths.KilometresPerHour < speed * 0.8f, 2);
        Run(0.2f);
        var left = body.Velocity.Length();
        Run(0.6f);
        // In 0.6 s it may gain 3 m/s at most. More would mean that being turned along the wall
        // gave back speed which the impact had taken.
        Assert.InRange(body.Velocity.Length(), 1, left + 3);
    }

    /// <summary>
    /// Coasts to rest from four speeds, first from what one second of throttle gives and then from
    /// set ones, and compares the metres: from 60 km/h it should take 45 to 65.
    /// </summary>
    [Theory]
    [InlineData("saloon")]
    [InlineData("bus")]
    [InlineData("motorbike")]
    public void Rolls_out_when_the_throttle_is_let_go(string id)
    {
        Mount(id);
        Hands.Hold(Key.W);
        Run(1);
        Hands.Release(Key.W);
        Assert.InRange(WayToRest(), 0.5f, 13);
        foreach (var (speed, least, most) in ((float, float, float)[])[(30, 13, 21), (60, 45, 65), (100, 75, 140)])
        {
            body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
            Assert.InRange(WayToRest(), least, most);
        }
        // Nothing may have pressed the brake, so the distances come from rolling alone.
        Assert.Equal(0, ride.Find<IDrivenVehicle>()!.BrakeInput);

        // Measures in a straight line from where it is now, and changes nothing but the time, so
        // each run starts where the last one ended.
        float WayToRest()
        {
            var from = Place;
            RunUntil(() => SpeedOf(ride) < 0.1f, 20);
            return Vector3.Distance(from, Place);
        }
    }

    /// <summary>Also a full bus: nobody who plays plans his stops far ahead.</summary>
    /// <param name="least">Metres in which it stands, and at most: one feels the weight of a bus.</param>
    [Theory]
    [InlineData("taxi", 8, 15)]
    [InlineData("sportsCar", 8, 15)]
    [InlineData("ambulance", 8, 15)]
    [InlineData("bus", 17, 23)]
    [InlineData("garbageTruck", 8, 15)]
    public void Stops_soon_stands_for_a_moment_and_backs_off(string id, float least, float most)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * (80 / Maths.KilometresPerHour);
        Hands.Hold(Key.S);
        RunUntil(() => SpeedOf(ride) < 0.1f, 3);
        // It started near z = 0 and heading along Z, so its place is the braking distance.
        Assert.InRange(Place.Z, least, most);
        var stop = Place.Z;
        Run(0.35f);
        // The key is still held, yet for 0.35 s it must stand within a tenth of a metre. This
        // keeps stopping and backing off apart.
        Assert.Equal(stop, Place.Z, 0.1f);
        Run(1);
        Assert.InRange(stop - Place.Z, 1.5f, 5);
        Run(3);
        // SpeedOf is negative when going backwards, hence the minus. By now S has been held for
        // more than four seconds.
        Assert.InRange(-SpeedOf(ride) * Maths.KilometresPerHour, 20, 35);
        Hands.Release(Key.S);
        Hands.Hold(Key.W);
        // From rolling back at 20 km/h or more, the throttle has 1.3 s to get it moving forwards.
        RunUntil(() => SpeedOf(ride) > 0, 1.3f);
    }

    /// <summary>He wants to get into the next street, and not to stand before it.</summary>
    [Theory]
    [InlineData("taxi", 50)]
    [InlineData("sportsCar", 80)]
    [InlineData("bus", 80)]
    public void Gets_round_a_corner_while_he_brakes(string id, float speed)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.S);
        Hands.Hold(Key.D);
        RunUntil(() => SpeedOf(ride) < 0.1f, 4);
        // It must have come round by the time it stands, with 60° as the least that counts as the
        // next street.
        Assert.InRange(ride.Transform.EulerAngles.Y, 60, 140);
        // Or he would back out of it again.
        Run(0.9f);
        Assert.Equal(0, SpeedOf(ride), 0.2f);
    }

    /// <summary>He is not on his way into another street, and it used to stand there for more than a second.</summary>
    /// <param name="turningFrom">Kilometres an hour at which he also begins to steer.</param>
    [Theory]
    [InlineData("taxi", 50, 5)]
    [InlineData("garbageTruck", 40, 5)]
    [InlineData("ambulance", 25, 25)]
    public void Backs_off_soon_where_he_braked_before_he_steered(string id, float speed, float turningFrom)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.S);
        // Brakes straight ahead first. For the ambulance both speeds are 25, so this wait is over
        // almost at once and braking and steering begin nearly together.
        RunUntil(() => SpeedOf(ride) * Maths.KilometresPerHour <= turningFrom, 3);
        Hands.Hold(Key.A);
        RunUntil(() => SpeedOf(ride) < 0.1f, 2);
        // Here 0.7 s must be enough to roll backwards, while a ride that steered while braking
        // from higher speed is expected to stand for 0.9 s in the test above.
        RunUntil(() => SpeedOf(ride) < -0.3f, 0.7f);
    }

    /// <summary>He only wants to stop, and presses the key a little too long.</summary>
    /// <param name="speed">Metres a second.</param>
    /// <param name="back">Metres by which it ends up behind where it stood, at most.</param>
    [Theory]
    [InlineData("taxi", 1.5f, 0.4f, 0.1f)]
    [InlineData("taxi", 5, 0.8f, 0.5f)]
    [InlineData("taxi", 0, 0.3f, 1.2f)]
    [InlineData("garbageTruck", 1.5f, 0.4f, 0.1f)]
    [InlineData("garbageTruck", 5, 0.8f, 0.5f)]
    [InlineData("bus", 0, 0.3f, 1.2f)]
    public void Hardly_backs_off_after_a_short_press(string id, float speed, float press, float back)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * speed;
        // It may still roll ahead before it backs off, so the way back counts from the foremost
        // point and not from the start.
        var farthest = Place.Z;
        Hands.Hold(Key.S);
        Watch(press);
        Hands.Release(Key.S);
        Watch(1);
        Assert.Equal(0, SpeedOf(ride), 0.05f);
        // As farthest is never behind the present place, the difference can't really be negative,
        // and the -0.01 is only slack. A taxi that came with 5 m/s may end up half a metre behind
        // its foremost point.
        Assert.InRange(farthest - Place.Z, -0.01f, back);

        // Goes picture by picture, because the foremost point may lie in the middle of the span,
        // where a single long Run would miss it.
        void Watch(float seconds)
        {
            for (var time = 0f; time < seconds; time += Picture)
            {
                Run(Picture);
                farthest = MathF.Max(farthest, Place.Z);
            }
        }
    }

    /// <summary>His nose swings out towards the house.</summary>
    [Theory]
    [InlineData("taxi", -0.4f)]
    [InlineData("bus", 0.05f)]
    [InlineData("motorbike", -1.1f)]
    public void Turns_away_from_a_house_beside_him_while_he_backs_off(string id, float aside)
    {
        // The side facing the ride is at x = -1.5 - aside: -1.1 for the taxi, -1.55 for the bus
        // and -0.4 for the motorbike. So aside fits the gap to the width of each vehicle.
        World.Place(new SceneObject("House")
            { Layer = Layers.Climbable, Components = { new BoxCollider { center = new(-11.5f - aside, 4, 0), size = new(20, 8, 200) } } });
        Mount(id);
        Hands.Hold(Key.S);
        Hands.Hold(Key.D);
        // Backwards with the wheel to the right, the nose goes to the left, so the angle wanted is
        // negative. DeltaAngle gives -35 where the plain heading would read 325.
        RunUntil(() => Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y) < -35, 3.6f);
    }

    /// <summary>It slows down hard there, and used to turn twice as fast as in a slow corner.</summary>
    [Theory]
    [InlineData("taxi", 100)]
    [InlineData("sportsCar", 80)]
    [InlineData("sportsCar", 120)]
    public void Its_tail_does_not_swing_round_in_a_fast_corner(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        for (var time = 0f; time < 1.6f; time += 0.1f)
        {
            var heading = ride.Transform.EulerAngles.Y;
            Run(0.1f);
            // Looks at every tenth of a second by itself, since a total at the end would hide a
            // short swing. 13° in 0.1 s is 130° a second.
            Assert.InRange(Maths.DeltaAngle(heading, ride.Transform.EulerAngles.Y), 0, 13);
        }
    }

    /// <summary>He goes round the corner without touching a pedal.</summary>
    [Theory]
    [InlineData("taxi", 25)]
    [InlineData("bus", 30)]
    public void Rolls_round_a_corner(string id, float speed)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Hands.Hold(Key.D);
        // No pedal is touched, so the speed it came with has to last through 85° of the corner.
        RunUntil(() => ride.Transform.EulerAngles.Y is > 85 and < 180, 4);
    }

    /// <summary>Nothing but the key back is held, from full speed on, and for long.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("van")]
    [InlineData("ambulance")]
    [InlineData("sportsCar")]
    [InlineData("bus")]
    public void Backs_off_in_a_straight_line(string id)
    {
        Mount(id);
        body.Velocity = ride.Transform.Forward * 14;
        Hands.Hold(Key.S);
        Run(10);
        // The ten seconds include stopping from 14 m/s, about 50 km/h, so it first goes ahead and
        // must still end up 40 to 70 metres behind the start.
        Assert.InRange(Place.Z, -70, -40);
        Assert.Equal(0, Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 2f);
    }

    /// <summary>Also right after a little turn, from which it still leans.</summary>
    [Theory]
    [InlineData("motorbike", 140)]
    [InlineData("hatchback", 120)]
    [InlineData("taxi", 150)]
    [InlineData("bus", 70)]
    public void Stays_in_line_when_it_is_braked_at_full_speed(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (speed / Maths.KilometresPerHour);
        Run(0.5f);
        Hands.Hold(Key.A);
        Run(0.15f);
        Hands.Release(Key.A);
        // Only a tenth of a second, so that braking begins before the ride has settled from the
        // turn.
        Run(0.1f);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        // Taken after the little turn, which would otherwise count as if the braking had caused
        // it.
        var heading = ride.Transform.EulerAngles.Y;
        RunUntil(() => SpeedOf(ride) < 0.2f, 4);
        Assert.Equal(0, Maths.DeltaAngle(heading, ride.Transform.EulerAngles.Y), 4f);
    }

    /// <summary>
    /// Lets go of W at about 250 km/h, which is 69 m/s. In the next second it should lose
    /// something, but no more than 5 m/s.
    /// </summary>
    [Theory]
    [InlineData("saloon")]
    [InlineData("sportsCar")]
    public void Is_not_braked_hard_when_the_throttle_is_let_go_at_full_speed(string id)
    {
        Mount(id);
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (250 / Maths.KilometresPerHour);
        Run(1);
        Hands.Release(Key.W);
        var before = SpeedOf(ride);
        Run(1);
        Assert.InRange(before - SpeedOf(ride), 1, 5);
    }

    /// <summary>Keeps his foot down and only steers, once he stands there.</summary>
    /// <param name="width">Metres.</param>
    [Theory]
    [InlineData("hatchback", 2.6f, 0)]
    [InlineData("saloon", 2.6f, 0.6f)]
    [InlineData("van", 2.6f, -0.3f)]
    [InlineData("bus", 2.6f, 0.3f)]
    [InlineData("clownCar", 2.6f, 0)]
    [InlineData("motorbike", 2.6f, 0.1f)]
    [InlineData("taxi", 60, 0)]
    [InlineData("sportsCar", 60, 0)]
    [InlineData("bus", 60, 0)]
    public void Gets_along_a_wall_at_which_it_stands(string id, float width, float aside)
    {
        Mount(id);
        var front = Block(aside, new(width, 4, 0.6f));
        Hands.Hold(Key.W);
        Run(0.6f);
        var held = Place;
        // It may creep up to the wall but not through it. The foremost point before it started is
        // the limit for its middle.
        Assert.InRange(held.Z, -0.1f, front);
        Hands.Hold(Key.D);
        // Two steps: two metres away with the key held show that it has come free, and ten without
        // it show that it goes on by itself.
        RunUntil(() => Vector3.Distance(Place, held) > 2, 3);
        Hands.Release(Key.D);
        RunUntil(() => Vector3.Distance(Place, held) > 10, 5);
    }

    /// <summary>He stands square to it and only keeps his foot down.</summary>
    /// <param name="end">Metres to the right where the house ends.</param>
    /// <param name="tapped">He has steered there just before.</param>
    /// <param name="side">-1 is to the left, where the lane before the house leads.</param>
    [Theory]
    [InlineData("taxi", 30, null, -1)]
    [InlineData("taxi", 3.5f, null, 1)]
    [InlineData("taxi", 30, Key.D, 1)]
    [InlineData("bus", 30, Key.D, 1)]
    [InlineData("garbageTruck", 30, null, -1)]
    [InlineData("motorbike", 30, Key.D, 1)]
    public void Drives_along_a_house_soon_and_to_where_he_steered_last_or_it_ends(string id, float end, Key? tapped, int side)
    {
        Mount(id);
        // The wall is 60 metres wide, so shifting its middle to end - 30 puts its right edge at
        // end: for 3.5 it reaches from -56.5 to 3.5, and for 30 from -30 to 30.
        Block(end - 30, new(60, 4, 0.6f));
        Hands.Hold(Key.W);
        if (tapped is { } key)
            Press(key);
        // Both must hold at once, as turning on the spot before the house is not driving along it.
        // Side makes the angle positive for the direction expected.
        RunUntil(() => SpeedOf(ride) > 3 && side * Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y) > 60, 2.5f);
    }

    /// <summary>He only keeps his foot down.</summary>
    [Theory]
    [InlineData("taxi", 0.3f, 0)]
    [InlineData("saloon", 0.6f, 0.6f)]
    [InlineData("van", 0.6f, -0.3f)]
    [InlineData("bus", 1.2f, 0.3f)]
    [InlineData("clownCar", 0.6f, 0)]
    [InlineData("sportsCar", 1.8f, 0)]
    [InlineData("motorbike", 0.6f, 0.1f)]
    public void Gets_past_a_post_in_its_way_by_itself(string id, float width, float aside)
    {
        Mount(id);
        var front = Block(aside, new(width, 4, width));
        Hands.Hold(Key.W);
        // The post begins 0.3 metres before the front and is at most 1.8 deep, so 3 metres beyond
        // the front the middle of the ride has left it behind.
        RunUntil(() => Place.Z > front + 3, 8);
    }

    /// <summary>It has its handbrake on, and would be a long push.</summary>
    [Theory]
    [InlineData("motorbike", "saloon", 180, 0)]
    [InlineData("motorbike", "bus", 180, 0.7f)]
    [InlineData("taxi", "bus", 0, 0.7f)]
    [InlineData("taxi", "garbageTruck", 180, 0)]
    [InlineData("ambulance", "tank", 180, 0)]
    public void Gets_past_a_heavier_vehicle_in_its_way_by_itself(string id, string heavier, float yaw, float aside)
    {
        Mount(id);
        var other = Vehicle(heavier, new(aside, 0, 14), yaw);
        Run(0.5f);
        Hands.Hold(Key.W);
        // Measured against where the other one is now, so pushing it ahead doesn't count as
        // getting past.
        RunUntil(() => Place.Z > other.Transform.Position.Z + 3, 9);
    }

    /// <summary>
    /// The motorbike stands four metres ahead, across or aslant. The ride must be beyond 12 metres
    /// within five seconds of setting off, so it may not get stuck on it.
    /// </summary>
    [Theory]
    [InlineData("hatchback", 90)]
    [InlineData("taxi", 45)]
    [InlineData("motorbike", 90)]
    public void Pushes_a_motorbike_that_was_left_in_the_way(string id, float yaw)
    {
        Mount(id);
        Vehicle("motorbike", new(0, 0, 4), yaw);
        Run(1);
        Hands.Hold(Key.W);
        RunUntil(() => Place.Z > 12, 5);
    }

    /// <summary>It leans against him, and their doors and bumpers stand out a little.</summary>
    /// <param name="aside">Metres.</param>
    [Theory]
    [InlineData("van", "garbageTruck", 2.4f)]
    [InlineData("taxi", "bus", -2.2f)]
    [InlineData("garbageTruck", "garbageTruck", -2.6f)]
    [InlineData("garbageTruck", "van", 2.4f)]
    public void Gets_past_a_slow_vehicle_at_whose_side_it_scrapes(string id, string slow, float aside)
    {
        const float Speed = 4;
        Mount(id);
        var other = Vehicle(slow, new(aside, 0, 2));
        // Gives it a driver without a second person: its own transform is put in that place.
        other.Find<VehicleComponents>()!.Driver = other.Transform;
        body.Velocity = other.Find<Body>()!.Velocity = new(0, 0, Speed);
        Hands.Hold(Key.W);
        RunUntil(() =>
        {
            // The condition also drives the slow one each time it is asked. It steers slightly
            // towards the ride, to the left if it is on the right, and gets throttle only below 4
            // m/s, which keeps it slow.
            other.Find<CarController>()!.Move(MathF.Sign(aside) * -0.05f, SpeedOf(other) < Speed ? 0.5f : 0, 0, 0);
            return other.Transform.InverseTransformPoint(Place).Z > 8;
        }, 5);
    }

    /// <summary>He has pressed against it before.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("garbageTruck")]
    public void Whoever_backs_off_from_a_wall_and_steers_is_not_turned_round(string id)
    {
        Mount(id);
        Block(0, new(60, 4, 0.6f));
        Hands.Hold(Key.W);
        Run(0.6f);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        Hands.Hold(Key.A);
        Run(1);
        // Either direction counts: it may swing by 30° at most while it comes away from the wall.
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y)), 0, 30);
    }

    /// <summary>He only keeps his foot down.</summary>
    /// <param name="caught">The share of the car's width.</param>
    [Theory]
    [InlineData("taxi", 0.33f, true)]
    [InlineData("van", 0.2f, true)]
    [InlineData("taxi", 0.6f, true)]
    [InlineData("taxi", 1, false)]
    public void A_car_that_catches_the_corner_of_a_house_gets_past_it_and_one_that_runs_into_the_house_stops_there(
        string id, float caught, bool getsPast)
    {
        Mount(id);
        // The ride stands with its middle at x = 0, so twice its outermost edge is its width.
        // Triggers are left out because they don't bump into anything.
        var width = ride.FindAllBelow<BoxCollider>().Where(static part => !part.isTrigger).Max(static part => part.Bounds.Max.X) * 2;
        // Puts the left edge of the house at width * (0.5 - caught). With 0.33 that is 0.17 of the
        // width to the right of the middle, so the outer third is caught; with 1 it is the left
        // side, and the whole front is caught. The near face is at z = 10.
        World.Place(new SceneObject("House")
        {
            Transform = { LocalPosition = new(5 + width * (0.5f - caught), 4, 20) },
            Components = { new BoxCollider { size = new(10, 8, 20) } },
        });
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (40 / Maths.KilometresPerHour);
        Run(2);
        // Being past z = 10 means that its middle is beyond the front of the house, so one
        // comparison serves both outcomes.
        Assert.Equal(getsPast, Place.Z > 10);
    }

    /// <summary>A trunk, the corner of a house, and its wall. He keeps his foot down.</summary>
    [Theory]
    [InlineData(0.1f, 0.4f, true)]
    [InlineData(5.1f, 10, true)]
    [InlineData(0, 10, false)]
    public void Whoever_rides_into_a_trunk_or_grazes_a_corner_at_city_speed_stays_on_and_gets_past(float aside, float width, bool staysOn)
    {
        Mount("motorbike");
        // The near face is at z = 6 whatever the width. With 5.1 and 10 the left edge is at x =
        // 0.1, so only the right side of the motorbike meets it, while with 0 and 10 it spans both
        // sides.
        World.Place(new SceneObject("House")
        {
            Transform = { LocalPosition = new(aside, 2, 6 + width / 2) }, Components = { new BoxCollider { size = new(width, 4, width) } },
        });
        Hands.Hold(Key.W);
        body.Velocity = ride.Transform.Forward * (62 / Maths.KilometresPerHour);
        Run(3);
        // Whoever is thrown off is no longer the driver, and for the wall that is what is
        // expected.
        Assert.Equal(staysOn, ride.Find<VehicleComponents>()!.Driver.Exists());
        Assert.Equal(staysOn, Place.Z > 12);
    }

    /// <summary>On its side or on its roof, where no wheel helps.</summary>
    [Theory]
    [InlineData("taxi", 90, Key.W)]
    [InlineData("sportsCar", -90, Key.S)]
    [InlineData("saloon", 180, Key.A)]
    [InlineData("bus", 90, Key.D)]
    public void Gets_back_on_its_wheels_while_a_key_is_held(string id, float roll, Key key)
    {
        Mount(id);
        // Lifted by two metres so that it doesn't start inside the ground when it is turned over.
        ride.Transform.SetPose(Place + new Vector3(0, 2, 0), Maths.Euler(0, 0, roll));
        Run(3);
        // Checked before a key is held, or the test could pass with a vehicle that rights itself.
        // Below 0.5 it leans by more than 60°.
        Assert.True(ride.Transform.Up.Y < 0.5f, "It gets up without a driver's doing.");
        Hands.Hold(key);
        RunUntil(() => ride.Transform.Up.Y > 0.98f, 4);
        Run(1);
        // Upright isn't enough: it must also have come down to the ground again.
        Assert.InRange(Place.Y, -0.2f, Highest);
    }

    /// <summary>It lies across below him, and no wheel holds.</summary>
    [Theory]
    [InlineData("taxi", Key.W)]
    [InlineData("sportsCar", Key.S)]
    [InlineData("bus", Key.W)]
    public void Comes_down_from_a_fallen_lamp(string id, Key key)
    {
        Mount(id);
        World.Place(new SceneObject("Lamp")
        {
            Transform = { LocalPosition = new(0, 0.4f, 0) },
            Components = { new BoxCollider { size = new(7, 0.8f, 1.6f) }, new Body { mass = 400 } },
        });
        // The lamp was put where the ride stands. Raising the ride before any time passes lets it
        // come down on top of the lamp, which is 0.8 metres high.
        ride.Transform.Position += Vector3.UnitY;
        Run(1);
        var from = Place;
        Hands.Hold(key);
        RunUntil(() => Vector3.Distance(from, Place) > 8, 6);
        // Eight metres away it must be on the ground again, and not still carried by the lamp.
        Assert.InRange(Place.Y, -0.2f, Highest);
    }

    /// <summary>Stunned, or stopped by an errand.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("garbageTruck")]
    public void Stays_where_it_is_while_it_is_paralyzed(string id)
    {
        Mount(id);
        ride.Find<CarController>()!.Paralyze(3);
        Hands.Hold(Key.W);
        // Shorter than the three seconds of Paralyze, so the throttle is held only while that
        // lasts.
        Run(2);
        Assert.InRange(Place.Z, -0.2f, 0.2f);
    }

    /// <summary>As in the tunnel under the sea, where there is little room.</summary>
    [Theory]
    [InlineData("van")]
    [InlineData("bus")]
    [InlineData("fireTruck")]
    public void Sets_off_uphill_around_a_curve_and_does_not_turn_on_the_spot(string id)
    {
        // The box hangs below its own origin, so its upper side goes through the hill's position
        // and the ride can be set down exactly there. The pitch of -8.5° makes +Z lead uphill.
        var hill = World.Place(new SceneObject("Hill")
        {
            Layer = Layers.Ground, Transform = { LocalPosition = new(0, 30, 0), LocalEulerAngles = new(-8.5f, 0, 0) },
            Components = { new BoxCollider { center = new(0, -1, 0), size = new(100, 2, 100) } },
        }).Transform;
        Mount(id);
        ride.Transform.SetPose(hill.Position, hill.Rotation);
        Run(0.5f);
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        Run(0.8f);
        // Allows 15° for each metre covered, which is a circle of about 3.8 metres radius: after 2
        // metres, 30° at most. Turning on the spot covers no distance and so allows nothing.
        var tightest = 15 * Vector3.Distance(Place, hill.Position);
        Assert.InRange(Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 0, tightest);
    }

    /// <summary>Steers on and on in a corner, where there is no room to turn.</summary>
    [Theory]
    [InlineData(135, Key.A)]
    [InlineData(225, Key.D)]
    [InlineData(315, Key.A)]
    public void Nobody_rides_a_bicycle_through_a_wall(float yaw, Key side)
    {
        const float Width = 3.6f, Length = 12, Thickness = 0.15f;
        foreach (var end in (int[])[-1, 1])
        {
            // The walls stand outside the room's measures: the middle of a side wall is at 1.875
            // and its inner face at 1.8, half of Width.
            Wall(new(end * (Width + Thickness) / 2, 1, 0), new(Thickness, 2, Length));
            Wall(new(0, 1, end * (Length + Thickness) / 2), new(Width, 2, Thickness));
        }
        Mount("bicycle");
        ride.Transform.Rotation = Maths.Euler(0, yaw);
        Hands.Hold(Key.S);
        Hands.Hold(side);
        Run(10);
        // Checks the middle of the bicycle against the inner faces, so it fails only if it has
        // really got into a wall or through it.
        Assert.True(MathF.Abs(Place.X) < Width / 2 && MathF.Abs(Place.Z) < Length / 2, $"He is at {Place}.");

        static void Wall(Vector3 at, Vector3 size) =>
            World.Place(new SceneObject("Wall") { Transform = { LocalPosition = at }, Components = { new BoxCollider { size = size } } });
    }

    /// <summary>
    /// Twenty seconds of throttle are meant to reach top speed, which must be within 2 km/h of the
    /// one given, neither slower nor faster.
    /// </summary>
    [Theory]
    [InlineData("bicycle", 35)]
    [InlineData("gyroboard", 25)]
    public void Is_as_fast_as_one_expects(string id, float speed)
    {
        Mount(id);
        Hands.Hold(Key.W);
        Run(20);
        Assert.Equal(speed, SpeedOf(ride) * Maths.KilometresPerHour, 2f);
    }

    /// <summary>Puts something firm right before the vehicle, and tells how far ahead its front is.</summary>
    float Block(float aside, Vector3 size)
    {
        // Takes the foremost solid edge in world coordinates. That is the distance ahead only
        // while the ride still stands near the origin facing +Z, so call this right after Mount.
        var front = ride.FindAllBelow<BoxCollider>().Where(static part => !part.isTrigger).Max(static part => part.Bounds.Max.Z);
        // Leaves a gap of 0.3 metres before the near face, whatever the depth, and half the height
        // puts its foot on the ground. With a depth of 0.6 its middle is 0.6 ahead of the front.
        World.Place(new SceneObject("Post")
        {
            Transform = { LocalPosition = new(aside, size.Y / 2, front + 0.3f + size.Z / 2) },
            Components = { new BoxCollider { size = size } },
        });
        return front;
    }

    /// <summary>20 metres ahead.</summary>
    static void PlaceSlantingWall(float yaw)
    {
        World.Place(new SceneObject("Wall")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(0, 2, 20), LocalRotation = Maths.Euler(0, yaw) },
            Components = { new BoxCollider { size = new(60, 4, 1) } },
        });
        // Time passes here too, so set the ride's velocity after this call, or it would already be
        // on its way.
        Run(0.2f);
    }

    /// <summary>
    /// Puts the player into a new vehicle and has to come before anything that uses ride or body.
    /// Time passes in it, so set velocities and hold keys only afterwards.
    /// </summary>
    void Mount(string id)
    {
        ride = Vehicle(id);
        body = ride.Find<Body>()!;
        var hub = ride.Find<VehicleComponents>()!;
        // Stands 30 metres to the side, out of the vehicle's way until he is seated.
        var hero = Person(new(30, 0, 0), isPlayer: true);
        Run(0.3f);
        // A person has several drivers, and only the one whose DriverType equals the vehicle's
        // type can take it. Without a match Find gives null and the call throws, so a new type of
        // vehicle needs its driver on the person first.
        hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.RunDirectlySitting(hub);
        // Lets the vehicle settle with him in it, so that the tests begin from rest.
        Run(0.3f);
    }
}
