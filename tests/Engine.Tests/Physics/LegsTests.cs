/*
 * Checks how an upright capsule with a step height walks, climbs, stands and lands. Person builds
 * it with its origin at the feet, so the Y of its position can be compared directly with the
 * height of the ground. The tests set the horizontal velocity anew before each frame, as an
 * animation would, and leave the vertical part to the simulation. Heights are read during the
 * motion where a short hop or dip would count as a failure.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class LegsTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1.4f, 0.15f)]
    [InlineData(1.4f, 0.3f)]
    [InlineData(0.5f, 0.15f)]
    [InlineData(6, 0.15f)]
    [InlineData(6, 0.3f)]
    public void A_kerb_is_no_event_for_a_walker(float speed, float height)
    {
        Floor();
        // The kerb reaches from z = 1 to z = 11 with its top at the given height, so a walk of 4 m
        // ends on top of it.
        Place("Kerb", new(0, height / 2, 6), new BoxCollider { size = new(10, height, 10) });
        var man = Person(new(0, 0, 0));
        var highest = 0f;
        // Each round counts one physics step of way for one frame, so the distance is right only
        // while a frame of the test world lasts one step.
        for (var way = 0f; way < 4; way += speed * Time.PhysicsStep)
        {
            Walk(man, new(0, 0, speed));
            highest = MathF.Max(highest, man.Transform.Position.Y);
        }

        Assert.Equal(4, man.Transform.Position.Z, 0.15f);
        Assert.Equal(height, man.Transform.Position.Y, 0.03f);
        Assert.InRange(highest, 0, height + 0.05f);
    }

    [Fact]
    public void Stairs_are_climbed_and_walls_are_not()
    {
        Floor();
        // Step n begins at z = 1 + 0.3 n and is 0.18 n high: the first at 1.3 with 0.18, the
        // eighth at 3.4 with 1.44.
        for (var step = 1; step <= 8; step++)
            Place("Stair", new(0, step * 0.09f, 1 + step * 0.3f + 2), new BoxCollider { size = new(2, step * 0.18f, 4) });
        Place("Wall", new(10, 0.25f, 2), new BoxCollider { size = new(4, 0.5f, 1) });
        // A kerb right before a wall.
        Place("Kerb", new(20, 0.1f, 2), new BoxCollider { size = new(4, 0.2f, 1) });
        // The house begins at z = 1.55, only 0.05 behind the kerb's edge at 1.5. The kerb is lower
        // than the step height, but leaves no room to stand.
        Place("House", new(20, 2, 2.05f), new BoxCollider { size = new(4, 4, 1) });
        var (climber, blocked, housed) = (Person(default), Person(new(10, 0, 0)), Person(new(20, 0, 0)));
        for (var i = 0; i < 150; i++)
        {
            foreach (var man in (SceneObject[])[climber, blocked, housed])
                man.Find<Body>()!.Velocity = man.Find<Body>()!.Velocity with { X = 0, Z = 1.4f };
            world.Frames();
        }

        Assert.Equal(8 * 0.18f, climber.Transform.Position.Y, 0.03f);
        foreach (var man in (SceneObject[])[blocked, housed])
        {
            Assert.InRange(man.Transform.Position.Y, -0.02f, 0.1f);
            // The wall stops a capsule of radius 0.28 at 1.5 - 0.28 = 1.22.
            Assert.InRange(man.Transform.Position.Z, 1.1f, 1.3f);
        }
    }

    [Fact]
    public void He_who_stands_on_a_slope_stays_there()
    {
        var slope = Place("Slope", default, new BoxCollider { size = new(20, 1, 20) });
        slope.Transform.Rotation = Maths.Euler(35, 0, 0);
        // Above the middle the capsule rests with its feet at (0.5 + 0.28) / cos 35 - 0.28 = 0.67,
        // so it drops about 0.03 and has a second to settle.
        var man = Person(new(0, 0.7f, 0));
        world.Seconds(1);
        var before = man.Transform.Position;

        world.Seconds(5);

        Assert.Equal(before, man.Transform.Position, (a, b) => Vector3.Distance(a, b) < 0.01f);
    }

    [Theory]
    [InlineData(8)]
    [InlineData(13)]
    [InlineData(25)]
    public void Feet_land_on_the_floor_not_in_it(float speed)
    {
        Floor();
        // Each one meets the floor at another moment of a step.
        var people = Enumerable.Range(0, 10).Select(i => Person(new(i * 2, 2 + i * speed * 0.002f, 0))).ToList();
        people.ForEach(man => man.Find<Body>()!.Velocity = new(0, -speed, 0));
        // Taken after each frame, so that a foot that sinks in and is pushed out again still
        // counts.
        var lowest = 0f;
        for (var i = 0; i < 50; i++)
        {
            world.Frames();
            lowest = MathF.Min(lowest, people.Min(man => man.Transform.Position.Y));
        }

        Assert.InRange(lowest, -0.04f, 0);
        Assert.All(people, man => Assert.Equal(0, man.Transform.Position.Y, 0.02f));
    }

    /// <summary>One frame of a person whose clips tell how fast he goes.</summary>
    void Walk(SceneObject man, Vector3 speed)
    {
        var body = man.Find<Body>()!;
        // Keeping Y leaves falling and climbing to the simulation.
        body.Velocity = speed with { Y = body.Velocity.Y };
        world.Frames();
    }

    static SceneObject Person(Vector3 at) => Place("Man", at,
        new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.28f },
        new Body { mass = 70, frozen = FrozenAxes.Rotation, stepHeight = 0.3f });
}
