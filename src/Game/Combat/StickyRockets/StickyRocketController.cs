namespace App.Weapons;

/// <summary>The hero sticks rockets onto cars and people and launches them together.</summary>
public sealed class StickyRocketController : Component, IResetable
{
    public bool CanStickRocket { get; private set; } // open

    public bool CanLaunchRockets { get; private set; } // open

    public int AvailableRocketCount { get; private set; } // open

    public void RefreshRocketCount() { } // open

    public void ResetStates() { } // open
}
