namespace App.Player;

/// <summary>Somebody who is thrown out goes where his movement carries him.</summary>
public sealed class ThrowOutVictimBehavior : StateScript
{
    public override void OnEnter(Animator animator, PlayingState state, int layer) => animator.rootMotion = true;

    public override void OnExit(Animator animator, PlayingState state, int layer) => animator.rootMotion = false;
}
