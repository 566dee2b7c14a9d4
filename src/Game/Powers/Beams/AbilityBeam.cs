/*
 * Runs a held ray: activation refreshes its strength and aim, updates light it and keep it on the
 * target, and deactivation puts it out. A ray from the hand passes through one more stage, in
 * which MoveArm raises the arm and sets isBeamAnimationReady once it is up. Other rays are ready
 * at activation and light in the next update. The Beam below does the harm by itself; this class
 * only hands it damage, switches it and turns it.
 */
namespace App.Powers;

/// <summary>A ray from the hero's hand to where he aims, for as long as he holds it.</summary>
public sealed class AbilityBeam : Ability
{
    /// <summary>Switched on and off with the ray.</summary>
    public SceneObject? controlledObject;

    /// <summary>What the hero learns to make of this ray.</summary>
    public AttributeType damageModifier, rangeModifier, energyModifier;

    readonly List<IBeamEffect> beamEffects = new(2);
    Beam beam = null!;
    VirtualTarget? virtualTarget;
    PlayerController? playerController;
    ClimbController? climbing;
    RopeController? rope;
    Health? health;
    RagdollHelper? ragdoll;
    PlayerAnimatorHandler? animator;
    bool controlHandAnimation, isActivation, isBeamAnimationReady;

    public override bool AlwaysUpdate => controlHandAnimation;

    bool IsValidState => !(health.Exists() && health.Dead()) && !(ragdoll.Exists() && ragdoll.Ragdolled);

    public override float GetFinalDamage() => Grown(Settings.baseDamage, damageModifier);

    public override float GetFinalRange() => Grown(Settings.maxRange, rangeModifier);

    protected override void OnInitialized()
    {
        FindAllBelow(beamEffects, includeInactive: true);
        virtualTarget = ServiceLocator.Get<VirtualTarget>();
        (playerController, climbing, rope) = (Owner.Find<PlayerController>(), Owner.Find<ClimbController>(), Owner.Find<RopeController>());
        (health, ragdoll, animator) = (Owner.Find<Health>(), Owner.Find<RagdollHelper>(), Owner.Find<PlayerAnimatorHandler>());
        // Inactive objects have to be searched too, because Beam switches its own object off
        // whenever the ray is out.
        beam = FindBelow<Beam>(includeInactive: true)!;
        beam.Initialize(PlayerOwner, Find<AudioSource>());
        DeactivateBeam();
        controlHandAnimation = Holder is BeamAbilityHolder { IsHand: true };
    }

    protected override void OnConfigure()
    {
        foreach (var effect in beamEffects)
            effect.MaxRange = GetFinalRange();
        beam.Damage = GetFinalDamage();
    }

    protected override void OnActivated(Vector3 position)
    {
        // He may have learned something since.
        Configure();
        isActivation = true;
        // Without an arm to raise the ray may light at once; with one, MoveArm decides.
        isBeamAnimationReady = !controlHandAnimation;
        UpdateLookDirection();
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (controlHandAnimation && !MoveArm(deltaTime))
            return;
        // Death or a fall only holds back a ray that is not lit yet, while a lit one is ended
        // through Deactivate.
        var isValid = IsValidState;
        if (isBeamAnimationReady && !beam.IsActive && isValid)
            ActivateBeam();
        if (!beam.IsActive)
            return;
        if (!isValid)
        {
            Deactivate();
            return;
        }
        UpdateLookDirection();
        Noise.Make();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        DeactivateBeam();
        // Clearing isActivation also stops MoveArm, so the arm is not lifted again by updates that
        // come while the ray rests.
        isActivation = isBeamAnimationReady = false;
        if (controlHandAnimation)
            animator.OrNull()?.RayArm = 0;
    }

    protected override void OnOwnerDied() => Deactivate();

    protected override float GetEnergyConsumationModifier() => PlayerOwner.GetAttributeValuePercentual(energyModifier);

    protected override bool CanActivate() => base.CanActivate() && playerController.Exists() && playerController.controlled
        && !(climbing.Exists() && climbing.Running()) && !(rope.Exists() && rope.Running()) && IsValidState;

    /// <summary>
    /// The modifier is a share added to one: a base of 10 with an attribute value of 0.2 gives 12,
    /// and with 0 it stays 10.
    /// </summary>
    float Grown(float value, AttributeType modifier) => value * (1 + PlayerOwner.GetAttributeValuePercentual(modifier));

    void ActivateBeam()
    {
        controlledObject.SetActiveSafe(true);
        beam.Activate();
    }

    void DeactivateBeam()
    {
        controlledObject.SetActiveSafe(false);
        beam.Deactivate();
    }

    /// <summary>Answers whether the arm is on its way up. A ray that rests leaves it alone: another one may need it.</summary>
    bool MoveArm(float deltaTime)
    {
        if (!animator.Exists() || !isActivation)
            return false;
        animator.MoveRayArm(deltaTime);
        // True only between the raised arm and the lit ray. At RayArm 0.9 the update goes on
        // without lighting; at 1 the ray lights in the same update, and the next one sets this
        // back to false while the ray burns on.
        isBeamAnimationReady = !beam.IsActive && animator.RayArm >= 1;
        return true;
    }

    void UpdateLookDirection()
    {
        if (!virtualTarget.Exists())
            return;
        var aim = virtualTarget.Transform.Position;
        // The owner takes the aim at his own height, so he turns without tipping over; the ray
        // itself follows the aim up and down.
        Owner.Transform.LookAt(aim with { Y = Owner.Transform.Position.Y });
        Transform.LookAt(aim);
    }
}
