/*
 * Flies a propeller plane and a helicopter through whole flights and checks what the pilot would
 * notice: height, bank, speed, health and whether he still sits inside. Most tests call Board
 * first, then hold keys or move the mouse while the world runs, and compare the machine with what
 * it was before. Objects that a machine reacts to at boarding, such as the sea, the borders or the
 * helicopter floor, are placed before Board. PlaceHouse and PlaceFloor build the obstacles for the
 * landings.
 */
namespace Game.Tests.Vehicles;

/// <summary>Aircraft as people fly them: keys are held, the mouse is moved, and nobody has read a manual.</summary>
public sealed class FlightTests : FlightTest
{
    AirplaneController Plane => Machine.Find<AirplaneController>()!;

    /// <summary>Degrees, positive with the right wing down.</summary>
    float Bank => Plane.RollAngle * Maths.RadiansToDegrees;

    [Fact]
    public void An_aeroplane_takes_off_flies_a_round_and_lands()
    {
        Board("propellerPlane", 1.35f);
        var health = Machine.Find<Health>()!;
        Hands.Hold(Key.W);
        RunUntil(() => Height > 5, 15);
        // It starts at zero and looks along Z, so this is the length of its run until it is 5 m
        // up.
        Assert.InRange(Machine.Transform.Position.Z, 50, 300);
        RunUntil(() => Height > 70, 30);
        Hands.Release(Key.W);
        // Without the throttle it needs this time to settle at its cruising speed, which the next
        // line expects near 35.
        Run(14);
        Assert.InRange(Plane.ForwardSpeed, 33, 37);

        var height = Height;
        Hands.Hold(Key.A);
        // The signed angle keeps the turn to the left readable across north: a yaw of 205 degrees
        // counts as -155 and ends the wait.
        RunUntil(() => Maths.DeltaAngle(0, Machine.Transform.EulerAngles.Y) < -150, 12);
        Hands.Release(Key.A);
        Run(4);
        // With no key held the wings have to level by themselves, to within 3 degrees.
        Assert.Equal(0, Bank, 3f);
        Assert.InRange(Height, height - 15, height + 25);

        // The same key serves twice: a short pull in the air starts the way down, and below 2 m it
        // is held until the plane stands.
        Hands.Hold(Key.S);
        Run(1.2f);
        Hands.Release(Key.S);
        RunUntil(() => Height < 2);
        Hands.Hold(Key.S);
        RunUntil(() => Plane.ForwardSpeed < 1, 25);
        // Full health shows that the landing was no crash.
        Assert.Equal(1, health.GetCurrentHealth());
        // An upward part of 0.95 allows a tilt of about 18 degrees.
        Assert.True(Machine.Transform.Up.Y > 0.95f && !Plane.IsStucked, "It lies on its nose.");

        Pilot.Find<AirplaneDriver>()!.Stop();
        Run(0.2f);
        Assert.False(Pilot.Find<AirplaneDriver>()!.Running());
    }

    [Fact]
    public void A_still_mouse_holds_a_bank_until_it_is_moved_back()
    {
        Board("propellerPlane", 1.35f);
        Hands.Hold(Key.W);
        RunUntil(() => Height > 40, 30);
        MoveMouse(new(250, 0));
        Run(3);
        // The bank is read only after 3 s, when the plane has finished rolling. Five seconds later
        // it may differ by 4 degrees at most.
        var bank = Bank;
        Assert.InRange(bank, 20, 50);
        Run(5);
        Assert.Equal(bank, Bank, 4f);
        // The same 250 pixels back bring the mouse to where it began, and the wings with it.
        MoveMouse(new(-250, 0));
        Run(4);
        Assert.Equal(0, Bank, 3f);
    }

    [Theory]
    [InlineData(250, 390)]
    [InlineData(900, 500)]
    public void However_wildly_the_mouse_is_moved_the_aeroplane_stays_in_the_air(float right, float up)
    {
        Board("propellerPlane", 1.35f);
        Hands.Hold(Key.W);
        // The mouse moves above 76 m and the plane must still be above 70 m after 12 s, so it may
        // lose hardly more than 6 m.
        RunUntil(() => Height > 76, 40);
        MoveMouse(new(right, up));
        Run(12);
        Assert.InRange(Bank, 20, 65);
        Assert.True(Height > 70, $"It falls: {Height:0} m.");
    }

