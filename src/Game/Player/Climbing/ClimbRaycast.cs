namespace App.Player;

/// <summary>A short look ahead from a point of a body, repeated only after a while.</summary>
public sealed class ClimbRaycast
{
    public Transform? transform;
    public int mask;
    public float distance;

    /// <summary>Seconds for which an answer holds.</summary>
    public float delay;

    public bool Hit(bool keepOldValue = false) => false; // open

    /// <summary>999 when nothing is hit.</summary>
    public float GetHitDistance(bool keepOldValue = false) => 999; // open

    public bool HitClimbable(bool keepOldValue = false) => false; // open

    public RayHit GetRaycastHit() => default; // open
}
