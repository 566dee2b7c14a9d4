namespace Engine.Animation;

/// <summary>Plays one clip after the other on the parts below its object, for things that need no states.</summary>
public sealed class ClipPlayer : AnimatedComponent
{
    public AnimationClip? clip;
    public bool playAtStart;
    public float speed = 1;

    readonly NoticeQueue notices;
    PartBinding? binding;
    AnimationClip? boundClip;
    double time;
    bool hasJustBegun;

    public ClipPlayer() => notices = new(this);

    /// <summary>Ends by itself with a clip that does not loop.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>From its beginning, also when it plays already.</summary>
    public void Play(AnimationClip? other = null)
    {
        clip = other ?? clip;
        time = 0;
        IsPlaying = hasJustBegun = clip is not null;
    }

    /// <summary>Leaves the parts as they are.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Puts the parts where the clip has them at a time in seconds, without playing.</summary>
    public void Show(float seconds)
    {
        if (clip is null)
            return;
        if (boundClip != clip)
            binding = new(Object, [boundClip = clip], binding);
        binding!.Show(clip, clip.Share(seconds));
    }

    protected override void OnFirstFrame()
    {
        if (playAtStart)
            Play();
    }

    internal override void Animate()
    {
        if (!IsPlaying || clip is not { } playing)
            return;
        var from = time;
        time += Time.Delta * speed / playing.Length;
        playing.Events.Note(from, time, playing.loop, hasJustBegun, notices);
        hasJustBegun = false;
        Show((float)(time * playing.Length));
        if (!playing.loop && time >= 1)
            Stop();
        notices.Tell();
    }
}
