/*
 * Sets a vehicle on the northbound lane of one street at a given speed and distance from the
 * crossing, holds or taps a steering key, and checks which lane, heading and speed come out. Drive
 * builds that start and leaves the throttle key held; Stop undoes it, so that one test can run
 * many cases in the same loaded city. North is positive Z and east positive X, so a right turn
 * ends up facing along X.
 */
namespace Game.Tests.Vehicles;

/// <summary>In the real city he drives north with his foot down, and streets turn off to both sides.</summary>
public sealed class IntoStreetTests : GameTest
{
    /// <summary>Along the middle of his street, and of the one into which he turns.</summary>
    const float Street = 360, Crossing = 395;

    /// <summary>Metres from the middle to a lane.</summary>
    const float Lane = 2.5f;

    /// <summary>Whether he presses the key early, in time or late.</summary>
    [Fact]
    public void Whoever_steers_into_a_street_comes_out_on_its_lane()
    {
        LoadQuietCity();
        foreach (var (id, speed, before) in ((string, float, float)[])
            [("taxi", 50, 8), ("taxi", 50, 16), ("taxi", 110, 18), ("taxi", 110, 28), ("motorbike", 80, 20), ("bus", 50, 14)])
            foreach (var key in (Key[])[Key.A, Key.D])
            {
                var (ride, hub) = Drive(id, speed, before);
                Hands.Hold(key);
                // Forward.Z is 1 while he drives north; below 0.2 he has turned more than 78
                // degrees, to either side. He lets go there, and the last degrees must come
                // without the key.
                RunUntil(() => MathF.Abs(ride.Transform.Forward.Z) < 0.2f, 4, $"{id} at {speed} km/h, {before} m before");
                Hands.Release(key);
                Run(1.5f);
                // Traffic keeps to the right. Turning left he drives west on the north side, at
                // 395 + 2.5 = 397.5; turning right he drives east on the south side, at 392.5.
                Assert.Equal(Crossing + (key == Key.A ? Lane : -Lane), ride.Transform.Position.Z, 2.5f);
                Stop(ride, hub);
            }
    }

    /// <summary>He would cut it, and run into the house there.</summary>
    [Fact]
    public void Whoever_presses_the_key_long_before_a_near_corner_gets_round_it()
    {
        LoadQuietCity();
        foreach (var (id, speed, before) in ((string, float, float)[])
            [("taxi", 75, 32), ("taxi", 100, 40), ("sportsCar", 110, 36), ("ambulance", 80, 27), ("bus", 75, 25)])
        {
            var (ride, hub) = Drive(id, speed, before);
            Hands.Hold(Key.D);
            var slowest = speed;
            // The condition is asked again and again while the game runs, so it also serves to
            // record the lowest speed on the way round. It ends within about 11 degrees of due
            // east.
            RunUntil(() =>
            {
                slowest = MathF.Min(slowest, ride.Find<Body>()!.Velocity.Length() * Maths.KilometresPerHour);
                return ride.Transform.Forward.X > 0.98f;
            }, 3, $"{id} at {speed} km/h, {before} m before");
            // Running into something would show as a drop below 30 km/h.
            Assert.InRange(slowest, 30, speed);
            Hands.Release(Key.D);
            Stop(ride, hub);
        }
    }

    [Fact]
    public void A_tap_before_a_crossing_only_changes_lanes()
    {
        LoadQuietCity();
        var (ride, _) = Drive("taxi", speed: 60, before: 16);
        Hands.Hold(Key.D);
        Run(0.1f);
        Hands.Release(Key.D);
        Run(0.7f);
        // What remains is the distance from his own lane, positive to the right: he may be half a
        // metre to the left of it or up to 2.5 m to the right.
        Assert.InRange(ride.Transform.Position.X - Street - Lane, -0.5f, 2.5f);
        Assert.InRange(ride.Find<Body>()!.Velocity.Z, 50 / Maths.KilometresPerHour, 70 / Maths.KilometresPerHour);
    }

    /// <summary>The bend has set in by then, and he gets back what it took.</summary>
    [Fact]
    public void A_tap_on_a_crossing_changes_lanes_and_the_speed_is_soon_back()
    {
        LoadQuietCity();
        foreach (var (id, speed) in ((string, float)[])[("taxi", 100), ("sportsCar", 70), ("bus", 70), ("motorbike", 80)])
            foreach (var key in (Key[])[Key.A, Key.D])
            {
                var (ride, hub) = Drive(id, speed, before: 30);
                // Drive leaves him 30 m before the middle, at about 365; the tap has to wait until
                // he is past 387, with the crossing right ahead.
                RunUntil(() => ride.Transform.Position.Z > Crossing - 8);
                Hands.Hold(key);
                Run(0.25f);
                Hands.Release(key);
                Run(0.5f);
                // Only the northward part of the velocity counts, so a car still swung to one side
                // falls short. At 100 km/h it must lie between 95 and 140, as the throttle stays
                // down.
                Assert.InRange(ride.Find<Body>()!.Velocity.Z * Maths.KilometresPerHour, speed * 0.95f, speed * 1.4f);
                Run(1.5f);
                // The sign turns the offset towards the key that was tapped, so one range serves
                // both sides: 0.3 to 4 m over.
                Assert.InRange((ride.Transform.Position.X - Street - Lane) * (key == Key.A ? -1 : 1), 0.3f, 4);
                // Taken as a difference of angles, so that a heading of 359 degrees counts as one
                // degree off north.
                Assert.Equal(0, Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 3f);
                Stop(ride, hub);
            }
    }

