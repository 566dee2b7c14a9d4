namespace App.Player;

/// <summary>Flies the hero where the camera looks.</summary>
public sealed partial class FlyController : Component, ICharacterModule
{
    public FlyStyle flyStyle;

    /// <summary>Which way of flying the animator shows.</summary>
    public float flyType;

    /// <summary>Newtons.</summary>
    public float upForce = 100, downForce = 200, horizontalForce = 200;
    public float drag = 1;

    /// <summary>Degrees in a physics step.</summary>
    public float movingTurnSpeed = 360;
    public float underwaterForceReduction = 0.45f;
    public ParticleSystem[] particleSystems = [], underwaterParticleSystems = [];
    public AudioSource? flyAudioSource;

    /// <summary>Shares of the energy that one needs to take off, and to stay up.</summary>
    const float ToTakeOff = 0.3f, ToStayUp = 0.05f;

    /// <summary>Water holds one back.</summary>
    const float LiftSeconds = 0.4f, LiftOutOfWaterSeconds = 1.2f;

    readonly DurationTimer liftUpTimer = new(useFixedTime: true), landingTimer = new();
    Body body = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl characterControl = null!;
    EnergyScript energy = null!;
    CharacterRotator? characterRotator;
    WingsController? wings;
    WingsAnimationHandler? wingsAnimator;
    SwimController? swim;
    Vector2 stick, smoothInput;
    float initialDrag, liftInput;

    public bool running { get; private set; }

    /// <summary>The press that was to end his flight may come when he stands already.</summary>
    public bool HasJustLanded => landingTimer.InProgress();

    bool IsSwimming => swim.Exists() && swim.Running();

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        energy = this.GetComponentSafe<EnergyScript>()!;
        characterRotator = FindBelow<CharacterRotator>();
        wings = Find<WingsController>();
        wingsAnimator = Find<WingsAnimationHandler>();
        swim = Find<SwimController>();
        initialDrag = body.drag;
        ServiceLocator.SubscribeMessage(MessageID.Player.SwimingStarted, this, CallbackStopParticles);
        ServiceLocator.SubscribeMessage(MessageID.Player.SwimingStopped, this, LeaveWater);
    }

    protected override void OnFirstFrame() => animatorHandler.FlyType = flyType;

    public bool Runnable() => energy.GetCurrentEnergy() > ToTakeOff;

    public bool Running() => running;

    public void Run()
    {
        if (!Runnable())
            return;
        running = true;
        smoothInput = Vector2.Zero;
        UpdateAxes(0);
        animatorHandler.Fly = true;
        body.useGravity = false;
        body.drag = drag;
        PlayParticles();
        liftUpTimer.Run(IsSwimming ? LiftOutOfWaterSeconds : LiftSeconds);
        if (flyAudioSource.Exists())
        {
            flyAudioSource.pitch = 1;
            flyAudioSource.Play();
        }
        ServiceLocator.SendMessage(MessageID.Player.FlyingStarted, this);
    }

    public void Stop()
    {
        if (!running)
            return;
        running = animatorHandler.Fly = false;
        body.useGravity = true;
        body.drag = initialDrag;
        (stick, liftInput) = (Vector2.Zero, 0);
        liftUpTimer.Stop();
        PlayParticles();
        flyAudioSource.OrNull()?.Stop();
        FoldWings();
        ServiceLocator.SendMessage(MessageID.Player.FlyingStopped, this);
    }

    /// <summary>Every frame.</summary>
    public void Control(bool flyPressedDown, bool upPressed, bool downPressed, float horizontalInput, float verticalInput)
    {
        if (!running)
            return;
        stick = new(horizontalInput, verticalInput);
        liftInput = upPressed ? 1 : downPressed ? -1 : 0;
        if (energy.GetCurrentEnergy() < ToStayUp || flyPressedDown && animatorHandler.FlyState.Running || HasLanded)
        {
            Stop();
            if (characterControl.Grounded)
                landingTimer.Run(InputUtils.DoubleClick);
            return;
        }
        UpdateAxes(Time.Delta);
        if (!flyAudioSource.Exists())
            return;
        var works = upPressed || MathF.Abs(stick.X) > 0.2f || MathF.Abs(stick.Y) > 0.2f || liftUpTimer.Running();
        flyAudioSource.pitch = Maths.MoveTowards(flyAudioSource.pitch, works ? 2 : 1, (works ? 2 : 1.5f) * Time.Delta);
    }

    /// <summary>
    /// Whoever pulls up is about to leave the ground. Over an edge his middle hangs in the air: there his feet count, unless he flies on.
    /// </summary>
    bool HasLanded => !liftUpTimer.Running() && liftInput <= 0 && characterControl.Grounded
        && (stick == default ? characterControl.TestFeet() : characterControl.TestGround());

    void UpdateAxes(float seconds)
    {
        // From the middle to the end in half a second.
        var step = seconds * 2;
        smoothInput.X = Maths.MoveTowards(smoothInput.X, stick.X, step);
        smoothInput.Y = Maths.MoveTowards(smoothInput.Y, stick.Y, step);
        animatorHandler.FlyX = smoothInput.X;
        animatorHandler.FlyZ = smoothInput.Y > 0
            ? smoothInput.Y * RoomAhead.Share(Transform, Vector3.Dot(body.Velocity, Transform.Forward), characterControl.groundRaycastMask)
            : smoothInput.Y;
        animatorHandler.FlyY = Maths.MoveTowards(animatorHandler.FlyY, liftInput, step);
    }

    void CallbackStopParticles() => PlayParticles();

    /// <summary>A diver has used up his push on the way to the surface, and would hang there with his feet in the water.</summary>
    void LeaveWater()
    {
        PlayParticles();
        if (running && liftUpTimer.GetRemainingTime() < LiftSeconds)
            liftUpTimer.Run(LiftSeconds);
    }

    /// <summary>Bubbles below the surface, something hotter above it, nothing on the ground.</summary>
    void PlayParticles()
    {
        foreach (var particles in particleSystems)
            particles.Stop();
        foreach (var particles in underwaterParticleSystems)
            particles.Stop();
        if (running)
            foreach (var particles in IsSwimming ? underwaterParticleSystems : particleSystems)
                particles.Play();
    }
}