    [Fact]
    public void Whoever_flies_out_of_the_city_is_warned_once_and_brought_back()
    {
        World.Place(new SceneObject("Sky") { Components =
            { new SceneBorders { borders = Bounds.Around(default, new(400)) }, new AirplaneBordersChecker() } });
        var warnings = 0;
        // One warning that names 10 seconds makes the sum 1. A second one makes it 2, and one with
        // another time adds 100, so both mistakes show in the same number.
        ServiceLocator.SubscribeMessage(MessageID.Airplane.BorderLeave, this, (_, seconds) => warnings += (float)seconds! == 10 ? 1 : 100);
        Board("propellerPlane", 1.35f);
        // A box of 400 m around the origin ends at 200, so 300 is well outside.
        Machine.Transform.Position = new(0, 60, 300);
        // Half a second before the 10 s are over he must still be out there; the second after that
        // carries him past the end.
        Run(9.5f);
        Assert.True(Machine.Transform.Position.Z > 200);
        Run(1);
        // Divided by ten and rounded, the position is zero only within 5 m of the middle.
        Assert.Equal((1, 0f), (warnings, MathF.Round(Machine.Transform.Position.Z / 10)));
    }

    [Fact]
    public void Whoever_gets_out_beyond_the_border_takes_no_warning_into_the_next_aeroplane()
    {
        World.Place(new SceneObject("Sky") { Components =
            { new SceneBorders { borders = Bounds.Around(default, new(400)) }, new AirplaneBordersChecker() } });
        // Follows the last message, so it is false again only if leaving the seat sends
        // BorderEnter although the plane is still outside.
        var isWarned = false;
        ServiceLocator.SubscribeMessage(MessageID.Airplane.BorderLeave, this, (_, _) => isWarned = true);
        ServiceLocator.SubscribeMessage(MessageID.Airplane.BorderEnter, this, (_, _) => isWarned = false);
        Board("propellerPlane", 1.35f);
        Machine.Transform.Position = new(0, 60, 300);
        Run(1);
        Assert.True(isWarned);
        Pilot.Find<AirplaneDriver>()!.Stop();
        // Far less than the countdown of 10 s, so it can't be the return to the city that clears
        // the warning.
        Run(0.5f);
        Assert.False(isWarned);
    }

