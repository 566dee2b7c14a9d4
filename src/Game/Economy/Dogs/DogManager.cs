namespace App.Dogs;

/// <summary>Sits on the hero and leads his dogs: who comes along, who waits while he drives, who is back from the dead.</summary>
public sealed partial class DogManager : Component, IDogReviveContext
{
    /// <summary>Seconds.</summary>
    const float VEHICLE_ENTER_DESPAWN_AFTER = 4, REVIVE_CHECK_TIMER_INTERVAL = 1;

    /// <summary>Metres between the hero and a dog that comes back while a boss fights him.</summary>
    const float BossDistance = 25;

    /// <summary>Metres above and below its place within which a dog needs something to stand on.</summary>
    const float GroundDistance = 1.5f;

    /// <summary>No dogs come along in this scene.</summary>
    public bool disableDogSpawn;

    /// <summary>Shown at a dog that grows or comes back to life.</summary>
    public GameplayEffect? levelUpEffect;

    readonly DurationTimer despawnTimer = new();
    PlayerModel player = null!;
    PlayerSaveEntity? playerSave;
    DogSettings? dogSettings;
    float reviveCheckTimer = REVIVE_CHECK_TIMER_INTERVAL;

    /// <summary>The hero has got out, maybe high in the air or at sea: they come as soon as there is ground beside him.</summary>
    bool areAwaited;

    /// <summary>A place beside the hero; each holds one dog.</summary>
    public enum DogSlot
    {
        None = 0,
        Primary = 1,
        Secondary = 2,
        Tertiary = 3,
    }

    public List<Dog> Dogs { get; } = new(3);

    public List<DogSpot> Spots { get; } = [];

    public bool IsAnyDogAlive
    {
        get
        {
            foreach (var dog in Dogs)
                if (dog.Exists() && dog.IsAlive)
                    return true;
            return false;
        }
    }

