/*
 * Checks how vehicles behave while a power holds them and after it has let go: helicopters,
 * bicycles, boards and a saloon. A test places a machine with Put and then takes one of two ways.
 * Grip lifts the machine directly without any hero casting, while Learn gives the hero a real
 * power to activate at a position. The world is run in between, and the end state is read from
 * height, speed, driver or frozen axes. Most of the waiting is for a state rather than a time,
 * because the measured value only means something once that state is reached.
 */
using App.AI;
using App.Powers;
using Game.Tests.Vehicles;

namespace Game.Tests.Powers;

/// <summary>Vehicles on which a power has been, and whoever wants them afterwards.</summary>
public sealed class CarriedVehicleTests : YardTest
{
    [Fact]
    public void A_helicopter_that_a_power_has_shaken_holds_its_height_as_before()
    {
        var machine = Put("helicopter");
        Run(0.5f);
        var grip = Grip(machine);
        Run(1);
        grip.Deactivate();
        Take(machine);
        // Taking the helicopter does not switch its controller on at once. The height to compare
        // with is read after that, so what it loses before the controller works does not count.
        RunUntil(() => machine.Find<HelicopterController>()!.Enabled);
        var height = machine.Transform.Position.Y;

        Run(3);

        Assert.Equal(height, machine.Transform.Position.Y, 1f);
    }

    [Theory]
    [InlineData("bicycle", 2)]
    [InlineData("bicycle", 0.3f)]
    [InlineData("skateboard", 2)]
    public void What_a_storm_has_torn_from_under_its_rider_tips_over_wherever_it_comes_down(string id, float seconds)
    {
        var ride = Put(id, new(0, 0, 12));
        Sit(Somebody(new(1, 0, 12)), ride);
        ride.streetVehicleModesHelper!.SetAIState();
        Run(0.3f);
        var storm = Learn("tornado");
        storm.Activate(ride.Transform.Position);
        RunUntil(() => ride.TryFind<VehicleTornadoItem>(out _), 10);
        // How long the ride is carried is the varied part: with 0.3 the storm ends almost as soon
        // as it has caught the bicycle, with 2 it is well under way.
        Run(seconds);
        storm.Deactivate();
        // The item stays on the ride for a while after the storm has ended. The two seconds for
        // coming down start once it is gone.
        RunUntil(() => !ride.TryFind<VehicleTornadoItem>(out _), 20);

        Run(2);

        // A ride that is still kept upright would have frozen axes. None frozen means that the
        // body is free to tip over.
        Assert.Equal(FrozenAxes.None, ride.Find<Body>()!.frozen);
    }

    [Fact]
    public void A_police_helicopter_in_the_grip_of_a_power_neither_flies_on_nor_fires_and_crashes_afterwards()
    {
        // A closed square at height 15, with sides of 40, for the helicopter to patrol.
        var way = World.Place(new SceneObject("Way") { Components = { new Spline { closed = true, points =
            [new(new(-20, 15, 20)), new(new(20, 15, 20)), new(new(20, 15, 60)), new(new(-20, 15, 60))] } } }).Find<Spline>()!;
        var machine = Put("enemyHelicopter", new(0, 15, 20));
        machine.Find<SplineFollower>()!.spline = way;
        var shots = 0;
        foreach (var gun in machine.FindAllBelow<WeaponLauncher>(includeInactive: true))
            gun.RegisterOnShot(() => shots++);
        // It has to fire on its own first, or the later count of zero would prove nothing.
        RunUntil(() => shots > 0, 20);
        var grip = Grip(machine, force: 3);
        Run(Picture);
        // Discards the shots from before the grip and from its first picture, so that the count
        // covers the held time.
        shots = 0;
        // The test drives the grip itself, one Update before each picture, for about four seconds.
        for (var time = 0f; time < 4; time += Picture)
        {
            grip.Update(Picture);
            Run(Picture);
        }
        Assert.Equal(0, shots);
        // The patrol runs at height 15, so a machine that merely flew on would stay about there
        // and miss 18.
        Assert.True(machine.Transform.Position.Y > 18, "It flies on as if nothing held it.");

        grip.Deactivate();

        RunUntil(() => !machine.Exists(), 8);
    }

