/*
 * Declares the abstract component base for colliders, with an authored trigger flag.
 */
namespace Engine.Physics;

public abstract class Collider : Component
{
    [Authored] public bool isTrigger { get; set; }
}
