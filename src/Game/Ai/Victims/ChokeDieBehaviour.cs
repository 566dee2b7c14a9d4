namespace App.AI;

/// <summary>Chokes to death, and has no thought left for revenge.</summary>
public sealed class ChokeDieBehaviour : DanceDieBehaviour
{
    AggressionTracker? tracker;

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        base.OnEnter(animator, state, layer);
        tracker = animator.FindBelow<AggressionTracker>(includeInactive: true);
    }

    protected override void Suffer(Animator animator)
    {
        base.Suffer(animator);
        tracker.OrNull()?.ClearAggresion();
    }
}
