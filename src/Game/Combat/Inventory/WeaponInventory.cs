namespace App.Weapons;

/// <summary>
/// The hero's weapons: which he owns, which he holds, and how much ammunition there is. What is owned stands in the save; the
/// guns in his hands count the rounds, and are written back every few seconds.
/// </summary>
public sealed partial class WeaponInventory : Component
{
    /// <summary>Seconds from one write-back to the next.</summary>
    public const float SaveSynchronizeInterval = 2.4f;

    /// <summary>Played for every pickup.</summary>
    public AudioSource? audioSource;

    /// <summary>Ammunition came for a weapon that he owns.</summary>
    public event GunLoadEventHandler? OnCollectAmmo;

    /// <summary>A weapon came that he did not own.</summary>
    public event GunLoadEventHandler? OnCollectWeapon;

    readonly DurationTimer saveSynchronizeTimer = new();
    readonly List<GunType> cycle = new(30);
    MeleeWeaponController? meleeWeaponController;
    FlyController? flyController;
    StickyRocketController? stickyRockets;
    ShotController shotController = null!;
    AdvancedFightController advancedFightController = null!;
    GrenadeThrowController grenadeThrowController = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterModesHandler characterModesHandler = null!;
    PlayerSaveEntity playerSave = null!;

    public void SwitchGun() => SwitchGun(forward: true);

    public void SwitchGun(bool forward)
    {
        var (current, available) = (GetCurrentRunningGunType(), GetAvailableWeapons());
        SetControllers(forward ? available.MoveNextInLoop(current) : available.MovePreviousInLoop(current));
    }

    public void SwitchGunBack() => SwitchGun(forward: false);

    /// <summary>On to the next kind of grenade that he has.</summary>
    public void SwitchGrenade()
    {
        var (first, isAfterCurrent) = (GunType.Unknown, grenadeThrowController.grenadeType == GunType.Unknown);
        foreach (var gun in playerSave.guns)
        {
            if (gun.SaveEntity is { IsGrenade: true, ammo: not 0 })
            {
                if (isAfterCurrent)
                {
                    grenadeThrowController.grenadeType = gun.Type;
                    return;
                }
                if (first == GunType.Unknown)
                    first = gun.Type;
            }
            isAfterCurrent |= gun.Type == grenadeThrowController.grenadeType;
        }
        grenadeThrowController.grenadeType = first;
    }

    /// <summary>Gives the weapon to the mode that can hold it; the modes follow in the next frame.</summary>
    public void SetControllers(GunType type)
    {
        shotController.gunType = type.IsGun() ? type : GunType.Unknown;
        if (meleeWeaponController.Exists())
            meleeWeaponController.gunType = type.IsMelee() ? type : GunType.Unknown;
    }

    /// <summary>Bare hands, when it is asked for no weapon.</summary>
    public void SwitchToUnarmed(GunType type) => SetControllers(type);

    public void SwitchWeapon(WeaponSettingsItem? item)
    {
        var type = item?.GunType ?? GunType.Unknown;
        if (type.IsMelee())
            SwitchToMeleeWeapon(type);
        else if (type.IsGrenade())
            SwitchToGranade(type);
        else if (type.IsGun())
            SwitchToGun(type);
        else if (type == GunType.Unknown)
            SetControllers(type);
    }

    public void SwitchToGun(GunType type)
    {
        if (CanUseGunWeapon(type))
            SetControllers(type);
    }

    public void SwitchToMeleeWeapon(GunType type)
    {
        if (CanUseMeleeWeapon(type))
            SetControllers(type);
    }

    public void SwitchToGranade(GunType type)
    {
        if (CanUseGranadeWeapon(type))
            grenadeThrowController.grenadeType = type;
    }

    public bool CanUseGunWeapon(GunType type) => type.IsGun() && playerSave.GetGunSave(type) is { buyed: true };

    public bool CanUseMeleeWeapon(GunType type) => type.IsMelee() && playerSave.GetGunSave(type) is { buyed: true };

    public bool CanUseGranadeWeapon(GunType type) => type.IsGrenade() && playerSave.GetGunSave(type) is { ammo: > 0 };

    /// <summary>There is such a weapon at all; the questions above ask whether he has it.</summary>
    public bool CanUseWeapon(WeaponSettingsItem? item) => item is not null;

    public bool CanContinueSwitchWeaponFromGameEvent(GunSaveEntity save) =>
        !save.isFromGameEvent || !save.IsGun && !save.IsMelee;

