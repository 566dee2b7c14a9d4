using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>A shape in the simulation that knows which collider it stands for.</summary>
internal interface IColliderShape
{
    Collider Collider { get; }
}

internal sealed class ColliderShape(Collider collider, RigidBodyShape original)
    : TransformedShape(original, JVector.Zero), IColliderShape
{
    public Collider Collider { get; } = collider;
}

/// <summary>One triangle of a mesh that does not move.</summary>
internal sealed class ColliderTriangle(Collider collider, TriangleMesh mesh, int index)
    : TriangleShape(mesh, index), IColliderShape
{
    public Collider Collider { get; } = collider;
}
