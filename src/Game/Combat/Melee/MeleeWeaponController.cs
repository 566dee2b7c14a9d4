/*
 * Turns attack input into swings, blows at somebody lying, and throws. Run has to come first,
 * because Control does nothing until then. Control tells the animator which weapon is held, shows
 * that weapon, looks for the nearest target and starts the attack. OnLateFrame then reads the
 * animator's states to lay the model into the matching grip and to switch the blades' colliders.
 * The chosen weapon is kept only as gunType, and its object, reach and force are looked up from
 * that on demand.
 */
namespace App.Weapons;

/// <summary>
/// A person with a swung weapon in his hands. It starts the attacks and tells while which of them the blade is sharp; the
/// weapons report back what they touch. The hero's input calls <see cref="Control"/> every frame.
/// </summary>
public sealed partial class MeleeWeaponController : Component, ICharacterModeController, IWeaponController
{
    public GunType gunType;
    public FightType defaultFightType;

    /// <summary>What he carries when no weapon is chosen, such as his own katanas.</summary>
    public SceneObject? defaultWeapon;
    public int koAnimationCount = 2;

    /// <summary>Metres to somebody who lies at which every blade reaches him; how fast one steps up to him, and for how long.</summary>
    const float Beside = 1, StepSpeed = 3, StepSeconds = 0.4f;

    readonly DurationTimer stepTimer = new();
    CharacterControl? legs;
    /// <summary>
    /// Whom the step leads to. It counts only while isSteppingUp is set, and may vanish in the
    /// meantime.
    /// </summary>
    Transform? lying;
    bool isSteppingUp;
    PlayerAnimatorHandler animatorHandler = null!;
    Animator animator = null!;
    ShotController? shotController;
    Health health = null!;
    VirtualTarget? virtualTarget;
    IWeapon[] weapons = [];
    bool isPlayer, running;

    /// <summary>Swinging counts as holding a gun wherever modes are gated.</summary>
    public CharacterMode CharacterMode => CharacterMode.Gun;

    public GunType GunType { get => gunType; set => gunType = value; }

    public GunType[] GunTypes { get; private set; } = [];

    public bool Debugging { get; set; }

    public bool isUnarmed => gunType == GunType.Unknown;

    /// <summary>
    /// Only the hero has a default weapon to show or hide here, and not while his ShotController
    /// runs.
    /// </summary>
    bool IsDefaultWeaponFree => isPlayer && defaultFightType != FightType.Unarmed && defaultWeapon.Exists()
        && !(shotController.Exists() && shotController.Running());

    public bool Running() => running;

    public void Run()
    {
        running = true;
        Enabled = true;
    }

    /// <summary>
    /// Enabled stays on here; the next OnLateFrame sees that running is off and disables the
    /// component.
    /// </summary>
    public void Stop()
    {
        running = false;
        // The late update is about to cease, so a step still under way has to give back its
        // velocity here.
        EndStep();
        foreach (var weapon in weapons)
            if (weapon.GetGameObject() != defaultWeapon)
                weapon.GetGameObject().Active = false;
        // Comes after the loop, because WeaponNonActive has to find the other weapons hidden
        // already.
        ShowDefaultWeapon();
        animatorHandler.meleeWeaponID = 0;
        animatorHandler.meleeWeapon = false;
        animatorHandler.meleeAttackType = 0;
    }

    /// <param name="attackPressed">The attack is held.</param>
    /// <param name="attackDownPressed">It went down in this frame.</param>
    public void Control(bool attackPressed, bool attackDownPressed)
    {
        if (!running)
            return;
        // Outside a cutting state the touched victims are forgotten, so the next swing can hit
        // them again. During a swing the list stays, and one blade counts once for each victim.
        if (!CanApplyHit)
            ResetTargetList();
        // Has to run before Attack or Throw: it sets the attack type back to none, and would wipe
        // out an attack begun earlier in the same frame.
        ShowIdle();
        ShowSelectedWeapon();
        if (!attackPressed && !attackDownPressed || GetWeapon().OrNull() is not { } weapon)
            return;
        if (!weapon.GetGameObject().TryFind(out IMeleeWeapon? melee))
            return;
        var target = MeleeTargets.Nearest(Transform, melee);
        // A throw needs a fresh press and a holder standing idle; keeping the attack held never
        // repeats it.
        if (CanStart(melee, target))
            Attack(melee, target, attackDownPressed);
        else if (attackDownPressed && IsInIdleState && melee.CanUseRemoteAttack())
            Throw(melee);
    }

