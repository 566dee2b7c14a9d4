/*
 * Raises Attack once attackTime has run out in this animator state, with Enter and Exit around it;
 * id goes along so that a listener can tell the blows apart.
 */
namespace App.Bosses;

/// <summary>Times a plain blow.</summary>
public sealed class BossAttackBehaviour : StateScript
{
    public int id;

    /// <summary>Seconds until it hits.</summary>
    public float attackTime = 0.11f;
    public HitType hitType = new();

    readonly DurationTimer timer = new();

    public Action<int>? Enter { get; set; }

    public Action<int>? Exit { get; set; }

    public Action<int>? Attack { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke(id);
        timer.Run(attackTime);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (timer.TryFinish())
            Attack?.Invoke(id);
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        // A blow cut short before attackTime ends here: Exit is raised although Attack was not.
        timer.Stop();
        Exit?.Invoke(id);
    }
}
