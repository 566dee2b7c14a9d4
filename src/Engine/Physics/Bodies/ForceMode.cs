namespace Engine.Physics;

/// <summary>What the numbers given to a body mean. All of them act in the next physics step.</summary>
public enum ForceMode
{
    /// <summary>Newtons (or newton metres) for the length of one step.</summary>
    Force,

    /// <summary>Newton seconds at once.</summary>
    Impulse,

    /// <summary>Like a force, whatever the mass.</summary>
    Acceleration,

    /// <summary>Metres (or radians) a second at once, whatever the mass.</summary>
    VelocityChange,
}
