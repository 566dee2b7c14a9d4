namespace App.AI;

/// <summary>For somebody who belongs to a place and never walks: what he does stops in the ice.</summary>
public sealed class FreezesInPlace : Component, IParalyzable, IResetable
{
    Animator animator = null!;
    float? ownPace;

    protected override void OnCreated() => animator = Find<Animator>()!;

    public void Paralyze(float seconds)
    {
        ownPace ??= animator.speed;
        animator.speed = 0;
        CancelInvokes();
        Invoke(ResetStates, seconds);
    }

    public void ResetStates()
    {
        if (ownPace is not { } pace)
            return;
        CancelInvokes();
        (animator.speed, ownPace) = (pace, null);
    }
}
