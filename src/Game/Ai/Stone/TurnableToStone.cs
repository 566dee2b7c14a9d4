namespace App.Powers;

/// <summary>
/// Hangs on somebody or something that can be petrified. The statue stands for a while and shatters; the hero only takes harm, and
/// bursts out of it at the first blow.
/// </summary>
public sealed class TurnableToStone : Statue
{
    /// <summary>Seconds in which nothing but dust is left of whoever shattered.</summary>
    const float Remains = 2;

    public Material? transparentMat;

    readonly DurationTimer frozenTimer = new(), resetTimer = new();
    Health? targetHealth;
    ShotController? shotController;
    ShotAIModule? shotAIModule;
    AudioSource? audioSource;
    bool wasShooting;

    /// <summary>For the hero, when the statue shatters by itself.</summary>
    public float Damage { get; private set; }

    /// <param name="type">Of what makes the target a person or a vehicle; its own parts tell as much.</param>
    public void Initialize(Type type, SceneObject target)
    {
        Prepare(target);
        (targetHealth, shotController) = (target.Find<Health>(), target.Find<ShotController>());
        shotAIModule = target.FindBelow<ShotAIModule>(includeInactive: true);
        audioSource = Find<AudioSource>();
    }

    public void TurnToStone(float damage)
    {
        if (isFrozen || rootNode.TryFind(out WreckDestroyer? _))
            return;
        Damage = damage;
        audioSource.OrNull()?.Play();
        Freeze();
        HoldFire();
        if (isPlayer && targetHealth.Exists())
        {
            targetHealth.OnDamage += BreakFree;
            targetHealth.OnDie += BreakFree;
        }
        frozenTimer.Run(frozenWaitTime);
    }

    protected override void OnFrame()
    {
        if (frozenTimer.Done())
            Shatter(withDamage: true);
        else if (resetTimer.Done())
            Restore();
    }

    protected override void Release()
    {
        frozenTimer.Stop();
        resetTimer.Stop();
        StopListening();
        base.Release();
        if (!isPlayer)
            shatterFX.SetActiveSafe(false);
        if (isVehicle || !shotController.Exists())
            return;
        shotController.Enabled = wasShooting;
        shotController.ShowDefaultWeapon();
    }

    void HoldFire()
    {
        if (!isVehicle && shotController.Exists())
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
        Hold(false);
        if (!isPlayer)
            targetHealth.OrNull()?.Kill(DamageTypes.Internal, null);
        else if (withDamage)
            targetHealth.OrNull()?.ApplyDamage(Damage, 0, null);
        if (targetHealth.Exists() && !targetHealth.Dead())
        {
            Restore();
            return;
        }
        Wear(transparentMat);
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

    void StopListening()
    {
        if (!isPlayer || !targetHealth.Exists())
            return;
        targetHealth.OnDamage -= BreakFree;
        targetHealth.OnDie -= BreakFree;
    }
}
