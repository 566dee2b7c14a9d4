namespace App.Player;

/// <summary>
/// The way to a human's animator: its parameters, layers and states, which rules read and write here. Names stand only where a single
/// rule plays a gesture, or moves somebody who has no mind.
/// What concerns flying also reaches the wings of those who wear some.
/// </summary>
public sealed partial class PlayerAnimatorHandler : Component, IResetable
{
    /// <summary>All states and blends. Each is made when it is first read.</summary>
    static readonly Func<PlayerAnimatorHandler, object?>[] movements =
    [
        .. typeof(PlayerAnimatorHandler).GetProperties()
            .Where(static one => one.PropertyType == typeof(AnimatorState) || one.PropertyType == typeof(AnimatorMachine)
                || one.PropertyType == typeof(AutoBlend))
            .Select(static one => one.GetMethod!.CreateDelegate<Func<PlayerAnimatorHandler, object?>>()),
    ];

    /// <summary>Ways of an arm in a second, from hanging down to stretched out.</summary>
    const float RayArmSpeed = 7;

    WingsAnimationHandler? wings;
    Animator? animator;

    public Animator Animator => animator.Exists() ? animator : animator = this.GetComponentInChildrenSafe<Animator>(includeInactive: true)!;

    // The layers' places are part of what the animator promises.
    public float TorsoGunLayerWeight { get => Animator.GetLayerWeight(1); set => Animator.SetLayerWeight(1, value); }
    public float LaserHandLayerWeight { get => Animator.GetLayerWeight(2); set => Animator.SetLayerWeight(2, value); }
    public float GrenadeLayerWeight { get => Animator.GetLayerWeight(3); set => Animator.SetLayerWeight(3, value); }
    public float HoldObjectLayerWeight { get => Animator.GetLayerWeight(4); set => Animator.SetLayerWeight(4, value); }

    /// <summary>How far the arm is up from whose hand a ray comes, 0 to 1.</summary>
    public float RayArm
    {
        get => LaserHandLayerWeight;
        set
        {
            // Asked in every frame: while the arm rests, whoever holds blades sets the blend for himself.
            if (value != LaserHandLayerWeight)
                LaserHandLayerWeight = IdleBlend = value;
        }
    }

    protected override void OnCreated()
    {
        wings = Find<WingsAnimationHandler>();
        // Best now, and not when somebody gets into a car.
        foreach (var movement in movements)
            movement(this);
    }

    /// <param name="seconds">For which it goes up; below 0, down.</param>
    public void MoveRayArm(float seconds) => RayArm = Math.Clamp(RayArm + RayArmSpeed * seconds, 0, 1);

    public void ResetStates()
    {
        Animator.Enabled = true;
        ResetRagdollDependendingParam(IsKinematic: true);
        GroundedState.RunPrompt();
    }

    /// <summary>Whoever falls or gets up no longer chokes, nor is he knocked out later by a blow that he got as he lay there.</summary>
    public void ResetRagdollDependendingParam(bool IsKinematic)
    {
        Choke = 0;
        Animator.ResetTrigger(HumanParameter.KOHit);
    }

    /// <summary>For what his wings do as well, if he has any.</summary>
    void Set(NameHash parameter, float value)
    {
        Animator.SetFloat(parameter, value);
        if (wings.Exists() && wings.wingsAnimator.Exists())
            wings.wingsAnimator.SetFloat(parameter, value);
    }

    void Set(NameHash parameter, bool value) => Set(parameter, value ? 1f : 0);
}
