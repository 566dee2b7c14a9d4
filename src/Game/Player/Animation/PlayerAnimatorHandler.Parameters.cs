/*
 * Gives typed access to the animator, so that callers needn't handle parameter hashes or choose
 * between its Get and Set methods. The plain properties keep no copy: they pass a hash from
 * HumanParameter to the Animator, which holds the value, and a read asks it anew. Such values stay
 * until they are written again, while the Trigger methods raise a signal for a single event. The
 * AutoBlend properties work differently: each makes an object at its first read, keeps it, and
 * leaves it to lead the parameter to a goal.
 */
using Parameter = App.Player.HumanParameter;

namespace App.Player;

/// <summary>The parameters: each reads from the animator and writes to it.</summary>
public sealed partial class PlayerAnimatorHandler
{
    // On foot
    public bool OnGround { get => Animator.GetBool(Parameter.OnGround); set => Set(Parameter.OnGround, value); }
    /// <summary>
    /// Writes straight to the animator, where OnGround goes through Set. The setter touches no
    /// other pose: after LieDown = true and then SitDown = true both are on, so whoever changes the
    /// pose has to clear the old one.
    /// </summary>
    public bool LieDown { get => Animator.GetBool(Parameter.LieDown); set => Animator.SetBool(Parameter.LieDown, value); }
    public bool SitDown { get => Animator.GetBool(Parameter.SitDown); set => Animator.SetBool(Parameter.SitDown, value); }
    public bool EatSitting { get => Animator.GetBool(Parameter.EatSitting); set => Animator.SetBool(Parameter.EatSitting, value); }
    public bool Rescue { get => Animator.GetBool(Parameter.Rescue); set => Animator.SetBool(Parameter.Rescue, value); }
    public bool Investigate { get => Animator.GetBool(Parameter.Investigate); set => Animator.SetBool(Parameter.Investigate, value); }
    public bool Crawl { get => Animator.GetBool(Parameter.Crawl); set => Animator.SetBool(Parameter.Crawl, value); }
    /// <summary>
    /// Doesn't switch Crawl on by itself; the two are separate parameters and are written one by
    /// one.
    /// </summary>
    public bool CrawlForward { get => Animator.GetBool(Parameter.CrawlForward); set => Animator.SetBool(Parameter.CrawlForward, value); }
    /// <summary>
    /// Nothing is clamped or smoothed on the way: 1.5 is handed over as 1.5. For a value that
    /// should move gradually, see the AutoBlend properties further down.
    /// </summary>
    public float Forward { get => Animator.GetFloat(Parameter.Forward); set => Animator.SetFloat(Parameter.Forward, value); }
    public float IdleBlend { get => Animator.GetFloat(Parameter.IdleBlend); set => Animator.SetFloat(Parameter.IdleBlend, value); }
    public float JumpHeight { get => Animator.GetFloat(Parameter.JumpHeight); set => Animator.SetFloat(Parameter.JumpHeight, value); }
    /// <summary>
    /// A number and not a yes or no, so callers compare it with a value instead of testing it.
    /// </summary>
    public int Choke { get => Animator.GetInt(Parameter.Choke); set => Animator.SetInt(Parameter.Choke, value); }

