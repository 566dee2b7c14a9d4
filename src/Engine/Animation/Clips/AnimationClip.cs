namespace Engine.Animation;

/// <summary>
/// A movement over time. Every point in time within a clip is a share of its length, 0 to 1, so that a clip can be made
/// slower or faster by its length alone.
/// </summary>
public abstract class AnimationClip : Motion
{
    readonly Lazy<ClipFrames> frames;

    protected AnimationClip(string name, float length)
    {
        if (length <= 0)
            throw new ArgumentException($"The clip '{name}' needs a length above 0 seconds.");
        Name = name;
        Length = length;
        frames = new(Bake);
    }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    /// <summary>Starts again at its end.</summary>
    public bool loop;

    /// <summary>Keeps its own time inside a blend: breathing is not hurried by the steps that are mixed in.</summary>
    public bool ownPace;

    /// <summary>Methods to call on the animated object's components: <c>Events = { { 0.4f, "OnStrike", 1 } }</c>.</summary>
    public ClipEventList Events { get; } = [];

    /// <summary>Writes float parameters of the animator while the clip plays: <c>Curves = { ["JumpHeight"] = … }</c>.</summary>
    public Dictionary<string, Curve> Curves { get; } = [];

    internal override IEnumerable<AnimationClip> Clips => [this];

    internal ClipFrames Frames => frames.Value;

    /// <summary>The names of what the clip moves; known without working out the frames.</summary>
    internal abstract IEnumerable<string> Parts { get; }

    /// <summary>Puts the object into the pose of a time in seconds. For previews and for things that stand still.</summary>
    public void Show(SceneObject on, float seconds) => new PartBinding(on, [this]).Show(this, Share(seconds));

    internal override void Mix(AnimatorParameters parameters, float weight, ClipMix into) => into.Add(this, weight);

    /// <summary>Where in the clip a time lies, 0 to 1.</summary>
    internal float Share(double seconds) => Fold(seconds / Length, loop);

    /// <summary>Folds a time counted in whole clips into 0 to 1: loops start again, others stay at their end.</summary>
    internal static float Fold(double time, bool loop) =>
        (float)(loop ? time - Math.Floor(time) : Math.Clamp(time, 0, 1));

    private protected abstract ClipFrames Bake();
}
