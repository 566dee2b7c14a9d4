namespace App.Fighting;

/// <summary>Plays a movement on a person's animator and follows it from state to state.</summary>
public sealed class FightMovementHandler(Animator animator, Health health)
{
    public const string AnimationStatesPrefix = "Base Layer.AdvancedFightMachine.";

    /// <summary>From the old movement to the new one, either may be missing.</summary>
    public event Action<FightMovementDefinition?, FightMovementDefinition?>? OnMovementChange;

    /// <summary>From the old state to the new one, either may be missing.</summary>
    public event Action<AnimationDefinition?, AnimationDefinition?>? OnAnimationChange;

    public FightMovementDefinition? Definition { get; private set; }

    /// <summary>The one started last, also after its end.</summary>
    public FightMovementDefinition? LastDefinition { get; private set; }

    public AnimationDefinition? AnimationDefinition { get; private set; }

    public void Run(FightMovementDefinition definition) // open
    {
        _ = animator;
        LastDefinition = Definition = definition;
        AnimationDefinition = definition.animations[0];
        OnMovementChange?.Invoke(null, definition);
        OnAnimationChange?.Invoke(null, AnimationDefinition);
    }

    public void UpdateStates() { } // open

    public void Clear() => Definition = null; // open

    public bool MustExit() => false; // open

    public bool MustRagdollize() => WillRagdollize(); // open

    public bool WillRagdollize(FightMovementDefinition? definition = null) =>
        (definition ?? Definition) is { alwaysRagdollize: true } || health.Dead();
}