    public GunData? FindSaveGunData(GunType type) => playerSave.guns.Find(gun => gun.SaveEntity.GunType == type);

    /// <summary>Bare hands, then everything that he owns, in the order of the save.</summary>
    public List<GunType> GetAvailableWeapons()
    {
        cycle.Clear();
        cycle.Add(GunType.Unknown);
        foreach (var gun in playerSave.guns)
            if ((gun.Type.IsGun() || gun.Type.IsMelee()) && gun.SaveEntity.IsOwned
                && SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(gun.Type) is not null)
                cycle.Add(gun.Type);
        return cycle;
    }

    /// <summary>What he holds now, not what he has chosen.</summary>
    public GunType GetCurrentRunningGunType()
    {
        foreach (var mode in characterModesHandler.GetRunningCharacterModeProvider())
            if (mode is IWeaponController weapon)
                return weapon.GunType;
        return GunType.Unknown;
    }

    protected override void OnCreated()
    {
        meleeWeaponController = Find<MeleeWeaponController>();
        flyController = Find<FlyController>();
        stickyRockets = Find<StickyRocketController>();
        shotController = this.GetComponentSafe<ShotController>()!;
        advancedFightController = this.GetComponentSafe<AdvancedFightController>()!;
        grenadeThrowController = this.GetComponentSafe<GrenadeThrowController>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterModesHandler = this.GetComponentSafe<CharacterModesHandler>()!;
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        foreach (var gun in playerSave.guns)
            gun.SaveEntity.OnSave += OnGunSave;
        // Without hands there is nothing to hold; what is missing has been logged.
        Enabled = shotController.Exists() && advancedFightController.Exists() && grenadeThrowController.Exists()
            && animatorHandler.Exists() && characterModesHandler.Exists();
    }

    protected override void OnFirstFrame()
    {
        LoadGuns();
        GrantFirstWeapons();
        saveSynchronizeTimer.Run(SaveSynchronizeInterval);
    }

    protected override void OnFrame()
    {
        RunModes();
        if (saveSynchronizeTimer.Done())
        {
            saveSynchronizeTimer.Run(SaveSynchronizeInterval);
            WriteBack();
        }
        if (grenadeThrowController.GetGrenadeSave() is { ammo: 0 })
            SwitchGrenade();
    }

    protected override void OnDisabled()
    {
        // Whoever leaves the scene or changes the hero keeps what he fired as fired.
        if (saveSynchronizeTimer.Running())
            WriteBack();
    }

    protected override void OnDestroyed()
    {
        foreach (var gun in playerSave.guns)
            gun.SaveEntity.OnSave -= OnGunSave;
    }

    /// <summary>Holds what is chosen, as soon as the hands are free for it.</summary>
    void RunModes()
    {
        // Limp or of stone, they take nothing.
        if (!animatorHandler.Animator.Enabled)
            return;
        // A power needs both hands, and the player sees which one comes.
        if (animatorHandler.LaserHandLayerWeight > 0 || animatorHandler.MagicShield != 0 || stickyRockets.OrNull() is { IsSticking: true })
        {
            shotController.StopIfRunning();
            advancedFightController.StopIfRunning();
            meleeWeaponController.StopIfRunning();
            return;
        }
        if (flyController.Exists() && flyController.Running() || grenadeThrowController.Running())
            return;
        var (hasGun, hasBlade) = (shotController.gunType != GunType.Unknown, meleeWeaponController.OrNull() is { isUnarmed: false });
        if (!hasGun)
            shotController.StopIfRunning();
        if (!hasBlade)
            meleeWeaponController.StopIfRunning();
        if (hasGun || hasBlade)
            advancedFightController.StopIfRunning();
        if (hasGun && characterModesHandler.CanRunShotController())
            shotController.Run();
        if (hasBlade && characterModesHandler.CanRunMeleeWeaponController())
            meleeWeaponController!.Run();
    }

    /// <summary>A player without ammunition for anything gets what the edition starts with.</summary>
    void GrantFirstWeapons()
    {
        if (playerSave.guns.Exists(gun => gun.SaveEntity is { buyed: true, ammo: >= 1, IsMelee: false }))
            return;
        foreach (var preset in GameConfigProvider.Instance.GameConfig.Weapons.weapons)
            if (SettingsManager.WeaponSettings[preset.WeaponID] is { } item)
                ServiceLocator.Get<CollectServices>().OrNull()?.Collect(item, isSaveEntity: true);
        if (grenadeThrowController.grenadeType == GunType.Unknown)
            SwitchGrenade();
    }
}
