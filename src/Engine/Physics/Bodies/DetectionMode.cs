namespace Engine.Physics;

/// <summary>How a body looks for things in its way.</summary>
public enum DetectionMode
{
    /// <summary>Swept only while it is so fast that it could pass through a wall.</summary>
    Automatic,

    /// <summary>Always swept.</summary>
    Continuous,
}
