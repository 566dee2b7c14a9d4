namespace App.AI;

/// <summary>Ends what a hit from afar has set.</summary>
public sealed class RemoteHitBehaviour : StateScript
{
    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        if (animator.TryFind(out PlayerAnimatorHandler? handler))
            (handler.KOAnimationID, handler.Choke) = (0, 0);
    }
}
