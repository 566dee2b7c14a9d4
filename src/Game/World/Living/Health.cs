namespace App.Util;

/// <summary>
/// Hit points for anything that can be hurt. All harm ends here; what a death means is up to those who listen. Dead is who
/// has exactly 0 points left.
/// </summary>
public sealed class Health : Component, IResetable, IRepairable
{
    const float Never = -1;

    /// <summary>Share of the full health that being run over leaves at most.</summary>
    const float SquashedShare = 0.4f;

    /// <summary>Before the character's own attributes raise it.</summary>
    public float maxHealth = 500;

    float currentHealth;
    float lastDamageTime = Never;
    bool initialized;
    bool deathAnnounced;
    IDamageBlocker? damageBlocker;
    Armor? armor;
    VehicleExplosion? vehicleExplosion;
    Transform? targetBone;

    /// <summary>After every damage that was not blocked, also one that armour swallowed.</summary>
    public event DamageEventHandler? OnDamage;

    /// <summary>Once a life.</summary>
    public event DieEventHandler? OnDie;

    /// <summary>What killed it; 0 while it lives.</summary>
    public int DeathDamageType { get; set; }

    public bool IsLaserImmunity { get; set; }

    /// <summary>Nothing hurts it for now.</summary>
    public bool IsSafe { get; set; }

    /// <summary>Was run over at some time in its existence.</summary>
    public bool IsSquashed { get; set; }

    /// <summary>Whoever hurt it last, if that is known.</summary>
    public SceneObject? LastAggressor { get; private set; }

    /// <summary>Only characters that can grow have one.</summary>
    public Agent? Agent { get; set; }

    public float MaxHealth
    {
        get => maxHealth + maxHealth * Agent.GetAttributeValuePercentual(AttributeType.MaxHealth);
        set => maxHealth = value;
    }

    public void Init()
    {
        initialized = true;
        armor = Find<Armor>();
        damageBlocker = Find<IDamageBlocker>();
        Agent = Find<Agent>();
        vehicleExplosion = Find<VehicleExplosion>();
        currentHealth = MaxHealth;
        targetBone = Find<Animator>().OrNull()?.GetBone(HumanBone.Hips);
    }

    public float GetMaxHealth() => MaxHealth;

    /// <summary>0 to 1.</summary>
    public float GetCurrentHealth() => GetCurrentHealthNumeric() / MaxHealth;

    public float GetCurrentHealthNumeric()
    {
        EnsureInitialized();
        return currentHealth;
    }

    public bool Dead() => GetCurrentHealthNumeric() == 0;

    /// <summary>Where attackers aim.</summary>
    public Transform GetTargetBone()
    {
        EnsureInitialized();
        return targetBone.OrNull() ?? Transform;
    }

    /// <param name="ammount">Share of the full health.</param>
    public void ResetHealth(float ammount)
    {
        currentHealth = MaxHealth * ammount;
        deathAnnounced = false;
    }

    public void ResetStates()
    {
        ResetHealth(1);
        lastDamageTime = Never;
        DeathDamageType = 0;
    }

    public void Repair() => ResetHealth(1);

    /// <param name="interval">Seconds.</param>
    public bool AttackedRecently(float interval) => lastDamageTime != Never && Time.Now - interval < lastDamageTime;

    public bool IsBlockingDamage(float damage) => IsSafe || damageBlocker.Exists() && damageBlocker.IsDamageBlocked(damage);

    /// <summary>What the character's resistances leave of it.</summary>
    public float TryReduceDamage(float damage, int damageType) => damageType switch
    {
        DamageTypes.Punch => Resist(damage, AttributeType.MeleeDamageResist),
        DamageTypes.Shot => Resist(damage, AttributeType.BulletDamageResist),
        _ => damage,
    };

    public void ApplyDamage(float damage, int damageType, SceneObject? agressor)
    {
        if (damageType == DamageTypes.Laser && IsLaserImmunity || IsBlockingDamage(damage) || Dead())
            return;
        damage = TryReduceDamage(damage, damageType);
        if (armor.Exists())
            damage = armor.AbsorbDamage(damage);
        currentHealth -= damage;
        (lastDamageTime, LastAggressor) = (Time.Now, agressor);
        // Some powers pass over those who rest far away from the player; whoever is hurt counts again.
        Enabled = true;
        OnDamage?.Invoke(damage, damageType, agressor);

        // A listener may have healed or killed it.
        if (currentHealth > 0 || deathAnnounced)
            return;
        if (vehicleExplosion.Exists())
            vehicleExplosion.Killer = agressor;
        Die(damageType, agressor);
        if (agressor.Exists() && agressor == ServiceLocator.GetPlayerModel().HeroObject)
            TryReportAgentDead();
    }

    /// <summary>For rays and the like, which name nobody. The hero still learns from a death.</summary>
    public void ApplyNamelessDamage(float damage, int damageType)
    {
        if (Dead())
            return;
        ApplyDamage(damage, damageType, null);
        if (Dead())
            TryReportAgentDead();
    }

    /// <summary>Ends its life whatever protects it.</summary>
    public void Kill(int deathDamageType, SceneObject? killer)
    {
        if (Dead())
            return;
        Die(deathDamageType, killer);
        TryReportAgentDead();
    }

    /// <summary>Something heavy came over it; in a critical case nothing of it is left.</summary>
    public void Squash(bool isCritical, int damageType)
    {
        IsSquashed = true;
        var left = isCritical ? 0 : MaxHealth * SquashedShare;
        ApplyDamage(Math.Max(0, GetCurrentHealthNumeric() - left), damageType, null);
    }

    public void Heal(float amount)
    {
        if (!Dead())
            currentHealth = Math.Clamp(currentHealth + amount, 0, MaxHealth);
    }

    /// <summary>Tells everybody of the death of a hero or an enemy.</summary>
    public void TryReportAgentDead()
    {
        if (Object.Layer is Layers.Player or Layers.Enemy)
            ServiceLocator.SendMessage(MessageID.Agent.Died, this, Agent);
    }

    protected override void OnFirstFrame() => EnsureInitialized();

    void EnsureInitialized()
    {
        if (!initialized)
            Init();
    }

    float Resist(float damage, AttributeType resistance) =>
        Math.Max(0, damage - damage * Agent.GetAttributeValuePercentual(resistance));

    void Die(int damageType, SceneObject? killer)
    {
        currentHealth = 0;
        deathAnnounced = true;
        DeathDamageType = damageType;
        OnDie?.Invoke(killer, damageType);
    }
}