    // Fighting
    public bool Fight { get => Animator.GetBool(Parameter.Fight); set => Animator.SetBool(Parameter.Fight, value); }
    /// <summary>
    /// A bool and not a trigger: it stays on until somebody writes false, so a caller who wants a
    /// single blow has to take it back.
    /// </summary>
    public bool Punch { get => Animator.GetBool(Parameter.Punch); set => Animator.SetBool(Parameter.Punch, value); }
    public bool Kick { get => Animator.GetBool(Parameter.Kick); set => Animator.SetBool(Parameter.Kick, value); }
    /// <summary>
    /// The animator knows only the name in HumanParameter, here MeleeWeapon. The spelling of the
    /// property matters to its callers alone.
    /// </summary>
    public bool meleeWeapon { get => Animator.GetBool(Parameter.MeleeWeapon); set => Animator.SetBool(Parameter.MeleeWeapon, value); }
    public bool ContinueFightCombo
    {
        get => Animator.GetBool(Parameter.ContinueFightCombo);
        set => Animator.SetBool(Parameter.ContinueFightCombo, value);
    }
    public bool LoopGunFire { get => Animator.GetBool(Parameter.LoopGunFire); set => Animator.SetBool(Parameter.LoopGunFire, value); }
    public bool RightHandThrow
    {
        get => Animator.GetBool(Parameter.RightHandThrow);
        set => Animator.SetBool(Parameter.RightHandThrow, value);
    }
    /// <summary>
    /// TriggerKOHit switches this on too, and leaves it on; the end of the phase has to be written
    /// here.
    /// </summary>
    public bool KOPhase { get => Animator.GetBool(Parameter.KOPhase); set => Animator.SetBool(Parameter.KOPhase, value); }
    /// <summary>
    /// A float in spite of its name, like meleeAnimationID and KOAnimationID, whereas
    /// meleeAttackType is an int. Getter and setter must stay of the same kind when one of them is
    /// changed.
    /// </summary>
    public float meleeWeaponID
    {
        get => Animator.GetFloat(Parameter.MeleeWeaponID);
        set => Animator.SetFloat(Parameter.MeleeWeaponID, value);
    }
    public float meleeAnimationID
    {
        get => Animator.GetFloat(Parameter.MeleeAnimationID);
        set => Animator.SetFloat(Parameter.MeleeAnimationID, value);
    }
    public float KOAnimationID
    {
        get => Animator.GetFloat(Parameter.KOAnimationID);
        set => Animator.SetFloat(Parameter.KOAnimationID, value);
    }
    public int meleeAttackType
    {
        get => Animator.GetInt(Parameter.MeleeAttackType);
        set => Animator.SetInt(Parameter.MeleeAttackType, value);
    }
    public int MagicShield { get => Animator.GetInt(Parameter.MagicShield); set => Animator.SetInt(Parameter.MagicShield, value); }
    public int FightClubEntranceID
    {
        get => Animator.GetInt(Parameter.FightClubEntranceID);
        set => Animator.SetInt(Parameter.FightClubEntranceID, value);
    }
    /// <summary>
    /// Written apart from FightClubEntranceID; setting one doesn't adjust the other.
    /// </summary>
    public int FightClubEntranceCount
    {
        get => Animator.GetInt(Parameter.FightClubEntranceCount);
        set => Animator.SetInt(Parameter.FightClubEntranceCount, value);
    }

    // In the air, in the water, on the wall
    public bool Glide { get => Animator.GetBool(Parameter.Glide); set => Set(Parameter.Glide, value); }
    /// <summary>
    /// Goes through Set, as do OnGround, Glide, UseCar and the three axes of flight. Keep to that
    /// way when editing these, and don't copy the direct call from their neighbours.
    /// </summary>
    public bool Fly { get => Animator.GetBool(Parameter.Fly); set => Set(Parameter.Fly, value); }
    public bool Climb { get => Animator.GetBool(Parameter.Climb); set => Animator.SetBool(Parameter.Climb, value); }
    public bool ClimbMove { get => Animator.GetBool(Parameter.ClimbMove); set => Animator.SetBool(Parameter.ClimbMove, value); }
    public bool FastClimbExit { get => Animator.GetBool(Parameter.FastClimbExit); set => Animator.SetBool(Parameter.FastClimbExit, value); }
    public bool PullToRope { get => Animator.GetBool(Parameter.PullToRope); set => Animator.SetBool(Parameter.PullToRope, value); }
    public bool PullRope { get => Animator.GetBool(Parameter.PullRope); set => Animator.SetBool(Parameter.PullRope, value); }
    public bool Roll { get => Animator.GetBool(Parameter.Roll); set => Animator.SetBool(Parameter.Roll, value); }
    public bool Swim { get => Animator.GetBool(Parameter.Swim); set => Animator.SetBool(Parameter.Swim, value); }
    /// <summary>
    /// Written directly, although the axes below go through Set. As a float it can also take values
    /// between two whole numbers.
    /// </summary>
    public float FlyType { get => Animator.GetFloat(Parameter.FlyType); set => Animator.SetFloat(Parameter.FlyType, value); }
    /// <summary>
    /// The axes are three parameters, written one after the other and not normalised here: a
    /// direction of (3, 0, 4) arrives with its length of 5.
    /// </summary>
    public float FlyX { get => Animator.GetFloat(Parameter.FlyX); set => Set(Parameter.FlyX, value); }
    public float FlyY { get => Animator.GetFloat(Parameter.FlyY); set => Set(Parameter.FlyY, value); }
    public float FlyZ { get => Animator.GetFloat(Parameter.FlyZ); set => Set(Parameter.FlyZ, value); }
    public float ClimbExitBlend
    {
        get => Animator.GetFloat(Parameter.ClimbExitBlend);
        set => Animator.SetFloat(Parameter.ClimbExitBlend, value);
    }
    public float SwimX { get => Animator.GetFloat(Parameter.SwimX); set => Animator.SetFloat(Parameter.SwimX, value); }
    public float SwimY { get => Animator.GetFloat(Parameter.SwimY); set => Animator.SetFloat(Parameter.SwimY, value); }
    public float SwimZ { get => Animator.GetFloat(Parameter.SwimZ); set => Animator.SetFloat(Parameter.SwimZ, value); }
    /// <summary>
    /// A matter of degree, where Swim is only on or off. Neither follows from the other, so both
    /// have to be written.
    /// </summary>
    public float Underwater { get => Animator.GetFloat(Parameter.Underwater); set => Animator.SetFloat(Parameter.Underwater, value); }

