namespace App.Dogs;

/// <summary>A companion of the player: its body, its voice, and how it grows, dies and comes back.</summary>
public sealed partial class Dog : BaseBehaviour, ITarget, IHUDRadarItem, IRemovable
{
    /// <summary>Where others aim.</summary>
    public Transform? targetPosition;
    public Sounds sounds = new();

    /// <summary>The marker over it.</summary>
    public HUDRadarItem? hudRadarPrefab;

    PlayerModel player = null!;
    DogSaveEntity? saveEntity;
    DogAIController aiController = null!;

    public DogSettingsItem Settings { get; private set; } = null!;

    /// <summary>Of one bite.</summary>
    public float Damage { get; private set; }

    public float Speed { get; private set; }

    /// <summary>Given by the player; may be empty.</summary>
    public string Name { get; private set; } = "";

    public Health? Health { get; private set; }

    /// <summary>The hero.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public int Level { get; private set; }

    public DogSpot Spot { get; private set; } = null!;

    /// <summary>It is out in the world.</summary>
    public bool IsSpawned { get; private set; }

    public AudioSource? Audio { get; private set; }

    public Sounds DogSounds => sounds;

    public bool IsAlive => Health.OrNull()?.Dead() == false;

    public bool IsOwned => saveEntity?.isOwned == true;

    public DogManager.DogSlot Slot => (DogManager.DogSlot)(saveEntity?.Slot ?? 0);

    public bool IsPrimary => Slot == DogManager.DogSlot.Primary;

    public bool IsEquipped => Slot != DogManager.DogSlot.None;

    public int Exp => saveEntity?.experience ?? 0;

    /// <summary>The player's name for it, else its breed.</summary>
    public string DisplayName => Name == "" ? Settings.Breed : Name;

    /// <summary>It has died and comes back at <see cref="ReviveTime"/>. One that dies just now isn't away yet.</summary>
    public bool IsAway => saveEntity?.IsDead == true;

    public DateTime ReviveTime => saveEntity?.ReviveTime ?? default;

    /// <summary>Until it comes back by itself; zero while it lives.</summary>
    public TimeSpan RemainingReviveTime => ReviveTime > Clock.UtcNow ? ReviveTime - Clock.UtcNow : TimeSpan.Zero;

    public Vector3 TargetPosition => targetPosition.OrNull()?.Position ?? Position;

    public Vector3 HUDPosition => Position + Vector3.UnitY;

    public Transform Target => Transform;

    public HUDRadarItem? Template => hudRadarPrefab;

    public void Initialize(DogSettingsItem settings, DogSaveEntity entity, DogSpot spot, PlayerModel hero)
    {
        Level = 0;
        (Settings, saveEntity, Spot, player, Owner) = (settings, entity, spot, hero, hero.HeroObject!);
        Health = this.GetComponentSafe<Health>();
        Audio = Find<AudioSource>();
        aiController = this.GetComponentSafe<DogAIController>()!;
        Name = entity.name;
        aiController.Initialize();
        SetLevel(entity.level);
        if (entity.ReviveTime > Clock.UtcNow)
            Health!.Kill(0, null);
        else
            SetReviveTime(0);
        if (Find<BoxCollider>().OrNull() is { } body && Owner.Find<Collider>().OrNull() is { } herosBody)
            body.IgnoreCollision(herosBody);
        ServiceLocator.SubscribeMessage(MessageID.Dog.Died, this, OnDied);
    }

    public void Deinitialize() => ServiceLocator.UnsubscribeMessage(MessageID.Dog.Died, this, OnDied);

    public void Spawn()
    {
        Position = Spot.Room;
        Object.Active = true;
        aiController.Spawn(Position);
        SetSpawned(true);
    }

    public void Despawn()
    {
        aiController.Despawn();
        Object.Active = false;
        SetSpawned(false);
    }

    /// <summary>Back at the hero's side, alive.</summary>
    public void Respawn()
    {
        Object.Active = true;
        aiController.Respawn();
        Revive();
        SetSpawned(true);
    }

    public void Revive()
    {
        SetReviveTime(0);
        Health.OrNull()?.ResetHealth(1);
        ServiceLocator.SendMessage(MessageID.Dog.Revived, this);
    }

    /// <summary>Something has swallowed it: it dies of that, and comes back like any dog that has died.</summary>
    public void Remove() => Health.OrNull()?.Kill(0, null);

    /// <summary>Goes for whom the player looks at.</summary>
    public void AttackTargetInDirection() => aiController.AttackTargetsInDirection();

    /// <summary>The sound of a bite.</summary>
    public void Attack() => Play(sounds.Attacks);

    public void Bark() => Play(sounds.Barks);

    protected override void OnCollisionEnter(Collision collision)
    {
        // A car that only stands there hurts nobody who brushes against it.
        const float Harmless = 8;
        if (!collision.OtherObject.CompareTagSafe(Tags.Vehicle) || !collision.OtherBody.Exists())
            return;
        var speed = collision.OtherBody.Velocity.Length() * Maths.KilometresPerHour;
        if (speed > Harmless)
            Health.OrNull()?.ApplyDamage(RunOver.Damage(speed), DamageTypes.HitByVehicle, collision.OtherObject);
    }

    protected override void OnDestroyed() => Deinitialize();

    void SetSpawned(bool isSpawned)
    {
        IsSpawned = isSpawned;
        ServiceLocator.SendMessage(isSpawned ? MessageID.GUI.RadarItemRegistered : MessageID.GUI.RadarItemUnregistered, this);
    }

    void OnDied(object? sender, object? data)
    {
        if (!ReferenceEquals(data, this))
            return;
        RegisterDeath();
        Play(sounds.Deaths);
    }

    void Play(AudioClip[] clips)
    {
        if (clips.Length > 0)
            Audio.OrNull()?.PlayOneShot(Chance.Of(clips));
    }

    /// <summary>What it lets hear.</summary>
    public sealed record Sounds
    {
        public AudioClip[] Attacks { get; init; } = [];
        public AudioClip[] Barks { get; init; } = [];
        public AudioClip[] Deaths { get; init; } = [];
    }
}