    /// <summary>The one in his hands.</summary>
    public IWeapon? GetWeapon() => GetWeapon(gunType);

    /// <summary>
    /// If two weapons share a type, the first one found wins. An unarmed holder normally gets null,
    /// which the getters below turn into 0.
    /// </summary>
    public IWeapon? GetWeapon(GunType type)
    {
        foreach (var weapon in weapons)
            if (weapon.GetGunType() == type)
                return weapon;
        return null;
    }

    public IMeleeWeapon? GetMeleeWeapon() => GetWeapon().OrNull()?.GetGameObject().Find<IMeleeWeapon>();

    public IWeapon[] GetIWeapons() => weapons;

    public SceneObject GetOwner() => Object;

    public float GetMaxDistance() => GetMeleeWeapon().OrNull()?.GetMaxDistance() ?? 0;

    public int GetTargetLayerMask() => GetMeleeWeapon().OrNull()?.GetTargetLayerMask() ?? 0;

    public float GetWeaponRigidBodyForce() => GetMeleeWeapon().OrNull()?.GetWeaponRigidBodyForce() ?? 0;

    public void ShowDefaultWeapon()
    {
        if (IsDefaultWeaponFree && (isUnarmed || WeaponNonActive()))
            defaultWeapon!.Active = true;
    }

    public void HideDefaultWeapon()
    {
        if (IsDefaultWeaponFree && isUnarmed)
            defaultWeapon!.Active = false;
    }

