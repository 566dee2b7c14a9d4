namespace App.AI;

/// <summary>How a helicopter's gunner fights.</summary>
public sealed class HelicopterAIConfig : Component
{
    /// <summary>Metres.</summary>
    public float maxAimDistance = 300;

    /// <summary>Seconds of a burst, and of the pause after it.</summary>
    public float maxShootingDuration = 3, delayAfterShooting = 2;

    /// <summary>On average.</summary>
    public float rocketsPerMinute = 6;
}
