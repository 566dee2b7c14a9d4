namespace App.Weapons;

/// <summary>
/// A person with a gun in his hands. All his guns hang on him at all times; the chosen one is shown while he holds it.
/// Whoever drives him calls <see cref="Control"/> every frame.
/// </summary>
public sealed class ShotController : Component, ICharacterModeController, IWeaponController
{
    public GunType gunType;
    public FightType defaultFightType;

    /// <summary>What he carries when no gun is chosen, such as a hammer.</summary>
    public SceneObject? defaultWeapon;

    /// <summary>Whom his guns take for a target.</summary>
    public string[] targetTags = [Tags.Enemy];

    /// <summary>Seconds in which the gun is raised and lowered.</summary>
    public float layerBlendDuration = 0.25f;

    /// <summary>Turns towards the aim point before a shot.</summary>
    public bool aimOnVirtualTarget = true;
    public GunIKMappingsAsset? ikMappings;

    /// <summary>The right hand goes there, for guns that want it.</summary>
    public Transform? rightHandIkTarget;

    readonly DurationTimer layerBlendTimer = new();
    IWeapon[] weapons = [];
    PlayerAnimatorHandler animatorHandler = null!;
    MeleeWeaponController? meleeController;
    Animator animator = null!;
    Transform? virtualTarget;
    GunIKMapping gunIKMapping;
    bool isPlayer, running;

    public CharacterMode CharacterMode => CharacterMode.Gun;

    public GunType GunType { get => gunType; set => gunType = value; }

    public GunType[] GunTypes { get; private set; } = [];

    /// <summary>Looks the hands' places up in every frame, for setting them.</summary>
    public bool Debugging { get; set; }

    public bool HasGuns => weapons.Length > 0;

    bool IsDefaultWeaponFree => isPlayer && defaultFightType != FightType.Unarmed && defaultWeapon.Exists()
        && !(meleeController.Exists() && meleeController.Running());

    /// <summary>Finds his guns; again after his body was exchanged. Guns that are hidden for another reason are not his.</summary>
    public void Initialize()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        animator = animatorHandler.Animator;
        meleeController = Find<MeleeWeaponController>();
        virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;
        layerBlendTimer.FakeDone(layerBlendDuration);
        isPlayer = Object.Tag == Tags.Player;

