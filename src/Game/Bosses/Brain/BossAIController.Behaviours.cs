/*
 * Gathers the scripts on the animator's states into dictionaries by id and hooks this brain's
 * handlers to them, so that the animation decides when a blow, roar, charge or magic starts, hits
 * and ends. SetAnimationCallbacks runs at initialization and at each awakening; LoadSpecialAttacks
 * must come after it, because it builds the attack choices from the dictionaries. The handlers
 * report back through the blackboard and fields such as isAttack.
 */
namespace App.Bosses;

/// <summary>Ties the animator's states to what they do.</summary>
public sealed partial class BossAIController
{
    Dictionary<int, BossAttackBehaviour> attacks = [];
    Dictionary<int, BossMagicBehaviour> magics = [];
    Dictionary<int, BossMagicCastingBehaviour> magicCastings = [];
    Dictionary<int, BossRoarBehaviour> roars = [];
    Dictionary<int, BossChargeBehaviuor> charges = [];
    Dictionary<int, BossTailsAttackBehaviour> tailAttacks = [];

    void SetAnimationCallbacks()
    {
        if (!animator.Exists())
            return;
        // Ids must differ among the scripts of one kind: ToDictionary throws on a duplicate.
        attacks = animator.FindScripts<BossAttackBehaviour>().ToDictionary(static attack => attack.id);
        foreach (var attack in attacks.Values)
            (attack.Enter, attack.Exit, attack.Attack) = (OnAttackEnter, OnAttackExit, OnAttackHit);
        roars = animator.FindScripts<BossRoarBehaviour>().ToDictionary(static roar => roar.Id);
        foreach (var roar in roars.Values)
            (roar.Enter, roar.Exit, roar.Roar) = (OnRoarEnter, OnRoarExit, OnRoarHit);
        magicCastings = animator.FindScripts<BossMagicCastingBehaviour>().ToDictionary(static casting => casting.Id);
        foreach (var casting in magicCastings.Values)
            (casting.Enter, casting.CastingDone, casting.Exit) = (OnCastingEnter, OnCastingDone, OnCastingExit);
        charges = animator.FindScripts<BossChargeBehaviuor>().ToDictionary(static charge => charge.Id);
        foreach (var charge in charges.Values)
            (charge.Enter, charge.Exit, charge.ChargeUpdate, charge.ChargeEnd) =
                (OnChargeEnter, OnChargeExit, OnChargeUpdate, OnChargeEnded);
        tailAttacks = animator.FindScripts<BossTailsAttackBehaviour>().ToDictionary(static tail => tail.Id);
        foreach (var tail in tailAttacks.Values)
            (tail.Enter, tail.Exit) = (OnTailAttackEnter, OnTailAttackEnd);
        magics = animator.FindScripts<BossMagicBehaviour>().ToDictionary(static magic => magic.Id);
        // Awakening runs this method again, and Add would throw on an ability id that is still
        // there.
        Boss.Abilities.Clear();
        foreach (var magic in magics.Values)
        {
            (magic.Enter, magic.Exit, magic.Magic, magic.MagicEnded) = (OnMagicEnter, OnMagicExit, OnMagicHit, OnMagicEnded);
            if (magic.magicType == MagicType.Ability)
                Boss.Abilities.Add(magic.AbilityId, new() { abilityID = magic.AbilityId, count = magic.CastCount, spread = magic.Spread });
        }
    }

    void LoadSpecialAttacks() => Boss.SetSpecialAttacks(
        [.. charges.Values.Select(static charge => new ChargeAttackType(charge))],
        [.. magics.Values.Select(static magic => new MagicAttackType(magic))],
        [.. tailAttacks.Values.Select(static tail => new TailsAttackType(tail))]);

    void OnAttackEnter(int id) => BossBlackboard.IsAttacking = true;

    /// <summary>
    /// A request for a blow that is still open is dropped too, so it does not outlast the state.
    /// </summary>
    void OnAttackExit(int id) => isAttack = BossBlackboard.IsAttacking = false;

    void OnAttackHit(int id)
    {
        // Without area damage settings the blow neither hurts nor shows its effect.
        if (!Prepare(attacks[id].hitType, areaDamagePoint))
            return;
        areaDamagePoint.HitNow(Object);
        if (impactEffect.Exists())
            smartPooler.OrNull()?.Pop(impactEffect, areaDamagePoint.Transform.Position + Vector3.UnitY, impactEffect.Transform.Rotation);
    }

    void OnRoarEnter(int id) => BossBlackboard.IsRoaring = true;

    void OnRoarHit(int id) => Boss.PlayRoarSound();

    /// <summary>Each roar ends with a look at the player.</summary>
    void OnRoarExit(int id)
    {
        // Awake raises this flag too, so that the animator is told to roar first; while it is up,
        // IsPerforming holds back the choice of a special attack.
        BossBlackboard.IsRoaring = false;
        AttackPlayer();
    }

    /// <summary>Whether this kind of hit does anything at all.</summary>
    static bool Prepare(HitType hitType, BossAreaDamage point)
    {
        var damage = hitType.GetDamage();
        if (!hitType.areaDamage.Exists())
            return false;
        // The point is set up once for several hits: a charge prepares it on entering and then
        // hits with it on each update.
        point.CopySettings(hitType.areaDamage, damage);
        return true;
    }
}
