using Simulation = Jitter2.World;

namespace Engine.Physics;

/// <summary>Runs the simulation and keeps it and the scene's transforms in agreement.</summary>
public static class PhysicsWorld
{
    static Simulation? simulation;

    public static Vector3 Gravity
    {
        get => Simulation.Gravity;
        set => Simulation.Gravity = value;
    }

    /// <summary>All solid colliders that belong to no body.</summary>
    public static IEnumerable<Collider> StaticColliders =>
        World.FindAll<Collider>().Where(collider =>
            collider.IsActiveAndEnabled && !collider.isTrigger && !collider.Body.Exists());

    /// <summary>Bytes that are there for colliders to come. They grow by leaps, and no leap means that anything was left behind.</summary>
    public static long SpareRoom => simulation is null ? 0 : Touchable.SpareRoom(simulation.DynamicTree);

    internal static Simulation Simulation => simulation ??= Create();

    internal static List<Body> Bodies { get; } = new(8192);

    /// <summary>Objects that moved, changed or came since the simulation last heard of them.</summary>
    internal static List<PhysicsNode> Moved { get; } = new(4096);

    /// <summary>The body whose transform is being written by the simulation.</summary>
    internal static Body? Writing { get; private set; }

    /// <summary>Bodies whose transforms were moved along by a body above them, which the simulation did not mean.</summary>
    internal static List<Body> Carried { get; } = new(512);

    /// <summary>
    /// Makes room for a busy street before anything is in the world. Every scene has it; the few things of a test need none, and it takes
    /// a tenth of a second.
    /// </summary>
    public static void ExpectCrowd() => simulation ??= Create(hasRoom: true);

    /// <summary>Tells the simulation everything that was written to the scene since the last time.</summary>
    internal static void Sync()
    {
        if (Moved.Count == 0)
            return;
        for (var i = 0; i < Moved.Count; i++)
            Moved[i].Reveal();
        for (var i = 0; i < Moved.Count; i++)
            Moved[i].SyncBody();
        // Colliders that come or go add their bodies at the end of the list.
        for (var i = 0; i < Moved.Count; i++)
            Moved[i].SyncColliders();
        for (var i = 0; i < Moved.Count; i++)
            Moved[i].Finish();
        Moved.Clear();
        SmoothMotion.Cover();
    }

    internal static void Step()
    {
        Sync();
        foreach (var joint in Joint.All)
            joint.BeforeStep();
        foreach (var body in Bodies)
            body.BeforeStep();
        WheelWorld.Step();
        CollisionWorld.BeforeStep();
        TriggerWorld.BeforeStep();
        Simulation.Step(Time.PhysicsStep, multiThread: false);
        WriteBack();
        // What hangs on the moved bodies has moved too.
        Sync();
        CollisionWorld.Report();
        TriggerWorld.Report();
    }

    internal static void Reset()
    {
        Bodies.Clear();
        Joint.All.Clear();
        WheelWorld.All.Clear();
        Moved.Clear();
        Carried.Clear();
        SmoothMotion.Reset();
        CollisionWorld.Reset();
        TriggerWorld.Reset();
        simulation?.Dispose();
        simulation = null;
    }

    static Simulation Create(bool hasRoom = false)
    {
        // The fast way of solving leads to other places in every run of the program.
        var made = new Simulation { SolveMode = Jitter2.SolveMode.Deterministic };
        if (hasRoom)
            PhysicsRehearsal.MakeRoom(made);
        FirstUse.Prepare(typeof(ContactCalls));
        FirstUse.Prepare(typeof(StepFilter));
        (made.BroadPhaseFilter, made.NarrowPhaseFilter) = (new PairFilter(), new StepFilter());
        made.DynamicTree.Filter = PairFilter.MayEverMeet;
        return made;
    }

    static void WriteBack()
    {
        foreach (var body in Bodies)
        {
            Writing = body;
            body.AfterStep();
        }
        for (var i = 0; i < Carried.Count; i++)
        {
            Writing = Carried[i];
            Writing.KeepPose();
        }
        Writing = null;
        Carried.Clear();
    }
}
