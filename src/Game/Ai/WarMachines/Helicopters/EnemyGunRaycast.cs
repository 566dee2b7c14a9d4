namespace App.AI;

/// <summary>Looks along a gun.</summary>
public sealed class EnemyGunRaycast : Component
{
    static readonly int mask =
        Layers.Mask(Layers.Default, Layers.Impact, Layers.Player, Layers.Enemy, Layers.Climbable, Layers.Ground);

    /// <summary>Nothing but the hero, or what belongs to him, is in the way.</summary>
    /// <param name="distance">Metres.</param>
    public bool HitPlayer(float distance) => PhysicsQuery.Ray(Transform.Position, Transform.Forward, out var hit, distance, mask)
        && (hit.Collider.Object.Layer == Layers.Player || WhoIs.Compare(hit.Collider, WhoIs.Entities.Player));
}
