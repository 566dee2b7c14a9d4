namespace App.Bosses;

/// <summary>A mighty enemy with a name. His brain decides what he does; here are his strength, his voice and his life.</summary>
public sealed partial class Boss : Agent, ITarget, IHUDRadarItem
{
    /// <summary>Metres. Within his arms' reach.</summary>
    const float Nearby = 3;

    /// <summary>Where weapons and powers aim.</summary>
    public Transform targetPosition = null!;

    /// <summary>Where he looks from.</summary>
    public Transform raycastStart = null!;
    public Sounds sounds = new();

    /// <summary>The marker over his head.</summary>
    public HUDRadarItem? hudRadarPrefab;

    BossAIController aiController = null!;
    FearZone? fearZone;

    public BossSettingsItem Settings { get; private set; } = null!;

    public string Name { get; private set; } = "";

    public string DisplayName => Name;

    public Sounds BossSounds => sounds;

    /// <summary>Metres a second.</summary>
    public float Speed { get; private set; }

    public float DamageMin { get; private set; }

    public float DamageMax { get; private set; }

    /// <summary>Seconds between special attacks.</summary>
    public float SpecialAttackFrequency_Min { get; private set; }

    public float SpecialAttackFrequency_Max { get; private set; }

    /// <summary>The share of the damage from vehicles that hurts.</summary>
    public float TankDamageReductionPercentage { get; private set; }

    public int ExpPerKill { get; private set; }

    public AudioSource? Audio { get; private set; }

    public Agent Player { get; private set; } = null!;

    public NavigationAgent NavMeshAgent { get; private set; } = null!;

    public Body Rigidbody { get; private set; } = null!;

    /// <summary>The layers in which he looks for his target.</summary>
    public int RaycastMask { get; private set; }

    public ChargeAttackType[] ChargeAttacks { get; private set; } = [];

    public MagicAttackType[] MagicAttacks { get; private set; } = [];

    public TailsAttackType[] TailAttacks { get; private set; } = [];

    /// <summary>All of them, the most urgent first.</summary>
    public ISpecialAttackType[] SpecialAttacks { get; private set; } = [];

    /// <summary>By how urgent they are; a level that no attack has is missing.</summary>
    public Dictionary<int, ISpecialAttackType[]> OrderedSpecialAttacks { get; } = [];

    public int MaxOrderPriorityNumber { get; private set; }

    public bool IsAlive => !Health!.Dead();

    public Vector3 TargetPosition => targetPosition.Position;

    public Vector3 HUDPosition => Transform.Position + Vector3.UnitY;

    public Transform Target => Transform;

    public HUDRadarItem? Template => hudRadarPrefab;

    /// <summary>Once, when the scene begins.</summary>
    public void Initialize(BossSettingsItem settings, Transform spawnPoint, Agent player)
    {
        Initialize();
        (Settings, Player) = (settings, player);
        aiController = this.GetComponentSafe<BossAIController>()!;
        Audio = Find<AudioSource>();
        Rigidbody = this.GetComponentSafe<Body>()!;
        NavMeshAgent = this.GetComponentSafe<NavigationAgent>()!;
        fearZone = FindBelow<FearZone>();
        RaycastMask = Layers.Mask(Layers.Impact, Layers.Default, Layers.Enemy, Layers.Player);
        Transform.Rotation = spawnPoint.Rotation;
        SetupStats();
        aiController.Initialize();
        Health!.OnDie += AnnounceDeath;
        ServiceLocator.SubscribeMessage(MessageID.Boss.Died, this, HearDeath);
    }

    public void SetupStats()
    {
        Name = Settings.GetName();
        Speed = Settings.WalkSpeed;
        Health!.maxHealth = Settings.Health;
        (DamageMin, DamageMax) = (Settings.MinDamage, Settings.MaxDamage);
        (SpecialAttackFrequency_Min, SpecialAttackFrequency_Max) =
            (Settings.SpecialAttack_FrequencyMin, Settings.SpecialAttack_FrequencyMax);
        TankDamageReductionPercentage = Settings.TankDamageReductionPercentage;
        ExpPerKill = Settings.ExpPerKill;
    }

    public void Deinitialize() => ServiceLocator.UnsubscribeMessage(MessageID.Boss.Died, this, HearDeath);

    public void Spawn(BossSpawnPoint spawnPoint)
    {
        Transform.Position = spawnPoint.Transform.Position;
        Object.Active = true;
        aiController.Spawn(spawnPoint.Transform.Position);
        Heal(0);
        ServiceLocator.SendMessage(MessageID.GUI.RadarItemRegistered, this);
    }

    public void Despawn()
    {
        aiController.Despawn();
        Object.Active = false;
        ServiceLocator.SendMessage(MessageID.GUI.RadarItemUnregistered, this);
    }

    /// <param name="amount">Exactly 0 heals him fully. Nothing brings a dead boss back.</param>
    public void Heal(float amount)
    {
        if (IsAlive)
            Health!.Heal(amount == 0 ? Health.MaxHealth : amount);
    }

    /// <summary>There is a way for him, all the way, or up to a few steps from there: close to houses he has no room.</summary>
    public bool CanReach(Vector3 place, NavigationPath path)
    {
        path.Clear();
        return NavigationMesh.SamplePosition(place, Nearby, NavMeshAgent.areaMask, out var ground)
            && NavMeshAgent.CalculatePath(ground.Position, path) && path.Status == NavigationPathStatus.Complete;
    }

    /// <summary>Takes over what his animator can play.</summary>
    public void SetSpecialAttacks(ChargeAttackType[] charges, MagicAttackType[] magics, TailsAttackType[] tails)
    {
        (ChargeAttacks, MagicAttacks, TailAttacks) = (charges, magics, tails);
        SpecialAttacks = [.. SpecialAttacks.Concat([.. charges, .. magics, .. tails]).OrderBy(static attack => attack.forceCheckPriority)];
        MaxOrderPriorityNumber = Math.Max(0, SpecialAttacks.Select(static attack => attack.forceCheckPriority).DefaultIfEmpty().Max());
        OrderedSpecialAttacks.Clear();
        foreach (var level in SpecialAttacks.Where(static attack => attack.forceCheckPriority >= 0)
            .GroupBy(static attack => attack.forceCheckPriority))
            OrderedSpecialAttacks[level.Key] = [.. level];
    }

    void AnnounceDeath(SceneObject? killer, int damageType)
    {
        fearZone.OrNull()?.CalmEveryone();
        ServiceLocator.SendMessage(MessageID.Boss.Died, this, this);
    }

    void HearDeath(object? sender, object? data)
    {
        if (data as Boss == this)
            PlayAny(sounds.Deaths);
    }
}
