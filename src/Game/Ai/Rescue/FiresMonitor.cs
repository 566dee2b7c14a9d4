namespace App.AI.Monitor;

/// <summary>Knows which vehicles burn.</summary>
public sealed class FiresMonitor : Component
{
    public FireManager? FindFireWithinDistance(Vector3 origin, float maxDistance) => null; // open
}
