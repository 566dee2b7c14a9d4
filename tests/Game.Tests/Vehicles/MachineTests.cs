/*
 * Runs tanks, mechs and other vehicles in a loaded scene and checks what the player's keys make of
 * them. The constructor loads the scene and finds the player, and a test then places a vehicle
 * with Put and usually keeps it in the shared field that Speed and Place read. The hero gets in
 * either by a tap on E beside the machine or directly through RunDirectlySitting. After that a
 * test holds or taps keys, lets game time pass with Run or RunUntil, and compares the state with a
 * range. Time passes only in those calls, so a key has to be pressed before the Run that is meant
 * to show its effect.
 */
using Content.City.Props.Grounds;
using Content.City.Railway;

namespace Game.Tests.Vehicles;

/// <summary>Tanks and mechs, driven with the keys that a player holds.</summary>
public sealed class MachineTests : GameTest
{
    /// <summary>
    /// xUnit makes a new instance of the class for every case, so the constructor loads the scene
    /// afresh and neither field carries over from one case to the next.
    /// </summary>
    readonly SceneObject hero;
    /// <summary>
    /// A test has to assign this before it reads Speed or Place, which both go through it. The
    /// tests of the light and of the spawn points leave it null and use neither.
    /// </summary>
    SceneObject machine = null!;

    public MachineTests()
    {
        // The scene has to be loaded, and gets half a second to run, before the player is looked
        // up by his tag.
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        hero = World.FindByTag(Tags.Player)!;
    }

    /// <summary>
    /// Velocity projected on the machine's own forward axis, so it is negative in reverse and a
    /// slide sideways adds nothing. At 10 m/s straight ahead it reads 36.
    /// </summary>
    float Speed => Vector3.Dot(machine.Find<Body>()!.Velocity, machine.Transform.Forward) * Maths.KilometresPerHour;

    Vector3 Place => machine.Transform.Position;

    [Fact]
    public void A_tank_is_boarded_with_the_key_at_its_side_drives_turns_on_the_spot_and_stops_when_it_is_left()
    {
        machine = Put("tank", new(0, 0.1f, 0));
        hero.Transform.Position = machine.Find<VehicleComponents>()!.handleTrigger!.Position;
        Run(0.3f);
        Hands.Tap(Key.E);
        Run(1);
        Assert.Equal(hero.Transform, machine.Find<VehicleComponents>()!.Driver);

        // D is held without W, so whatever way the tank makes comes from turning.
        Hands.Hold(Key.D);
        Run(3);
        Assert.InRange(machine.Transform.EulerAngles.Y, 45, 200);
        // The tank was put at x = 0 and z = 0, so the length of its flat position is its distance
        // from the start.
        Assert.InRange(Maths.Flat(Place).Length(), 0, 2);
        Hands.Release(Key.D);
        Hands.Hold(Key.W);
        Run(6);
        Assert.InRange(Speed, 40, 60);

        // W is still held while he gets out. The tank must come to rest all the same, which shows
        // that the key has stopped driving it.
        Hands.Tap(Key.E);
        Run(8);
        Assert.False(machine.Find<VehicleComponents>()!.Driver.Exists());
        Assert.InRange(Speed, -1, 1);
        Assert.True(Vector3.Distance(hero.Transform.Position, Place) > 2);
    }

