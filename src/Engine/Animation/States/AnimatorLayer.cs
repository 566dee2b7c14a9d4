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

    /// <summary>Adds its movement to the pose below instead of replacing it.</summary>
    public bool additive;

    public List<AnimatedState> States { get; } = [];

    public List<AnimatorTransition> Transitions { get; } = [];
}
