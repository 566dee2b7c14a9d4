/*
 * Runs the same tumbling bodies once through the engine and once through Jitter alone, and answers
 * how many times longer the engine takes. BuildScene and BuildBare lay out both worlds from the
 * shared formulas Ground, Start and Throw, and PlayScene and PlayBare each advance theirs by fifty
 * steps. A second benchmark uses the engine's side only and counts the bytes a frame allocates.
 * Whatever changes on one side has to change on the other, or the ratio compares different work.
 */
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Simulation = Jitter2.World;

namespace Benchmarks;

/// <summary>300 tumbling bodies among 2,000 static ones: the engine's whole frame against the naked simulation.</summary>
static class FrameOverPhysics
{
    const int Moving = 300;
    const int Still = 2000;
    const int Steps = 50;

    /// <summary>Does what a game's components do with physics.</summary>
    sealed class Busy : Component
    {
        /// <summary>
        /// Gives the callbacks something to do, so that the cost of calling them is measured and
        /// little else.
        /// </summary>
        int touches;

        protected override void OnPhysicsStep() => touches++;

        protected override void OnTriggerStay(Contact contact) => touches++;

        protected override void OnCollisionEnter(Collision collision) => touches++;
    }

    [Benchmark("frame_over_physics")]
    static double Ratio()
    {
        var scene = BuildScene(Moving);
        using var simulation = new Simulation();
        var bare = BuildBare(simulation);
        return Measure.Ratio(40, () => PlayScene(scene), () => PlayBare(simulation, bare));
    }

    /// <summary>Bodies at play, nothing created. Fewer of them, for the simulation's own pools to fill up soon.</summary>
    [Benchmark("allocated_bytes_per_frame")]
    static double Allocated()
    {
        // Thirty bodies, and 200 rounds of fifty steps, 10,000 frames, before the counting begins.
        var scene = BuildScene(Moving / 10);
        for (var i = 0; i < 200; i++)
            PlayScene(scene);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++)
            PlayScene(scene);
        // Twenty rounds of fifty steps are 1,000 frames. The counter knows this thread only.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (20.0 * Steps);
    }

    /// <summary>
    /// Fifty by forty boxes with edges of 4, laid edge to edge with their tops at height 0. Number
    /// 123 lies at (-8, -2, -72).
    /// </summary>
    static Vector3 Ground(int i) => new(i % 50 * 4 - 100, -2, i / 50 * 4 - 80);

    /// <summary>
    /// Layers of ten by ten, 1.5 apart, so 300 bodies make three. Number 234 starts at (-1, 4,
    /// -2.5).
    /// </summary>
    static Vector3 Start(int i) => new(i % 10 * 1.5f - 7, 1 + i / 100 * 1.5f, i / 10 % 10 * 1.5f - 7);

    /// <summary>Both sides throw everything up again and again, so that nothing falls asleep.</summary>
    static Vector3 Throw(int i) => new((i * 7 % 11 - 5) * 0.3f, 3 + i % 5, (i * 5 % 13 - 6) * 0.3f);

    static List<Body> BuildScene(int moving)
    {
        World.Reset();
        for (var i = 0; i < Still; i++)
            World.Place(new SceneObject
            {
                Transform = { LocalPosition = Ground(i) },
                Components = { new BoxCollider { size = new(4) } },
            });
        // Twenty overlapping triggers in the middle of the tumble, only on the engine's side:
        // their contacts and callbacks are part of what the engine is charged for.
        for (var i = 0; i < 20; i++)
            World.Place(new SceneObject
            {
                Transform = { LocalPosition = new(i - 10, 1, 0) },
                Components = { new BoxCollider { size = new(3), isTrigger = true }, new Busy() },
            });
        var bodies = new List<Body>();
        for (var i = 0; i < moving; i++)
        {
            Collider shape = i % 2 == 0 ? new BoxCollider() : new SphereCollider();
            var body = new Body();
            World.Place(new SceneObject { Transform = { LocalPosition = Start(i) }, Components = { shape, body, new Busy() } });
            bodies.Add(body);
        }
        return bodies;
    }

    /// <summary>
    /// Velocities are set anew each round, but positions carry on from the round before.
    /// </summary>
    static void PlayScene(List<Body> bodies)
    {
        for (var i = 0; i < bodies.Count; i++)
            bodies[i].Velocity = Throw(i);
        for (var i = 0; i < Steps; i++)
            Loop.Frame(Time.PhysicsStep);
    }

    static List<RigidBody> BuildBare(Simulation simulation)
    {
        for (var i = 0; i < Still; i++)
        {
            var ground = simulation.CreateRigidBody();
            ground.AddShape(new BoxShape(4));
            ground.MotionType = MotionType.Static;
            ground.Position = Ground(i);
        }
        var bodies = new List<RigidBody>();
        for (var i = 0; i < Moving; i++)
        {
            // Boxes and spheres alternate by the same rule as in BuildScene. Mass and friction are
            // written out here, and must match what the engine gives its bodies for the ratio to
            // be fair.
            var body = simulation.CreateRigidBody();
            body.AddShape(i % 2 == 0 ? new BoxShape(1) : new SphereShape(0.5f));
            body.SetMassInertia(1);
            body.Position = Start(i);
            body.Friction = 0.6f;
            bodies.Add(body);
        }
        return bodies;
    }

    static void PlayBare(Simulation simulation, List<RigidBody> bodies)
    {
        for (var i = 0; i < Moving; i++)
            bodies[i].Velocity = Throw(i);
        // On one thread, so that the time doesn't depend on how many cores are free.
        for (var i = 0; i < Steps; i++)
            simulation.Step(Time.PhysicsStep, multiThread: false);
    }
}
