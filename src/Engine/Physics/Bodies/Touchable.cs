using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>
/// Makes the simulation's side of bodies and colliders with room for what will touch them and hang on them. The simulation itself
/// finds that room with the first touch, and in a busy street there is a first one all the time.
/// </summary>
static class Touchable
{
    /// <summary>Room for so many, as counted in a busy street.</summary>
    const int TouchesOfBody = 47, TouchesOfWall = 7, TouchesOfGround = 47, Neighbours = 64, BonesOfCrowd = 89, Leavers = 32768;

    public static RigidBody MakeBody(Body owner)
    {
        var made = Make(owner, TouchesOfBody);
        MakeRoomAround(made);
        return made;
    }

    public static void MakeRoomAround(RigidBody body)
    {
        Connections(body).EnsureCapacity(Neighbours);
        // The bones of a body go together, and so do people who touch.
        Bodies(body.Island).EnsureCapacity(BonesOfCrowd);
    }

    public static RigidBody MakeWall(Collider owner) => Make(owner, owner.Object.Layer == Layers.Ground ? TouchesOfGround : TouchesOfWall);

    /// <summary>
    /// The island that it leaves behind goes, too. What lies alone later would get it and find no room there, and a city has thousands
    /// of walls.
    /// </summary>
    public static void RemoveWall(RigidBody wall)
    {
        PhysicsWorld.Simulation.Remove(wall);
        FreeIslands(PhysicsWorld.Simulation).Pop();
    }

    /// <summary>Those that go at the same time leave so many places and islands behind for those who come.</summary>
    public static void ExpectLeavers(Jitter2.World simulation)
    {
        FreePlaces(simulation.DynamicTree).EnsureCapacity(Leavers);
        FreeIslands(simulation).EnsureCapacity(Leavers);
    }

    /// <summary>Bytes that a tree has in reserve: it doubles when it is full.</summary>
    public static long SpareRoom(DynamicTree tree) => (Places(tree).Length - tree.Nodes.Length) * (long)Unsafe.SizeOf<DynamicTree.Node>();

    static RigidBody Make(object owner, int touches)
    {
        var simulation = PhysicsWorld.Simulation;
        // Things that touch share an island, but each may lie alone one day: there are as many islands as bodies.
        var free = FreeIslands(simulation);
        if (simulation.Islands.Count + free.Count <= simulation.RigidBodies.Count)
            free.Push(new());
        var made = simulation.CreateRigidBody();
        made.Tag = owner;
        Contacts(made).EnsureCapacity(touches);
        return made;
    }

    /// <summary>Those who will sit in it bring so many shapes along.</summary>
    public static void ExpectShapes(RigidBody body, int count) => Shapes(body).EnsureCapacity(Shapes(body).Count + count);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "nodes")]
    static extern ref DynamicTree.Node[] Places(DynamicTree tree);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "freeNodes")]
    static extern ref Stack<int> FreePlaces(DynamicTree tree);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "islandPool")]
    static extern ref Stack<Island> FreeIslands(Jitter2.World simulation);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalShapes")]
    static extern ref List<RigidBodyShape> Shapes(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalContacts")]
    static extern ref HashSet<Arbiter> Contacts(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalConnections")]
    static extern ref List<RigidBody> Connections(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalBodies")]
    static extern ref HashSet<RigidBody> Bodies(Island island);
}
