namespace App.AI.Monitor;

/// <summary>Knows where dead bodies lie.</summary>
public sealed class DeathEnemiesMonitor : Component
{
    /// <summary>A body that can be revived; empty when there is none that near.</summary>
    public DeathTarget FindHealthTarget(Vector3 origin, float maxDistance) => default; // open

    public DeathTarget FindAnyTarget(Vector3 origin, float maxDistance) => default; // open
}
