/*
 * Builds what the body does with weapons and when knocked out. Melee and KnockOut are groups for
 * the base layer, where MeleeMachine.Idle is the hub: MeleeAttackType picks the attack, and the
 * blends pick the clip by weapon and variant. Gun and Grenade are layers of their own, masked to
 * the upper body, so the legs go on with the base layer. Both start at weight 0 and show nothing
 * until a rule raises it.
 */
using Content.Clips.Fighting;

namespace Content.Animators;

/// <summary>Weapons in the hands: swung ones move the whole body, guns and grenades only its upper half.</summary>
static class WeaponStates
{
    /// <summary>An attack is asked for by its kind, in one frame; the numbers are those of the rules.</summary>
    public static StateGroup Melee(Gait gait) => new(
        [
            new("MeleeMachine.Idle", ByWeapon(gait.Moving(Sawing.Idle), gait.Moving(Blades.Idle), gait.Moving(Blades.Idle))),
            new("MeleeMachine.BaseAttack", ByWeapon(Variants(Sawing.Chop, Sawing.Across), Variants(Blades.KnifeStab, Blades.KnifeSlash),
                Variants(Blades.KatanaSlash, Blades.KatanaStab))),
            new("MeleeMachine.ExtraAttack", ByWeapon(Variants(Sawing.Across, Sawing.Thrust), Variants(Blades.KnifeSlash, Blades.KnifeStab),
                Variants(Blades.Spin, Blades.KatanaSlash))),
            new("MeleeMachine.GroundAttack", ByWeapon(Sawing.Down, Blades.Down, Blades.Down)),
            new("MeleeMachine.RemoteAttack"),
        ],
        [
            new("Grounded", "MeleeMachine.Idle", "MeleeWeapon", 0.15f),
            new("MeleeMachine.Idle", "MeleeMachine.BaseAttack", "MeleeAttackType = 1", 0.08f),
            new("MeleeMachine.Idle", "MeleeMachine.ExtraAttack", "MeleeAttackType = 2", 0.08f),
            new("MeleeMachine.Idle", "MeleeMachine.GroundAttack", "MeleeAttackType = 3", 0.08f),
            new("MeleeMachine.Idle", "MeleeMachine.RemoteAttack", "MeleeAttackType = 4", 0.08f),
            new("MeleeMachine.Idle", "FrontFlip", "FrontFlip", 0.08f),
            new("MeleeMachine.Idle", "Airborne", "!OnGround & Jump != 0", 0.12f),
            new("MeleeMachine.Idle", "Grounded", "!MeleeWeapon", 0.2f),
            new("MeleeMachine.*", "MeleeMachine.Idle", "after 0.9", 0.12f),
        ]);

    /// <summary>Out cold for a moment, then up again.</summary>
    public static StateGroup KnockOut => new(
        [
            new("KOMachine.Fall", new Blend("KOAnimationID") { { 0, KnockOuts.Backwards }, { 1, KnockOuts.Forwards } }),
            new("KOMachine.Lie", new Blend("KOAnimationID") { { 0, KnockOuts.BackwardsEnd }, { 1, KnockOuts.ForwardsEnd } }),
        ],
        [
            new("Grounded", "KOMachine.Fall", "KOHit", 0.1f),
            new("AdvancedFightMachine.*", "KOMachine.Fall", "KOHit", 0.1f),
            new("KOMachine.Fall", "KOMachine.Lie", "end", 0),
            new("KOMachine.Lie", "StandUpFromBack", "end & KOAnimationID < 0.5", 0.2f),
            new("KOMachine.Lie", "StandUpFromBelly", "end", 0.2f),
        ]);

    /// <summary>
    /// Reload stands first and starts from "*", so it breaks off a shot or a burst and wins over a
    /// Shot in the same frame. GunShot leads to itself so that quick fire starts the recoil anew
    /// instead of waiting for 0.9 of the clip. A burst lasts until LoopGunFire is cleared.
    /// </summary>
    public static AnimatorLayer Gun => new("TorsoGunLayer")
    {
        weight = 0, mask = BodyMask.UpperBody,
        States =
        {
            new("GunIdle", Aiming.Idle), new("GunShot", Aiming.Shot), new("GunLoop", Aiming.Loop), new("GunReload", Aiming.Reload),
        },
        Transitions =
        {
            new("*", "GunReload", "Reload", 0.1f),
            new("GunIdle", "GunShot", "Shot", 0.02f),
            new("GunIdle", "GunLoop", "LoopGunFire", 0.1f),
            new("GunShot", "GunShot", "Shot", 0.02f),
            new("GunShot", "GunIdle", "after 0.9", 0.05f),
            new("GunLoop", "GunIdle", "!LoopGunFire", 0.1f),
            new("GunReload", "GunIdle", "end", 0.1f),
        },
    };

    /// <summary>
    /// GrenadeIdle has no motion, so even at full weight the arms follow the layers below until
    /// ThrowGrenade comes. The throw then runs to its end, as no rule breaks it off.
    /// </summary>
    public static AnimatorLayer Grenade => new("GrenadeTorsoLayer")
    {
        weight = 0, mask = BodyMask.UpperBody,
        States = { new("GrenadeIdle"), new("GrenadeThrow", Throwing.Throw) },
        Transitions = { new("GrenadeIdle", "GrenadeThrow", "ThrowGrenade", 0.05f), new("GrenadeThrow", "GrenadeIdle", "end", 0.1f) },
    };

    /// <summary>
    /// The keys are cast because the animator holds MeleeWeaponID as a float. Callers pass the saw
    /// first, then knives, then katanas; all are Motions, so the compiler will not notice a swap.
    /// </summary>
    static Blend ByWeapon(Motion saw, Motion knives, Motion katanas) => new("MeleeWeaponID")
    {
        { (float)GunType.DoubleKnives, knives }, { (float)GunType.Chainsaw, saw }, { (float)GunType.DoubleKatana, katanas },
    };

    /// <summary>
    /// MeleeAnimationID means something else in each attack: with katanas, 0 is KatanaSlash in
    /// BaseAttack but Spin in ExtraAttack, and 1 is KatanaStab or KatanaSlash.
    /// </summary>
    static Blend Variants(Motion one, Motion other) => new("MeleeAnimationID") { { 0, one }, { 1, other } };
}
