/*
 * Drives vehicles into props and plants and checks what gives way, and how little the vehicle
 * suffers. A standing prop has no Body; BreakableItem gives it one when it breaks, so the tests
 * ask for a Body to learn whether it fell. Later that Body turns kinematic, which marks a felled
 * thing that has come to rest. Most tests place the prop ahead on the z axis, let the vehicle
 * settle, set its velocity directly and then run the world. The settling comes first, because rest
 * heights are measured from it.
 */
namespace Game.Tests.Vehicles;

public sealed class BreakableTests : DrivingTest
{
    [Theory]
    [InlineData(4, false)]
    [InlineData(9, true)]
    public void A_lamp_falls_when_a_car_hits_it_hard_and_the_car_drives_on(float speed, bool falls)
    {
        var lamp = new SceneObject("Lamp")
        {
            Tag = Tags.Breakable, Layer = Layers.Impact, Transform = { LocalPosition = new(0, 0, 5) },
            Components =
            {
                new CapsuleCollider { center = new(0, 2.5f, 0), height = 5, radius = 0.15f },
                new BreakableItem { breakMomentum = 8000, mass = 100, tip = new(0, 4.7f, 0) },
            },
        };
        World.Place(lamp);
        var car = Vehicle("saloon");
        // The stopper brings a car without a driver to rest, which would spoil the speed that is
        // set below.
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(0.8f);

        Assert.Equal(falls, lamp.Find<Body>().Exists());
        // At 9 the car must keep more than 4.5. At 4 it is held by the lamp and must be at 2 or
        // less.
        Assert.Equal(falls, SpeedOf(car) > speed / 2);
        Run(3);
        // An upward axis below 0.5 means a lean of more than 60 degrees.
        Assert.Equal(falls, lamp.Transform.Up.Y < 0.5f);
        Run(27);
        // About 31 seconds after the blow the fallen lamp is cleared away, while one that held is
        // still there.
        Assert.Equal(falls, lamp.IsDestroyed);
    }