    [Fact]
    public void A_tank_on_tyres_is_boarded_like_the_others_drives_like_a_car_and_stands_when_it_is_left()
    {
        machine = Put("wheeledTank", new(0, 0.1f, 0));
        hero.Transform.Position = new(2.4f, 0.1f, 0);
        Run(0.3f);
        Hands.Tap(Key.E);
        Run(1);
        Hands.Hold(Key.W);
        Run(8);
        Assert.InRange(Speed, 65, 110);

        // W stays down here too, so the halt depends on the driver having left and not on the key.
        Hands.Tap(Key.E);
        Run(8);
        Assert.False(machine.Find<VehicleComponents>()!.Driver.Exists());
        Assert.InRange(Speed, -1, 1);
    }

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.S)]
    public void A_tank_stands_soon_after_the_player_has_let_go(Key key)
    {
        machine = Put("tank", new(0, 0.1f, 0));
        // Seats him without the key and without placing him beside the tank, so this test depends
        // on driving alone and not on boarding.
        hero.Find<TankDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(key);
        Run(6);
        // Speed is negative when S drives the tank backwards, hence the absolute value. The check
        // also makes sure that it was moving at all before the key is let go.
        Assert.True(MathF.Abs(Speed) > 20);
        Hands.Release(key);
        Run(5);
        Assert.InRange(Speed, -1, 1);
    }

    [Fact]
    public void The_gun_of_an_empty_tank_does_not_follow_the_eyes_of_whoever_walks_by()
    {
        machine = Put("tank", new(8, 0.1f, 8));
        var turret = machine.FindBelow<TankTowerControl>()!.Transform;
        Run(0.2f);
        var rest = turret.LocalRotation;
        // Nobody has boarded, so turning the camera by 120 degrees must leave the turret alone.
        World.Find<CameraRigController>()!.Yaw += 120;
        Run(2);
        // A quaternion and its negative are the same rotation, so the dot product may be 1 or -1
        // and only its size counts. A turret that had turned by 120 degrees would give cos 60° =
        // 0.5; the tolerance lets through about 1.6 degrees.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(rest, turret.LocalRotation)), 0.0001f);
    }

    [Fact]
    public void The_light_over_the_nearest_tank_waits_for_the_first_picture()
    {
        var cover = World.Place(new SceneObject("Loading") { Components = { new LoadingScreen() } });
        var light = World.Place(new SceneObject("Light") { Components = { new FindTank() } });
        // Eight seconds is longer than the light lasts once the cover has gone, so a countdown
        // that ran behind the loading screen would already have put it out.
        Run(8);
        Assert.True(light.Active);
        cover.Active = false;
        // Counted from the moment the cover disappears, the light must still be there after 5.5 s
        // and gone after 6.5 s.
        Run(5.5f);
        Assert.True(light.Active);
        Run(1);
        Assert.False(light.Active);
    }

    [Fact]
    public void The_first_tank_is_parked_below_the_light_that_shows_it()
    {
        var points = new RandomVehicleSpawnPoint[3];
        for (var i = 0; i < points.Length; i++)
        {
            // Place is called here, and C# passes over the Vector3 property of that name when a
            // name is invoked, so this is a method from outside this class.
            points[i] = Place(new TankSpawnPoint());
            points[i].Position = new(300 + i * 300, 0, 0);
        }
        // The points stand at x = 300, 600 and 900. The light at 602 is 2 m from the second and
        // about 300 m from the others, so points[1] is the one expected.
        Place(new FindTank()).Transform.Position = new(602, 0, 0);
        Place(new TankSpawner { points = points });
        Run(0.1f);
        // Assert.Single also fails when two points are activated, so the others must have stayed
        // empty.
        Assert.Equal(points[1], Assert.Single(points, static point => point.Activated));
    }

    [Theory]
    [InlineData("tank", 3.7f)]
    [InlineData("mech", 3.7f)]
    [InlineData("helicopter", 2.6f)]
    [InlineData("clubPlane", 3.6f)]
    public void Whoever_stands_before_a_machine_can_climb_in(string id, float away)
    {
        machine = Put(id, new(0, 0.1f, 0));
        // The machine faces +Z, so he stands straight in front of it and not at its side. The
        // distance differs because each case names its own.
        hero.Transform.Position = new(0, 0.1f, away);
        Run(0.3f);
        Hands.Tap(Key.E);
        Run(1);
        Assert.Equal(hero.Transform, machine.Find<VehicleComponents>()!.Driver);
    }

    [Fact]
    public void Whoever_gets_out_on_a_slope_stands_on_it_and_not_below_it()
    {
        machine = Put("tank", new(0, 0.1f, 0));
        // The box itself is level. Its top lies at 1.1 + 0.2 / 2 = 1.2, the height expected of his
        // feet at the end, and it covers x from -6.2 to -1.8, beside the tank.
        World.Place(new SceneObject("Hillside") { Layer = Layers.Ground, Transform = { LocalPosition = new(-4, 1.1f, 0) },
            Components = { new BoxCollider { size = new(4.4f, 0.2f, 10) } } });
        hero.Find<TankDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Tap(Key.E);
        Run(1);
        Assert.Equal(1.2f, hero.Transform.Position.Y, 0.1f);
    }

    [Theory]
    [InlineData(15)]
    [InlineData(4.5f)]
    public void A_tank_flattens_a_car_at_the_kerb_with_whoever_sits_in_it_and_rolls_over_it(float away)
    {
        machine = Put("tank", new(0, 0.1f, 0));
        var car = Put("saloon", new(0, 0.05f, away), yaw: 90);
        // The top of the pavement is at 0.15 and its edge 1.2 m beyond the middle of the car, at z
        // = 16.2 for a car at 15. The car lies across the tank's path just before that edge. At
        // 4.5 m the tank has hardly any run-up.
        World.Place(new SceneObject("Pavement") { Layer = Layers.Ground, Transform = { LocalPosition = new(0, 0.075f, away + 6.2f) },
            Components = { new BoxCollider { size = new(20, 0.15f, 10) } } });
        hero.Find<TankDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Hands.Hold(Key.W);
        Run(6);
        Assert.True(Place.Z > 20);
        Assert.InRange(car.Find<Health>()!.GetCurrentHealth(), 0, 0.4f);
        // The height scale of a flattened car ends between 0.3 and 0.6; an untouched one keeps 1.
        Assert.InRange(car.Transform.LocalScale.Y, 0.3f, 0.6f);
    }

    [Theory]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("trickboard")]
    [InlineData("wreck")]
    public void A_tank_rolls_over_two_wheels_and_wrecks_and_leaves_them_flat(string id)
    {
        machine = Put("tank", new(0, 0.1f, 0));
        // A wreck has no vehicle id of its own, so its prefab is taken from the explosion
        // component of the saloon. Everything lies 0.9 m off the tank's middle line.
        var thing = id != "wreck" ? Put(id, new(0.9f, 0.1f, 12), yaw: 90)
            : Resources.Load<SceneObject>("Vehicles/saloon")!.Find<VehicleExplosion>()!.burnedVehiclePrefab!
                .Instantiate(new(0.9f, 0.1f, 12), Maths.Euler(0, 90));
        hero.Find<TankDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(5);
        Assert.InRange(thing.Transform.LocalScale.Y, 0.3f, 0.6f);
        // It started at z = 12, so it may shift by 2 m at most. A tank that pushed it along
        // instead of rolling over it would fail here.
        Assert.InRange(thing.Transform.Position.Z, 10, 14);
        Assert.True(Place.Z > 25);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_drives_up_to_a_tank_that_stands_only_bumps_into_it(bool isManned)
    {
        machine = Put("tank", new(0, 0.1f, 0), yaw: 180);
        // With its controller off the tank cannot drive, while the Active flag of its manager
        // alone plays the part of a crew. Nobody is seated in it in either case.
        machine.Find<PlayerTankController>()!.Enabled = false;
        machine.Find<TankManager>()!.Active = isManned;
        var car = Put("saloon", new(0, 0.05f, -14));
        var size = car.Find<BoxCollider>()!.size;
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(5);
        // By now he is on his way past.
        var place = car.Transform.Position;
        // The car comes from z = -14 towards the tank at 0. It must have stopped short of -4 or
        // have slid more than 1.5 m aside, and a height below 0.3 rules out that it climbed the
        // tank.
        Assert.True((place.Z < -4 || MathF.Abs(place.X) > 1.5f) && place.Y < 0.3f, $"He is at {place}.");
        Assert.True(!hero.Find<Health>()!.Dead() && car.Transform.LocalScale == Vector3.One);
        // Compared with the size read before the crash, because a car could be squashed in its
        // collider while its scale stays at one.
        Assert.Equal(size, car.Find<BoxCollider>()!.size);
    }

    [Theory]
    [InlineData("tank", 5)]
    [InlineData("tank", 15)]
    [InlineData("mech", 2)]
    public void A_dumpster_holds_neither_a_tank_nor_a_mech(string id, float away)
    {
        machine = Put(id, new(0, 0.1f, 0));
        Resources.Load<SceneObject>("Things/Dumpster")!.Instantiate(new(0.2f, 0, away), Quaternion.Identity);
        // The two branches have different types, so the variable names the common base type for
        // the conditional to compile.
        BoardingDriver driver = id == "mech" ? hero.Find<MechDriver>()! : hero.Find<TankDriver>()!;
        driver.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        // There is no assertion after this. The test rests on RunUntil to report a machine that
        // has not passed z = 25 within 6 s.
        RunUntil(() => Place.Z > 25, 6);
    }

    [Theory]
    [InlineData("bicycle", false)]
    [InlineData("motorbike", true)]
    public void A_dumpster_gives_way_to_no_two_wheels_and_a_motorbike_gets_round_it(string id, bool getsRound)
    {
        machine = Put(id, new(0, 0.1f, 0));
        var vehicle = machine.Find<VehicleComponents>()!;
        var dumpster = Resources.Load<SceneObject>("Things/Dumpster")!.Instantiate(new(0.2f, 0, 4), Quaternion.Identity);
        // The hero carries several drivers, and the one whose type equals the vehicle's is chosen,
        // so the same line serves both cases.
        hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.type)!.RunDirectlySitting(vehicle);
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(3);
        // The dumpster stands at z = 4. The bicycle has to stay on this side of it, while the
        // motorbike may go on, provided that it is more than 0.8 m aside by then.
        Assert.InRange(Place.Z, 1, getsRound ? 100 : 4);
        Assert.Equal(getsRound, MathF.Abs(Place.X) > 0.8f);
        Assert.False(dumpster.FindBelow<ContainerParameters>()!.PhysicActivated);
    }

    [Fact]
    public void A_lamp_does_not_hold_up_a_motorbike_for_long()
    {
        machine = Put("motorbike", new(0, 0.1f, 0));
        Resources.Load<SceneObject>("City/Props/Lamp")!.Instantiate(new(0, 0, 1.6f), Quaternion.Identity);
        hero.Find<BikeDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => Place.Z > 4, 3.8f);
    }

    [Fact]
    public void Whoever_dies_in_a_mech_is_whole_again_when_he_returns()
    {
        machine = Put("mech", new(0, 0.1f, 0));
        var head = hero.Find<Animator>()!.GetBone(HumanBone.Head)!;
        // Taken before he boards, because the mech shrinks its driver to scale zero. It is
        // measured from his own root, so it can be compared after he has been moved to x = 20.
        var height = head.Position.Y - hero.Transform.Position.Y;
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        hero.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(2);
        hero.Find<Resetor>()!.ResetStates();
        hero.Transform.SetPose(new(20, 0, 0), Quaternion.Identity);
        Run(1);
        Assert.Equal(height, head.Position.Y - hero.Transform.Position.Y, 0.1f);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    [InlineData("tank")]
    [InlineData("wheeledTank")]
    public void Whoever_dies_at_the_wheel_comes_out_and_his_keys_drive_nothing_any_more(string id)
    {
        machine = Put(id, new(0, 0.1f, 0));
        var vehicle = machine.Find<VehicleComponents>()!;
        hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.type)!.RunDirectlySitting(vehicle);
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(3);
        // W stays held through his death. Two seconds later the vehicle must have lost at least a
        // fifth of this speed: from 60 it may do 48 at most.
        var speed = Speed;
        hero.Find<Health>()!.Kill(DamageTypes.Internal, null);
        Run(2);
        Assert.False(vehicle.Driver.Exists() || hero.Parent.Exists());
        Assert.InRange(Speed, -1, speed * 0.8f);
    }

    [Fact]
    public void A_tank_with_acid_washes_a_rider_off_his_bicycle()
    {
        machine = Put("acidTank", new(0, 0.1f, 0));
        var bicycle = Put("bicycle", new(0, 0.05f, 14), yaw: 90).Find<VehicleComponents>()!;
        var rider = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 16), Quaternion.Identity);
        rider.Find<BicycleDriver>()!.RunDirectlySitting(bicycle);
        hero.Find<TankDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        var nozzle = machine.FindBelow<AcidCannon>()!.Transform;
        Hands.Hold(Key.MouseLeft);
        // At most 200 steps of 0.02 s, so 4 s of spraying, and it ends as soon as he is off.
        for (var i = 0; i < 200 && bicycle.Driver.Exists(); i++)
        {
            // The nozzle is aimed anew before each step, a metre above the rider's root, so the
            // result does not depend on how the player aims.
            nozzle.LookAt(rider.Transform.Position + Vector3.UnitY);
            Run(0.02f);
        }
        Assert.False(bicycle.Driver.Exists());
    }

    [Theory]
    [InlineData("mech")]
    [InlineData("rollerMech")]
    [InlineData("tank")]
    [InlineData("wheeledTank")]
    public void The_gun_of_a_machine_hits_what_the_player_looks_at(string id)
    {
        machine = Put(id, new(0, 0.1f, 0));
        var bus = Put("bus", new(0, 0.05f, 26), yaw: 90).Find<Health>()!;
        var driver = hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == machine.Find<VehicleComponents>()!.type)!;
        driver.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        // Nothing in this test turns the camera, so the gun has this time to settle on the view as
        // it is, with the bus broadside 26 m ahead.
        Run(1.5f);
        Hands.Hold(Key.MouseLeft);
        Run(2);
        Assert.InRange(bus.GetCurrentHealth(), 0, 0.95f);
    }

    [Fact]
    public void A_mech_walks_jumps_with_its_jetpack_and_strikes_whoever_stands_where_it_lands()
    {
        machine = Put("mech", new(0, 0.1f, 0));
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        // The driver of a mech is hidden by shrinking him to nothing. The end of the test checks
        // that getting out gives him his size back.
        Assert.Equal(Vector3.Zero, hero.Transform.LocalScale);
        Hands.Hold(Key.W);
        Run(2);
        Assert.InRange(Speed, 20, 32);

        Hands.Release(Key.W);
        Hands.Tap(Key.R);
        Run(4);
        var mech = machine.Find<MechController>()!;
        Assert.True(mech.IsFlying && Place.Y > 15);
        // Two seconds later the mech must be within 2 m of this height, so it hovers and neither
        // climbs on nor sinks.
        var height = Place.Y;
        Run(2);
        Assert.Equal(height, Place.Y, 2f);

        // The with expression binds tighter than the plus: the mech's place is first brought down
        // to the ground and then moved 6 m aside. The second R then brings the mech down near the
        // car.
        var car = Put("hatchback", Place with { Y = 0.05f } + new Vector3(6, 0, 0));
        Hands.Tap(Key.R);
        Run(5);
        Assert.True(mech.IsGrounded && !mech.IsTechnologyActive);
        Assert.True(car.Find<Health>()!.GetCurrentHealth() < 1);

        Hands.Tap(Key.E);
        Run(1);
        Assert.Equal(Vector3.One, hero.Transform.LocalScale);
        Assert.False(machine.Find<MechManager>()!.IsActive);
    }

    [Fact]
    public void A_mech_without_room_to_jump_can_walk_on()
    {
        machine = Put("mech", new(0, 0.1f, 0));
        Run(0.3f);
        // The underside of the bridge is at 4.75 - 0.5 = 4.25 m. It is added after the mech has
        // stood for a moment, so the mech is below it.
        World.Place(new SceneObject("Bridge") { Layer = Layers.Climbable, Transform = { LocalPosition = new(0, 4.75f, 0) },
            Components = { new BoxCollider { size = new(20, 1, 20) } } });
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Tap(Key.R);
        Run(3);
        // The jump has to have ended by itself, since R was tapped only once.
        Assert.False(machine.Find<MechController>()!.IsTechnologyActive);
    }

    [Theory]
    [InlineData("rails")]
    [InlineData("wreck")]
    [InlineData("shed")]
    public void A_mech_walks_on_from_whatever_it_comes_down_on(string what)
    {
        var below = World.Place(what switch
        {
            "rails" => TrackBed.Build(new(new(0, 6, -40), Vector3.UnitZ), new(new(0, 6, 40), Vector3.UnitZ)),
            "wreck" => Scrap.PressedCars(0),
            _ => new("Shed") { Components = { new BoxCollider { center = new(0, 1.5f, 0), size = new(12, 3, 12) } } },
        });
        // It starts 2 m above the highest point of what lies below. The shed, for example, reaches
        // up to 3, so the mech is put at 5.
        machine = Put("mech", new(0, below.Find<Collider>()!.Bounds.Max.Y + 2, 0));
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Tap(Key.R);
        Run(0.5f);
        // The second tap calls off the jump after half a second, and the 8 s that follow leave
        // time to come down before the walk is measured.
        Hands.Tap(Key.R);
        Run(8);
        var place = Place;
        Hands.Hold(Key.W);
        Run(2);
        Assert.True(Vector3.Distance(place, Place) > 3, $"It stands at {place} and cannot take a step.");
    }

    [Fact]
    public void A_mech_that_gets_up_again_before_it_has_begun_to_roll_is_not_heard_rolling()
    {
        machine = Put("rollerMech", new(0, 0.1f, 0));
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        Hands.Tap(Key.R);
        Run(0.5f);
        // The first tap starts the change and this one takes it back half a second later. The
        // roller must be silent afterwards although W is held.
        Hands.Tap(Key.R);
        Run(2);
        Assert.False(machine.Find<MechController>()!.IsTechnologyActive);
        Assert.False(machine.FindBelow<MechSounds>()!.Roller!.IsPlaying);
    }

    [Fact]
    public void One_hears_a_mech_shut_its_jetpack_down()
    {
        machine = Put("mech", new(0, 0.1f, 0));
        hero.Find<MechDriver>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!);
        var mech = machine.Find<MechController>()!;
        Run(0.5f);
        Hands.Tap(Key.R);
        RunUntil(() => mech.IsFlying, 10);
        // The sounds of the start have to be over first. Otherwise the last wait could be met by
        // them and not by the shutdown.
        RunUntil(() => !mech.Sounds!.Effects!.IsPlaying, 10);
        Hands.Tap(Key.R);
        RunUntil(() => mech.Sounds!.Effects!.IsPlaying, 0.3f);
    }

    /// <summary>
    /// Leaves the field alone and only returns what it made, so it also serves for cars, buses and
    /// bicycles beside the machine under test. The yaw is in degrees.
    /// </summary>
    static SceneObject Put(string id, Vector3 at, float yaw = 0) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at, Maths.Euler(0, yaw));
}