    /// <summary>Nobody lets go at the right moment: before the corner, in the middle of it, or long after it.</summary>
    [Fact]
    public void Whoever_has_held_the_key_comes_out_on_the_lane_whenever_he_lets_go()
    {
        LoadQuietCity();
        foreach (var (id, speed, before) in ((string, float, float)[])[("taxi", 50, 18), ("bus", 60, 22), ("motorbike", 80, 24)])
            foreach (var seconds in (float[])[0.6f, 1, 1.8f])
            {
                var (ride, hub) = Drive(id, speed, before);
                Hands.Hold(Key.D);
                Run(seconds);
                Hands.Release(Key.D);
                // Adds up to three seconds however long he held the key: after 0.6 s there are 2.4
                // left, after 1.8 s only 1.2.
                Run(3 - seconds);
                Assert.Equal(90, ride.Transform.EulerAngles.Y, 6f);
                Assert.Equal(Crossing - Lane, ride.Transform.Position.Z, 2.5f);
                Stop(ride, hub);
            }
    }

    /// <summary>He gets past somebody there, and has no wish to turn off.</summary>
    [Fact]
    public void Whoever_swerves_at_a_crossing_and_steers_back_keeps_his_speed_and_his_street()
    {
        LoadQuietCity();
        foreach (var (id, speed, before) in ((string, float, float)[])
            [("taxi", 75, 30), ("taxi", 75, 24), ("sportsCar", 100, 32), ("bus", 60, 22), ("garbageTruck", 60, 28), ("motorbike", 75, 26)])
        {
            var (ride, hub) = Drive(id, speed, before);
            // Left first and then right, so the second swerve has to undo the first.
            foreach (var key in (Key[])[Key.A, Key.D])
            {
                Hands.Hold(key);
                Run(0.35f);
                Hands.Release(key);
                Run(0.5f);
            }
            // For the taxi at 75 km/h that is 67.5 to 105, measured northwards.
            Assert.InRange(ride.Find<Body>()!.Velocity.Z * Maths.KilometresPerHour, speed * 0.9f, speed * 1.4f);
            Assert.Equal(0, Maths.DeltaAngle(0, ride.Transform.EulerAngles.Y), 6f);
            Stop(ride, hub);
        }
    }

    [Fact]
    public void A_bend_from_which_he_was_torn_does_not_hold_him_elsewhere()
    {
        LoadQuietCity();
        var (ride, hub) = Drive("taxi", speed: 50, before: 14);
        Hands.Hold(Key.D);
        Run(0.3f);
        var driver = VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!;
        // Ends the drive in the middle of the bend, 0.3 s after the key went down. Neither D nor W
        // is released from here on.
        driver.ResetStates();
        Run(0.1f);
        var body = ride.Find<Body>()!;
        (ride.Transform.Position, ride.Transform.Rotation) = (new(Street + Lane, 0.25f, Crossing - 150), Quaternion.Identity);
        // He sits down again only once the car stands 150 m before the crossing and faces north,
        // so whatever is left of the old bend would show from here.
        driver.RunDirectlySitting(hub);
        (body.Velocity, body.AngularVelocity) = (new(0, 0, 14), default);
        Run(0.6f);
        // With D still down the car must simply steer to the right, by at least 20 degrees in 0.6
        // s and not beyond east.
        Assert.InRange(ride.Transform.EulerAngles.Y, 20, 90);
    }

    /// <param name="speed">Kilometres an hour.</param>
    /// <param name="before">Metres from where he then is to the middle of the other street.</param>
    (SceneObject Ride, VehicleComponents Hub) Drive(string id, float speed, float before)
    {
        const float soon = 0.3f;
        var metres = speed / Maths.KilometresPerHour;
        // Starts farther back by what he covers in the first 0.3 s, so that he is about the wanted
        // distance away when this returns. For 50 km/h and 8 m that is 13.9 * 0.3 = 4.2 m more,
        // which puts him at 395 - 8 - 4.2 = 382.8.
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!
            .Instantiate(new(Street + Lane, 0.25f, Crossing - before - metres * soon), Quaternion.Identity);
        var hub = ride.Find<VehicleComponents>()!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Hands.Hold(Key.W);
        ride.Find<Body>()!.Velocity = new(0, 0, metres);
        Run(soon);
        return (ride, hub);
    }

    void Stop(SceneObject ride, VehicleComponents hub)
    {
        Hands.Release(Key.W);
        // The driver is reset while the ride still exists; the short run afterwards lets the game
        // settle before the next one is placed.
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.ResetStates();
        ride.DestroyNow();
        Run(0.1f);
    }
}
