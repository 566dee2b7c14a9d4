using static App.Vehicles.GarbageSettings;

namespace App.Vehicles;

/// <summary>A dumpster: full until a truck has emptied it, and full again some minutes later.</summary>
public sealed class ContainerParameters : Component, IRemovable
{
    /// <summary>Metres a second of a truck that gets no farther, because a car is wedged between it and its dumpster.</summary>
    const float Held = 0.5f;

    public BoxCollider MainCollider = null!;

    /// <summary>Switched with it.</summary>
    public SceneObject? Colliders;

    /// <summary>The room before it, and the zone that the fork has to touch.</summary>
    public SceneObject? garbageTruckDetector, contactCollider;

    /// <summary>What pours out, and what it smells like while a job asks for it.</summary>
    public List<ParticleSystem> effects = [];
    public ParticleSystem? stinkEffect;

    /// <summary>The lids. Counts for nothing yet.</summary>
    public SceneObject? leftDoor, rightDoor;

    /// <summary>They pulse while a job asks for it.</summary>
    public SceneObject? leftPulsingLine, rightPulsingLine;

    readonly DurationTimer checkerTimer = new(), animationTimer = new(), toDrainTimer = new(), colliderActivatorTimer = new();
    SceneObject? myDefaultParent;
    Vector3 myDefaultPosition;
    Quaternion myDefaultRotation;
    AudioSource? audioSource;
    Animator animator = null!;
    AIPointController? aiPointController;
    DumpsterController? dumpsterController;
    RammedDumpster rammed = null!;
    bool inLift, isPlayer;

    /// <summary>Where an empty one rolls, out of the way of the player's truck.</summary>
    Vector3? aside;

    public bool IsFull { get; private set; } = true;

    /// <summary>Emptied, also while it still hangs on the fork.</summary>
    public bool Collected { get; private set; }

    /// <summary>Knocked loose; it lies about until the player has left.</summary>
    public bool PhysicActivated { get; private set; }

    /// <summary>The player's job asks for it.</summary>
    public bool InMission { get; private set; }

    protected override void OnCreated()
    {
        rammed = new(this);
        (myDefaultParent, myDefaultPosition, myDefaultRotation) = (Object.Parent, Transform.Position, Transform.Rotation);
        audioSource = Find<AudioSource>();
        animator = FindBelow<Animator>()!;
        aiPointController = FindBelow<AIPointController>(includeInactive: true);
        dumpsterController = FindAbove<DumpsterController>();
        Rest();
    }

    protected override void OnFrame()
    {
        if (aside is { } place)
            RollAside(place);
        if (colliderActivatorTimer.TryFinish())
            ActivateColliders();
        if (toDrainTimer.TryFinish())
            Pour();
        if (checkerTimer.TryFinish())
        {
            (IsFull, Collected) = (true, false);
            ClearAIPoint();
            contactCollider.SetActiveSafe(true);
        }
        if (animationTimer.TryFinish())
            Rest();
    }

    protected override void OnPhysicsStep()
    {
        if (!inLift)
            rammed.Step();
    }

    protected override void OnCollisionEnter(Collision collision) => GiveWay(collision);

    /// <summary>The player may have got into a car that stands there.</summary>
    protected override void OnCollisionStay(Collision collision) => GiveWay(collision);

    /// <summary>On its castors, one step towards the middle of a truck's fork and square to it.</summary>
    public void RollInto(Transform truck)
    {
        var heading = truck.EulerAngles.Y;
        var square = heading + MathF.CopySign(DumpsterCorrectAngle, Maths.DeltaAngle(heading, Transform.EulerAngles.Y));
        if (inLift || !IsFull || PhysicActivated)
            return;
        var place = truck.InverseTransformPoint(Transform.Position);
        place.X = Maths.MoveTowards(place.X, 0, CastorSpeed * Time.Delta);
        Transform.SetPose(truck.TransformPoint(place) with { Y = Transform.Position.Y },
            Maths.Euler(0, Maths.MoveTowardsAngle(Transform.EulerAngles.Y, square, CastorTurn * Time.Delta)));
    }

    /// <summary>Answers whether the job asked for it.</summary>
    public bool Collect()
    {
        var wasWanted = InMission;
        if (!IsFull)
            return wasWanted;
        (IsFull, Collected) = (false, true);
        checkerTimer.Run(DelayToFullDumpsterInMinutes * 60);
        if (isPlayer)
            aside = Transform.Position - Vector3.Transform(Vector3.UnitZ, myDefaultRotation) * CastorWay;
        if (wasWanted)
            DeactivateMissionDumpster();
        return wasWanted;
    }

    public void SetAsMissionDumpster()
    {
        aiPointController.OrNull()?.IsFull = true;
        InMission = true;
        SetBlinking();
    }

    public void DeactivateMissionDumpster()
    {
        InMission = false;
        ClearAIPoint();
        if (!inLift)
            Rest();
    }

    public void SetBlinking()
    {
        if (inLift)
            return;
        Play(DumpsterBlinkingAnimationName);
        Mark(true);
    }

    /// <summary>A truck is on its way here.</summary>
    public bool CheckAI() => aiPointController.OrNull()?.IsFull == true;

    public void ClearAIPoint() => aiPointController.OrNull()?.IsFull = false;

    public void SetAsCollected() => Collected = true;

    public void StartLift(Transform parent)
    {
        if (inLift)
            return;
        isPlayer = parent.FindAbove<VehicleModesHandler>().OrNull()?.Mode == VehicleMode.Player;
        inLift = true;
        DeactivateCollider();
        SetParent(parent);
        garbageTruckDetector.SetActiveSafe(false);
        Mark(false);
        PlayAnimation();
        toDrainTimer.Run(DumpsterAudioStartDelay);
    }

