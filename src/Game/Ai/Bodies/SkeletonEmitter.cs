/*
 * Swaps a killed person for a pooled skeleton a second after death. OnDie switches the component
 * on and, for the four fitting damage types, calls StartEmitProccess, which hangs a fire on the
 * body and starts emitTimer. OnFrame calls Emit when the time is up, and also starts the process
 * for a dead person who died of something else but is burning. It switches itself off when it
 * finds him alive with no timer running.
 */
namespace App.Player.SkeletonEffect;

/// <summary>Leaves a skeleton in the place of a person whom fire, acid, a beam or electricity killed.</summary>
public sealed class SkeletonEmitter : Component, IResetable
{
    /// <summary>Seconds from the death to the skeleton.</summary>
    const float Delay = 1;

    public SkeletonMappingAsset? mapping;

    /// <summary>Where the smouldering hangs.</summary>
    public SceneObject? fireParent;

    readonly DurationTimer emitTimer = new();
    Animator? animator;
    Health health = null!;
    HumanFireManager? burning;
    SceneObject? fire;

    public void StartEmitProccess(bool isAcid) => StartEmitProccess(isAcid ? DamageTypes.Acid : DamageTypes.Burn);

    public void StartEmitProccess(int damageType)
    {
        emitTimer.Run(Delay);
        // Only acid gets the green fire; a laser or electricity gets the same one as burning.
        fire = Pop(damageType == DamageTypes.Acid ? mapping?.greenSkeletonFirePrefab : mapping?.skeletonFirePrefab);
        Hang(fireParent);
    }

    /// <summary>The skeleton takes over the pose, the speed and the fire; the person leaves the world.</summary>
    public void Emit()
    {
        emitTimer.Stop();
        // Goes by what killed him, not by what started the process: somebody shot who then burns
        // gets the plain skeleton, as does a laser's victim.
        var skeleton = Pop(health.DeathDamageType switch
        {
            DamageTypes.Acid => mapping?.greenSkeletonPrefab,
            DamageTypes.Burn => mapping?.burnedSkeletonPrefab,
            DamageTypes.Electricity => mapping?.electrifiedSkeletonPrefab,
            _ => mapping?.skeletonPrefab,
        });
        // Without a skeleton the person stays in the world.
        if (!skeleton.Exists())
            return;
        skeleton.Transform.SetPose(Transform.Position, Transform.Rotation);
        skeleton.Transform.LocalScale = Transform.LocalScale;
        if (skeleton.TryFind(out Skeleton? bones) && animator.Exists())
        {
            bones.Copy(animator, mapping!.items);
            // Must come before Remove: once the fire hangs on the skeleton, ResetStates no longer
            // finds it below the person and leaves it burning.
            Hang(bones.fireParent);
        }
        Find<DestroyGameObject>().OrNull()?.Remove();
    }

    public void ResetStates()
    {
        emitTimer.Stop();
        // Returns the fire to the pool only while it still hangs on this body.
        if (fire.Exists() && fire.IsBelow(Object))
            fire.Find<Poolable>().OrNull()?.Push();
        fire = null;
    }

    protected override void OnCreated()
    {
        animator = Find<Animator>();
        burning = Find<HumanFireManager>();
        health = Find<Health>()!;
        health.OnDie += OnDie;
    }

    protected override void OnFrame()
    {
        if (!emitTimer.Running())
        {
            // While he is dead and not burning it stays on, as he may yet catch fire.
            if (!health.Dead())
                Enabled = false;
            else if (burning.Exists() && burning.IsBurning)
                StartEmitProccess(burning.IsBurningByAcid);
        }
        else if (emitTimer.Done())
            Emit();
    }

    static SceneObject? Pop(SceneObject? template) => template.Exists()
        ? ServiceLocator.Get<SmartPooler>(showError: true).OrNull()?.Pop(template, Vector3.Zero, Quaternion.Identity)
        : null;

    void OnDie(SceneObject? killer, int damageType)
    {
        Enabled = true;
        if (damageType is DamageTypes.Laser or DamageTypes.Burn or DamageTypes.Acid or DamageTypes.Electricity)
            StartEmitProccess(damageType);
    }

    void Hang(SceneObject? parent)
    {
        if (!fire.Exists() || !parent.Exists())
            return;
        fire.SetParent(parent);
        fire.Transform.SetLocalPose(Vector3.Zero, Quaternion.Identity);
    }
}
