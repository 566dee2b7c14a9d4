namespace Engine.Animation;

/// <summary>One state on its way through time.</summary>
internal sealed class StatePlay
{
    /// <summary>The share from which on a movement shows among others.</summary>
    const float Noticed = 0.25f;

    bool hasJustBegun;
    double seconds;

    public StatePlan State { get; private set; } = null!;

    /// <summary>Counted in whole lengths. Double, because idle states run for hours.</summary>
    public double Time { get; private set; }

    public ClipMix Mix { get; } = new();

    /// <summary>Its scripts have been told of the entering in this frame, so the first update is the next one.</summary>
    public bool IsNew { get; set; }

    /// <summary>In seconds, at the animator's normal speed.</summary>
    public float Length =>
        (State.State.length > 0 ? State.State.length : Mix.Length > 0 ? Mix.Length : 1) / MathF.Max(State.State.speed, 1e-6f);

    /// <summary>Where the clips stand, 0 to 1.</summary>
    public float Share => AnimationClip.Fold(Time, State.Loops);

    /// <summary>Where one of its clips stands.</summary>
    public float ShareOf(AnimationClip clip) => clip.ownPace ? clip.Share(seconds) : Share;

    public PlayingState Info => new(State, Length, Time);

    public void Start(StatePlan state, float time, AnimatorParameters parameters)
    {
        State = state;
        Time = time;
        seconds = 0;
        IsNew = hasJustBegun = true;
        Choose(parameters);
    }

    /// <summary>Parameters may have changed what a blend plays.</summary>
    public void Refresh(AnimatorParameters parameters)
    {
        var stood = Mix.InStep < Noticed;
        Choose(parameters);
        if (stood && Mix.InStep >= Noticed && State.State.setOff is { } start)
            Time = Math.Floor(Time) + start;
    }

    void Choose(AnimatorParameters parameters)
    {
        Mix.Clear();
        State.State.Motion?.Mix(parameters, 1, Mix);
    }

    /// <summary>Seconds until a share of the state has been played; negative when it is past for good.</summary>
    public float SecondsUntil(float exit)
    {
        var next = State.Loops ? Math.Floor(Time - exit) + 1 + exit : exit;
        return (float)((next - Time) * Length);
    }

    /// <summary>Goes on, notes the clip events on the way and answers how the person was carried.</summary>
    public RootStep Advance(float delta, NoticeQueue notices)
    {
        var from = Time;
        Time += delta / Length;
        seconds += delta;
        Mix.Heaviest?.Events.Note(from, Time, State.Loops, hasJustBegun, notices);
        hasJustBegun = false;

        var step = new RootStep();
        for (var i = 0; i < Mix.Count; i++)
            if (Mix[i].Clip.Frames.Travels)
                step = Sum(step, Travel(Mix[i].Clip.Frames, from) * Mix[i].Weight);
        return step;
    }

    RootStep Travel(ClipFrames frames, double from)
    {
        if (!State.Loops)
            return frames.Travel((float)Math.Min(from, 1), (float)Math.Min(Time, 1));
        var rounds = (int)(Math.Floor(Time) - Math.Floor(from));
        var (start, end) = ((float)(from - Math.Floor(from)), (float)(Time - Math.Floor(Time)));
        if (rounds == 0)
            return frames.Travel(start, end);
        var step = frames.Travel(start, 1);
        for (; rounds > 1; rounds--)
            step += frames.Travel(0, 1);
        return step + frames.Travel(0, end);
    }

    static RootStep Sum(RootStep a, RootStep b) => new(a.Move + b.Move, a.Turn + b.Turn);
}
