namespace Engine.Animation;

/// <summary>Runs with one state of one animator. Components collect theirs with <see cref="Animator.FindScripts{T}"/>.</summary>
public abstract class StateScript
{
    public virtual void OnEnter(Animator animator, PlayingState state, int layer) { }

    /// <summary>Every frame after the one of entering, also while the state fades in or out.</summary>
    public virtual void OnUpdate(Animator animator, PlayingState state, int layer) { }

    public virtual void OnExit(Animator animator, PlayingState state, int layer) { }
}
