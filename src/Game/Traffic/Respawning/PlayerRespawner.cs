namespace App.Spawn;

/// <summary>Brings the player back after death or arrest, for a price. What it took is remembered until the next time.</summary>
public sealed class PlayerRespawner : Component
{
    /// <summary>What a death costs, and an arrest without a weapon in hand: otherwise the police keep the weapon.</summary>
    public int MoneyDeadPenalty = 200;

    /// <summary>Seconds until the screen of death, and from there or an arrest to the return.</summary>
    const float DeathScreenDelay = 3, RespawnDelay = 3;

    /// <summary>Metres from the door, past whatever he has parked there.</summary>
    const float Farthest = 9;

    readonly DurationTimer showDeathScreenTimer = new(), respawnTimer = new();
    Transform? hospitalRespawnPosition, policeRespawnPosition;
    SceneObject? player;
    Health? health;
    Resetor? playerResetor;
    CrimeManager? crimeManager;
    SaveEntities? saveEntities;
    WeaponInventory? weaponInventory;
    RewardManager? rewardManager;

    /// <summary>The lost weapon was a festival's, not his own.</summary>
    bool wasLent;

    /// <summary>Up again, but the player still reads what it took.</summary>
    bool isReturning;

    public event Action? AfterRespawn;

    public int LostMoney { get; set; }
    public float LostArmor { get; set; }

    /// <summary>Unknown for none.</summary>
    public GunType LostWeapon { get; set; }
    public RespawnType RespawnReason { get; set; }

    /// <summary>From death or arrest until the player goes on.</summary>
    public bool IsPlayerDown => isReturning || health.OrNull()?.Dead() == true || crimeManager.OrNull() is { Busted: true };

    /// <summary>Those who have paid for the game lose nothing.</summary>
    bool CanRemovePlayerItems => saveEntities.Exists() && !AdsUtils.IsBuyedNoAds(saveEntities);

    public enum RespawnType
    {
        Busted = 0,
        Dead = 1,
    }

