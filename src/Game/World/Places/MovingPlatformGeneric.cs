namespace App;

/// <summary>Carries whoever stands on it: the floor of a train.</summary>
public sealed class MovingPlatformGeneric : Component
{
    /// <summary>Must not push its own passengers.</summary>
    public TrainBumper? assignedHumanBumper;

    /// <summary>Those who ride.</summary>
    public List<Health> attachedHealths { get; } = []; // open
}