    /// <summary>Then no dog comes to him, for his car would run it over. They are there when he gets out.</summary>
    bool IsOwnerDriving => player.CharacterModesHandler.OrNull()?.IsRunningAnyVehicleDrivers() == true;

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        playerSave = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
        dogSettings = SettingsManager.DogSettings;
        FindAllBelow(Spots);
        GiveDefaultDog();
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
        ServiceLocator.SubscribeMessage(MessageID.GUI.RespawnDialogClosed, this, OfferToRevive);
        ServiceLocator.SubscribeMessage(MessageID.Player.VehicleEnter, this, OnVehicleEntered);
        ServiceLocator.SubscribeMessage(MessageID.Player.VehicleLeave, this, OnVehicleLeft);
        ServiceLocator.SubscribeMessage(MessageID.Player.MedkitUsed, this, OnMedkitUsed);
        ServiceLocator.SubscribeMessage(MessageID.Dog.LevelUp, this, OnLevelUp);
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, OnSceneLeft);
    }

    protected override void OnFirstFrame()
    {
        if (disableDogSpawn || playerSave is null)
            return;
        foreach (var entity in playerSave.dogs)
            if (entity.Slot != (int)DogSlot.None)
                Create(entity, Dogs);
        ServiceLocator.SendMessage(MessageID.Dog.DogsEquipped, this);
        SpawnDogs();
    }

    protected override void OnFrame()
    {
        if (despawnTimer.TryFinish())
        {
            foreach (var dog in Dogs)
                if (dog.IsSpawned)
                    dog.Despawn();
        }
        reviveCheckTimer -= Time.Delta;
        if (reviveCheckTimer <= 0)
        {
            ReviveWhoseTimeHasCome();
            if (areAwaited)
                SpawnDogs();
        }
        if (InputUtils.DogAttack.IsDown)
            foreach (var dog in Dogs)
                dog.AttackTargetInDirection();
    }

    /// <summary>He stays alone in this scene, even if they have come already.</summary>
    public void SendHome()
    {
        disableDogSpawn = true;
        foreach (var dog in Dogs)
            if (dog.IsSpawned)
                dog.Despawn();
    }

    void GiveDefaultDog()
    {
        if (dogSettings is null || playerSave?.GetDogSave(dogSettings.DefaultDogID) is not { isOwned: false } entity)
            return;
        (entity.isOwned, entity.Slot) = (true, (int)DogSlot.Primary);
        playerSave.Save();
    }

    void Create(DogSaveEntity entity, List<Dog> into)
    {
        if (dogSettings?[entity.SettingsID] is not { } breed || !breed.prefab.Exists() || Spots.Count == 0)
            return;
        var spot = Spots.Find(spot => (int)spot.Slot == entity.Slot).OrNull() ?? Spots[0];
        var dog = breed.prefab.Instantiate(spot.Transform.Position, Transform.Rotation).Find<Dog>()!;
        dog.Initialize(breed, entity, spot, player);
        dog.SetActive(false);
        into.Add(dog);
    }

    void SpawnDogs()
    {
        areAwaited = false;
        if (disableDogSpawn)
            return;
        foreach (var dog in Dogs)
            if (dog.IsSpawned || !dog.IsAlive)
                continue;
            else if (HasGround(dog.Spot.Transform.Position))
                dog.Spawn();
            else
                areAwaited = true;
    }

    static bool HasGround(Vector3 place) =>
        PhysicsQuery.Ray(place + Vector3.UnitY * GroundDistance, -Vector3.UnitY, out _, 2 * GroundDistance, triggers: Triggers.Ignore);

    void ReviveWhoseTimeHasCome()
    {
        reviveCheckTimer = REVIVE_CHECK_TIMER_INTERVAL;
        foreach (var dog in Dogs)
            if (dog.IsAway && dog.ReviveTime <= Clock.UtcNow)
                Revive(dog);
    }

    void Revive(Dog dog)
    {
        if (disableDogSpawn || IsOwnerDriving)
        {
            dog.Revive();
            return;
        }
        dog.Respawn();
        KeepFromBoss(dog);
        ShowLevelUpEffect(dog);
    }

    /// <summary>Beside the hero the same blow would fell it again: it comes back behind him, as far away as there is room.</summary>
    void KeepFromBoss(Dog dog)
    {
        var boss = ServiceLocator.Get<BossManager>().OrNull()?.Boss;
        if (!boss.Exists() || !boss.Object.Active)
            return;
        var hero = Transform.Position;
        var away = Maths.SafeNormalize(Maths.Flat(hero - boss.Transform.Position));
        NavigationMesh.Raycast(hero, hero + away * BossDistance, NavigationAreas.All, out var end);
        dog.Find<NavigationAgent>().OrNull()?.Warp(end.Position);
    }

    void ShowLevelUpEffect(Dog dog) =>
        ServiceLocator.Get<EffectsManager>().OrNull()?.GetEffect(levelUpEffect).OrNull()?.Activate(dog.Position, dog.Object);

    void OnPlayerRespawned()
    {
        foreach (var dog in Dogs)
            if (dog.IsAlive)
                dog.Respawn();
            else if (dog.IsPrimary)
                Revive(dog);
    }

    void OnVehicleEntered()
    {
        areAwaited = false;
        despawnTimer.Run(VEHICLE_ENTER_DESPAWN_AFTER);
    }

    void OnVehicleLeft()
    {
        despawnTimer.Stop();
        SpawnDogs();
    }

    void OnMedkitUsed(object? sender, object? data)
    {
        if (data is float amount)
            foreach (var dog in Dogs)
                dog.Heal(amount);
    }

    /// <summary>Nobody could help them behind the loading screen.</summary>
    void OnSceneLeft()
    {
        foreach (var dog in Dogs)
            dog.Health.OrNull()?.IsSafe = true;
    }

    void OnLevelUp(object? sender, object? data)
    {
        if (sender is Dog dog)
            ShowLevelUpEffect(dog);
    }
}
