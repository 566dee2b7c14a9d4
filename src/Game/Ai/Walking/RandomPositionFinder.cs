namespace App.AI;

/// <summary>Where people go next.</summary>
public sealed class RandomPositionFinder : Component
{
    /// <summary>Zero when there is no place.</summary>
    public Vector3 GetRandomTargetPoint(Transform origin) => default; // open
}