        Unregister();
        var known = weapons;
        weapons = [.. FindAllBelow<IWeapon>(includeInactive: true)
            .Where(weapon => weapon.GetGameObject().ActiveInHierarchy || known.Contains(weapon))];
        GunTypes = [.. weapons.Select(weapon => weapon.GetGunType())];
        foreach (var weapon in weapons)
        {
            weapon.RegisterOnShot(OnShot);
            weapon.RegisterOnReload(OnReload);
            weapon.SetOwner(Object);
        }
    }

    public bool Running() => running;

    public void Run()
    {
        running = true;
        PoseUnseen(true);
        layerBlendTimer.Run(layerBlendDuration);
        Enabled = true;
    }

    public void Stop()
    {
        running = false;
        PoseUnseen(false);
        DisableWeapons();
        ShowDefaultWeapon();
        layerBlendTimer.Run(layerBlendDuration);
    }

    /// <summary>In this very moment, for whoever is spoken to: the world stands still while he listens.</summary>
    public void PutDown()
    {
        Stop();
        layerBlendTimer.FakeDone(layerBlendDuration);
    }

    /// <param name="attackPressed">The trigger is held.</param>
    /// <param name="attackDownPressed">It was pulled in this frame.</param>
    public void Control(bool attackPressed, bool attackDownPressed)
    {
        animatorHandler.Gun = (int)gunType;
        animatorHandler.LoopGunFire = false;
        if (running)
        {
            foreach (var weapon in weapons)
                weapon.GetGameObject().Active = weapon.GetGunType() == gunType;
            SetDefaultWeapon();
        }
        PlaceHands();
        // A throw or a power has taken it out of his hands, while the trigger may still be held.
        if (!running || GetWeapon().OrNull() is not { } gun)
            return;
        if (attackPressed && (gun.IsAutomat() || attackDownPressed))
        {
            if (aimOnVirtualTarget && virtualTarget.Exists())
                Aim(gun, virtualTarget.Position);
            gun.Shoot();
        }
        animatorHandler.LoopGunFire = gun.Shooting();
    }

    /// <summary>The one in his hands.</summary>
    public IWeapon? GetWeapon() => GetWeapon(gunType);

    public IWeapon? GetWeapon(GunType type)
    {
        foreach (var weapon in weapons)
            if (weapon.GetGunType() == type)
                return weapon;
        return null;
    }

    public IWeapon[] GetAllWeapons() => weapons;

    public void DisableWeapons()
    {
        foreach (var weapon in weapons)
            weapon.GetGameObject().Active = false;
    }

    public bool WeaponNonActive() => Array.TrueForAll(weapons, weapon => !weapon.GetGameObject().Active);

    public void HideDefaultWeapon()
    {
        if (IsDefaultWeaponFree && gunType == GunType.Unknown)
            defaultWeapon!.Active = false;
    }

    public void ShowDefaultWeapon()
    {
        if (IsDefaultWeaponFree && (gunType == GunType.Unknown || WeaponNonActive()))
            defaultWeapon!.Active = true;
    }

    /// <summary>Only ever puts it away, for a gun. It comes back with <see cref="ShowDefaultWeapon"/>.</summary>
    void SetDefaultWeapon()
    {
        if (gunType != GunType.Unknown && defaultFightType != FightType.Unarmed && defaultWeapon.Exists()
            && !(meleeController.Exists() && meleeController.Running()))
            defaultWeapon.Active = false;
    }

    protected override void OnCreated() => Initialize();

    protected override void OnFirstFrame()
    {
        DisableWeapons();
        foreach (var weapon in weapons)
            if (weapon is WeaponLauncher launcher)
                launcher.TargetTag = targetTags;
    }

    protected override void OnFrame()
    {
        var progress = layerBlendTimer.GetProgress();
        animatorHandler.TorsoGunLayerWeight = running ? progress : 1 - progress;
        if (running || layerBlendTimer.InProgress())
            return;
        animatorHandler.Gun = 0;
        Enabled = false;
    }

    protected override void OnAnimatorGoals(int layer)
    {
        var weight = animatorHandler.TorsoGunLayerWeight;
        if (layer != 0 || weight == 0 || (GetWeapon().OrNull()?.GetLeftHandPosition()).OrNull() is not { } grip)
            return;
        var place = grip.Position;
        if (gunIKMapping.useLeftHandIKOffset)
            place += Vector3.Transform(gunIKMapping.leftHandOffset, grip.Rotation);
        if (gunIKMapping.useRightHandIK && rightHandIkTarget.Exists())
        {
            animator.SetGoal(BodyGoal.RightHand, rightHandIkTarget.Position, weight);
            animator.SetGoalRotation(BodyGoal.RightHand, rightHandIkTarget.Rotation, weight);
            place = CarriedAlong(place, rightHandIkTarget);
        }
        animator.SetGoal(BodyGoal.LeftHand, place, weight);
    }

    protected override void OnDestroyed() => Unregister();

    /// <summary>The gun hangs on the right hand, which is not yet where it is being led to.</summary>
    Vector3 CarriedAlong(Vector3 point, Transform handGoal)
    {
        if (animator.GetBone(HumanBone.RightHand).OrNull() is not { } hand)
            return point;
        var fromHand = Vector3.Transform(point - hand.Position, Quaternion.Conjugate(hand.Rotation));
        return handGoal.Position + Vector3.Transform(fromHand, handGoal.Rotation);
    }

    /// <summary>Only his heading changes, wherever the point lies.</summary>
    void Aim(IWeapon gun, Vector3 point)
    {
        var way = Maths.Flat(point - Transform.Position);
        if (way != Vector3.Zero)
            Transform.Rotation = Maths.LookRotation(way);
        gun.FocusMissileOuterTo(point);
    }

    /// <summary>Bullets fly where the hand points, also behind the player's back, where bodies aren't posed for the eye.</summary>
    void PoseUnseen(bool isPosed)
    {
        if (!isPlayer && animator.Exists())
            animator.alwaysPosed = isPosed;
    }

    void PlaceHands()
    {
        if (ikMappings is null || gunIKMapping.gunType == gunType && !Debugging)
            return;
        if (!ikMappings.TryGetMapping(gunType, out gunIKMapping) || !gunIKMapping.useRightHandIK || !rightHandIkTarget.Exists())
            return;
        rightHandIkTarget.LocalPosition = gunIKMapping.rightHandIKLocalPosition;
        rightHandIkTarget.LocalRotation = gunIKMapping.rightHandIKLocalRotation;
    }

    void OnShot()
    {
        animatorHandler.TriggerShot();
        if (isPlayer)
            Noise.Make();
    }

    void OnReload() => animatorHandler.TriggerReload();

    void Unregister()
    {
        foreach (var weapon in weapons)
        {
            weapon.UnregisterOnShot(OnShot);
            weapon.UnregisterOnReload(OnReload);
        }
    }
}
