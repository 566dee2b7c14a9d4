using Parameter = App.Player.HumanParameter;

namespace App.Player;

/// <summary>Walks, runs and jumps a human body, be it the hero's or anybody's. The movements of the animation carry it.</summary>
public sealed partial class CharacterControl : Component, IParalyzable, IResetable
{
    /// <summary>Others than the hero need no exact ground, no footsteps, and turn only when asked.</summary>
    public bool optimizedForAI = true;
    public int groundRaycastMask = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water);

    /// <summary>Helps somebody who hardly moves to get ahead in the air.</summary>
    public float maxAirborneMoveForce = 300;

    /// <summary>Degrees a second, for a direction one radian aside.</summary>
    public float m_MovingTurnSpeed = 360, m_StationaryTurnSpeed = 180;

    /// <summary>Metres a second.</summary>
    public float m_JumpPower = 12;
    public float m_GravityMultiplier = 2;

    /// <summary>Share of the legs' cycle by which it is known beforehand which foot would lead a jump.</summary>
    public float m_RunCycleLegOffset = 0.2f;
    public float m_MoveSpeedMultiplier = 1;
    public float m_AnimSpeedMultiplier = 1;

    /// <summary>From one footfall to the next; the legs' cycle has two.</summary>
    public float m_StepInterval = 0.5f;
    public bool footsSoundActive = true;
    public List<AudioClip> m_FootstepSounds = [];
    public AudioClip? jumpSound, landSound;

    /// <summary>Shares of the energy at which one has to stop sprinting, and may again.</summary>
    const float Exhausted = 0.05f, Rested = 0.15f;

    /// <summary>Times the usual jump, for one out of a sprint.</summary>
    const float FlipPower = 1.55f;

    /// <summary>Metres a second.</summary>
    const float SlideSpeed = 5;

    /// <summary>Degrees a second.</summary>
    const float SprintTurnSpeed = 900;

    /// <summary>Degrees a second, for a direction one radian aside: slow enough for a curve into which he leans.</summary>
    const float GlideTurnSpeed = 120;

    /// <summary>Metres a second that somebody reaches in the air who hardly moves, but wants to get ahead.</summary>
    const float AirborneSpeed = 1;

    /// <summary>Seconds in which the legs find their step after a jump.</summary>
    const float LandingTime = 0.25f;

    /// <summary>Metres below the feet at which they touch the ground, and metres a second with which they still lift off it.</summary>
    const float Touch = 0.05f, LiftOff = 0.1f;

    /// <summary>Metres a second: slower ones are not heard, and faster ones are no louder.</summary>
    const float SoftLanding = 2, HardLanding = 12;

    readonly DurationTimer kickTimer = new(), landingTimer = new();
    PlayerAnimatorHandler animatorHandler = null!;
    Animator animator = null!;
    Body body = null!;
    Footing footing = null!;
    Footsteps footsteps = null!;
    EnergyScript? energy;
    SwimController? swimming;
    MeleeWeaponController? meleeWeapon;
    AdvancedFightController? fists;
    AudioSource? voice;
    Vector3 stride;
    float turnAmount, forwardAmount, fallSpeed;

    /// <summary>Metres a second with which he jumped off; 0 for somebody who falls.</summary>
    float runUp;

    bool preventFastRun, isRising;

    /// <summary>Others who walk by these rules ask for the turn of the body.</summary>
    public bool ApplyRotationForAI { get; set; }

    public bool BlockRotation { get; set; }

    /// <summary>Pushes somebody who stands on the ground, on top of his own steps. Nobody reels in the ice.</summary>
    public Vector3 ExtraVelocity { get => IsParalyzed || IsHeldByBlow ? Vector3.Zero : field; set; }

    /// <summary>A blow has just landed. What pushes him waits as well, or he would slide farther than his movement takes him.</summary>
    public bool IsHeldByBlow { get; set; }

    /// <summary>Frozen, say: nothing in him moves.</summary>
    public bool IsParalyzed { get; private set; }

    public bool m_IsGrounded { get; private set; } = true;

    public bool Grounded => m_IsGrounded;

    /// <summary>The animator is led to 1 by a run and to 2 by a sprint.</summary>
    public bool RunningFast => ForwardSpeed > 1.5f;

    public float ForwardSpeed => animatorHandler.Forward;

    public bool IsSwimming => swimming.Exists() && swimming.Running();

    /// <summary>Only the hero changes clothes in such a way that they become others.</summary>
    public Renderer[] AllRenderers =>
        optimizedForAI && field is not null ? field : field = [.. FindAllBelow<Renderer>(includeInactive: true)];

    bool IsInHurry => RunningFast || runUp > 0;

    bool IsStrafing => animatorHandler.WalkTreeBlend.TargetValue != 0;

    /// <summary>Nothing else moves the body: no rope, wall, wing or water.</summary>
    public bool IsOnFoot => !body.isKinematic && body.useGravity && !animatorHandler.Glide;

    /// <summary>Whoever jumps on the run loses no speed by it.</summary>
    bool IsRunningOn => runUp > 0 && forwardAmount > 0.5f;

    bool MayTurn => ApplyRotationForAI || !optimizedForAI && !IsStrafing
        || meleeWeapon.Exists() && meleeWeapon.IsPossibleRotation;

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        animator = animatorHandler.Animator;
        body = this.GetComponentSafe<Body>()!;
        body.frozen = FrozenAxes.Rotation;
        footing = new(Transform);
        footsteps = new(m_FootstepSounds);
        energy = Find<EnergyScript>();
        swimming = Find<SwimController>();
        meleeWeapon = Find<MeleeWeaponController>();
        fists = Find<AdvancedFightController>();
        voice = Find<AudioSource>();
    }

    /// <summary>One step. Directions are the world's; a time of -1 stands for the frame's.</summary>
    public void Move(Vector3 move, bool runFast, bool crouch, bool jump, Vector3 cameraForward, float deltaTime = -1)
    {
        if (deltaTime < 0)
            deltaTime = Time.Delta;
        var sprint = runFast && Sprint(ref move, cameraForward, deltaTime);
        if (preventFastRun && energy.Exists() && energy.GetCurrentEnergy() > Rested)
            preventFastRun = false;

        if (move.LengthSquared() > 1)
            move = Vector3.Normalize(move);
        if (!optimizedForAI && m_IsGrounded && IsOnFoot)
            move = footing.Around(move, groundRaycastMask);
        if (body.isKinematic)
            animator.rootMotion = false;
        else
            CheckGround();

        var way = Transform.InverseTransformDirection(move - footing.Slope * Vector3.Dot(move, footing.Slope));
        // Else the least rounding turns him about while he rides on the ferris wheel.
        turnAmount = move == Vector3.Zero ? 0 : MathF.Atan2(way.X, way.Z);
        forwardAmount = way.Z;
        if (!IsSwimming)
            if (m_IsGrounded)
                TryJump(jump && !crouch, sprint);
            else
                Fall();
        Animate(way, sprint, deltaTime);
    }

    /// <summary>Looks for ground now, whatever the last step found.</summary>
    public bool TestGround() => PhysicsQuery.Ray(
        Transform.Position + Transform.Up * 0.3f, -Vector3.UnitY, out _, 0.5f, groundRaycastMask, Triggers.Ignore);

    /// <summary>The same for his feet, which may stand on an edge beside which his middle hangs in the air.</summary>
    public bool TestFeet() => footing.IsOver(0.2f, groundRaycastMask);

    /// <summary>Whoever goes this way from where he stands needs neither jump nor fall.</summary>
    public bool TestWay(Vector3 way) => footing.Leads(way, groundRaycastMask);

    /// <summary>Off the ground, which does not hold him again before he comes down.</summary>
    public void Leap(Vector3 velocity)
    {
        body.Velocity = velocity;
        isRising = true;
        hasBumped = false;
        m_IsGrounded = animator.rootMotion = false;
        runUp = 0;
    }

    /// <summary>At once, as for whoever runs past somebody who speaks to him: the world stands still while he listens.</summary>
    public void Face(Vector3 speaker)
    {
        if (IsOnFoot)
            Transform.Rotation = Maths.LookRotation(Maths.Flat(speaker - Transform.Position));
    }

    /// <summary>Ends by itself, also for somebody who takes no steps meanwhile since he sits in a car or lies.</summary>
    public void Paralyze(float duration)
    {
        (IsParalyzed, animator.speed) = (true, 0);
        CancelInvokes();
        Invoke(EndParalysis, duration);
    }

    public void ResetStates()
    {
        CancelInvokes();
        EndParalysis();
        animatorHandler.LieDown = animatorHandler.SitDown = false;
        // Nobody begins a new life in the middle of a step.
        stride = Vector3.Zero;
        animator.SetFloat(Parameter.Forward, 0);
        animator.SetFloat(Parameter.Turn, 0);
    }

    // Called by the clips of swimming and wading.
    public void RightFootSplash() { }

    public void LeftFootSplash() { }

    protected override void OnPhysicsStep()
    {
        TouchThoseAgainWhoAreBehind();
        if (body.isKinematic && shoveTimer.InProgress())
            StumbleAside();
        if (!m_IsGrounded || !IsOnFoot)
            return;
        carried = 0;
        if (optimizedForAI && !footing.Feel(Footing.StepHeight, groundRaycastMask))
        {
            if (Footing.IsAbove(Transform, groundRaycastMask))
            {
                // The car on which he stood has driven off, say: he falls.
                var way = stride + TakeSlip();
                body.Velocity = body.Velocity with { X = way.X, Z = way.Z };
                return;
            }
            Footing.Surface(Transform, groundRaycastMask);
        }
        var velocity = footing.IsSteep ? Maths.Flat(footing.Slope) * SlideSpeed : stride;
        if (stepTimer.InProgress())
            footing.StepUp(velocity);
        // Gravity acts on top of it before the body moves.
        body.Velocity = footing.Follow(WithoutPushing(velocity + ExtraVelocity + TakeSlip())) - PhysicsWorld.Gravity * Time.PhysicsStep;
        Turn();
    }

    /// <summary>The clips carry the body as fast as its feet go.</summary>
    protected override void OnAnimatorMove()
    {
        stride = m_IsGrounded && !IsSwimming ? Maths.Flat(animator.DeltaPosition) * (m_MoveSpeedMultiplier / Time.Delta) : Vector3.Zero;
        if (m_IsGrounded && !landingTimer.InProgress())
            runUp = 0;
        else if (m_IsGrounded && IsRunningOn && stride.Length() < runUp)
            stride = Transform.Forward * runUp;
    }

    void EndParalysis() => (IsParalyzed, animator.speed) = (false, 1);

    /// <summary>Turns to where the player looks and runs there. Answers whether there is strength enough for it.</summary>
    bool Sprint(ref Vector3 move, Vector3 cameraForward, float deltaTime)
    {
        if (IsStrafing || !animatorHandler.GroundedState.Running && !animatorHandler.SwimState.Running)
            return true;
        if (cameraForward != Vector3.Zero)
            Transform.Rotation = Maths.RotateTowards(
                Transform.Rotation, Maths.LookRotation(cameraForward), SprintTurnSpeed * deltaTime);
        move = Transform.Forward;
        if (preventFastRun || !energy.Exists())
            return !preventFastRun;
        // In water each stroke draws it.
        if (!IsSwimming)
            energy.ConsumeFastRunEnergy(deltaTime);
        preventFastRun = energy.GetCurrentEnergy() < Exhausted;
        return true;
    }

    void CheckGround()
    {
        isRising = isRising && body.Velocity.Y > 0 && (optimizedForAI || !IsPushedUphill());
        var reach = m_IsGrounded ? Footing.StepHeight : MathF.Max(Touch, -body.Velocity.Y * Time.PhysicsStep);
        var wasInTheAir = !m_IsGrounded;
        m_IsGrounded = optimizedForAI || !isRising && footing.Feel(reach, groundRaycastMask);
        animator.rootMotion = m_IsGrounded;
        if (!wasInTheAir || !m_IsGrounded)
            return;
        landingTimer.Run(LandingTime);
        if (fallSpeed > SoftLanding)
            voice.OrNull()?.PlayOneShot(landSound, MathF.Min(1, fallSpeed / HardLanding));
        fallSpeed = 0;
        if (IsRunningOn)
            stride = Transform.Forward * runUp;
    }

    /// <summary>He gains height with his feet on a slope, which is no leap.</summary>
    bool IsPushedUphill() => footing.Feel(Touch, groundRaycastMask) && Vector3.Dot(body.Velocity, footing.Slope) < LiftOff;

    void TryJump(bool jump, bool sprint)
    {
        // Whoever holds knives stands in a way of his own, and whoever has just landed has his knees bent.
        if (!jump || !animatorHandler.GroundedState.RunningNowOrNext && !animatorHandler.MeleeAttackIdleState.Running
            && (sprint || !animatorHandler.LandState.RunningNowOrNext))
            return;
        if (sprint)
            animatorHandler.TriggerFrontFlip();
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        Leap(body.Velocity with { Y = sprint ? m_JumpPower * FlipPower : m_JumpPower });
        runUp = speed;
        voice.OrNull()?.PlayOneShot(jumpSound);
    }

    void Fall()
    {
        fallSpeed = -body.Velocity.Y;
        if (TakeSlip() is var way && way != Vector3.Zero && !body.isKinematic)
            body.Velocity = way with { Y = body.Velocity.Y };
        if (animatorHandler.Glide)
            Turn();
        hasBumped &= IsOnFoot;
        if (!IsOnFoot)
            return;
        if (hasBumped && IsRunningOn)
            GetOverHurdle();
        body.AddForce(PhysicsWorld.Gravity * (m_GravityMultiplier - 1), ForceMode.Acceleration);
        if (IsRunningOn)
            // The air holds him up only when he lets go.
            body.AddForce(Maths.Flat(body.Velocity) * body.drag, ForceMode.Acceleration);
        if (Vector3.Dot(body.Velocity, Transform.Forward) < AirborneSpeed)
            body.AddForce(Transform.Forward * (maxAirborneMoveForce * forwardAmount));
        Turn();
    }

    void Turn()
    {
        if (BlockRotation || !MayTurn)
            return;
        var speed = animatorHandler.Glide ? GlideTurnSpeed : Maths.Lerp(m_StationaryTurnSpeed, m_MovingTurnSpeed, forwardAmount);
        var degrees = speed * turnAmount * Time.PhysicsStep;
        if (degrees != 0)
            Transform.Rotation = Quaternion.Normalize(Maths.Euler(0, degrees) * Transform.Rotation);
    }
}
