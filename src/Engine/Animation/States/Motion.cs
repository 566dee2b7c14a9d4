namespace Engine.Animation;

/// <summary>What a state plays: a clip, or a blend of several.</summary>
public abstract class Motion : Asset
{
    internal abstract IEnumerable<AnimationClip> Clips { get; }

    /// <summary>Adds the clips that play now with their shares of the weight.</summary>
    internal abstract void Mix(AnimatorParameters parameters, float weight, ClipMix into);
}
