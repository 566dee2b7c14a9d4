namespace Engine.Animation;

/// <summary>One layer's tables with every name looked up.</summary>
internal sealed class LayerPlan
{
    public readonly AnimatorLayer Layer;
    public readonly StatePlan[] States;

    /// <summary>The numbers of all parts that the controller's clips move.</summary>
    public readonly int[] Parts;

    /// <summary>The state of the first layer to which this one belongs; null for a layer that always counts.</summary>
    public readonly StatePlan? Home;

    readonly Dictionary<int, StatePlan> byHash = [];

    /// <param name="first">The first layer, for all others.</param>
    public LayerPlan(AnimatorLayer layer, ControllerPlan controller, LayerPlan? first)
    {
        Layer = layer;
        Parts = controller.Parts;
        if (layer.States.Count == 0)
            throw new InvalidOperationException($"The layer '{layer.Name}' of '{controller.Name}' has no states.");
        States = [.. layer.States.Select((state, number) => new StatePlan(layer, state, number))];

        // The full path wins over the path within the layer, and that over the bare name, which several groups may use.
        foreach (var state in States)
            byHash.TryAdd(state.PathHash, state);
        foreach (var state in States)
            byHash.TryAdd(NameHash.Of(state.State.Name), state);
        foreach (var state in States)
            byHash.TryAdd(state.NameHash, state);

        foreach (var transition in layer.Transitions)
        {
            var target = Find(transition.To) ?? throw Missing(transition.To);
            var plan = new TransitionPlan(transition, target, controller);
            var from = States.Where(state => Starts(transition.From, state)).ToArray();
            if (from.Length == 0)
                throw Missing(transition.From);
            foreach (var state in from)
                if (state != target || !IsGroup(transition.From))
                    state.Transitions.Add(plan);
        }

        if (layer.within is { } home)
            Home = first?.Find(home) ?? throw Missing(home);

        Exception Missing(string state) =>
            new InvalidOperationException($"The layer '{layer.Name}' of '{controller.Name}' has no state '{state}'.");
    }

    public StatePlan? Find(NameHash state) => byHash.GetValueOrDefault(state.Value);

    static bool IsGroup(string from) => from.EndsWith('*');

    bool Starts(string from, StatePlan state) =>
        IsGroup(from) ? state.State.Name.StartsWith(from[..^1], StringComparison.Ordinal) : Find(from) == state;
}
