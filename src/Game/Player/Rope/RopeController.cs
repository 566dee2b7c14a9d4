/*
 * Run lets FindPull choose between two courses: the hero flies to the hit point, or a person or
 * vehicle is hauled to his hand. The animator flags PullToRope and PullRope hold that choice and
 * also serve as the running state. While one is set, Control checks for arrival and OnPhysicsStep
 * sets the speeds. Stop ends either course and, after a flight, leaves a last turn that Control
 * still has to finish.
 */
namespace App.Player;

/// <summary>Shoots a rope that pulls the hero to a wall, or people and vehicles to him.</summary>
public sealed partial class RopeController : Component, ICharacterModule, ICharacterModeController
{
    /// <summary>Metres a second.</summary>
    public float pullHumanSpeed = 30, pullStreetVehicleSpeed = 10;
    /// <summary>
    /// Without it a pulled person gets a stop distance of 0, which no distance falls below, so
    /// coming near doesn't end the haul.
    /// </summary>
    public RopePullCurve? pullCurve;
    public float maxTargetDistance = 80;
    public AudioSource? ropeAudioSource;
    public AudioClip[] ropeClips = [];

    /// <summary>The hand that holds the rope.</summary>
    public Transform? ropeOuterPosition;
    public Transform? headPosition, bodyCenter;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 100;

    /// <summary>Metres from the hand at which a vehicle has come near enough.</summary>
    const float VehicleStopDistance = 5;
    const float YankSeconds = 0.7f, TurnDelay = 0.1f;
    const float Damage = 5;

    readonly DurationTimer rotationDelayTimer = new(), fakePullTimer = new(), stuckTimer = new();
    readonly Vector3[] line = new Vector3[2];
    Body body = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper ragdollHelper = null!;
    CharacterRotator characterRotator = null!;
    LineRenderer rope = null!;
    Health health = null!;
    VirtualTarget? virtualTarget;
    SwimController? swim;
    FlyController? fly;
    Agent? agent;
    Transform? rotationPoint;
    RopePull? pull;
    RayHit hit;
    Quaternion beforeRunRotation, targetRotation;
    float progress, nearest;
    bool wasInWater, fixRotationAroundHead;

    public CharacterMode CharacterMode => CharacterMode.Rope;

    /// <summary>The body still turns, even after the rope is gone.</summary>
    public bool FixingRotation { get; private set; }

    public float pullToRopeSpeed { get; private set; }

