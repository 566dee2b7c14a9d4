using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>
/// Makes the simulation's side of bodies and colliders with room for what will touch them and hang on them. The simulation itself
/// finds that room with the first touch, and in a busy street there is a first one all the time.
/// </summary>
static class Touchable
{
    const int TouchesOfBody = 11, TouchesOfWall = 3, Neighbours = 8, Bones = 17;

    public static RigidBody MakeBody(Body owner)
    {
        var made = Make(owner, TouchesOfBody);
        Connections(made).EnsureCapacity(Neighbours);
        // The bones of a body go together.
        Bodies(made.Island).EnsureCapacity(Bones);
        return made;
    }

    public static RigidBody MakeWall(Collider owner) => Make(owner, TouchesOfWall);

    static RigidBody Make(object owner, int touches)
    {
        var made = PhysicsWorld.Simulation.CreateRigidBody();
        made.Tag = owner;
        Contacts(made).EnsureCapacity(touches);
        return made;
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalContacts")]
    static extern ref HashSet<Arbiter> Contacts(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalConnections")]
    static extern ref List<RigidBody> Connections(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalBodies")]
    static extern ref HashSet<RigidBody> Bodies(Island island);
}
