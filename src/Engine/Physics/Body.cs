/*
 * Declares the sealed component type that colliders refer to as their owner.
 */
namespace Engine.Physics;

public sealed class Body : Component
{
}