    // Riding
    public bool UseCar { get => Animator.GetBool(Parameter.UseCar); set => Set(Parameter.UseCar, value); }
    /// <summary>
    /// The setters from here to UseGlider each change their own flag alone. Changing from a bike to
    /// a bicycle takes two writes: UseBike = false and UseBicycle = true.
    /// </summary>
    public bool UseBike { get => Animator.GetBool(Parameter.UseBike); set => Animator.SetBool(Parameter.UseBike, value); }
    public bool UseBicycle { get => Animator.GetBool(Parameter.UseBicycle); set => Animator.SetBool(Parameter.UseBicycle, value); }
    public bool UseGyroboard { get => Animator.GetBool(Parameter.UseGyroboard); set => Animator.SetBool(Parameter.UseGyroboard, value); }
    public bool UseUnicycle { get => Animator.GetBool(Parameter.UseUnicycle); set => Animator.SetBool(Parameter.UseUnicycle, value); }
    public bool UseSkateboard { get => Animator.GetBool(Parameter.UseSkateboard); set => Animator.SetBool(Parameter.UseSkateboard, value); }
    public bool UseHelicopter { get => Animator.GetBool(Parameter.UseHelicopter); set => Animator.SetBool(Parameter.UseHelicopter, value); }
    public bool UseTank { get => Animator.GetBool(Parameter.UseTank); set => Animator.SetBool(Parameter.UseTank, value); }
    public bool UseMount { get => Animator.GetBool(Parameter.UseMount); set => Animator.SetBool(Parameter.UseMount, value); }
    public bool UseGlider { get => Animator.GetBool(Parameter.UseGlider); set => Animator.SetBool(Parameter.UseGlider, value); }
    public bool UseLockpick { get => Animator.GetBool(Parameter.UseLockpick); set => Animator.SetBool(Parameter.UseLockpick, value); }
    public bool SkaterInAir { get => Animator.GetBool(Parameter.SkaterInAir); set => Animator.SetBool(Parameter.SkaterInAir, value); }
    public bool MirrorGetInVehicle
    {
        get => Animator.GetBool(Parameter.MirrorGetInVehicle);
        set => Animator.SetBool(Parameter.MirrorGetInVehicle, value);
    }
    public bool ThrowOutDriver
    {
        get => Animator.GetBool(Parameter.ThrowOutDriver);
        set => Animator.SetBool(Parameter.ThrowOutDriver, value);
    }
    /// <summary>
    /// A flag separate from ThrowOutDriver; setting that one doesn't set this.
    /// </summary>
    public bool ThrowOutVictim
    {
        get => Animator.GetBool(Parameter.ThrowOutVictim);
        set => Animator.SetBool(Parameter.ThrowOutVictim, value);
    }
    /// <summary>
    /// Has no setter: code reads the offset from the animator and can't write it through this
    /// property.
    /// </summary>
    public float SkaterYOffset => Animator.GetFloat(Parameter.SkaterYOffset);
    public float GliderMovemetntsForce
    {
        get => Animator.GetFloat(Parameter.GliderMovementsForce);
        set => Animator.SetFloat(Parameter.GliderMovementsForce, value);
    }
    /// <summary>
    /// The property is spelled differently from its parameter, SitOnBicycleBlend, which is what
    /// reaches the animator.
    /// </summary>
    public float SItOnBicycleBlend
    {
        get => Animator.GetFloat(Parameter.SitOnBicycleBlend);
        set => Animator.SetFloat(Parameter.SitOnBicycleBlend, value);
    }
    public int UnicycleState { get => Animator.GetInt(Parameter.UnicycleState); set => Animator.SetInt(Parameter.UnicycleState, value); }
    public int GliderState { get => Animator.GetInt(Parameter.GliderState); set => Animator.SetInt(Parameter.GliderState, value); }
    public int ThrowOutAnimID { get => Animator.GetInt(Parameter.ThrowOutAnimID); set => Animator.SetInt(Parameter.ThrowOutAnimID, value); }