    [Fact]
    public void One_that_is_shot_down_in_the_grip_of_a_power_falls_as_soon_as_that_lets_go()
    {
        var machine = Put("enemyHelicopter", new(0, 30, 20));
        Run(0.5f);
        var grip = Grip(machine, force: 0);
        machine.health!.Kill(DamageTypes.Shot, null);
        Run(0.2f);
        grip.Deactivate();
        var height = machine.Transform.Position.Y;

        Run(1.5f);

        // The height was read after the release, so the drop of at least 3 happens in the 1.5
        // seconds that follow. Zero is the floor.
        Assert.InRange(machine.Transform.Position.Y, 0, height - 3);
    }

    [Theory]
    [InlineData("lift")]
    [InlineData("hurl")]
    [InlineData("tornado")]
    public void One_hears_a_power_take_hold_of_a_car_whose_engine_hardly_runs(string power)
    {
        var car = Put("saloon", new(-5, 0, 4));
        Sit(Somebody(new(-8, 0, 4)), car);
        var cast = Learn(power);
        Run(1);

        cast.Activate(car.Transform.Position);

        // Looks for a voice that is loud, is kept below "World sounds" and is near the car, so
        // that a faint engine or a distant noise does not pass for the power.
        RunUntil(() => World.FindAll<AudioSource>().Exists(voice => voice.IsPlaying && voice.volume > 0.5f
            && voice.Object.Parent.OrNull()?.Name == "World sounds"
            && Vector3.Distance(voice.Transform.Position, car.Transform.Position) < 10), 3);
    }

    [Theory]
    [InlineData("skateboard")]
    [InlineData("gyroboard")]
    [InlineData("bicycle")]
    public void One_that_was_lifted_is_no_faster_under_whoever_mounts_it_at_once(string id)
    {
        var usual = Ride(Put(id), isLifted: false);
        // The same hero rides twice, so his drivers are reset before he mounts the second board,
        // which is put 20 to the side.
        Hero.FindAll<AbstractVehicleDriver>().ForEach(static driver => driver.ResetStates());
        Run(1);
        var lifted = Ride(Put(id, new(20, 0, 0)), isLifted: true);
        // A fifth either way is allowed: a usual speed of 10 accepts 8 to 12.
        Assert.InRange(lifted, usual * 0.8f, usual * 1.2f);
    }

    [Fact]
    public void The_ice_of_a_frozen_cyclist_leaves_whoever_has_taken_his_bicycle_on_it()
    {
        var ride = Put("bicycle", new(0, 0, 6));
        var rider = Somebody(new(3, 0, 6));
        // The bicycle counts as the frozen man's own although the hero takes it, so his death
        // could wrongly clear its driver.
        rider.FindBelow<StreetVehicleAIModule>(includeInactive: true)!.MyVehicle = ride;
        var ice = Resources.Load<SceneObject>("Effects/IceCrystal")!.Instantiate().Find<AbilityEffect>()!;
        ice.Activate(Hero, rider, null);
        Take(ride);

        RunUntil(() => !rider.Exists() || rider.Find<Health>()!.Dead(), 20);

        Assert.Equal(Hero.Transform, ride.Driver);
    }

    /// <summary>
    /// Returns a grip that has already lifted. The caller ends it with Deactivate, and calls Update
    /// where the hold has to go on working.
    /// </summary>
    static VehicleGravityTarget Grip(VehicleComponents machine, float force = 1)
    {
        var grip = new VehicleGravityTarget([]) { Owner = machine.Object };
        grip.Lift(force);
        return grip;
    }

    /// <summary>
    /// Empties the hero's slots first, so that the power in slot 0 is the one returned as Primary.
    /// </summary>
    Ability Learn(string power)
    {
        var powers = Hero.Find<AbilityManager>()!;
        powers.ClearAllAbilities();
        powers.SetAbility(power, 0);
        Run(0.2f);
        return powers.Primary!;
    }

    static SceneObject Somebody(Vector3 at)
    {
        var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(at, Quaternion.Identity);
        Run(0.1f);
        return person;
    }

    static void Sit(SceneObject person, VehicleComponents vehicle) =>
        new VehicleDrivers(person).For(vehicle.type)!.RunDirectlySitting(vehicle);

    /// <summary>Answers how fast it gets.</summary>
    float Ride(VehicleComponents board, bool isLifted)
    {
        Run(2);
        // The hold starts before the hero mounts and ends half a second after, so letting go
        // happens under a rider. Whatever it restores wrongly would show in the speed after five
        // seconds of W.
        var held = isLifted ? HeldVehicle.Take(board.Find<Body>()!) : null;
        Take(board);
        Run(0.5f);
        held.OrNull()?.LetGo();
        Hands.Hold(Key.W);
        Run(5);
        Hands.Release(Key.W);
        return board.Speed;
    }
}
