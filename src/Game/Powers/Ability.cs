namespace App.Powers;

/// <summary>A super-power, on an object of its own. Whoever owns it starts, steps and stops it.</summary>
public abstract class Ability : Component
{
    /// <summary>Metres: how far below an aim its ground may lie, and by how much an aim on the ground may miss it.</summary>
    const float DeepestGround = 300, Miss = 0.1f;

    static readonly int solidGround = Layers.Mask(Layers.Default, Layers.Ground, Layers.Climbable);

    readonly DurationTimer durationTimer = new();
    readonly DurationTimer castTimer = new();

    /// <summary>On the clock of the scene; the power rests until then.</summary>
    float reuseTimer;
    AudioSource? audioSource;

    public AudioClip? ActivationSound;

    /// <summary>The hero's agent; null when a boss or a machine has the power.</summary>
    public PlayerAgent? PlayerOwner { get; private set; }

    public SceneObject Owner { get; private set; } = null!;

    public AbilitySettingsItem Settings { get; private set; } = null!;

    /// <summary>The part of the body that holds the power, if one does.</summary>
    public AbilityHolder? Holder { get; private set; }

    public bool IsRunning { get; private set; }

    /// <summary>The owner's gesture; 0 for none. The hero makes it.</summary>
    public int AnimParam
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            PlayerOwner.OrNull()?.AbilityManager.OrNull()?.ShowGesture(this, value);
        }
    }

    /// <summary>Steps every frame, also while it doesn't run.</summary>
    public virtual bool AlwaysUpdate => false;

    public bool HasValidConditions => OnHasValidConditions();

    public bool IsActivationReady => CanActivate();

    /// <summary>It has to wait since it was used last.</summary>
    public bool IsResting => durationTimer.InProgress() || Time.SinceSceneLoaded < reuseTimer;

    public void Initialize(SceneObject owner, PlayerAgent? player, AbilitySettingsItem settings, AbilityHolder? holder)
    {
        (Owner, PlayerOwner, Settings, Holder) = (owner, player, settings, holder);
        audioSource = Find<AudioSource>();
        Transform.LocalPosition = Vector3.Zero;
        Object.Active = false;
        OnInitialized();
        OnConfigure();
    }

    public void Configure() => OnConfigure();

    public void Activate(Vector3 position)
    {
        if (!CanActivate())
            return;
        Object.Active = true;
        if (Settings.duration > 0)
            durationTimer.Run(Settings.duration);
        if (Settings.castTime > 0)
            castTimer.Run(Settings.castTime);
        // It begins anew while the last gesture still shows, which somebody has to end.
        else if (AnimParam != 0)
            castTimer.Run(1);
        IsRunning = true;
        AnimParam = Settings.animationParameter;
        OnActivated(position);
        PlaySound(ActivationSound);
    }

    public void Deactivate()
    {
        if (!IsRunning || !CanDeactivate())
            return;
        AnimParam = 0;
        IsRunning = false;
        BeginRest();
        durationTimer.Stop();
        OnDeactivated();
    }

    public void UpdateAbility(float deltaTime)
    {
        if (durationTimer.TryFinish())
            Deactivate();
        if (castTimer.TryFinish())
        {
            AnimParam = 0;
            OnCastingFinished();
        }
        OnUpdate(deltaTime);
    }

    public void EndGesture() => AnimParam = 0;

    public void OwnerDied() => OnOwnerDied();

    /// <summary>The power goes on for its full time from now.</summary>
    public void ResetDuration()
    {
        if (Settings.duration > 0)
            durationTimer.Run(Settings.duration);
    }

    /// <summary>For a start, or for a second, after what the owner has learned to save, be it written with a minus or without.</summary>
    public float GetEnergyConsumation() =>
        Settings.energyCost - MathF.Abs(GetEnergyConsumationModifier() * Settings.energyCost);

    public virtual float GetFinalDamage() => Settings.baseDamage;

    public virtual float GetFinalRange() => Settings.maxRange;

    public virtual float GetFinalRadius() => Settings.radius;

    /// <summary>Of its owner's body: a blow may have thrown him far away.</summary>
    protected Vector3 OwnersPlace => Owner.Whereabouts;

    protected void BeginRest() => reuseTimer = Time.SinceSceneLoaded + Settings.reuseTime;

    protected void PlaySound(AudioClip? clip)
    {
        if (clip is not null)
            audioSource.OrNull()?.PlayOneShot(clip);
    }

    /// <summary>The street, the roof or the sea under an aim, which may be somebody's chest or a point in the sky.</summary>
    protected static Vector3 GroundBelow(Vector3 aim)
    {
        var down = new Ray(aim + Vector3.UnitY * Miss, -Vector3.UnitY);
        var isSolid = PhysicsQuery.Ray(down, out var ground, DeepestGround, solidGround, Triggers.Ignore);
        if (PhysicsQuery.Ray(down, out var sea, isSolid ? ground.Distance : DeepestGround, 1 << Layers.Water))
            return sea.Point;
        return isSolid ? ground.Point : aim;
    }

    protected virtual void OnInitialized() { }

    protected virtual void OnConfigure() { }

    protected virtual void OnActivated(Vector3 position) { }

    /// <summary>A power that has things to bring to an end keeps its object active instead.</summary>
    protected virtual void OnDeactivated() => Object.Active = false;

    /// <summary>The power's own conditions; a passive power runs while they hold.</summary>
    protected virtual bool OnHasValidConditions() => true;

    protected virtual void OnOwnerDied() { }

    protected virtual bool CanDeactivate() => true;

    protected virtual void OnUpdate(float deltaTime) { }

    protected virtual void OnCastingFinished() { }

    /// <summary>The share of the cost that the owner saves.</summary>
    protected virtual float GetEnergyConsumationModifier() => 0;

    /// <summary>Small scenes do without.</summary>
    protected virtual EffectsManager? GetEffectManager() => ServiceLocator.Get<EffectsManager>();

    protected virtual bool CanActivate() =>
        !IsRunning && !IsResting && OnHasValidConditions();
}
