namespace App.Traffic;

/// <summary>Decides whether what blocks a car will ever go away.</summary>
public sealed class VehicleStuckManager : AbstractAIScript
{
    public event Action? OnImobileObstacle { add { } remove { } } // open

    public void MarkSleeping() { } // open

    public void MarkWakeUp() { } // open

    public void UpdateStates(float throttle, float absoluteSpeed) { } // open

    public void ClearImobile() { } // open

    public bool Imobile() => false; // open
}
