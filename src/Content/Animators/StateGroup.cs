namespace Content.Animators;

/// <summary>A few states that belong together, with the ways into and out of them. A controller is a list of groups.</summary>
/// <param name="Transitions">Those of groups listed earlier are taken first.</param>
sealed record StateGroup(AnimatedState[] States, AnimatorTransition[] Transitions)
{
    public void AddTo(AnimatorLayer layer)
    {
        layer.States.AddRange(States);
        layer.Transitions.AddRange(Transitions);
    }
}
