namespace App.Powers;

/// <summary>
/// Hangs on somebody or something that can be petrified. The statue stands for a while and shatters; the hero only takes harm, and
/// bursts out of it at the first blow.
/// </summary>
public sealed class TurnableToStone : Component, IResetable
{
    /// <summary>Seconds in which nothing but dust is left of whoever shattered.</summary>
    const float Remains = 2;

    /// <summary>Seconds for which the statue stands.</summary>
    public float frozenWaitTime = 3;
    public Material? stoneMaterial, transparentMat;
    public SceneObject? freezeFX, shatterFX;

    readonly DurationTimer frozenTimer = new(), resetTimer = new();
    SceneObject rootNode = null!;
    StoneLook look = null!;
    Body? rigidbody;

    /// <summary>Of the hero, who may be on his way into a car: others hold him, too, and he lives on.</summary>
    RigidbodyHelper? heroBody;
    Health? targetHealth;
    RagdollHelper? ragdollHelper;
    Animator? animator;
    NavigationAgent? navmeshAgent;
    ShotController? shotController;
    ShotAIModule? shotAIModule;
    AudioSource? audioSource;
    bool isVehicle, isPlayer, isFrozen, wasShooting, wasKinematic;

    /// <summary>For the hero, when the statue shatters by itself.</summary>
    public float Damage { get; private set; }

    /// <param name="type">Of what makes the target a person or a vehicle.</param>
    public void Initialize(Type type, SceneObject target)
    {
        rootNode = target;
        isPlayer = target == ServiceLocator.GetPlayerModel().HeroObject;
        isVehicle = type == typeof(VehicleComponents);
        heroBody = isPlayer ? target.Find<RigidbodyHelper>() : null;
        (rigidbody, targetHealth, ragdollHelper) = (target.Find<Body>(), target.Find<Health>(), target.Find<RagdollHelper>());
        (animator, navmeshAgent, shotController) = (target.Find<Animator>(), target.Find<NavigationAgent>(), target.Find<ShotController>());
        shotAIModule = target.FindBelow<ShotAIModule>(includeInactive: true);
        audioSource = Find<AudioSource>();
        look = new(target, this);
        freezeFX.SetActiveSafe(false);
        shatterFX.SetActiveSafe(false);
        target.Find<Resetor>().OrNull()?.Add(this);
    }

    public void TurnToStone(float damage)
    {
        if (isFrozen || rootNode.TryFind(out WreckDestroyer? _))
            return;
        (isFrozen, Damage) = (true, damage);
        audioSource.OrNull()?.Play();
        look.Wear(stoneMaterial!);
        freezeFX.SetActiveSafe(true);
        shatterFX.SetActiveSafe(false);
        if (!isVehicle)
            HoldStill();
        if (heroBody.Exists())
            heroBody.SetKinematic(true, this);
        else if (rigidbody.Exists())
            (wasKinematic, rigidbody.isKinematic) = (rigidbody.isKinematic, true);
        if (isPlayer && targetHealth.Exists())
        {
            targetHealth.OnDamage += BreakFree;
            targetHealth.OnDie += BreakFree;
        }
        frozenTimer.Run(frozenWaitTime);
    }

    /// <summary>Somebody else gets this body.</summary>
    public void ResetStates()
    {
        if (isFrozen)
            Release();
    }

    protected override void OnFrame()
    {
        if (frozenTimer.Done())
            Shatter(withDamage: true);
        else if (resetTimer.Done())
            Restore();
    }

    void HoldStill()
    {
        animator.OrNull()?.Enabled = false;
        if (!isPlayer)
            navmeshAgent.OrNull()?.Enabled = false;
        if (shotController.Exists())
        {
            wasShooting = shotController.Enabled;
            shotController.Enabled = false;
            shotController.defaultWeapon.SetActiveSafe(false);
        }
        shotAIModule.OrNull()?.Enabled = false;
    }

    void BreakFree(float damage, int damageType, SceneObject? agressor) => Shatter(withDamage: false);

    void BreakFree(SceneObject? killer, int damageType) => Shatter(withDamage: false);

    void Shatter(bool withDamage)
    {
        frozenTimer.Stop();
        StopListening();
        shatterFX.SetActiveSafe(true);
        Free();
        if (!isPlayer)
            targetHealth.OrNull()?.Kill(DamageTypes.Internal, null);
        else if (withDamage)
            targetHealth.OrNull()?.ApplyDamage(Damage, 0, null);
        if (targetHealth.Exists() && !targetHealth.Dead())
        {
            Restore();
            return;
        }
        look.Wear(transparentMat!);
        resetTimer.Run(Remains);
    }

    void Restore()
    {
        if (!isFrozen)
            return;
        if (!isPlayer)
            targetHealth.OrNull()?.Kill(DamageTypes.Internal, null);
        Release();
        if (!isVehicle && !isPlayer && rootNode.TryFind(out Resetor? _))
            ServiceLocator.Get<HumanSpawner>().OrNull()?.Despawn(rootNode, despawnRelatedVehicle: false);
    }

    void Release()
    {
        isFrozen = false;
        frozenTimer.Stop();
        resetTimer.Stop();
        StopListening();
        Free();
        freezeFX.SetActiveSafe(false);
        if (!isPlayer)
            shatterFX.SetActiveSafe(false);
        look.TakeOff();
        if (isVehicle)
            return;
        animator.OrNull()?.Enabled = !(ragdollHelper.Exists() && ragdollHelper.VeryRagdolled);
        if (!isPlayer)
            navmeshAgent.OrNull()?.Enabled = true;
        shotController.OrNull()?.Enabled = wasShooting;
    }

    /// <summary>Once: whoever falls limp meanwhile holds his body himself.</summary>
    void Free()
    {
        if (heroBody.Exists())
            heroBody.SetKinematic(false, this);
        else if (rigidbody.Exists() && !wasKinematic)
            rigidbody.isKinematic = false;
        wasKinematic = true;
    }

    void StopListening()
    {
        if (!isPlayer || !targetHealth.Exists())
            return;
        targetHealth.OnDamage -= BreakFree;
        targetHealth.OnDie -= BreakFree;
    }
}
