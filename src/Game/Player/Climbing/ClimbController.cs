namespace App.Player;

/// <summary>Lets the hero climb every wall on the climbable layer.</summary>
public sealed partial class ClimbController : AgentComponent, ICharacterModule, ICharacterModeProvider
{
    /// <summary>Metres a second, and newtons that press him to the wall.</summary>
    public float moveSpeed = 1, forwardForce = 1000;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;

    /// <summary>Points of the body that stay where they are while it turns.</summary>
    public Transform? bodyCenter, frontRotationPoint, backRotationPoint, standUpRotationPoint;

    /// <summary>How fast the capsule shrinks for the wall and grows again, by the way he leaves it.</summary>
    public float colliderShrinkSpeed = 1, colliderFlipGrowSpeed = 1, colliderStandUpSpeed = 1, colliderCommonGrowSpeed = 1;

    const float CapsuleHeight = 1.58f;

    /// <summary>Seconds for which whoever was pulled to a wall stays on it, though he may not touch it yet.</summary>
    const float ForcedSeconds = 0.65f;

    /// <summary>Seconds after the last push of the stick in which he is still pressed to the wall.</summary>
    const float InputSeconds = 1.2f;

    /// <summary>Share of the energy with which one can't hold on any longer.</summary>
    const float Exhausted = 0.01f;

    /// <summary>Share of the energy without which there is no use in beginning.</summary>
    const float ToBegin = 0.15f;

    /// <summary>Degrees from straight up and down within which there is no wall but a floor or a ceiling.</summary>
    const float Level = 10;

    /// <summary>Degrees from straight at a wall within which one means to climb it, and not to run along it.</summary>
    const float Aslant = 42;

    /// <summary>Metres along a wall to the one beside it, for somebody who leans on both.</summary>
    const float AtCorner = 0.5f;

    /// <summary>Degrees from straight up of a ground that one stands up on.</summary>
    const float Standable = 45;

    readonly DurationTimer forcedRunTimer = new(), standUpTimer = new(), recentInputTimer = new();
    readonly TriggerMonitor wallTrigger = new(), forbiddenPlace = new();
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterRotator characterRotator = null!;
    CharacterControl legs = null!;
    Body body = null!;
    ClimbRaycasts rays = null!;
    ClimbColliderResizer resizer = null!;
    WallNormal wall = null!;
    CornerSwing corner = null!;
    PullUp pullUp = null!;
    RopeController? rope;
    SwimController? swim;
    PlayerAgent? playerOwner;
    Collider? activeClimbing;
    Vector2 lastInput;
    Vector3 lastKnownFrontNormal;
    bool fastStop;

    public CharacterMode CharacterMode => CharacterMode.Climb;

    protected override void OnInitialize(Agent owner) => playerOwner = owner as PlayerAgent;

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterRotator = this.GetComponentSafe<CharacterRotator>()!;
        legs = this.GetComponentSafe<CharacterControl>()!;
        body = this.GetComponentSafe<Body>()!;
        rays = this.GetComponentInChildrenSafe<ClimbRaycasts>()!;
        wall = new(rays);
        corner = new(Transform, rays.fullMask);
        pullUp = new(Transform, body, legs, rays.fullMask);
        resizer = new(this.GetComponentSafe<CapsuleCollider>()!, CapsuleHeight);
        rope = Find<RopeController>();
        swim = Find<SwimController>();
    }

    /// <summary>Only the hero gets tired.</summary>
    float Strength => playerOwner.OrNull()?.EnergyManager.OrNull()?.GetCurrentEnergy() ?? 1;

    /// <summary>Whom the rope has pulled to a wall holds on to it with less.</summary>
    public bool HasStrengthToBegin => Strength >= ToBegin;

    public bool Runnable() => !forbiddenPlace.IsTriggered();

    public bool Running() => animatorHandler.Climb;

    public bool HittingWall() => rays.topRaycast.HitClimbable() || rays.bottomRaycast.HitClimbable();

    /// <summary>Whoever runs along a wall only brushes it, until another one ends his way.</summary>
    public bool IsRunningAtWall(Vector3 way) => Meets(rays.topRaycast, way) || Meets(rays.bottomRaycast, way);

    static bool Meets(ClimbRaycast ray, Vector3 way)
    {
        if (!ray.HitClimbable())
            return false;
        var wall = Maths.SafeNormalize(Maths.Flat(ray.GetRaycastHit().Normal));
        return Maths.Angle(-wall, way) < Aslant || PhysicsQuery.Ray(ray.transform!.Position, way - wall * Vector3.Dot(way, wall), out _,
            AtCorner, Layers.Mask(Layers.Climbable), Triggers.Ignore);
    }

    public bool IsOnEdge() => !rays.topRaycast.HitClimbable() && rays.topEdgeRaycast.HitClimbable();

    public void Run()
    {
        if (!Runnable())
            return;
        pullUp.End();
        lastKnownFrontNormal = Vector3.Zero;
        lastInput = Vector2.Zero;
        resizer.Shrink(colliderShrinkSpeed);
        animatorHandler.Climb = true;
        body.useGravity = false;
        body.Velocity = Vector3.Zero;
    }

    /// <summary>For a hero whom the rope has just pulled to a wall.</summary>
    public void RunForced(RayHit hit)
    {
        Run();
        if (Running())
            forcedRunTimer.Run(ForcedSeconds);
    }

    /// <summary>Off the wall in the way that suits the place: standing up on top, turning upright, or flipping away from it.</summary>
    public void Stop()
    {
        if (!Running())
            return;
        standUpTimer.Stop();
        forcedRunTimer.Stop();
        corner.End();
        animatorHandler.Climb = animatorHandler.ClimbMove = false;
        animatorHandler.FastClimbExit = fastStop;
        fastStop = false;
        body.useGravity = true;
        Leave();
    }

    /// <summary>With both feet, clear of the wall.</summary>
    public void PushOff()
    {
        const float away = 5, up = 3.5f;
        if (!Running())
            return;
        var back = -Maths.SafeNormalize(Maths.Flat(Transform.Forward));
        Stop();
        legs.Leap(back * away + Vector3.UnitY * up);
    }

    public void FastStop()
    {
        if (!Running())
            return;
        fastStop = true;
        Stop();
    }

    protected override void OnFrame()
    {
        if (activeClimbing.Exists())
            wallTrigger.MarkTrigger(activeClimbing);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (collision.Other.Object.Layer == Layers.Climbable)
            activeClimbing = collision.Other;
    }

    protected override void OnCollisionExit(Collision collision)
    {
        if (collision.Other == activeClimbing)
            activeClimbing = null;
    }

    /// <summary>Whoever falls limp or gets into a car there is never told that he has left.</summary>
    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.NotClimb)
            forbiddenPlace.MarkTrigger(contact.Other);
    }
}
