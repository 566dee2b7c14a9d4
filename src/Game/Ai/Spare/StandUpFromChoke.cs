namespace App.AI;

/// <summary>Gets up from a choke, and is angry about it.</summary>
public sealed class StandUpFromChoke : StateScript
{
    /// <summary>Seconds before the state's end.</summary>
    const float ReadyBeforeEnd = 0.5f;

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (state.Remaining() < ReadyBeforeEnd)
            animator.SetInt(HumanParameter.Choke, 0);
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        if (animator.TryFind(out Health? health) && !health.Dead())
            health.ApplyDamage(1, DamageTypes.Punch, ServiceLocator.GetPlayerModel().HeroObject);
    }
}
