/*
 * Turns the signals of the casting and magic states into shots, throws and powers. OnMagicEnter
 * loads the launcher, so it has to come before OnMagicHit, which picks the kind of magic and takes
 * its aim anew from the current target. isCasting and isMagic follow the states: one feeds the
 * animator, the other keeps a new special attack from being chosen meanwhile.
 */
namespace App.Bosses;

/// <summary>Projectiles, acid and powers.</summary>
public sealed partial class BossAIController
{
    /// <summary>Metres: where he aims without a target, how far around he looks for ground, and how high a power lies on it.</summary>
    const float BlindAim = 3, FarthestGround = 99999, GroundGap = 0.05f;

    void OnCastingEnter(int id)
    {
        isCasting = true;
        Show(castingEffects, true);
        Boss.PlayMagicCastingSound();
    }

    void OnCastingDone(int id)
    {
        isCasting = false;
        Show(castingEffects, false);
    }

    /// <summary>
    /// A state left before its casting is done would otherwise leave the effects showing and
    /// isCasting set.
    /// </summary>
    void OnCastingExit(int id) => OnCastingDone(id);

    void OnMagicEnter(int id)
    {
        isMagic = true;
        var magic = magics[id];
        if (magic.magicType is not (MagicType.Projectiles or MagicType.AcidCannon) || !bossMagicLauncher.Exists())
            return;
        var projectile = CurrentTarget.Exists() && CurrentTarget == Boss.Player.Object
            ? magic.FireProjectile_Player : magic.FireProjectile_NPC;
        // His movement times the casts. A pause of the launcher's own would swallow every second one.
        (bossMagicLauncher.Missile, bossMagicLauncher.NumBullet, bossMagicLauncher.FireRate) =
            (projectile.OrNull()?.Object, magic.ProjectilesPerCast, 0);
    }

    void OnMagicHit(int id)
    {
        var magic = magics[id];
        switch (magic.magicType)
        {
            case MagicType.Projectiles:
                ShootAt(AimOf(magic));
                break;
            case MagicType.AcidCannon:
                ThrowAt(AimOf(magic));
                break;
            case MagicType.Ability:
                UsePower(magic);
                break;
        }
        Boss.PlayMagicSound();
    }

    void OnMagicEnded(int id) => ResetSpecialAttackTimer();

    void OnMagicExit(int id)
    {
        // Draws a new pause even if OnMagicEnded already did, so the wait counts from here; a
        // state left early is closed the same way.
        ResetSpecialAttackTimer();
        isMagic = false;
    }

    Vector3 AimOf(BossMagicBehaviour magic) =>
        CurrentTarget.OrNull() is { } target ? target.Transform.Position + Lead(magic) : Transform.Position + Transform.Forward * BlindAim;

    /// <summary>
    /// With a multiplier of 0.75, a body moving 4 metres a second along x is aimed at 3 metres
    /// further along x.
    /// </summary>
    Vector3 Lead(BossMagicBehaviour magic) => magic.PredictTargetPosition && BossTargetManager.TargetRigidbody.OrNull() is { } body
        ? body.Velocity * targetVelocityAimingMultiplier : default;

    void ShootAt(Vector3 aim)
    {
        if (bossMagicLauncher.OrNull() is not { } launcher)
            return;
        launcher.Transform.LookAt(aim);
        // The player can step aside.
        launcher.Seeker = CurrentTarget != Boss.Player.Object;
        (launcher.Target, launcher.RigidbodyProjectile) = (CurrentTarget, false);
        launcher.Shoot();
    }

    /// <summary>In a high curve.</summary>
    void ThrowAt(Vector3 aim)
    {
        if (bossMagicLauncher.OrNull() is not { } launcher)
            return;
        launcher.Transform.LookAt(aim);
        // At a multiplier of 17, an aim 10 metres off gets a force of 170.
        launcher.ForceShoot = Vector3.Distance(launcher.Transform.Position, aim) * rigidbodyProjectileForceMultiplier;
        // Adding the upward unit tilts a level aim to 45 degrees; LookAt must come first, since
        // this builds on its direction.
        launcher.Transform.Forward = Vector3.Normalize(launcher.Transform.Forward + Vector3.UnitY);
        (launcher.Target, launcher.RigidbodyProjectile) = (null, true);
        launcher.Shoot();
    }

    void UsePower(BossMagicBehaviour magic)
    {
        var at = magic.abilityActivationPosition == BossAbilityActivationPosition.Self
            ? (selfAbilityPosition.OrNull() ?? Transform).Object : CurrentTarget.OrNull() ?? Boss.Player.Object;
        // The offset counts from the chosen object: if that is at height 2 and the ground at
        // height 0, its upward part is -1.95.
        var offset = magic.abilityActivationPosition == BossAbilityActivationPosition.ClosestNavmeshPoint
            ? ReachableGround(at.Transform.Position) - at.Transform.Position + Vector3.UnitY * GroundGap : Lead(magic);
        abilityManager.OrNull()?.UseAbility(magic.AbilityId, at, magic.parentAbilityToTarget, offset);
    }

    /// <summary>
    /// Ground counts only if he can reach it; failing that, the answer is the spawn point, or else
    /// where he stands.
    /// </summary>
    Vector3 ReachableGround(Vector3 near) =>
        NavigationMesh.SamplePosition(near, FarthestGround, Boss.NavMeshAgent.areaMask, out var ground)
        && Boss.CanReach(ground.Position, closestPointPath)
            ? ground.Position
            : bossSpawnPoint.Exists() ? bossSpawnPoint.Transform.Position : Transform.Position;
}
