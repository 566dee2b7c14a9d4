namespace App.Player;

/// <summary>A short look ahead from a point of a body, repeated only after a while.</summary>
public sealed class ClimbRaycast
{
    public const float Nothing = 999;

    public Transform? transform;
    public int mask;
    public float distance;

    /// <summary>Seconds for which an answer holds.</summary>
    public float delay;

    float lastCheckTime = -1;
    float hitDistance = Nothing;
    bool hit;
    RayHit raycastHit;

    public bool Hit(bool keepOldValue = false)
    {
        if (!keepOldValue)
            Refresh();
        return hit;
    }

    /// <summary><see cref="Nothing"/> when nothing is hit.</summary>
    public float GetHitDistance(bool keepOldValue = false)
    {
        if (!keepOldValue)
            Refresh();
        return hitDistance;
    }

    public bool HitClimbable(bool keepOldValue = false) =>
        Hit(keepOldValue) && raycastHit.Collider.Exists() && raycastHit.Collider.Object.Layer == Layers.Climbable;

    public RayHit GetRaycastHit()
    {
        Refresh();
        return raycastHit;
    }

    void Refresh()
    {
        if (lastCheckTime + delay >= Time.PhysicsNow || !transform.Exists())
            return;
        lastCheckTime = Time.PhysicsNow;
        hit = PhysicsQuery.Ray(transform.Position, transform.Forward, out raycastHit, distance, mask, Triggers.Ignore);
        hitDistance = hit ? raycastHit.Distance : Nothing;
    }
}