    /// <summary>
    /// Also true for somebody who has no weapons at all.
    /// </summary>
    public bool WeaponNonActive() => Array.TrueForAll(weapons, weapon => !weapon.GetGameObject().Active);

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        animator = animatorHandler.Animator;
        health = this.GetComponentSafe<Health>()!;
        shotController = Find<ShotController>();
        legs = Find<CharacterControl>();
        virtualTarget = ServiceLocator.Get<VirtualTarget>();
        isPlayer = Object.Tag == Tags.Player;
        weapons = [.. FindAllBelow<IWeapon>()];
        GunTypes = [.. weapons.Select(weapon => weapon.GetGunType())];
        foreach (var weapon in weapons)
            CheckSetUp(weapon);
    }

    protected override void OnFirstFrame()
    {
        foreach (var weapon in weapons)
            weapon.GetGameObject().Active = false;
    }

    protected override void OnLateFrame()
    {
        // Covers the time before the first Run as well: the component switches itself off until
        // Run enables it.
        if (!running)
            Enabled = false;
        else if (GetMeleeWeapon().OrNull() is { } weapon)
            Hold(weapon);
        StepUp();
    }

    void ShowIdle()
    {
        animatorHandler.Gun = (int)gunType;
        animatorHandler.meleeWeaponID = (int)gunType;
        animatorHandler.meleeWeapon = true;
        // An attack is told for one frame only.
        animatorHandler.meleeAttackType = 0;
    }

    void ShowSelectedWeapon()
    {
        foreach (var weapon in weapons)
            weapon.GetGameObject().Active = weapon.GetGunType() == gunType;
        if (!isUnarmed && defaultFightType != FightType.Unarmed && defaultWeapon.Exists())
            defaultWeapon.Active = false;
    }

    /// <summary>
    /// A weapon that can be thrown swings only with a target in reach, which leaves Control free to
    /// throw it otherwise; any other may swing at the air. The attack state is excluded separately
    /// because the run state looks only at speed and transitions.
    /// </summary>
    bool CanStart(IMeleeWeapon weapon, Transform? target) =>
        (IsInIdleState || IsInRunState) && !IsInAttackState && weapon.CanUseMeleeAttack()
        && (target.Exists() || !weapon.CanUseRemoteAttack());

    void Attack(IMeleeWeapon weapon, Transform? target, bool attackDownPressed)
    {
        if (target.Exists())
            LookAt(GetTargetPosition(target));
        // Somebody lying gets the ground attack however the button was pressed. Otherwise a fresh
        // press gives the base attack and a held one the extra attack.
        if (target.Exists() && DoesTargetLie(target))
        {
            Begin(MeleeAttack.Ground);
            // The step is begun only if there are legs, which is why StepUp and EndStep use them
            // without a check.
            weapon.GroundAttack();
            (lying, isSteppingUp) = (target, legs.Exists());
            stepTimer.Run(StepSeconds);
        }
        else if (attackDownPressed)
        {
            Begin(MeleeAttack.Base, weapon.GetAnimationCountBaseAttack());
            weapon.BaseAttack();
        }
        else
        {
            Begin(MeleeAttack.Extra, weapon.GetAnimationCountExtraAttack());
            weapon.ExtraAttack();
        }
    }

    void StepUp()
    {
        if (!isSteppingUp)
            return;
        // A victim who is gone gives a zero way. That is shorter than Beside, so the step ends and
        // Normalize never gets a zero vector.
        var way = lying.Exists() ? Maths.Flat(lying.Object.Whereabouts - Transform.Position) : Vector3.Zero;
        // At 3 m/s for 0.4 s he covers about 1.2 m at most: from 2 m away he stops near 1 m, from
        // 3 m the timer ends it at about 1.8 m.
        if (stepTimer.InProgress() && way.Length() > Beside)
            legs!.ExtraVelocity = Vector3.Normalize(way) * StepSpeed;
        else
            EndStep();
    }

    void EndStep()
    {
        if (isSteppingUp)
            legs!.ExtraVelocity = Vector3.Zero;
        isSteppingUp = false;
    }

    void Throw(IMeleeWeapon weapon)
    {
        if (virtualTarget.Exists())
            LookAt(virtualTarget.Transform.Position);
        Begin(MeleeAttack.Remote);
        weapon.RemoteAttack();
    }

    /// <summary>
    /// With no variants, as for ground and remote attacks, the animation ID keeps its last value.
    /// </summary>
    void Begin(MeleeAttack attack, int variants = 0)
    {
        animatorHandler.meleeWeaponID = (int)gunType;
        animatorHandler.meleeAttackType = (int)attack;
        if (variants > 0)
            animatorHandler.meleeAnimationID = Chance.Range(0, variants);
        if (isPlayer)
            Noise.Make();
    }

    /// <summary>
    /// The point is brought to his own height, so he turns without tilting up or down.
    /// </summary>
    void LookAt(Vector3 point) => Transform.LookAt(point with { Y = Transform.Position.Y });

    /// <summary>The model lies in the hand as each state wants it, and cuts only during attacks.</summary>
    void Hold(IMeleeWeapon weapon)
    {
        // The order matters: a remote attack is an attack state too, and a running speed can go
        // along with an attack. During a transition none of them holds, so the model stays where
        // it is.
        var grip = IsInRemoteAttackState ? weapon.GetRemoteAttackGrip()
            : IsInAttackState ? weapon.GetAttackGrip()
            : IsInIdleState ? weapon.GetIdleGrip()
            : IsInRunState ? weapon.GetRunGrip() : null;
        if (grip.Exists())
            weapon.GetWeaponModel().OrNull()?.SetPose(grip.Position, grip.Rotation);
        // The colliders are on in a remote attack too, although CanApplyHit is false then.
        foreach (var blade in weapon.GetWeaponCollider())
            blade.Enabled = IsInAttackState;
    }

    /// <summary>
    /// Only logs what is missing. A weapon without IMeleeWeapon is an error just when its type is
    /// melee, and has no grips to look at.
    /// </summary>
    static void CheckSetUp(IWeapon weapon)
    {
        var name = weapon.GetGunName();
        if (!weapon.GetGameObject().TryFind(out IMeleeWeapon? melee))
        {
            if (weapon.GetGunType().IsMelee())
                Log.Error($"Please, set up IMeleeWeapon interface for {name}");
            return;
        }
        if (!melee.GetIdleGrip().Exists())
            Log.Error($"Please, set up idle grip transform for {name}");
        if (!melee.GetAttackGrip().Exists())
            Log.Error($"Please, set up attack grip transform for {name}");
        if (!melee.GetRunGrip().Exists())
            Log.Error($"Please, set up run grip transform for {name}");
        if (melee.GetWeaponCollider().Length == 0)
            Log.Error($"Please, set up weapon collider for {name}");
    }
}
