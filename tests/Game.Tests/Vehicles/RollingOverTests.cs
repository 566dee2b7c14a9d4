/*
 * Drives vehicles against standing, lying or ridden machines and people, and checks that they
 * never rise by 0.12 m. The first test sets the whole table side by side in one world and steps it
 * together; the second puts an upright body under a vehicle that nobody drives. Both advance the
 * loop by one physics step at a time and keep the greatest height, since a climb may be over
 * before the end.
 */
namespace Game.Tests.Vehicles;

/// <summary>Somebody drives against things and people, and keeps his foot down.</summary>
public sealed class RollingOverTests : DrivingTest
{
    /// <summary>Metres between two cases, and from a vehicle to what is in its way.</summary>
    const float Apart = 25, Ahead = 11;

    /// <summary>Metres by which springs lift a vehicle.</summary>
    const float Highest = 0.12f;

    /// <summary>What drives, how fast in metres a second, and what is in its way.</summary>
    static readonly (string Kind, float Speed, string Thing, State State)[] cases =
    [
        ("van", 3, "motorbike", State.Standing), ("hatchback", 5, "motorbike", State.Lying), ("bus", 3, "motorbike", State.Lying),
        ("bus", 9, "motorbike", State.Lying), ("fireTruck", 3, "motorbike", State.Standing), ("fireTruck", 9, "motorbike", State.Standing),
        ("motorbike", 3, "motorbike", State.Standing), ("motorbike", 3, "sportsCar", State.Standing),
        ("motorbike", 9, "saloon", State.Standing),
        ("bus", 3, "skateboard", State.Ridden), ("van", 9, "bicycle", State.Ridden), ("saloon", 3, "bicycle", State.Lying),
        ("fireTruck", 3, "saloon", State.Standing), ("bus", 3, "person", State.Standing), ("saloon", 9, "person", State.Lying),
    ];

    enum State { Standing, Lying, Ridden }

    [Fact]
    public void No_vehicle_climbs_what_it_drives_against()
    {
        // Case 2 has its bus at (50, 0, 0) and its motorbike at (50, 0, 11). ToArray places
        // everything once; a lazy query would place it all again in each loop below.
        var drives = cases.Select(static (one, i) => (one, Car: Vehicle(one.Kind, new(i * Apart, 0, 0)),
            Thing: Put(one.Thing, new(i * Apart, 0, Ahead)))).ToArray();
        Run(1.5f);
        foreach (var (one, car, thing) in drives)
        {
            car.Find<CarStopper>()!.Enabled = false;
            Bring(thing, one.State);
        }
        Run(1);
        foreach (var (one, car, _) in drives)
            car.Find<Body>()!.Velocity = new(0, 0, one.Speed);
        var worst = new float[cases.Length];
        for (var time = 0f; time < 6; time += Time.PhysicsStep)
        {
            // Throttle is given only below the speed of the case, so a van meant for 3 m/s gets
            // 0.8 at 2.9 and 0 at 3. Once something slows it, it pushes on.
            foreach (var (one, car, _) in drives)
                car.Find<IVehicleController>()!.Move(0, SpeedOf(car) < one.Speed ? 0.8f : 0, 0, 0);
            Loop.Frame(Time.PhysicsStep);
            foreach (var (i, (_, car, _)) in drives.Index())
                worst[i] = MathF.Max(worst[i], car.Transform.Position.Y);
        }
        // Zip relies on worst having the order of drives. Assert.All looks at every pair before it
        // fails, so one run names all that climb.
        Assert.All(drives.Zip(worst),
            static drive => Assert.True(drive.Second < Highest, $"{drive.First.one} rises by {drive.Second:0.00} m."));
    }

    [Theory]
    [InlineData("bus", 0)]
    [InlineData("bus", 1)]
    [InlineData("ambulance", 0.9f)]
    [InlineData("saloon", 0.5f)]
    public void Whoever_gets_up_under_a_vehicle_does_not_lift_it(string kind, float aside)
    {
        var car = Vehicle(kind);
        Run(1);
        // The capsule reaches from 0 to 1.8 m, so it begins overlapping whatever is above it. With
        // its rotation frozen it cannot topple out of the way.
        World.Place(new("Somebody")
        {
            Layer = Layers.Enemy, Transform = { LocalPosition = new(aside, 0, 0.3f) },
            Components = { new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f },
                new Body { mass = 70, frozen = FrozenAxes.Rotation } },
        });
        var highest = 0f;
        for (var time = 0f; time < 3; time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            highest = MathF.Max(highest, car.Transform.Position.Y);
        }
        Assert.True(highest < Highest, $"It rises by {highest:0.00} m.");
    }

    static SceneObject Put(string thing, Vector3 at) => thing == "person" ? Person(at) : Vehicle(thing, at, yaw: 90);

    static void Bring(SceneObject thing, State state)
    {
        if (state == State.Ridden)
            thing.Find<StreetVehicleModesHelper>()!.SetAIState();
        else if (state == State.Lying && thing.Find<RagdollHelper>().OrNull() is { } person)
            person.Ragdolled = true;
        else if (state == State.Lying)
        {
            thing.Find<CarStopper>().OrNull()?.Enabled = false;
            // The yaw of 90 degrees from Put is kept. Raising it by 0.4 m leaves room for its side
            // as it rolls over by 85 degrees.
            thing.Transform.SetPose(thing.Transform.Position + new Vector3(0, 0.4f, 0), Maths.Euler(0, 90, 85));
        }
    }
}
