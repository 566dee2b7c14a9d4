namespace App.Vehicles;

/// <summary>
/// Walks a mech: where its cabin looks when somebody sits in it, along its own nose when it thinks for itself. Its technology takes
/// over while it is on.
/// </summary>
public sealed partial class MechController : Component, IDamageBlocker, IParalyzable
{
    /// <summary>Share of the full stick from which it runs.</summary>
    public float RunThreshold = 0.5f;

    /// <summary>Metres a second.</summary>
    public float MaxForwardSpeed = 7;

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed = 80;

    /// <summary>Seconds from step to step.</summary>
    public float WalkSoundInterval = 0.5f, RunSoundInteval = 0.8f;

    /// <summary>Ids of powers that it has built in; none when empty.</summary>
    public string ShockWaveSettingsID = "", ShieldSettingsID = "";
    public Transform? ShieldPosition;

    /// <summary>Seen while it falls.</summary>
    public SceneObject? FallingEffect;

    /// <summary>What feels for the ground.</summary>
    public Bounds BoxCast = Bounds.Around(default, new(1.5f, 0.1f, 1.5f));

    /// <summary>Seconds for which a wish to move lasts.</summary>
    const float MoveHold = 0.25f;

    /// <summary>The share of a turn towards its way that the body makes in a second.</summary>
    const float BodyTurn = 3;

    static readonly NameHash speedParameter = "speed", turnParameter = "turn";

    readonly DurationTimer paralyzeTimer = new(useFixedTime: true);
    Health? health;
    Vector2 input;
    float moveHoldLeft;
    bool isActive;
    FrozenAxes? frozenBefore;

    public Animator? Animator { get; private set; }

    public MechSounds? Sounds { get; private set; }

    public MechCabinRotator? Cabine { get; private set; }

    public Body Rigidbody { get; private set; } = null!;

    public MechTechnology? Technology { get; private set; }

    public bool IsActive { get => isActive; set => SetIsActive(value); }

    public bool CanFly => Technology.OrNull()?.CanFly ?? false;

    public bool IsFlying => Technology.OrNull()?.IsFlying ?? false;

    public bool IsTechnologyActive => Technology.OrNull()?.IsActive ?? false;

    /// <summary>It thinks for itself.</summary>
    public bool IsAI { get; private set; }

    /// <summary>Whoever sits in it looks along this.</summary>
    public Transform View => Cabine.Exists() ? Cabine.Transform : Transform;

    protected override void OnCreated()
    {
        Animator = Find<Animator>();
        Sounds = FindBelow<MechSounds>();
        Cabine = FindBelow<MechCabinRotator>();
        Rigidbody = this.GetComponentSafe<Body>()!;
        health = Find<Health>();
        IsAI = Find<NavigationAgent>().Exists();
        Technology = Find<MechTechnology>();
        Technology.OrNull()?.Initialize(this);
        shockWave = CreateAbility(ShockWaveSettingsID) as AbilityShockWave;
        shield = CreateAbility(ShieldSettingsID) as AbilityAbsorbShield;
    }

    protected override void OnFrame()
    {
        for (var i = abilities.Count - 1; i >= 0; i--)
            if (abilities[i].Exists() && abilities[i].IsRunning)
                abilities[i].UpdateAbility(Time.Delta);
    }

    protected override void OnPhysicsStep()
    {
        if (IsParalyzed())
            return;
        Walk();
        moveHoldLeft = MathF.Max(0, moveHoldLeft - Time.PhysicsStep);
        if (moveHoldLeft == 0)
            input = default;
    }

    /// <summary>To be repeated for as long as it is to move.</summary>
    public void Move(float sideways, float forward)
    {
        if (health.Exists() && health.Dead())
            return;
        input = new(sideways, forward);
        if (input.LengthSquared() > 1)
            input = Vector2.Normalize(input);
        moveHoldLeft = MoveHold;
    }

    public void MoveUp() => Technology.OrNull()?.MoveUp();

    public void MoveDown() => Technology.OrNull()?.MoveDown();

    public void ToggleTechnology()
    {
        if (!Technology.Exists())
            return;
        if (Technology.CanActivate)
        {
            Technology.Activate();
            if (!Technology.IsAbilitySupported(shield))
                SetActiveShield(false);
        }
        else
        {
            Technology.Deactivate();
            SetActiveShield(true);
        }
    }

    /// <summary>Engine and shield.</summary>
    public void SetIsActive(bool isActive)
    {
        this.isActive = isActive;
        if (isActive)
            Sounds.OrNull()?.Engine.OrNull()?.Play();
        else
            Sounds.OrNull()?.Engine.OrNull()?.Stop();
        SetActiveShield(isActive);
        if (!isActive && IsTechnologyActive)
            Technology!.Deactivate();
    }

    public void SetActiveFallingEffect(bool isShown) => FallingEffect.SetActiveSafe(isShown);

    /// <summary>It falls as it stands, and may tip over.</summary>
    public void Paralyze(float seconds)
    {
        paralyzeTimer.Run(seconds);
        frozenBefore ??= Rigidbody.frozen;
        Rigidbody.frozen = FrozenAxes.None;
    }

    /// <summary>Where the player wishes to go, seen from the cabin. The body turns there under the cabin.</summary>
    public Vector3 MoveAccordingToCameraDiraction(float deltaTime)
    {
        var way = Maths.Flat(View.Forward * input.Y + View.Right * input.X);
        if (way != Vector3.Zero)
            TurnBody(Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(way), MathF.Min(1, deltaTime * BodyTurn)));
        return way;
    }

    void Walk()
    {
        var strength = input.Length();
        var speed = strength * MaxForwardSpeed;
        var turn = input.X * RotationSpeed * Time.PhysicsStep;
        if (IsTechnologyActive)
        {
            Technology!.Move(input.X, input.Y);
            Technology.Turn(turn);
            return;
        }
        if (IsAI)
            UpdateRotation(turn);
        else
            // It may walk off a roof, and then it falls.
            Rigidbody.Velocity = (MoveAccordingToCameraDiraction(Time.PhysicsStep) * speed) with { Y = Rigidbody.Velocity.Y };
        var isRunning = strength > RunThreshold;
        Animator.OrNull()?.SetFloat(speedParameter, speed == 0 ? 0 : isRunning ? 2 : 1);
        Step(speed, isRunning ? RunSoundInteval : WalkSoundInterval);
    }

    void UpdateRotation(float turn)
    {
        Animator.OrNull()?.SetFloat(turnParameter, turn);
        if (turn != 0)
            TurnBody(Transform.Rotation * Maths.Euler(0, turn));
    }

    void TurnBody(Quaternion rotation)
    {
        var looked = Cabine.OrNull()?.Transform.Rotation;
        Transform.Rotation = rotation;
        if (looked is { } kept)
            Cabine!.Transform.Rotation = kept;
    }

    bool IsParalyzed()
    {
        if (paralyzeTimer.InProgress())
            return true;
        if (!paralyzeTimer.Running())
            return false;
        paralyzeTimer.Stop();
        Rigidbody.frozen = frozenBefore ?? Rigidbody.frozen;
        frozenBefore = null;
        return false;
    }
}