    // Carrying things
    public int ObjectGripType { get => Animator.GetInt(Parameter.ObjectGripType); set => Animator.SetInt(Parameter.ObjectGripType, value); }
    /// <summary>
    /// Independent of ObjectGripType: a new grip leaves the phase at its old number until that is
    /// written too.
    /// </summary>
    public int ObjectPhase { get => Animator.GetInt(Parameter.ObjectPhase); set => Animator.SetInt(Parameter.ObjectPhase, value); }

    /// <summary>The number of the weapon in hand, a <see cref="GunType"/>. Clips are blended by it, which takes a fraction.</summary>
    public int Gun { get => Animator.GetInt(Parameter.Gun); set => Animator.SetFloat(Parameter.Gun, value); }

    // Led to their goals; whoever sets a goal also updates them every frame
    public AutoBlend WalkTreeBlend => field ??= new(Parameter.WalkTree.Value, speed: 8, Animator);
    /// <summary>
    /// Made at the first read and kept, so that later reads return the same object with its goal
    /// and progress. It is given the Animator of that moment, which must therefore be there before
    /// anyone reads the property.
    /// </summary>
    public AutoBlend StrafeX => field ??= new(Parameter.StrafeX.Value, speed: 8, Animator);
    public AutoBlend StrafeY => field ??= new(Parameter.StrafeY.Value, speed: 8, Animator);
    public AutoBlend IdleSubBlend => field ??= new(Parameter.IdleSubBlend.Value, speed: 8, Animator);
    /// <summary>
    /// Is given a speed of 2, like the three below, where the ones above get 8.
    /// </summary>
    public AutoBlend InvestigateBlend => field ??= new(Parameter.InvestigateBlend.Value, speed: 2, Animator);
    public AutoBlend GlideX => field ??= new(Parameter.GlideX.Value, speed: 2, Animator);
    public AutoBlend GlideY => field ??= new(Parameter.GlideY.Value, speed: 2, Animator);
    public AutoBlend SkaterDirection => field ??= new(Parameter.SkaterDirection.Value, speed: 2, Animator);

    /// <summary>
    /// Raises the trigger and returns at once; it doesn't wait for the animation or report its end.
    /// The other triggers here do the same, and only TriggerKOHit writes a parameter besides.
    /// </summary>
    public void TriggerFrontFlip() => Animator.SetTrigger(Parameter.FrontFlip);
    public void TriggerStandUp() => Animator.SetTrigger(Parameter.StandUp);
    public void TriggerShot() => Animator.SetTrigger(Parameter.Shot);
    public void TriggerReload() => Animator.SetTrigger(Parameter.Reload);
    public void TriggerThrowGrenade() => Animator.SetTrigger(Parameter.ThrowGrenade);
    public void TriggerStartSkateboard() => Animator.SetTrigger(Parameter.StartSkateboard);
    public void TriggerSkaterPush() => Animator.SetTrigger(Parameter.SkaterPush);
    public void TriggerCrawlHit() => Animator.SetTrigger(Parameter.CrawlHit);

    /// <summary>
    /// The phase is switched on before the hit is raised, so the hit doesn't reach an animator
    /// whose KOPhase is still false. A second call during the phase writes true again and raises
    /// another hit.
    /// </summary>
    public void TriggerKOHit()
    {
        KOPhase = true;
        Animator.SetTrigger(Parameter.KOHit);
    }

    /// <summary>
    /// The setter in the form of a method, which can also be passed on as an Action of float. The
    /// force goes through unchanged: after 0.5 the parameter is set to 0.5.
    /// </summary>
    public void SetGliderMovemetnsForce(float force) => GliderMovemetntsForce = force;
}
