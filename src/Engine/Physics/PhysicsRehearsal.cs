using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;
using Simulation = Jitter2.World;

namespace Engine.Physics;

/// <summary>
/// Lets a heap of things fall in a simulation of its own, on any thread. What a step needs is compiled then; otherwise the first
/// ones in a city would stop the picture.
/// </summary>
public static class PhysicsRehearsal
{
    const int Steps = 60;

    /// <summary>Colliders of those who get into a vehicle.</summary>
    const int Passengers = 32;

    public static void Play()
    {
        using var simulation = new Simulation { SolveMode = Jitter2.SolveMode.Deterministic };
        var ground = Add(simulation, JVector.Zero, new BoxShape(20, 1, 20));
        ground.MotionType = MotionType.Static;
        var above = ground;
        RigidBodyShape[] shapes =
        [
            new BoxShape(1), new SphereShape(0.5f), new CapsuleShape(0.4f, 1), new TransformedShape(new BoxShape(1), JVector.UnitY),
            new PointCloudShape([new(0, 0, 0), new(1, 0, 0), new(0, 1, 0), new(0, 0, 1)]),
        ];
        for (var i = 0; i < shapes.Length; i++)
        {
            var body = Add(simulation, new(i * 0.6f, 1.5f + i, 0), shapes[i]);
            body.EnableCcd = i % 2 == 0;
            if (i > 2)
                simulation.CreateConstraint<BallSocket>(above, body).Initialize(body.Position);
            above = body;
        }
        for (var i = 0; i < Steps; i++)
            simulation.Step(Time.PhysicsStep, multiThread: false);
        simulation.DynamicTree.RayCast(new(0, 9, 0), -JVector.UnitY, 20, null, null, out _, out _, out _);
    }

    /// <summary>
    /// The simulation makes room for all colliders and joints of a tree that is out in the world, also for those that are switched off.
    /// Later somebody can fall or get up without a pause.
    /// </summary>
    public static void Meet(SceneObject tree)
    {
        foreach (var collider in tree.FindAllBelow<Collider>(includeInactive: true))
            collider.MakeReady();
        PhysicsWorld.Sync();
        if (tree.Find<Body>().OrNull() is { Rigid: { } rigid } body)
        {
            body.Colliders.EnsureCapacity(body.Colliders.Count + Passengers);
            Touchable.ExpectShapes(rigid, Passengers);
        }
        foreach (var joint in tree.FindAllBelow<Joint>())
            joint.BeforeStep();
    }

    /// <summary>
    /// Lets many things hit the ground at once, each on its own and then all that hang together, fly off it and go. The simulation
    /// keeps the room that it needed for them, and finds it before the game begins.
    /// </summary>
    internal static void MakeRoom(Simulation simulation)
    {
        const int row = 16, layers = 8;
        Touchable.ExpectLeavers(simulation);
        var ground = Add(simulation, JVector.Zero, new BoxShape(row * 2, 1, row * 2));
        ground.MotionType = MotionType.Static;
        // Whoever flies fast through a street meets several things in one step.
        for (var i = 1; i < layers; i++)
            ground.AddShape(new BoxShape(row * 2, 1, row * 2));
        var bodies = new RigidBody[row * row];
        for (var i = 0; i < bodies.Length; i++)
        {
            bodies[i] = Add(simulation, JVector.Zero, new SphereShape(0.5f));
            bodies[i].EnableCcd = true;
            Touchable.MakeRoomAround(bodies[i]);
        }
        Drop(bodies, row, distance: 1.2f);
        simulation.Step(Time.PhysicsStep, multiThread: false);
        Drop(bodies, row, distance: 1);
        // Many hang on each, and either may be the first of the two: whatever finds out who still hangs together has room for all.
        for (var i = 1; i < bodies.Length; i++)
            if (i % 2 == 0)
                Hang(simulation, bodies[(i - 1) / row], bodies[i]);
            else
                Hang(simulation, bodies[i], bodies[(i - 1) / row]);
        for (var i = 0; i < 3; i++)
            simulation.Step(Time.PhysicsStep, multiThread: false);
        foreach (var body in bodies)
            body.Position = body.Position * 4 + JVector.UnitY * 100;
        simulation.Step(Time.PhysicsStep, multiThread: false);
        foreach (var body in bodies)
            simulation.Remove(body);
        simulation.Remove(ground);
    }

    static void Drop(RigidBody[] bodies, int row, float distance)
    {
        for (var i = 0; i < bodies.Length; i++)
        {
            bodies[i].Position = new((i % row - row / 2) * distance, 1.1f, (i / row - row / 2) * distance);
            bodies[i].Velocity = -JVector.UnitY * 50;
        }
    }

    /// <summary>As the bones of somebody who falls.</summary>
    static void Hang(Simulation simulation, RigidBody above, RigidBody body)
    {
        simulation.CreateConstraint<BallSocket>(above, body).Initialize(body.Position);
        simulation.CreateConstraint<ConeLimit>(above, body).Initialize(JVector.UnitY, AngularLimit.FromDegree(0, 90));
        simulation.CreateConstraint<TwistAngle>(above, body).Initialize(JVector.UnitY, JVector.UnitY, AngularLimit.FromDegree(-90, 90));
    }

    static RigidBody Add(Simulation simulation, JVector position, RigidBodyShape shape)
    {
        var body = simulation.CreateRigidBody();
        body.AddShape(shape);
        body.Position = position;
        return body;
    }
}