    public void PlayAnimation()
    {
        Play(DumpsterUpAnimationName);
        animationTimer.Run(DumpsterUpAnimationDelay);
    }

    /// <param name="staysInAir">It falls from where it is; else it stands on the ground, upright.</param>
    public void EndLif(bool toDefaultPosition, bool staysInAir = false)
    {
        // Under a raised box it hangs on the fork without being lifted.
        ResetParent();
        if (!inLift)
            return;
        inLift = false;
        if (toDefaultPosition)
            ReturnHome();
        else if (!staysInAir)
            Transform.SetPose(Transform.Position with { Y = myDefaultPosition.Y }, Maths.Euler(0, Transform.EulerAngles.Y));
        Rest();
        garbageTruckDetector.SetActiveSafe(true);
        ActivateCollider();
    }

    /// <summary>Lids closed, no smell, no marks.</summary>
    public void Reset() => Rest();

    /// <summary>Until the player has left.</summary>
    public void Remove() => Object.Active = false;

    public void ActivatePhysic()
    {
        if (PhysicActivated)
            return;
        toDrainTimer.Stop();
        var body = ComeLoose();
        // Turned once more by how it stands: each flies off to another side of its truck.
        var away = Vector3.Transform(Transform.Forward, Transform.Rotation);
        body.AddForce((away + new Vector3(0, 0.5f, 0)) * LiftingExplosionForce);
        DeactivateColliders();
        audioSource.OrNull()?.Stop();
        Rest();
    }

    public void DeactivatePhysic()
    {
        if (!PhysicActivated)
            return;
        PhysicActivated = false;
        Find<Body>().OrNull()?.DestroyNow();
        ActivateColliders();
    }

    /// <summary>For a moment it hits nothing.</summary>
    public void DeactivateColliders()
    {
        Colliders.SetActiveSafe(false);
        MainCollider.Enabled = false;
        colliderActivatorTimer.Run(TimeToActivateColliders);
    }

    public void ActivateColliders()
    {
        Colliders.SetActiveSafe(true);
        MainCollider.Enabled = true;
    }

    public void DeactivateCollider() => MainCollider.Enabled = false;

    public void ActivateCollider()
    {
        if (!inLift)
            MainCollider.Enabled = true;
    }

    public void SetParent(Transform parent) => Object.SetParent(parent.Object);

    public void ResetParent() => Object.SetParent(myDefaultParent);

    /// <summary>Its lids close as well.</summary>
    public void DeactivateEmmiters() => Rest();

    /// <summary>The truck that carries it bursts.</summary>
    public void OnDestroyDumper()
    {
        EndLif(toDefaultPosition: false);
        dumpsterController.OrNull()?.OnDestroyDumpster();
    }

    internal bool IsAway => !inLift && Vector3.DistanceSquared(Transform.Position, myDefaultPosition) > 1;

    internal void ReturnHome() => Transform.SetPose(myDefaultPosition, myDefaultRotation);

    /// <summary>
    /// The player's car, or one that it pushes, takes it off its place, unless it is full and his is a garbage truck which comes to lift
    /// it. For a bicycle or motorbike it is too heavy.
    /// </summary>
    void GiveWay(in Collision collision)
    {
        if (PhysicActivated || inLift || !PlayersPush.IsBehind(collision.OtherBody))
            return;
        var own = PlayersPush.Pusher(collision.OtherBody!);
        if (IsFull && own.Find<GarbageTruckManager>().OrNull() is { } truck && truck.ComesFor(this)
            && (own == collision.OtherBody || own.Velocity.Length() > Held || truck.Detector.ActualContainer == this))
        {
            if (own == collision.OtherBody)
                rammed.Feel(collision);
            return;
        }
        if (collision.OtherBody!.Find<VehicleComponents>().OrNull() is { IsOpen: true } ride && ride.Driver.Exists())
            return;
        ComeLoose();
        BreakableItem.GiveWay(collision, LiftingDumpsterMass);
    }

    Body ComeLoose()
    {
        PhysicActivated = true;
        ResetParent();
        var body = new Body { mass = LiftingDumpsterMass };
        Object.Components.Add(body);
        return body;
    }

    /// <summary>Onto the pavement at its back.</summary>
    void RollAside(Vector3 place)
    {
        var next = Maths.MoveTowards(Transform.Position, place with { Y = Transform.Position.Y }, CastorSpeed * Time.Delta);
        if (PhysicsQuery.Ray(next + Vector3.UnitY * 2, -Vector3.UnitY, out var ground, 4, Layers.Mask(Layers.Ground)))
            next.Y = ground.Point.Y;
        Transform.Position = next;
        if (inLift || PhysicActivated || Maths.Flat(place - next).Length() < 0.01f)
            aside = null;
    }

    /// <summary>A player's truck shows only what the job asked for.</summary>
    void Pour()
    {
        audioSource.OrNull()?.Play();
        if (isPlayer ? !InMission : !IsFull)
            return;
        foreach (var effect in effects)
            effect.Play();
    }

    void Rest()
    {
        animationTimer.Stop();
        Play(DumpsterDefaultAnimationName);
        Mark(false);
    }

    /// <summary>Still, it needs no animator.</summary>
    void Play(string state)
    {
        animator.Enabled = true;
        animator.Play(state);
        if (state == DumpsterDefaultAnimationName)
            animator.Enabled = false;
    }

    void Mark(bool isMarked)
    {
        leftPulsingLine.SetActiveSafe(isMarked);
        rightPulsingLine.SetActiveSafe(isMarked);
        stinkEffect.OrNull()?.Object.Active = isMarked;
    }
}
