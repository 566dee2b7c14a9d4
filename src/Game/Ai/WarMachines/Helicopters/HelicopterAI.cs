namespace App.AI;

/// <summary>
/// Shoots at the hero out of a helicopter: in bursts, with now and then a rocket from each side. Torn from its way it has other worries.
/// </summary>
public sealed class HelicopterAI : Component
{
    public WeaponController? midlleWeaponController, leftWeaponController, rightWeaponController;

    /// <summary>Metres above the hero's feet.</summary>
    const float AimHeight = 1;

    readonly DurationTimer delayAfterShootingTimer = new();
    HelicopterAIConfig config = null!;
    EnemyGunRaycast? gunRaycast;
    Transform? playerTransform;
    Health? playerHealth;
    CrimeManager? crimeManager;
    float shootDuration;

    /// <summary>It falls, or a power holds it, and it doesn't find its way again.</summary>
    public bool IsTornAway => Find<SplineFollower>().OrNull() is { Enabled: false };

    protected override void OnCreated()
    {
        config = this.GetComponentSafe<HelicopterAIConfig>()!;
        gunRaycast = this.GetComponentInChildrenSafe<EnemyGunRaycast>();
    }

    protected override void OnFirstFrame()
    {
        playerTransform = ServiceLocator.GetPlayerModel().Transform;
        playerHealth = playerTransform.OrNull()?.FindBelow<Health>();
        crimeManager = ServiceLocator.Get<CrimeManager>();
    }

    protected override void OnFrame()
    {
        if (!playerTransform.Exists() || !playerHealth.Exists() || playerHealth.Dead()
            || crimeManager.OrNull() is { Busted: true } || IsTornAway)
            return;
        var hit = gunRaycast.Exists() && gunRaycast.HitPlayer(config.maxAimDistance);
        if (delayAfterShootingTimer.Running())
        {
            if (delayAfterShootingTimer.Done())
                delayAfterShootingTimer.Stop();
        }
        else if (hit)
            Shoot();
        else
            shootDuration = MathF.Max(0, shootDuration - Time.Delta);
        if (hit && Chance.Value <= config.rocketsPerMinute / 60 * Time.Delta)
        {
            Launch(leftWeaponController);
            Launch(rightWeaponController);
        }
    }

    void Shoot()
    {
        shootDuration += Time.Delta;
        Launch(midlleWeaponController);
        if (shootDuration <= config.maxShootingDuration)
            return;
        delayAfterShootingTimer.Run(config.delayAfterShooting);
        shootDuration = 0;
    }

    void Launch(WeaponController? weapon)
    {
        if (!weapon.Exists())
            return;
        weapon.Transform.LookAt(playerTransform!.Position + Vector3.UnitY * AimHeight);
        weapon.LaunchWeapon();
    }
}
