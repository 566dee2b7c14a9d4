namespace App.AI;

/// <summary>The legs of a person: turns the commands of whoever is in charge into steps.</summary>
public sealed class NavmeshWalker : AbstractAIScript, IResetable
{
    /// <summary>How many times as often as others someone far from the player looks where he goes; up to 30.</summary>
    public int kooficient = 1;

    /// <summary>Metres from the player up to which somebody looks where he goes in every frame.</summary>
    const float NearDistance = 40;

    /// <summary>Frames from one look to the next for all others.</summary>
    const int FarFrames = 30;

    /// <summary>Metres above his feet from which a goal may be on a roof or in the air, and around it for ground to wait on.</summary>
    const float Overhead = 3, Surroundings = 40;

    /// <summary>Metres that a goal may move before a new way is looked for.</summary>
    const float GoalSlack = 0.2f;

    NavigationAgent? agent;
    CharacterControl? characterControl;
    RandomPositionFinder? randomPositionFinder;
    Transform? player;
    WayOut wayOut = null!;
    SideStep sideStep = null!;
    Component? commander;
    Vector3 target, lastPosition, lastVelocity;
    bool isPlayer, agentDestinationSolved, isOverhead, blockRotationUpdate;
    int frames;
    int framesBetweenLooks = FarFrames;

    public NavmeshWalkerState State { get; set; }
    public NavmeshWalkerMode Mode { get; set; }
    public NavmeshWalkerSpeed Speed { get; set; }
    public Transform? TargetTransform { get; set; }
    public Transform? ChaserTransform { get; set; }

    /// <summary>Stands and keeps the command for later: at a kerb, say. Nobody waits who flees.</summary>
    public bool IsWaiting { get; set; }

    /// <summary>Somebody who stands is moved by others, this way and so fast: his legs go along.</summary>
    public Vector3 Steps { get; set; }

    /// <summary>Where it leads now; zero for somebody who stands.</summary>
    public Vector3 Course { get; private set; }

    bool CanAskAgent => agent.Exists() && agent.IsOnMesh;

    protected override void OnCreated()
    {
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
        characterControl = ComponentsRoot.GetComponentSafe<CharacterControl>();
        randomPositionFinder = ServiceLocator.Get<RandomPositionFinder>();
        isPlayer = ComponentsRoot.Object.Tag == Tags.Player;
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        (wayOut, sideStep) = (new(this), new(this));
        if (agent.Exists())
            agent.updatePosition = false;
        lastPosition = ComponentsRoot.Position;
    }

    protected override void OnPhysicsStep()
    {
        var position = ComponentsRoot.Position;
        lastVelocity = (position - lastPosition) / Time.PhysicsStep;
        lastPosition = position;
    }

    protected override void OnFrame()
    {
        if (wayOut.IsClimbing)
        {
            if (agent.Exists() && agent.Enabled)
                Move(wayOut.Climb());
            else
                StopDetours();
            return;
        }
        if (!isPlayer && ++frames % framesBetweenLooks != 0)
            return;
        Walk();
        if (!isPlayer && player.Exists())
            framesBetweenLooks = Vector3.Distance(Transform.Position, player.Position) < NearDistance
                ? 1 : FarFrames / Math.Clamp(kooficient, 1, FarFrames);
    }

    public void GoRandom(Component commander, NavmeshWalkerSpeed speed)
    {
        var goal = !randomPositionFinder.Exists() ? Vector3.Zero
            : speed != NavmeshWalkerSpeed.RunFast ? randomPositionFinder.GetStrollTarget(ComponentsRoot)
            : randomPositionFinder.GetRandomTargetPoint(ComponentsRoot);
        Command(commander, NavmeshWalkerState.RandomWalk, speed, goal);
    }

    public void GoToPosition(Component commander, Vector3 position, NavmeshWalkerSpeed speed) =>
        Command(commander, NavmeshWalkerState.GoToPosition, speed, position);

    /// <param name="timeOut">Counts for nothing yet.</param>
    public void FollowTransform(Component commander, Transform target, NavmeshWalkerSpeed speed, float timeOut = -1)
    {
        Command(commander, NavmeshWalkerState.FollowTarget, speed, target.Position);
        TargetTransform = target;
    }

    /// <summary>Straight away from the chaser, whatever the ground, until another command comes.</summary>
    public void Flee(Component commander, Transform chaser, float timeOut = -1)
    {
        (this.commander, State, Speed) = (commander, NavmeshWalkerState.Flee, NavmeshWalkerSpeed.RunFast);
        (TargetTransform, ChaserTransform) = (null, chaser);
        SetMode(NavmeshWalkerMode.Free);
    }

    public void Stop()
    {
        if (State == NavmeshWalkerState.Stay)
            return;
        Forget();
        Move(Vector3.Zero);
    }

    public bool CompareCommand(Component commander, NavmeshWalkerState state) => this.commander == commander && State == state;

    /// <summary>Keeps the walker from turning a body that a grab moves.</summary>
    public void BlockRotationUpdate(bool isBlocked)
    {
        if (isPlayer)
            return;
        blockRotationUpdate = isBlocked;
        ShareRotation();
    }

    public void SetMode(NavmeshWalkerMode mode)
    {
        Mode = mode;
        agentDestinationSolved = false;
        if (mode == NavmeshWalkerMode.Free && CanAskAgent)
            agent!.IsStopped = true;
        if (!isPlayer)
            ShareRotation();
    }

