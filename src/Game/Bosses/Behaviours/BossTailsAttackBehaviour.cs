/// <summary>Says when the tails may grab, and how hard they snap.</summary>
public sealed class BossTailsAttackBehaviour : BossConditableBaseBehaviour
{
    public int Id;
    public HitType SnapHitType = new();

    public Action<int>? Enter { get; set; }

    public Action<int>? Exit { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer) => Enter?.Invoke(Id);

    public override void OnExit(Animator animator, PlayingState state, int layer) => Exit?.Invoke(Id);
}
