namespace Engine.Animation;

/// <summary>
/// What the components beside an animated one, and its state scripts, are told, in the order in which it happened: once
/// all layers have moved on, so that a listener finds the animator in one piece and may do with it what it likes.
/// </summary>
internal sealed class NoticeQueue(AnimatedComponent owner)
{
    enum Kind { Event, Enter, Exit }

    readonly List<(Kind Kind, ClipEvent? Event, StateScript? Script, PlayingState State, int Layer)> waiting = new(16);

    public void Add(ClipEvent found) => waiting.Add((Kind.Event, found, null, default, 0));

    public void Enter(StateScript[] scripts, PlayingState state, int layer) => Add(Kind.Enter, scripts, state, layer);

    public void Exit(StateScript[] scripts, PlayingState state, int layer) => Add(Kind.Exit, scripts, state, layer);

    public void Tell()
    {
        // Listeners may cause new notices; they are told in the same round.
        for (var i = 0; i < waiting.Count && !owner.IsDestroyed; i++)
        {
            var (kind, found, script, state, layer) = waiting[i];
            if (found is not null)
                owner.Object.Send(found.Method, found.Argument);
            else if (kind == Kind.Enter)
                Tell(script!, static (script, animator, state, layer) => script.OnEnter(animator, state, layer), state, layer);
            else
                Tell(script!, static (script, animator, state, layer) => script.OnExit(animator, state, layer), state, layer);
        }
        waiting.Clear();
    }

    public void Update(StateScript[] scripts, PlayingState state, int layer)
    {
        foreach (var script in scripts)
            Tell(script, static (script, animator, state, layer) => script.OnUpdate(animator, state, layer), state, layer);
    }

    void Add(Kind kind, StateScript[] scripts, PlayingState state, int layer)
    {
        foreach (var script in scripts)
            waiting.Add((kind, null, script, state, layer));
    }

    void Tell(StateScript script, Action<StateScript, Animator, PlayingState, int> call, PlayingState state, int layer)
    {
        try
        {
            call(script, (Animator)owner, state, layer);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, owner);
        }
    }
}