    public bool IsOnNavmesh() => NavigationMesh.SamplePosition(ComponentsRoot.Position, 1, out _);

    /// <summary>Metres a second over the last physics step.</summary>
    public Vector3 GetLastVelocity() => lastVelocity;

    public void ResetStates()
    {
        Forget();
        StopDetours();
        blockRotationUpdate = false;
    }

    /// <summary>The share of full speed, which is also the length of the step asked for.</summary>
    static float Pace(NavmeshWalkerSpeed speed) => speed switch
    {
        NavmeshWalkerSpeed.Walk => 0.5f,
        NavmeshWalkerSpeed.Run => 1 / 1.3f,
        NavmeshWalkerSpeed.RunFast => 1,
        _ => 0,
    };

    void Command(Component commander, NavmeshWalkerState state, NavmeshWalkerSpeed speed, Vector3 goal)
    {
        (this.commander, State, Speed, target) = (commander, state, speed, goal);
        (TargetTransform, ChaserTransform) = (null, null);
        SetMode(NavmeshWalkerMode.Navmesh);
        TrySolveAgentDestination();
    }

    void Forget()
    {
        (State, Speed, commander) = (NavmeshWalkerState.Stay, NavmeshWalkerSpeed.Stand, null);
        (TargetTransform, ChaserTransform, agentDestinationSolved, IsWaiting) = (null, null, false, false);
        Steps = Vector3.Zero;
        if (CanAskAgent)
            agent!.IsStopped = true;
    }

    protected override void OnDisabled() => StopDetours();

    void StopDetours()
    {
        wayOut.End();
        sideStep.End();
    }

    void Walk()
    {
        if (!agent.Exists() || !agent.Enabled)
            return;
        if (!isPlayer && sideStep.IsHeldUp(State != NavmeshWalkerState.Stay && !IsWaiting, lastVelocity) && !wayOut.TryClimb())
        {
            // Something is in the way that no path knows of: a car, say.
            sideStep.Begin(Course);
            if (State == NavmeshWalkerState.RandomWalk)
                agentDestinationSolved = false;
        }
        if (State != NavmeshWalkerState.Stay && sideStep.IsOn(out var aside))
        {
            characterControl.OrNull()?.Move(aside, false, false, false, Vector3.Zero);
            return;
        }
        if (agent.HasPath)
            agent.NextPosition = ComponentsRoot.Position;
        if (State == NavmeshWalkerState.Stay || IsWaiting && State != NavmeshWalkerState.Flee)
        {
            Move(IsWaiting ? Vector3.Zero : Steps);
            return;
        }
        if (State != NavmeshWalkerState.Flee)
            FollowGround();
        if (State == NavmeshWalkerState.FollowTarget && TargetTransform.Exists()
            && Vector3.Distance(TargetTransform.Position, target) > GoalSlack)
            (target, agentDestinationSolved) = (TargetTransform.Position, false);
        if (Mode == NavmeshWalkerMode.Free)
            GoStraight();
        else
            GoAlongPath();
    }

    void FollowGround()
    {
        var mode = IsOnNavmesh() ? NavmeshWalkerMode.Navmesh : NavmeshWalkerMode.Free;
        if (mode != Mode)
            SetMode(mode);
    }

    void GoStraight()
    {
        var way = State == NavmeshWalkerState.Flee && ChaserTransform.Exists()
            ? ComponentsRoot.Position - ChaserTransform.Position
            : target - ComponentsRoot.Position;
        Move(Maths.Flat(Maths.SafeNormalize(way) * Pace(Speed)));
    }

    void GoAlongPath()
    {
        if (!agentDestinationSolved)
            TrySolveAgentDestination();
        if (agent!.IsOnMesh && agent.HasPath)
        {
            agent.IsStopped = false;
            agent.speed = Pace(Speed);
        }
        Move(agent.DesiredVelocity);
        if (agent.HasPath && !agent.PathPending && agent.RemainingDistance <= agent.stoppingDistance && !isOverhead)
            Stop();
    }

    void TrySolveAgentDestination() => agentDestinationSolved = CanAskAgent && agent!.SetDestination(Foothold(target));

    /// <summary>Whoever is on a roof or flies is followed below.</summary>
    Vector3 Foothold(Vector3 goal)
    {
        isOverhead = goal.Y - ComponentsRoot.Position.Y > Overhead && !NavigationMesh.SamplePosition(goal, Overhead, out _);
        return isOverhead && NavigationMesh.SamplePosition(goal with { Y = ComponentsRoot.Position.Y }, Surroundings, out var ground)
            ? ground.Position : goal;
    }

    /// <summary>Along a path the agent turns the body, off the mesh its own control does.</summary>
    void ShareRotation()
    {
        if (agent.Exists())
            agent.updateRotation = !blockRotationUpdate && Mode == NavmeshWalkerMode.Navmesh;
        if (characterControl.Exists())
            characterControl.ApplyRotationForAI = !blockRotationUpdate && Mode == NavmeshWalkerMode.Free;
    }

    void Move(Vector3 move)
    {
        if (!IsWaiting)
            Course = move;
        characterControl.OrNull()?.Move(move, false, false, false, Vector3.Zero);
    }
}
