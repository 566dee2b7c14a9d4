namespace App.Fighting;

/// <summary>Plays a movement on a person's animator and follows it from state to state, wherever the animator leads.</summary>
public sealed class FightMovementHandler(Animator animator, Health health)
{
    public const string AnimationStatesPrefix = "Base Layer.AdvancedFightMachine.";

    /// <summary>Share of the state before that a movement fades in over, when it doesn't say itself.</summary>
    const float UsualTransition = 0.25f;

    /// <summary>Seconds. Standing is a long state; a blow out of it must not take forever to begin.</summary>
    const float LongestTransition = 0.12f;

    /// <summary>Seconds; nothing ends a movement before its first state was seen playing.</summary>
    const float NotKnownYet = 999;

    float exceedAnimationTime, remainingAnimationTime;
    float runTime;
    bool isInTransition;

    /// <summary>From the old movement to the new one; either may be missing.</summary>
    public event Action<FightMovementDefinition?, FightMovementDefinition?>? OnMovementChange;

    /// <summary>From the old state to the new one; either may be missing.</summary>
    public event Action<AnimationDefinition?, AnimationDefinition?>? OnAnimationChange;

    public FightMovementDefinition? Definition { get; private set; }

    /// <summary>The one started last, also after its end.</summary>
    public FightMovementDefinition? LastDefinition { get; private set; }

    /// <summary>The state that plays now.</summary>
    public AnimationDefinition? AnimationDefinition { get; private set; }

    public void Run(FightMovementDefinition definition)
    {
        var (oldMovement, oldAnimation) = (Definition, AnimationDefinition);
        runTime = Time.Now;
        Definition = LastDefinition = definition;
        var first = AnimationDefinition = definition.animations[0];
        var share = first.useCustomTransition ? first.customTransitionDuration : UsualTransition;
        animator.CrossFadeSeconds(first.Hash, MathF.Min(share * animator.GetState().Length, LongestTransition));
        isInTransition = true;
        exceedAnimationTime = 0;
        remainingAnimationTime = NotKnownYet;
        OnMovementChange?.Invoke(oldMovement, definition);
        OnAnimationChange?.Invoke(oldAnimation, first);
    }

    /// <summary>Every frame while there is a movement.</summary>
    public void UpdateStates()
    {
        if (Definition is null || runTime == Time.Now)
            return;
        var (current, next) = (animator.GetState(), animator.GetNextState());
        if (next.PathHash == AnimationDefinition!.Hash || TryUpdateAnimationDefinition(next))
            Measure(next);
        else if (current.PathHash == AnimationDefinition.Hash || TryUpdateAnimationDefinition(current))
            Measure(current);
        else
            Clear();
    }

    /// <summary>Takes another state of the movement as the one that plays, when it is one.</summary>
    public bool TryUpdateAnimationDefinition(PlayingState state)
    {
        foreach (var animation in Definition!.animations)
        {
            if (animation == AnimationDefinition || animation.Hash != state.PathHash)
                continue;
            var old = AnimationDefinition;
            AnimationDefinition = animation;
            OnAnimationChange?.Invoke(old, animation);
            return true;
        }
        return false;
    }

    public void Clear()
    {
        var (oldMovement, oldAnimation) = (Definition, AnimationDefinition);
        Definition = null;
        AnimationDefinition = null;
        isInTransition = false;
        exceedAnimationTime = remainingAnimationTime = 0;
        if (oldMovement is not null)
            OnMovementChange?.Invoke(oldMovement, null);
        if (oldAnimation is not null)
            OnAnimationChange?.Invoke(oldAnimation, null);
    }

    /// <summary>The movement has played far enough to be left.</summary>
    public bool MustExit() =>
        AnimationDefinition is { } animation && !isInTransition && remainingAnimationTime <= animation.maxRemainExitTime;

    /// <summary>It is time for the victim to drop.</summary>
    public bool MustRagdollize() =>
        Definition is { } movement && WillRagdollize(movement) && exceedAnimationTime >= movement.ragdollTime;

    /// <summary>The given movement, or the one that plays, ends on the ground.</summary>
    public bool WillRagdollize(FightMovementDefinition? definition = null) =>
        (definition ?? Definition) is { alwaysRagdollize: true } || health.Dead();

    void Measure(PlayingState state)
    {
        exceedAnimationTime = state.Length * state.NormalizedTime;
        remainingAnimationTime = state.Length * (1 - state.NormalizedTime);
        isInTransition = animator.IsInTransition();
    }
}
