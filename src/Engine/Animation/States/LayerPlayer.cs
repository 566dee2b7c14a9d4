namespace Engine.Animation;

/// <summary>
/// Plays one layer of one animator. While a state fades into another, both play on. At most one new state begins in a frame,
/// so that code that looks once a frame never misses one.
/// </summary>
internal sealed class LayerPlayer
{
    /// <summary>Held poses that nobody holds any more, and some that nobody has held yet.</summary>
    static readonly Stack<PoseSum> spare = new(Enumerable.Range(0, 48).Select(static _ => new PoseSum()));

    readonly LayerPlan plan;
    readonly int number;
    readonly AnimatorParameters parameters;
    readonly NoticeQueue notices;
    readonly StateScript[][] scripts;

    StatePlay current = new(), next = new();
    float fadeLength, fadeTime;

    /// <summary>The pose in which a fade was cut off by another one; it stands in for the current state.</summary>
    PoseSum? held;

    public LayerPlayer(LayerPlan plan, int number, AnimatorParameters parameters, NoticeQueue notices)
    {
        (this.plan, this.number, this.parameters, this.notices) = (plan, number, parameters, notices);
        Weight = number == 0 ? 1 : plan.Layer.weight;
        if (spare.TryPeek(out var last) && last.Turns.Length < AnimatedParts.Count)
            foreach (var pose in spare)
                pose.Clear(AnimatedParts.Count);
        scripts = [.. plan.States.Select(state => state.State.scripts.Select(make => make()).ToArray())];
        Enter(current, plan.States[0], 0);
    }

    public float Weight { get; set; }

    public BodyMask? Mask => plan.Layer.mask;

    public bool IsAdditive => plan.Layer.additive;

    public bool IsFading { get; private set; }

    public PlayingState Current => current.Info;

    public PlayingState Next => IsFading ? next.Info : default;

    public AnimationClip? Clip => (IsFading ? next : current).Mix.Heaviest;

    public IEnumerable<StateScript> Scripts => scripts.SelectMany(some => some);

    float FadeShare => IsFading ? Maths.SmoothStep(fadeTime / fadeLength) : 0;

    public StatePlan? Home => plan.Home;

    public StatePlan? Find(NameHash state) => plan.Find(state);

    /// <summary>How much of the pose a state makes up, 0 to 1.</summary>
    public float ShareOf(StatePlan state) =>
        (current.State == state && held is null ? 1 - FadeShare : 0) + (IsFading && next.State == state ? FadeShare : 0);

    /// <summary>Back in the first state, as at the start.</summary>
    public void Rest()
    {
        if (current.State != plan.States[0] || IsFading)
            Begin(plan.States[0], 0, 0);
    }

    /// <summary>Goes on by some seconds and answers how the person was carried.</summary>
    public RootStep Advance(float seconds)
    {
        current.Refresh(parameters);
        if (IsFading)
            next.Refresh(parameters);

        var step = AdvanceFade(ref seconds);
        if (IsFading)
            return step;
        if (FindTransition(seconds, out var wait) is { } transition)
        {
            step += current.Advance(wait, notices);
            seconds -= wait;
            transition.TakeTriggers(parameters);
            Begin(transition.Target, transition.StartAt, transition.Over);
            step += AdvanceFade(ref seconds);
            if (IsFading)
                return step;
        }
        return step + current.Advance(seconds, notices);
    }

    public void Begin(StatePlan state, float time, float fade)
    {
        if (IsFading)
            CutFade(keepPose: fade > 0);
        if (fade > 0)
        {
            (IsFading, fadeLength, fadeTime) = (true, fade, 0);
            Enter(next, state, time);
            return;
        }
        notices.Exit(scripts[current.State.Number], current.Info, number);
        LetGo();
        Enter(current, state, time);
    }

    public void UpdateScripts()
    {
        Update(current);
        if (IsFading)
            Update(next);

        void Update(StatePlay play)
        {
            if (!play.IsNew)
                notices.Update(scripts[play.State.Number], play.Info, number);
            play.IsNew = false;
        }
    }

    /// <summary>Adds what the clips write into parameters.</summary>
    public void AddCurves()
    {
        AddCurves(current, 1 - FadeShare);
        if (IsFading)
            AddCurves(next, FadeShare);
    }

    public void AddPose(PoseSum into, ReadOnlySpan<int> parts)
    {
        var share = FadeShare;
        if (held is not null)
            into.Add(held, parts, 1 - share);
        else
            AddPose(current, 1 - share, into);
        if (IsFading)
            AddPose(next, share, into);
    }

    RootStep AdvanceFade(ref float seconds)
    {
        if (!IsFading)
            return default;
        var part = MathF.Min(seconds, fadeLength - fadeTime);
        var before = FadeShare;
        fadeTime += part;
        seconds -= part;
        var share = (before + FadeShare) / 2;
        var (leaving, coming) = (current.Advance(part, notices), next.Advance(part, notices));
        if (fadeTime >= fadeLength - 1e-6f)
            EndFade();
        return new(Vector3.Lerp(leaving.Move, coming.Move, share), Maths.LerpUnclamped(leaving.Turn, coming.Turn, share));
    }

    void EndFade()
    {
        notices.Exit(scripts[current.State.Number], current.Info, number);
        (current, next) = (next, current);
        IsFading = false;
        LetGo();
    }

    void LetGo()
    {
        if (held is not null)
            spare.Push(held);
        held = null;
    }

    void CutFade(bool keepPose)
    {
        PoseSum? pose = null;
        if (keepPose)
        {
            pose = spare.TryPop(out var used) ? used : new();
            pose.Clear(AnimatedParts.Count);
            AddPose(pose, plan.Parts);
        }
        EndFade();
        held = pose;
    }

    /// <summary>The first transition that can be taken within this time, and how long it waits for its moment.</summary>
    TransitionPlan? FindTransition(float seconds, out float wait)
    {
        foreach (var transition in current.State.Transitions)
        {
            wait = transition.Exit is { } exit ? MathF.Max(0, current.SecondsUntil(exit)) : 0;
            // Fifty steps of 0.02 s are a hair less than a second.
            if (wait > seconds + 1e-5f || !transition.Holds(parameters))
                continue;
            wait = MathF.Min(wait, seconds);
            return transition;
        }
        wait = 0;
        return null;
    }

    void Enter(StatePlay play, StatePlan state, float time)
    {
        play.Start(state, time, parameters);
        notices.Enter(scripts[state.Number], play.Info, number);
    }

    void AddCurves(StatePlay play, float share)
    {
        for (var i = 0; i < play.Mix.Count; i++)
            if (play.Mix[i].Clip.Curves.Count > 0)
                foreach (var (parameter, curve) in play.Mix[i].Clip.Curves)
                    parameters[NameHash.Of(parameter)] += curve.At(play.ShareOf(play.Mix[i].Clip)) * share * play.Mix[i].Weight;
    }

    static void AddPose(StatePlay play, float share, PoseSum into)
    {
        for (var i = 0; i < play.Mix.Count; i++)
            into.Add(play.Mix[i].Clip, play.ShareOf(play.Mix[i].Clip), share * play.Mix[i].Weight);
    }
}
