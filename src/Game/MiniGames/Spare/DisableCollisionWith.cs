/*
 * Makes the object's own collider ignore each listed one, once at creation; later list changes
 * have no effect.
 */
namespace App.AirTracks;

/// <summary>Lets some things through.</summary>
public sealed class DisableCollisionWith : Component
{
    public Collider[] Colliders = [];

    protected override void OnCreated()
    {
        var own = Find<Collider>()!;
        foreach (var other in Colliders)
            own.IgnoreCollision(other);
    }
}