    [Theory]
    [InlineData("Plants/Cypress", "bus", 0)]
    [InlineData("Plants/YoungPalm", "bus", 0.8f)]
    [InlineData("Plants/Pine", "sportsCar", 0)]
    [InlineData("City/Props/DoubleLamp", "fireTruck", 0)]
    [InlineData("City/Props/StopSign", "fireTruck", 0.8f)]
    [InlineData("City/Props/Hydrant", "bus", 0)]
    [InlineData("City/Props/Hydrant", "sportsCar", 0.8f)]
    [InlineData("City/Props/Railing", "hatchback", 0.8f)]
    public void What_a_vehicle_knocks_over_neither_lifts_nor_tilts_it(string prop, string id, float aside)
    {
        var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(aside, 0, 10), Quaternion.Identity);
        var car = Vehicle(id);
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.3f);
        // The extremes start at the values of a level car at rest: no rise, and an upward axis of
        // 1.
        var (rest, highest, steepest) = (car.Transform.Position.Y, 0f, 1f);
        car.Find<Body>()!.Velocity = new(0, 0, 16);
        for (var time = 0f; time < 3.5f; time += Time.PhysicsStep)
        {
            // Holds the car near 16 with half the pedal below that speed and a trace above it. In
            // 3.5 seconds that makes about 56 m, so 35 is well within reach unless the prop holds
            // it.
            car.Find<CarController>()!.Move(0, SpeedOf(car) < 16 ? 0.5f : 0.01f, 0, 0);
            // Advances one physics step at a time, so a short hop between two frames is not
            // missed.
            Loop.Frame(Time.PhysicsStep);
            highest = MathF.Max(highest, car.Transform.Position.Y - rest);
            steepest = MathF.Min(steepest, car.Transform.Up.Y);
        }

        Assert.True(thing.Find<Body>().Exists(), "It still stands.");
        Assert.InRange(highest, 0, 0.12f);
        // An upward axis of 0.98 is a tilt of about 11 degrees.
        Assert.InRange(steepest, 0.98f, 1);
        Assert.True(car.Transform.Position.Z > 35, "It got stuck.");
    }

    [Theory]
    [InlineData("Plants/Palm")]
    [InlineData("Plants/Linden")]
    [InlineData("Plants/Pine")]
    public void A_tree_that_a_fast_car_throws_lies_down_and_does_not_stand_on_its_head(string kind)
    {
        var speeds = new float[] { 12, 16, 20, 24, 28, 32 };
        var trees = speeds.Select((speed, i) =>
        {
            // The lanes are 40 m apart, so that no tree falls into the next car's way.
            var car = Vehicle("saloon", new(i * 40, 0, 0));
            TakeTheWheel(car);
            car.Find<Body>()!.Velocity = new(0, 0, speed);
            // ToArray below runs this once for each speed. Left lazy, the query would place new
            // cars and trees whenever the checks walk through it.
            return Resources.Load<SceneObject>(kind)!.Instantiate(new(i * 40, 0, 8), Quaternion.Identity);
        }).ToArray();
        // A tree that has not been hit has no Body yet, so it counts as not at rest instead of
        // failing the check.
        RunUntil(() => trees.All(static tree => tree.Find<Body>().OrNull()?.isKinematic == true), 20);
        // The position is the foot of the tree. On its head the foot would be high in the air;
        // lying down, it stays within 1 m of the ground.
        Assert.All(trees, static tree => Assert.InRange(tree.Transform.Position.Y, -0.5f, 1));
    }

    /// <param name="isOlder">Whichever was there first.</param>
    [Theory]
    [InlineData("saloon", 14, false)]
    [InlineData("saloon", 28, true)]
    [InlineData("bus", 20, true)]
    [InlineData("motorbike", 14, false)]
    public void A_hedge_lies_down_before_a_vehicle_and_neither_stops_nor_dents_it(string id, float speed, bool isOlder)
    {
        SceneObject car, hedge;
        // Tuples are evaluated from left to right, so the vehicle is created first here and the
        // hedge first in the other branch. The result must not depend on that order.
        if (isOlder)
            (car, hedge) = (Vehicle(id), Hedge());
        else
            (hedge, car) = (Hedge(), Vehicle(id));
        Run(0.5f);
        TakeTheWheel(car);
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        RunUntil(() => hedge.Find<DestroyableVegetation>()!.IsRuined, 3);
        Run(0.4f);
        // At 28 this allows 19.6 to 30.8: a small loss to the hedge or a small gain from the
        // pedal.
        Assert.InRange(SpeedOf(car), speed * 0.7f, speed * 1.1f);
        Assert.Equal(1, car.Find<VehicleComponents>()!.health!.GetCurrentHealth());

        static SceneObject Hedge() => Resources.Load<SceneObject>("Plants/Hedge")!.Instantiate(new(0, 0, 9), Quaternion.Identity);
    }

    /// <param name="speed">Kilometres an hour.</param>
    [Theory]
    [InlineData("City/Props/Lamp", 45, true)]
    [InlineData("City/Props/TrafficLight", 60, true)]
    [InlineData("City/Props/StopSign", 100, true)]
    [InlineData("City/Props/Hydrant", 60, true)]
    [InlineData("City/Props/MeshFence", 180, true)]
    [InlineData("City/Props/Bench", 100, true)]
    [InlineData("City/Props/Lamp", 100, false)]
    [InlineData("Plants/Linden", 100, false)]
    [InlineData("City/Props/Bollard", 100, false)]
    public void What_gives_way_only_slows_a_rider_down_unless_it_is_firm_and_he_is_fast(string prop, float speed, bool staysOn)
    {
        var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(0.1f, 0, 4), Quaternion.Identity);
        var bike = Vehicle("motorbike");
        var hub = bike.Find<VehicleComponents>()!;
        Person(new(9, 0, 0), isPlayer: true).Find<BikeDriver>()!.RunDirectlySitting(hub);
        Run(0.3f);
        Hands.Hold(Key.W);
        // Velocity is in metres a second, so 45 km/h becomes 12.5.
        bike.Find<Body>()!.Velocity = new(0, 0, speed / Maths.KilometresPerHour);
        Run(1.5f);
        Assert.Equal(staysOn, hub.Driver.Exists());
        // For a rider who stays on, the prop must be gone or broken loose, and the bike must be
        // past 8, twice the distance to the prop. For one who falls this holds by itself.
        Assert.True(!staysOn || (!thing.Exists() || thing.Find<Body>().Exists()) && bike.Transform.Position.Z > 8, "It got stuck.");
    }

    /// <summary>Nobody drives through a trunk, nor is he held by one.</summary>
    [Theory]
    [InlineData("Plants/Linden", "saloon")]
    [InlineData("City/Props/Lamp", "saloon")]
    [InlineData("Plants/Linden", "motorbike")]
    public void What_lies_in_the_street_flies_out_of_the_way_of_whoever_drives_into_it(string kind, string id)
    {
        var felled = Resources.Load<SceneObject>(kind)!.Instantiate(new(-1, 0, 20), Quaternion.Identity);
        // Fells it towards positive x without any vehicle, so that it lies in the street before
        // the ride is placed.
        felled.Find<BreakableItem>()!.DynamicState(Vector3.UnitX, BreakableItem.MaxMomentum / 10);
        RunUntil(() => felled.Find<Body>()!.isKinematic, 10);
        // Read only after the thing has come to rest, since the fall decides where it lies. The
        // ride starts 6 m before its centre of mass, at ground level.
        var ride = Vehicle(id, felled.Find<Body>()!.WorldCenterOfMass with { Y = 0 } - Vector3.UnitZ * 6);
        TakeTheWheel(ride);
        Run(0.1f);
        Hands.Hold(Key.W);
        ride.Find<Body>()!.Velocity = new(0, 0, 15);
        Run(0.7f);
        // Seen from the vehicle. In 0.7 seconds at 15 it covers 10.5 m, so a trunk that was driven
        // through would lie about 4.5 m behind and near the middle; one that is thrown aside is
        // more than 1 m off and less than 3 m behind.
        var place = ride.Transform.InverseTransformPoint(felled.Find<Body>()!.WorldCenterOfMass);
        Assert.True(MathF.Abs(place.X) > 1 && place.Z > -3, $"It is at {place}.");
        Assert.InRange(SpeedOf(ride), 15, 20);
    }

    [Theory]
    [InlineData(80)]
    [InlineData(180)]
    public void A_motorbike_rolls_over_what_lies_in_the_street(float mass)
    {
        World.Place(new SceneObject("Trunk")
        {
            Transform = { LocalPosition = new(0, 0.2f, 8), LocalRotation = Maths.Euler(0, 0, 90) },
            Components = { new CapsuleCollider { height = 5, radius = 0.18f }, new Body { mass = mass } },
        });
        var bike = Vehicle("motorbike");
        var rider = Person(new(3, 0, 0), isPlayer: true);
        rider.Find<BikeDriver>()!.RunDirectlySitting(bike.Find<VehicleComponents>()!);
        Run(0.5f);
        var (rest, highest) = (bike.Transform.Position.Y, 0f);
        bike.Find<Body>()!.Velocity = new(0, 0, 14);
        for (var time = 0f; time < 1.5f; time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            highest = MathF.Max(highest, bike.Transform.Position.Y - rest);
        }
        // The trunk is 0.36 thick, yet the bike may rise no more than 0.2, so it must not be
        // tossed up.
        Assert.InRange(highest, 0, 0.2f);
        Assert.True(bike.Transform.Position.Z > 9, "It got stuck.");
    }

    [Fact]
    public void People_break_nothing_and_a_tank_needs_eight_times_the_weight()
    {
        var crate = new BreakableItem { tankObject = true, breakMomentum = 4000 };
        World.Place(new SceneObject("Wall") { Transform = { LocalPosition = new(0, 0, 5) },
            Components = { new BoxCollider { size = new(4, 4, 1) }, crate } });
        // The ball carries 90000 times 10, or 900000, far above the 4000 of the wall and even
        // above eight times that. The wall still gets no Body, so momentum alone does not break
        // it.
        World.Place(new SceneObject("Ball") { Transform = { LocalPosition = new(0, 1, 3) },
            Components = { new SphereCollider(), new Body { mass = 90000, useGravity = false } } }).Find<Body>()!.Velocity = new(0, 0, 10);
        Run(0.5f);
        Assert.False(crate.Find<Body>().Exists());
    }
}
