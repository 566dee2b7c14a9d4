/*
 * Initialization finds the centre point and hides the shark; StartAttack then shows it at the
 * victim and, after a short wait, gives the animator a random attack. Until SharkControllsPlayer
 * runs, the shark copies the victim's pose every frame; from then on the victim hangs below the
 * centre point as its child. FinishAttack gives his bodies their physics back and hides both, and
 * LetGo detaches him and turns his animator on again. GiveUp ends a hunt before he is held.
 */
using System.Collections;

namespace App.AI;

/// <summary>
/// A shark that circles one victim, strikes, and drags him under. The movements of its attacks call what happens in them.
/// </summary>
public sealed class QvSharkController : Component
{
    const string AttackType = nameof(AttackType);

    /// <summary>Attacks are numbered from 1.</summary>
    const int Attacks = 3;

    const float ShortestWait = 1.5f, LongestWait = 2, BloodTime = 3;

    /// <summary>Metres below the centre point at which a victim hangs.</summary>
    const float HoldingDepth = 15;

    public SceneObject? bloodParticles;
    public ParticleSystem? waterJetParticles, waterBackGroundParticles;
    public AudioClip[] sharkAttackSound = [], splashWaterSound = [], chramstSound = [];

    /// <summary>
    /// Gravity and frozen axes of each body as they were before Hold changed them.
    /// </summary>
    readonly List<RBToRepair> rbRepairs = [];
    SceneObject? sharkTarget;
    VehicleComponents? vehicleComponents;
    Animator animatorShark = null!;
    Transform centerPoint = null!;
    Transform? ragdollPart;
    Vector3 ragdollPositionINI;
    Quaternion ragdollRotationINI;
    /// <summary>
    /// Decides who follows whom in OnFrame: false, the shark goes with the victim; true, the
    /// victim's main part is pinned.
    /// </summary>
    bool bIsPlayerControlledByShark;

    /// <summary>It has come for somebody and does not hold him yet.</summary>
    public bool IsFollowing => Object.Active && !bIsPlayerControlledByShark;

    /// <summary>Has to run before the first attack.</summary>
    public void Initialization()
    {
        // First throws when no direct child has this name.
        centerPoint = Object.Children.First(static child => child.Name == "CenterPoint").Transform;
        animatorShark = this.GetComponentSafe<Animator>()!;
        Object.Active = false;
    }

    public void StartAttack(SceneObject target, VehicleComponents? targetVehicleComponents)
    {
        bIsPlayerControlledByShark = false;
        (sharkTarget, vehicleComponents) = (target, targetVehicleComponents);
        Transform.Position = target.Transform.Position;
        Object.Active = true;
        StartRoutine(Attack());
    }

    /// <summary>Its victim has got away in time.</summary>
    public void GiveUp()
    {
        // Restores nothing, so it belongs before the victim is held; DeepWater asks IsFollowing
        // first. With the target forgotten, a later LetGo does nothing.
        sharkTarget = null;
        Object.Active = false;
    }

    /// <summary>Who comes back to life is seen again.</summary>
    public void LetGo()
    {
        // If FinishAttack has already run, this is skipped, but the victim is still a child of the
        // shark and has to be detached below.
        if (bIsPlayerControlledByShark)
            FinishAttack();
        if (!sharkTarget.Exists())
            return;
        sharkTarget.SetParent(null);
        sharkTarget.Find<Animator>().OrNull()?.Enabled = true;
        sharkTarget = null;
    }

    public void SharkControllsPlayer()
    {
        // The target is gone after GiveUp or LetGo, and a call that comes then has nobody to
        // seize.
        if (!sharkTarget.Exists())
            return;
        vehicleComponents.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        Transform.Rotation = sharkTarget.Transform.Rotation;
        bIsPlayerControlledByShark = true;
        sharkTarget.SetParent(centerPoint.Object);
        sharkTarget.Transform.SetLocalPose(new(0, -HoldingDepth, 0), Quaternion.Identity);
        sharkTarget.Find<Health>().OrNull()?.Kill(0, null);
        sharkTarget.Find<Animator>().OrNull()?.Enabled = false;
        Hold(sharkTarget);
    }

    /// <summary>The victim stays with it, and is hidden with it.</summary>
    public void FinishAttack()
    {
        // Puts the main part in its place once more before the bodies can move again.
        PinVictim();
        foreach (var (body, useGravity, constraints) in rbRepairs)
            if (body.Exists())
                (body.useGravity, body.frozen) = (useGravity, constraints);
        rbRepairs.Clear();
        bIsPlayerControlledByShark = false;
        Object.Active = false;
    }

    public void PlayChramstSound() => PlayAny(chramstSound);

    public void PlaySharkAttackSound() => PlayAny(sharkAttackSound);

    public void PlaySplashWaterSound() => PlayAny(splashWaterSound);

    public void PlayBloodParticles() =>
        bloodParticles.OrNull()?.Instantiate(centerPoint.Position, Quaternion.Identity).Destroy(BloodTime);

    public void PlayWaterBackgroundParticles() => Play(waterBackGroundParticles);

    public void PlayWaterJetParticles() => Play(waterJetParticles);

    protected override void OnFrame()
    {
        if (bIsPlayerControlledByShark)
            PinVictim();
        else if (sharkTarget.Exists())
            Transform.SetPose(sharkTarget.Transform.Position, sharkTarget.Transform.Rotation);
    }

    IEnumerator Attack()
    {
        // Clears the number of the last attack, so that none is set during the wait.
        animatorShark.SetInt(AttackType, 0);
        yield return new WaitSeconds(Chance.Range(ShortestWait, LongestWait));
        // The upper end is left out: Range(1, 4) gives 1, 2 or 3.
        animatorShark.SetInt(AttackType, Chance.Range(1, Attacks + 1));
    }

    void Hold(SceneObject victim)
    {
        rbRepairs.Clear();
        ragdollPart = FindMainPart(victim);
        // The pose is local, so the part stays where it was within the body while the shark
        // carries the whole victim about.
        if (ragdollPart.Exists())
            (ragdollPositionINI, ragdollRotationINI) = (ragdollPart.LocalPosition, ragdollPart.LocalRotation);
        foreach (var body in victim.FindAllBelow<Body>(includeInactive: true))
        {
            rbRepairs.Add(new(body, body.useGravity, body.frozen));
            // Only the main part loses its gravity, but every body is frozen in position. Both old
            // values must be noted before this.
            if (body.Transform == ragdollPart)
                body.useGravity = false;
            body.frozen = FrozenAxes.Position;
        }
    }

    void PinVictim()
    {
        if (ragdollPart.Exists())
            ragdollPart.SetLocalPose(ragdollPositionINI, ragdollRotationINI);
    }

    /// <summary>
    /// Depth first, the object itself before its children: a tagged child of the first branch wins
    /// over a tagged second branch. Null when nothing has either tag, and then nothing is pinned.
    /// </summary>
    static Transform? FindMainPart(SceneObject part)
    {
        if (part.Tag is Tags.RagdollPart or Tags.Interaction)
            return part.Transform;
        foreach (var child in part.Children)
            if (FindMainPart(child).OrNull() is { } found)
                return found;
        return null;
    }

    void PlayAny(AudioClip[] clips)
    {
        if (clips.Length > 0)
            AudioSource.PlayAtPoint(Chance.Of(clips), Transform.Position);
    }

    static void Play(ParticleSystem? particles)
    {
        if (!particles.Exists())
            return;
        // The effect's object may be switched off until it is needed, so it is switched on before
        // playing.
        particles.Object.Active = true;
        particles.Play();
    }
}
