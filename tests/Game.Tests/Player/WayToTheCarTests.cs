/*
 * Checks how a press of E brings the hero into a vehicle: which one is meant, the walk to its
 * door, what delays or ends that walk, and what becomes of a press at an awkward moment. The
 * constructor lays a street that can be walked on, adds the services the vehicles use and lets the
 * hero settle. Park then sets a vehicle near him and lets it settle as well, because doors and the
 * meant vehicle are looked up in the running world. Getting in has succeeded once the vehicle's
 * Driver is the hero's transform.
 */
using App.Fighting;

namespace Game.Tests.Player;

public sealed class WayToTheCarTests : HeroTest
{
    readonly SceneObject hero;

    public WayToTheCarTests()
    {
        InputMap.Buttons["Vehicle"] = [Key.E];
        // The box is 1 high around y = -0.49, so its top is at 0.01, just below the 0.02 at which
        // the tests set the hero down.
        World.Place(new SceneObject("Street")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -0.49f, 0), size = new(60, 1, 60) }, new NavigationSurface() },
        });
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        hero = Meet();
        Run(0.5f);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("policeCar")]
    public void One_press_from_afar_and_he_walks_around_it_to_the_door_and_gets_in(string id)
    {
        var hub = Park(id).Find<VehicleComponents>()!;
        Press(Key.E);
        Assert.True(Of<PlayerNavigator>(hero).Navigating);
        RunUntil(() => hub.Driver == hero.Transform, 20);
    }

    [Fact]
    public void Whoever_wants_in_while_somebody_comes_out_waits_at_the_door()
    {
        var hub = Park("saloon").Find<VehicleComponents>()!;
        var other = World.Place(new SceneObject("Driver")).Transform;
        // Somebody else holds the door before the hero arrives, so his press finds it taken and
        // CarDriver must not start for the two seconds that follow.
        hub.doorReservator!.Reserve(other);
        hero.Transform.Position = hub.handleTrigger!.Position;
        Run(0.3f);
        Press(Key.E);
        Run(2);
        Assert.False(Of<CarDriver>(hero).Running());

        // No second press follows: the one from two seconds ago has to take effect as soon as the
        // door is free.
        hub.doorReservator.ReleaseReservation(other);
        RunUntil(() => hub.Driver == hero.Transform);
    }

    /// <summary>As from the step of a fire engine whose driver he has just pulled out.</summary>
    [Fact]
    public void Whoever_wants_in_while_he_jumps_down_beside_the_door_gets_in_when_he_has_landed()
    {
        var hub = Park("saloon").Find<VehicleComponents>()!;
        // A tenth of a second is too short to fall 1.2 m, so the key is pressed in mid-air, and
        // that single press has to last until he lands.
        hero.Transform.Position = hub.handleTrigger!.Position + Vector3.UnitY * 1.2f;
        Run(0.1f);
        Press(Key.E);
        RunUntil(() => hub.Driver == hero.Transform, 8);
    }

    [Fact]
    public void Whoever_goes_on_sprinting_ahead_after_the_press_gets_in_too()
    {
        var hub = Park("saloon").Find<VehicleComponents>()!;
        // Both keys go down before the press and are never released. Steering that was already
        // going on must therefore not count as a change of mind, unlike a key pressed after it,
        // which ends the walk in He_changes_his_mind_when_the_player_does.
        Hands.Hold(Key.W);
        Hands.Hold(Key.LeftShift);
        Run(0.3f);
        Press(Key.E);
        RunUntil(() => hub.Driver == hero.Transform, 20);
    }

    [Fact]
    public void A_jump_at_the_door_is_not_made_up_for_when_he_gets_out()
    {
        Park("saloon");
        Press(Key.E);
        RunUntil(() => Of<CarDriver>(hero).Running(), 20);
        // The jump falls between the start of getting in and sitting down, when it cannot be
        // carried out. Were it kept, he would leave the ground on getting out, which the last line
        // would notice 0.3 s afterwards.
        Press(Key.Space);
        RunUntil(() => Of<CarDriver>(hero).SittingInVehicle);
        Run(1);
        Press(Key.E);
        RunUntil(() => !Of<CarDriver>(hero).Running());
        Run(0.3f);
        Assert.True(Of<CharacterControl>(hero).Grounded);
    }

    [Fact]
    public void He_changes_his_mind_when_the_player_does()
    {
        Park("saloon");
        Press(Key.E);
        // A new direction has to be held for a while before it counts: after 0.2 s he still walks
        // to the car, after 0.6 s in all he no longer does.
        Hands.Hold(Key.S);
        Run(0.2f);
        Assert.True(Of<PlayerNavigator>(hero).Navigating);
        Run(0.4f);
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
        Run(1);
        // The car is at z = 6, so a negative z shows that the held key moves him again and not
        // just that the walk has ended.
        Assert.True(hero.Transform.Position.Z < -1);
    }

    /// <summary>Into his bed, say.</summary>
    [Fact]
    public void Whoever_goes_somewhere_else_on_the_way_does_not_drive_off_by_himself_afterwards()
    {
        Park("saloon");
        Press(Key.E);
        Run(0.5f);
        // Control is taken away for only 0.1 s. The walk must end with it and not resume when
        // control comes back.
        Of<PlayerController>(hero).controlled = false;
        Run(0.1f);
        Of<PlayerController>(hero).controlled = true;
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_presses_the_key_while_he_reels_or_lies_gets_in_as_soon_as_he_can(bool lies)
    {
        var car = Park("policeCar").Find<VehicleComponents>()!;
        PressWhenStruck(lies);
        // He presses no second time; the wait has to cover recovering, walking to the door and
        // getting in.
        RunUntil(() => car.Driver == hero.Transform, 20);
    }

    /// <summary>A clumsy finger, or one who sees nothing happen yet.</summary>
    [Theory]
    [InlineData("saloon", 0.1f)]
    [InlineData("saloon", 2)]
    [InlineData("bicycle", 0.1f)]
    [InlineData("motorbike", 0.3f)]
    [InlineData("tank", 0.1f)]
    public void Whoever_presses_the_key_again_while_he_gets_in_stays_in_it(string id, float pause)
    {
        var vehicle = Park(id).Find<VehicleComponents>()!;
        // Starting at the handle leaves no walk, so the second press falls into getting in, or
        // after it with the longer pauses, and not into the way there.
        hero.Transform.Position = vehicle.handleTrigger!.Position with { Y = 0.02f };
        Run(0.3f);
        Press(pause, Key.E, Key.E);
        RunUntil(() => vehicle.Driver == hero.Transform, 10);
        // The two extra seconds give a remembered second press time to throw him out again, which
        // a check at the first moment of sitting would miss.
        Run(2);
        Assert.Equal(hero.Transform, vehicle.Driver);
        // The same the other way round: the first press takes him out, and the second must not put
        // him back in.
        Press(Key.E, Key.E);
        RunUntil(() => !vehicle.Driver.Exists(), 10);
        Run(2);
        Assert.False(vehicle.Driver.Exists());
    }

    [Theory]
    [InlineData("at a counter")]
    [InlineData("out of hospital")]
    [InlineData("in his car")]
    public void What_he_pressed_on_the_ground_is_forgotten_when_he_is_somewhere_else(string place)
    {
        var car = Park("saloon").Find<VehicleComponents>()!;
        // He is knocked down for the counter and the hospital and only reels for the car, so both
        // ways of losing control leave a press behind.
        PressWhenStruck(lies: place != "in his car");
        var isInside = place == "in his car";
        if (isInside)
            Of<CarDriver>(hero).RunDirectlySitting(car);
        else if (place == "out of hospital")
            Of<Resetor>(hero).ResetStates();
        else
            Of<PlayerController>(hero).controlled = false;
        Run(0.1f);
        Of<PlayerController>(hero).controlled = true;
        RunUntil(() => Of<PlayerController>(hero).Controlled);
        Run(1);
        // A press that was kept would show as a walk to the car in the first two cases, and as
        // getting out again in the third. Hence he must not navigate in any of them, and sit only
        // where he was seated.
        Assert.Equal((false, isInside), (Of<PlayerNavigator>(hero).Navigating, Of<CarDriver>(hero).SittingInVehicle));
    }

    /// <summary>Or its driver would wait for him for ever, and the street behind with him.</summary>
    [Theory]
    [InlineData("saloon", 0, -6, 180)]
    [InlineData("bicycle", 0.6f, 1.4f, 0)]
    public void Whoever_takes_another_one_on_the_way_lets_go_of_the_first_car(string id, float right, float ahead, float view)
    {
        var first = Park("taxi").Find<VehicleComponents>()!;
        Press(Key.E);
        // The first press already makes the door expect him, long before he gets there. Without
        // this check the last line could pass although nothing had ever been reserved.
        Assert.Equal(hero.Transform, first.doorReservator!.Expected);
        Run(0.2f);
        // The second vehicle is placed from where he has got to by now, and the eye is turned so
        // that it is the one looked at: the saloon 6 m behind him with a view of 180, the bicycle
        // close by with a view of 0.
        var second = Resources.Load<SceneObject>($"Vehicles/{id}")!
            .Instantiate(hero.Transform.Position + new Vector3(right, 0.05f, ahead), Maths.Euler(0, -90)).Find<VehicleComponents>()!;
        Eye.Transform.Rotation = Maths.Euler(0, view);
        Run(0.1f);
        Press(Key.E);
        RunUntil(() => second.Driver == hero.Transform, 20);
        Assert.False(first.doorReservator.IsExpecting);
    }

    [Fact]
    public void Nobody_runs_after_a_car_that_has_driven_away()
    {
        var car = Park("saloon");
        Press(Key.E);
        Run(0.5f);
        // The saloon lands at x = 28, still above the street that ends at x = 30, so it is the
        // distance that has to end the walk.
        car.Transform.Position += new Vector3(28, 0, 0);
        Run(0.2f);
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
    }

    [Theory]
    [InlineData(2, 0, 3.3f, 0, true)]
    [InlineData(0.5f, 1.2f, 3.3f, 0, false)]
    [InlineData(1.2f, 0.6f, -3.3f, 0, false)]
    [InlineData(1.2f, 0.6f, -3.3f, 180, true)]
    public void The_key_means_what_the_player_looks_at(float right, float ahead, float car, float view, bool isVehicle)
    {
        // A view of 0 looks along +z and 180 along -z. In the last two rows car and object stay
        // where they are, at z = -3.3 and z = 0.6, and the turned eye alone changes the answer
        // from the object to the car.
        Eye.Transform.Rotation = Maths.Euler(0, view);
        Park("saloon").Transform.Position = new(0, 0.05f, car);
        var other = new InteractiveObject();
        World.Place(new SceneObject("Somebody") { Tag = Tags.Interaction, Transform = { LocalPosition = new(right, 0, ahead) },
            Components = { other } });
        other.Register();
        Run(0.5f);
        var monitor = Of<PlayerMonitor>(hero);
        // The object is sensed in each row, so PrefersVehicle is a real choice between two and not
        // the lack of one.
        Assert.Equal(other, monitor.InteractiveObjectSensor.InteractiveObject);
        Assert.Equal(isVehicle, monitor.PrefersVehicle);
    }

    [Theory]
    [InlineData("motorbike", 0, 1.5f)]
    [InlineData("motorbike", 0, -1.5f)]
    [InlineData("motorbike", 1.3f, 0)]
    [InlineData("helicopter", 1.6f, 2.5f)]
    [InlineData("helicopter", 0.9f, -3.5f)]
    [InlineData("helicopter", -1.9f, -1.5f)]
    public void Whoever_stands_on_any_side_of_what_has_no_doors_gets_into_it(string id, float right, float ahead)
    {
        var machine = Park(id);
        machine.Transform.SetPose(new(30, 0.05f, 0), Quaternion.Identity);
        // Right and ahead are offsets from the machine, which stands unturned at x = 30: the rows
        // put him to its right, to its left, before it and behind it.
        hero.Transform.Position = new(30 + right, 0.02f, ahead);
        Run(0.3f);
        Press(Key.E);
        RunUntil(() => machine.Find<VehicleComponents>()!.Driver == hero.Transform, 6);
    }

    [Fact]
    public void A_car_that_stands_comes_before_whatever_drives_past_him()
    {
        var parked = Park("saloon").Find<VehicleComponents>()!;
        foreach (var (id, x) in (ReadOnlySpan<(string, float)>)[("taxi", 3), ("bicycle", 0.9f)])
        {
            // At 4 m/s both come from z = -0.5 to about z = -0.1 in the 0.1 s below. They are then
            // level with him and far nearer than the saloon at z = 6, which must be meant all the
            // same.
            var passing = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(x, 0.05f, -0.5f), Quaternion.Identity);
            passing.Find<Body>()!.Velocity = new(0, 0, 4);
        }
        Run(0.1f);
        Assert.Equal(parked, Of<PlayerNavigator>(hero).MeantVehicle);
        Press(Key.E);
        RunUntil(() => parked.Driver == hero.Transform, 20);
    }

    /// <summary>His foot or his dog has touched it: it rolls a little, and goes nowhere.</summary>
    [Theory]
    [InlineData("skateboard")]
    [InlineData("bicycle")]
    public void Whoever_nudges_the_vehicle_that_he_wants_gets_on_it_and_not_on_the_next_one(string id)
    {
        var wanted = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new(0, 0.05f, 0.7f), Maths.Euler(0, 90))
            .Find<VehicleComponents>()!;
        // The motorbike is the next best, 1.3 m behind him against 0.7 m ahead. He would get on it
        // if the nudged vehicle no longer counted.
        Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new(0, 0.05f, -1.3f), Maths.Euler(0, 90));
        Run(0.5f);
        Assert.Equal(wanted, Of<PlayerNavigator>(hero).MeantVehicle);
        // At 1.6 m/s it moves, but much more slowly than the 4 m/s of the vehicles that are passed
        // over as driving past.
        wanted.Find<Body>()!.Velocity = new(1.6f, 0, 0);
        Run(Picture);
        Press(Key.E);
        RunUntil(() => wanted.Driver == hero.Transform, 5);
    }

    [Theory]
    [InlineData(0.9f, false)]
    [InlineData(-0.9f, true)]
    public void Somebody_to_talk_to_comes_before_the_car_at_whose_door_he_stands(float ahead, bool isVehicle)
    {
        Park("saloon").Transform.Position = new(0.2f, 0.05f, 1.6f);
        // Only the sign of z differs between the rows: 0.9 puts her on the same side as the car,
        // where she comes first, and -0.9 at his back, where the car does.
        var somebody = Resources.Load<SceneObject>("People/Woman02")!.Instantiate(new Vector3(1, 0, ahead), Quaternion.Identity);
        somebody.AddUniqueComponent<InteractiveObject>().Register();
        Run(0.5f);
        Assert.Equal(isVehicle, Of<PlayerMonitor>(hero).PrefersVehicle);
    }

    /// <summary>Both turn the driver's door to him, and the one at his back is a little nearer.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void Of_two_cars_he_takes_the_one_that_the_player_sees(float view)
    {
        Eye.Transform.Rotation = Maths.Euler(0, view);
        var ahead = Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(new(0, 0.05f, 3.6f), Maths.Euler(0, -90));
        var behind = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.05f, -3.3f), Maths.Euler(0, 90));
        Run(0.5f);
        Press(Key.E);
        RunUntil(() => Of<CarDriver>(hero).SittingInVehicle, 20);
        // A view of 0 is the hard case, as the taxi 3.6 m ahead must win over the saloon 3.3 m
        // behind. At 180 the saloon is both nearer and in sight.
        Assert.Equal((view == 0 ? ahead : behind).Find<VehicleComponents>(), Of<CarDriver>(hero).Vehicle);
    }

    [Fact]
    public void What_an_errand_asks_for_comes_before_whatever_stands_nearer()
    {
        var asked = Park("saloon").Find<VehicleComponents>()!;
        Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new Vector3(0.4f, 0.05f, 0.4f), Quaternion.Identity);
        Run(0.3f);
        // The bicycle has to win first, or the flag below would not be shown to change anything.
        Assert.NotEqual(asked, Of<PlayerNavigator>(hero).MeantVehicle);
        asked.IsAskedFor = true;
        // Nothing runs between setting the flag and reading, so MeantVehicle has to follow it at
        // once.
        Assert.Equal(asked, Of<PlayerNavigator>(hero).MeantVehicle);
        Press(Key.E);
        RunUntil(() => asked.Driver == hero.Transform, 20);
    }

    /// <summary>As at every kerb when the traffic waits: 0.7 m are free between the two.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Whoever_wants_a_car_gets_in_although_a_fire_engine_stands_close_to_its_door(float along)
    {
        // He stands at the right of the car and looks at it, while the fire engine is on its left
        // at x = -2.9. He has to walk round into the narrow gap between them.
        hero.Transform.SetPose(new(2.5f, 0.02f, -1), Maths.Euler(0, -90));
        Eye.Transform.SetPose(new(5.5f, 2, -1), Maths.Euler(15, -90));
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Resources.Load<SceneObject>("Vehicles/fireTruck")!.Instantiate(new Vector3(-2.9f, 0.05f, along), Quaternion.Identity);
        Run(2);
        Press(Key.E);
        RunUntil(() => car.Find<VehicleComponents>()!.Driver == hero.Transform, 12);
    }

    [Fact]
    public void From_every_side_one_gets_on_a_bicycle_that_has_fallen_over()
    {
        List<int> inVain = [];
        // Eight directions, 45 degrees apart. Those that fail are collected, so that the message
        // names them all and not just the first.
        for (var turn = 0; turn < 360; turn += 45)
        {
            // He waits out of the way while the new bicycle, tilted by 85 degrees, falls and comes
            // to rest.
            hero.Transform.Position = new(-10, 0.02f, -10);
            var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new(1, 0.5f, 3), Maths.Euler(0, 0, 85))
                .Find<VehicleComponents>()!;
            Run(1.5f);
            var way = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, turn));
            // He stands 0.8 m from where it came to rest and faces it: for turn = 90 he is on its
            // +x side with a yaw of 270. The eye is 3 m further back than he is and sees both.
            hero.Transform.SetPose(bicycle.Transform.Position with { Y = 0.02f } + way * 0.8f, Maths.Euler(0, turn + 180));
            Eye.Transform.SetPose(hero.Transform.Position + way * 3 + Vector3.UnitY * 2, Maths.Euler(20, turn + 180));
            Run(0.4f);
            Press(Key.E);
            Run(4);
            if (bicycle.Driver != hero.Transform)
                inVain.Add(turn);
            // He has to be off the bicycle before it is destroyed, and free for the next
            // direction.
            Of<BicycleDriver>(hero).ResetStates();
            bicycle.Object.Destroy();
            Run(0.1f);
        }
        Assert.Empty(inVain);
    }

    [Fact]
    public void Nobody_is_sent_to_a_car_whose_door_an_errand_has_locked()
    {
        // The taxi is nearer, 5 m against 6, but behind him, so the saloon is meant until it is
        // locked. Only then does the check below show that the lock made the difference.
        var (taken, taxi) = (Park("saloon").Find<VehicleComponents>()!, Park("taxi", ahead: -5));
        Assert.Equal(taken, Of<PlayerNavigator>(hero).MeantVehicle);
        taken.IsLocked = true;
        Run(0.1f);
        Assert.Equal(taxi, Of<PlayerNavigator>(hero).MeantVehicle!.Object);
    }

    /// <summary>
    /// Takes control from the hero by a fall or a blow and presses the key while he lacks it. The
    /// check before the press matters: if he had recovered within 0.2 s, the callers would be
    /// testing an ordinary press.
    /// </summary>
    void PressWhenStruck(bool lies)
    {
        var officer = World.Place(new SceneObject("Officer") { Transform = { LocalPosition = new(0, 0, -1) } });
        if (lies)
            Of<RagdollHelper>(hero).Ragdolled = true;
        else
            Of<HitHandler>(hero).HandleHit(new(), officer.Transform);
        Run(0.2f);
        Assert.False(Of<PlayerController>(hero).Controlled);
        Press(Key.E);
    }

    /// <summary>The driver's door is on its far side.</summary>
    static SceneObject Park(string id, float ahead = 6)
    {
        // A yaw of 90 sets it across his way, and it starts slightly above the street, so the half
        // second lets it settle before anybody measures from it.
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new(0, 0.05f, ahead), Maths.Euler(0, 90));
        Run(0.5f);
        return car;
    }
}