    /// <summary>Where the air comes from while he is pulled fast.</summary>
    public Vector3 particleDir { get; private set; }

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        characterRotator = this.GetComponentSafe<CharacterRotator>()!;
        rope = this.GetComponentSafe<LineRenderer>()!;
        health = this.GetComponentSafe<Health>()!;
        swim = Find<SwimController>();
        fly = Find<FlyController>();
        agent = Find<Agent>();
        rope.points = line;
        rope.Enabled = false;
    }

    protected override void OnFirstFrame() => virtualTarget = ServiceLocator.Get<VirtualTarget>(showError: true);

    /// <summary>
    /// The hit is filled in even when the answer is no, so look at the answer first.
    /// </summary>
    public bool TryFindTargetPosition(out RayHit hit)
    {
        hit = virtualTarget.Exists() ? virtualTarget.Hit : default;
        // A bonus of 0.25 turns 80 metres into 100. The distance is taken to the virtual target
        // itself, not to the hit point.
        var reach = maxTargetDistance * (1 + agent.GetAttributeValuePercentual(AttributeType.RopeMaxRange));
        if (!virtualTarget.Exists() || !virtualTarget.Hitting
            || Vector3.Distance(Transform.Position, virtualTarget.Transform.Position) >= reach
            || !IsHold(hit))
            return false;
        WallShot.Lengthen(headPosition!.Position, ViewDirections.Now.Forward, ref hit);
        return true;
    }

    public bool Running() => animatorHandler.PullToRope || animatorHandler.PullRope;

    public float GetPullSpeedModifier() => agent.GetAttributeValuePercentual(AttributeType.RopeMovementSpeed);

    public void Run(RayHit hit)
    {
        this.hit = hit;
        Run();
    }

    /// <summary>At whatever was hit last.</summary>
    public void Run()
    {
        if (!IsHold(hit))
            return;
        // This does more than look: it can throw out a rider, hurt him and start fakePullTimer. So
        // it is called once a shot, and before that timer is read below.
        pull = FindPull();
        var end = pull?.Object.Position ?? hit.Point;
        if (pull is null && !fakePullTimer.Running())
            animatorHandler.PullToRope = true;
        else
            animatorHandler.PullRope = true;
        Shoot(end);
        if (animatorHandler.PullToRope)
            BeginFlight();
        if (ropeClips.Length > 0 && ropeAudioSource.Exists())
            ropeAudioSource.PlayOneShot(Chance.Of(ropeClips));
        wasInWater = swim.Exists() && swim.Runnable();
    }

    public void Stop()
    {
        if (!Running())
            return;
        // Has to be asked before the flags are cleared. At a wall to climb he turns to face it: a
        // normal of (0, 0, 1) makes him look along (0, 0, -1). Otherwise he turns back to how he
        // stood before the tilt.
        if (animatorHandler.PullToRope)
            if (fixRotationAroundHead)
                Turn(Maths.LookRotation(Maths.Flat(-hit.Normal)), headPosition!);
            else
                Turn(beforeRunRotation, bodyCenter!);
        animatorHandler.PullToRope = animatorHandler.PullRope = false;
        rope.Enabled = false;
        // Whoever has pulled somebody to him in flight flies on.
        body.useGravity = !(fly.Exists() && fly.Running());
        pull = null;
        fakePullTimer.Stop();
    }

    /// <summary>Water is none.</summary>
    static bool IsHold(RayHit hit) => hit.Collider.Exists() && !WhoIs.Compare(hit.Collider, WhoIs.Masks.BlockRope);

    void Shoot(Vector3 end)
    {
        body.Velocity = Vector3.Zero;
        // So the first distance that IsStuck sees counts as progress and starts its timer anew.
        nearest = float.MaxValue;
        (line[0], line[1]) = (ropeOuterPosition!.Position, end);
        rope.Enabled = true;
        var way = Maths.Flat(hit.Point - Transform.Position);
        // Within a centimetre of straight above or below there is no direction to face, so he
        // keeps his own.
        if (way.LengthSquared() > 1e-4f)
            Transform.Rotation = Maths.LookRotation(way);
        animatorHandler.Roll = false;
        characterRotator.Interrupt();
    }

    void BeginFlight()
    {
        fly.OrNull()?.Stop();
        body.useGravity = false;
        progress = 0;
        // Until the next physics step knows better: too slow yet for any wind to be seen.
        pullToRopeSpeed = 20;
        // Taken after Shoot has turned him to the target and before he tilts, so that Stop can
        // undo the tilt alone.
        beforeRunRotation = Transform.Rotation;
        fixRotationAroundHead = false;
        // The head leads.
        var pitch = Maths.Angle(Vector3.UnitY, hit.Point - Transform.Position);
        // A target straight above gives no tilt, one level with him a quarter turn.
        Turn(Maths.Euler(pitch, Transform.EulerAngles.Y), bodyCenter!);
        // Turn stops this timer, so it must be started afterwards; Control holds the tilt back
        // until it is done.
        rotationDelayTimer.Run(TurnDelay);
    }

    /// <summary>
    /// Only notes the goal, replacing any turn still under way; Control does the turning.
    /// </summary>
    void Turn(Quaternion target, Transform pivot)
    {
        (targetRotation, rotationPoint) = (target, pivot);
        rotationDelayTimer.Stop();
        FixingRotation = true;
    }
}
