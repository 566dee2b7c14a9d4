namespace App.AI;

/// <summary>Tells by a parameter whether its state plays.</summary>
public sealed class CheckAnimationStatus : StateScript
{
    static readonly NameHash playing = "PlayingAnim";

    public override void OnEnter(Animator animator, PlayingState state, int layer) => animator.SetBool(playing, true);

    public override void OnExit(Animator animator, PlayingState state, int layer) => animator.SetBool(playing, false);
}
