namespace Engine.Animation;

/// <summary>One state with its names as numbers and the transitions that lead out of it.</summary>
internal sealed class StatePlan(AnimatorLayer layer, AnimatedState state, int number)
{
    public readonly AnimatedState State = state;
    public readonly int Number = number;
    public readonly string Path = $"{layer.Name}.{state.Name}";
    public readonly int PathHash = Animation.NameHash.Of($"{layer.Name}.{state.Name}");
    public readonly int NameHash = Animation.NameHash.Of(state.Name[(state.Name.LastIndexOf('.') + 1)..]);
    public readonly bool Loops = state.Loops;
    public readonly List<TransitionPlan> Transitions = [];
}
