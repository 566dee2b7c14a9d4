namespace Engine.Animation;

/// <summary>One state machine of an animator, laid over the layers before it. It starts in its first state.</summary>
public sealed class AnimatorLayer(string name)
{
    /// <summary>The first word of the full path of every state: "Base Layer.Grounded".</summary>
    public string Name { get; } = name;

    /// <summary>At the start; the first layer always counts fully.</summary>
    public float weight = 1;

    /// <summary>The bones it moves; unset, the whole body.</summary>
    public BodyMask? mask;

    /// <summary>
    /// A state of the first layer. This one then lies right over it, comes and goes with it, and waits in its own first state meanwhile:
    /// movements that play once while the rules see the same state.
    /// </summary>
    public string? within;

    /// <summary>Adds its movement to the pose below instead of replacing it.</summary>
    public bool additive;

    public List<AnimatedState> States { get; } = [];

    public List<AnimatorTransition> Transitions { get; } = [];
}
