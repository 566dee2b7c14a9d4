namespace App.Weapons;

/// <summary>
/// Lets the hero look through the scope of his gun. The player's wish outlives the moments in which it can't be: the scope
/// comes back after a reload, a sprint or a fall, but not after a flight, a swim, a climb or a drive.
/// </summary>
public sealed class AimingController : Component, IResetable
{
    /// <summary>From this speed on he sprints.</summary>
    const float Sprint = 1.5f;

    const CharacterMode OnFoot = CharacterMode.Default | CharacterMode.AdvancedFight | CharacterMode.Gun | CharacterMode.Grenade;

    /// <summary>Weight of the gun's layer from which the gun counts as raised.</summary>
    const float Raised = 0.5f;

    ShotController shotController = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterModesHandler modes = null!;
    Health health = null!;
    RagdollHelper ragdollHelper = null!;
    AnimatorState gunReloadState = null!;
    RigCamera? rigCamera;
    FpsWeaponManager? fpsWeaponManager;
    ScopeView? view;
    IWeapon? weapon;
    FpsWeapon? fpsWeapon;
    GunType lastGunType;
    bool aimingRequested;

    public bool CanAim { get; private set; }

    public bool IsAiming { get; private set; }

    public void ResetStates()
    {
        aimingRequested = false;
        Close();
    }

    protected override void OnCreated()
    {
        shotController = this.GetComponentSafe<ShotController>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        modes = this.GetComponentSafe<CharacterModesHandler>()!;
        health = this.GetComponentSafe<Health>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        gunReloadState = new("TorsoGunLayer.GunReload", animatorHandler.Animator, 1);
    }

    protected override void OnFirstFrame()
    {
        fpsWeaponManager = ServiceLocator.Get<FpsWeaponManager>();
        rigCamera = ServiceLocator.Get<RigCamera>();
        view = new(Object);
        if (!view.IsReady)
            Enabled = false;
    }

    protected override void OnFrame()
    {
        // The button is hidden during a reload or a sprint.
        if (InputUtils.ScopeAim.IsAskedFor && fpsWeapon.Exists())
            aimingRequested = !aimingRequested;
        aimingRequested &= (modes.GetRunningMode() & OnFoot) != 0;
    }

    protected override void OnEndOfFrame()
    {
        var hasChanged = shotController.gunType != lastGunType;
        if (health.Dead() || !rigCamera.Exists() || !rigCamera.Enabled || rigCamera.cameraController.OrNull()?.Enabled == false)
        {
            CanAim = false;
            ResetStates();
            return;
        }
        CanAim = !hasChanged && IsAimingPossible();
        if (CanAim && aimingRequested)
            Open();
        else if (IsAiming)
        {
            if (CanAim)
                view!.FaceAimPoint();
            Close();
        }
        if (hasChanged)
            TakeUp(shotController.gunType);
        view!.KeepAimPoint();
    }

    protected override void OnDestroyed() => Close();

    bool IsAimingPossible() => fpsWeapon.Exists() && animatorHandler.TorsoGunLayerWeight > Raised && !gunReloadState.Running
        && !ragdollHelper.Ragdolled && animatorHandler.Forward < Sprint;

    void TakeUp(GunType type)
    {
        lastGunType = type;
        weapon = shotController.GetWeapon();
        fpsWeapon = fpsWeaponManager.OrNull()?.FindWeapon(type);
    }

    void Open()
    {
        if (!IsAiming)
            view!.Open(weapon!, fpsWeapon!);
        IsAiming = true;
        view!.Narrow(fpsWeapon!.fieldOfView);
    }

    void Close()
    {
        if (!IsAiming)
            return;
        IsAiming = false;
        fpsWeaponManager.OrNull()?.HideWeapons();
        view!.Close();
    }
}