    protected override void OnCreated()
    {
        hospitalRespawnPosition = ServiceLocator.GetGameObject(Tags.HospitalSpawnPosition, showError: true).OrNull()?.Transform;
        policeRespawnPosition = ServiceLocator.GetGameObject(Tags.PoliceSpawnPosition, showError: true).OrNull()?.Transform;
        player = ServiceLocator.GetGameObject(Tags.Player, showError: true);
        crimeManager = ServiceLocator.Get<CrimeManager>(showError: true);
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true);
        weaponInventory = ServiceLocator.Get<WeaponInventory>(showError: true);
        rewardManager = ServiceLocator.Get<RewardManager>(showError: true);
        health = player.OrNull()?.GetComponentSafe<Health>();
        playerResetor = player.OrNull()?.GetComponentSafe<Resetor>();
        if (health.Exists())
            health.OnDie += OnDied;
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, OnSceneLeft);
        ServiceLocator.SubscribeMessage(MessageID.Game.Ending, this, OnSceneLeft);
    }

    protected override void OnDestroyed()
    {
        if (health.Exists())
            health.OnDie -= OnDied;
    }

    protected override void OnFrame()
    {
        isReturning &= InputUtils.GetIsGamePaused();
        if (crimeManager.OrNull() is { Busted: true } && !respawnTimer.Running())
            respawnTimer.Run(RespawnDelay);
        if (showDeathScreenTimer.TryFinish())
        {
            respawnTimer.Run(RespawnDelay);
            ServiceLocator.SendMessage(MessageID.Player.DiedLate, this);
        }
        if (respawnTimer.Done())
            Respawn();
    }

    public void ReturnLostItems(bool weapon, bool armor, bool money)
    {
        var save = saveEntities!.PlayerSave;
        if (weapon && LostWeapon != GunType.Unknown)
        {
            SetOwned(LostWeapon, buyed: !wasLent, isLent: wasLent);
            LostWeapon = GunType.Unknown;
        }
        if (armor && LostArmor > 0)
        {
            (save.armor, LostArmor) = (LostArmor, 0);
            save.Save();
        }
        if (money && LostMoney > 0)
        {
            save.Earn(LostMoney, autoSave: true);
            LostMoney = 0;
        }
    }

    public bool HasLostItems(bool weapon, bool armor, bool money) =>
        weapon && LostWeapon != GunType.Unknown || armor && LostArmor != 0 || money && LostMoney != 0;

    void OnDied(SceneObject? killer, int damageType)
    {
        showDeathScreenTimer.Run(DeathScreenDelay);
        ServiceLocator.SendMessage(MessageID.Player.Died, this);
    }

    void Respawn()
    {
        // Somebody may have died while he was being arrested: once is enough.
        showDeathScreenTimer.Stop();
        respawnTimer.Stop();
        isReturning = true;
        var isBusted = crimeManager.OrNull() is { Busted: true };
        if (isBusted)
            crimeManager!.SetBusted(false);
        Charge(isBusted);
        RespawnReason = isBusted ? RespawnType.Busted : RespawnType.Dead;

        var place = isBusted ? policeRespawnPosition : hospitalRespawnPosition;
        playerResetor.OrNull()?.ResetStates();
        if (player.Exists() && place.Exists())
            player.Transform.SetPose(
                PhysicsUtils.RoomToStand(place.Position, place.Forward, Farthest), Maths.Euler(0, place.EulerAngles.Y));
        crimeManager.OrNull()?.ResetStates();
        AfterRespawn?.Invoke();
        rewardManager.OrNull()?.ResetRewardStates();
        ServiceLocator.SendMessage(MessageID.Player.Respawned, this);
    }

    /// <summary>
    /// Whoever goes before he is up again pays at once. Whoever is through a door is safe: he would pay behind the loading screen and
    /// never read for what, and his vest would wear out.
    /// </summary>
    void OnSceneLeft()
    {
        var isBusted = crimeManager.OrNull() is { Busted: true };
        if (Enabled && (isBusted || health.OrNull()?.Dead() == true))
            Charge(isBusted);
        Enabled = false;
        health.OrNull()?.IsSafe = true;
    }

    void Charge(bool isBusted)
    {
        (LostMoney, LostArmor, LostWeapon) = (0, 0, GunType.Unknown);
        if (CanRemovePlayerItems && isBusted)
            TakeWeaponAndArmor(saveEntities!.PlayerSave);
        else if (CanRemovePlayerItems)
            TakeMoney(saveEntities!.PlayerSave);
    }

    void TakeMoney(PlayerSaveEntity save)
    {
        LostMoney = Math.Clamp(MoneyDeadPenalty, 0, save.score);
        if (LostMoney > 0)
            save.Pay(LostMoney, autoSave: true);
    }

    void TakeWeaponAndArmor(PlayerSaveEntity save)
    {
        var holder = ServiceLocator.GetPlayerModel().ShotController;
        var gun = holder.OrNull()?.GunType ?? GunType.Unknown;
        if (save.armor > 0)
        {
            (LostArmor, save.armor) = (save.armor, 0);
            save.Save();
        }
        if (gun == GunType.Unknown)
        {
            TakeMoney(save);
            return;
        }
        LostWeapon = gun;
        wasLent = save.GetGunSave(gun) is { buyed: false, isFromGameEvent: true };
        weaponInventory.OrNull()?.SwitchGun();
        // At the wheel it was chosen but not in his hands, and the first in turn may be the same.
        if (holder.OrNull()?.GunType == gun)
            weaponInventory.OrNull()?.SetControllers(GunType.Unknown);
        SetOwned(gun, buyed: false, isLent: false);
    }

    void SetOwned(GunType gun, bool buyed, bool isLent)
    {
        if (saveEntities!.PlayerSave.GetGunSave(gun) is not { } save)
            return;
        (save.buyed, save.isFromGameEvent) = (buyed, isLent);
        save.Save();
    }
}