    [Fact]
    public void Nobody_who_walks_into_a_parked_aeroplane_pushes_it_away()
    {
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Instantiate(new(0, 1.35f, 0), Quaternion.Identity);
        Run(1);
        // Taken after a second, so that settling on its wheels doesn't count as being pushed.
        var place = plane.Transform.Position;
        var walker = new Body { mass = 70, frozen = FrozenAxes.Rotation };
        World.Place(new("Passer-by")
        {
            Layer = Layers.Enemy, Transform = { LocalPosition = place with { Y = 0 } - new Vector3(0, 0, 6) },
            Components = { new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f }, walker },
        });
        // At 2 m/s he would walk 12 m in this time, twice his distance to the plane, so he leans
        // on it for seconds.
        for (var time = 0f; time < 6; time += Time.PhysicsStep)
        {
            // Set anew before each physics step, since the contact would otherwise slow him and
            // the push would end.
            walker.Velocity = new(0, 0, 2);
            Loop.Frame(Time.PhysicsStep);
        }
        Assert.InRange(Vector3.Distance(place, plane.Transform.Position), 0, 1);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(0.28f, true)]
    public void A_helicopter_lands_in_a_pool_but_not_in_the_sea(float depth, bool lands)
    {
        // The box is 4 m high and its centre lies 2 m below the depth, so the surface is at the
        // depth itself: 3 m over the ground for the sea, 0.28 m for the pool.
        World.Place(new SceneObject("Sea")
        {
            Layer = Layers.Water, Tag = Tags.Water,
            Components = { new Water(), new BoxCollider { isTrigger = true, center = new(0, depth - 2, 0), size = new(400, 4, 400) } },
        });
        Board("helicopter", 8);
        Run(4);
        Assert.Equal(lands, Pilot.Find<HelicopterDriver>()!.CanLand());
    }

    [Fact]
    public void A_helicopter_rises_by_itself_leans_into_its_way_and_lands_from_30_m_in_3_s()
    {
        PlaceFloor();
        Board("helicopter", 0.05f);
        var (manager, driver) = (Machine.Find<HelicopterManager>()!, Pilot.Find<HelicopterDriver>()!);
        // Asking to get out right after boarding must not keep it down: with no key held it still
        // has to climb to minY.
        driver.Stop();
        RunUntil(() => Height >= manager.minY - 0.1f, 8);
        Hands.Hold(Key.W);
        Run(4);
        Assert.InRange(Body.Velocity.Z, 20, 35);
        Assert.InRange(Machine.FindBelow<TiltController>()!.Transform.LocalEulerAngles.X, 5, 30);
        Hands.Release(Key.W);
        Hands.Hold(Key.Space);
        RunUntil(() => Height > 40, 10);
        Hands.Release(Key.Space);
        // Above 40 m the request must change nothing, neither put him out nor count as a landing.
        driver.Stop();
        Run(0.5f);
        Assert.True(driver.Running() && !driver.CanLand(), "Somebody got out in the air.");

        // Height and speed are set by hand, so that the landing doesn't begin with what is left of
        // the climb and the flight ahead.
        Machine.Transform.Position = Machine.Transform.Position with { Y = 29 };
        Body.Velocity = default;
        Run(0.1f);
        driver.Stop();
        Assert.True(driver.IsLanding());
        // From 29 m this asks for more than 9 m/s on average, and still for a touchdown within
        // half a metre of the ground.
        Run(3.2f);
        Assert.InRange(Height, -0.1f, 0.5f);
        Assert.False(driver.Running());
    }

    /// <summary>It stands firmly there, and only its door is beyond the edge, or what lies at both its sides.</summary>
    [Theory]
    [InlineData(8.8f, 20)]
    [InlineData(0, 2.6f)]
    public void Whoever_lands_a_helicopter_at_the_edge_of_a_roof_gets_out_onto_the_roof(float x, float width)
    {
        // The helicopter comes down at x = 0. The first roof reaches from -1.2 to 18.8 and ends
        // close at one side; the second reaches from -1.3 to 1.3 and ends at both.
        PlaceHouse(x, width);
        Board("helicopter", 20);
        Run(1);
        Pilot.Find<HelicopterDriver>()!.Stop();
        Run(6);
        Assert.False(Pilot.Find<HelicopterDriver>()!.Running());
        Assert.Equal(12, Height, 0.5f);
        // The roof is at 12 m. A pilot put out beyond the edge would be down in the street.
        Assert.Equal(12, Pilot.Transform.Position.Y, 0.5f);
    }

    [Fact]
    public void A_helicopter_that_fits_between_no_two_houses_says_so_and_rises_again()
    {
        // Each house is 20 m wide, so their walls stand at -0.6 and 0.6 and leave a gap of 1.2 m.
        PlaceHouse(-10.6f);
        PlaceHouse(10.6f);
        Board("helicopter", 20);
        Run(1);
        // Listens only from here, so that texts shown at boarding are not counted. The refusal
        // must come once in 6 s and not with each frame.
        List<object?> told = [];
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => told.Add(text));
        Pilot.Find<HelicopterDriver>()!.Stop();
        Run(6);
        Assert.True(Pilot.Find<HelicopterDriver>()!.Running());
        Assert.Single(told);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.W)]
    public void A_helicopter_that_lands_comes_down_whatever_its_pilot_still_holds(Key held)
    {
        PlaceFloor();
        Board("helicopter", 28);
        Run(1);
        Hands.Hold(held);
        // W gets 3 s to gather speed ahead, while Space needs only to be down when the landing
        // begins.
        Run(held == Key.W ? 3 : 0.1f);
        Machine.Transform.Position = Machine.Transform.Position with { Y = 28 };
        // Taken after the flight with W, so the 20 m allowed below are only what it drifts during
        // the landing.
        var place = Machine.Transform.Position;
        Pilot.Find<HelicopterDriver>()!.Stop();
        Run(3.2f);
        Assert.False(Pilot.Find<HelicopterDriver>()!.Running());
        Assert.InRange(Height, -0.1f, 0.5f);
        Assert.InRange(Vector3.Distance(Maths.Flat(place), Maths.Flat(Machine.Transform.Position)), 0, 20);
    }

    [Fact]
    public void A_helicopter_that_loses_its_pilot_in_the_air_crashes_and_leaves_him_the_sky()
    {
        var floor = PlaceFloor();
        Board("helicopter", 20);
        Run(1);
        Assert.True(floor.Enabled);
        // Takes the pilot out at once, without the landing that Stop would begin.
        Pilot.Find<HelicopterDriver>()!.ResetStates();
        // The wreck may be gone before it is seen below 3 m, so existence is asked first; only
        // then is there a height to read.
        RunUntil(() => !Machine.Exists() || Height < 3, 8);
        Assert.False(floor.Enabled);
    }

    /// <summary>20 m wide and 12 m high.</summary>
    static void PlaceHouse(float x, float width = 20) => World.Place(new SceneObject("House")
    {
        Layer = Layers.Climbable, Transform = { LocalPosition = new(x, 6, 0) },
        Components = { new BoxCollider { size = new(width, 12, 40) } },
    });

    /// <summary>Holds helicopters above the streets.</summary>
    static BoxCollider PlaceFloor()
    {
        // It spans 3 to 7 m and starts switched off, so a test that finds it enabled knows that
        // boarding has done it.
        var floor = new BoxCollider { Enabled = false, center = new(0, 5, 0), size = new(3, 4, 3) };
        World.Place(new SceneObject("Floor")
            { Tag = Tags.HeliGroundCollider, Layer = Layers.IgnoreRaycast, Components = { new HelicopterFloor(), floor } });
        return floor;
    }
}
