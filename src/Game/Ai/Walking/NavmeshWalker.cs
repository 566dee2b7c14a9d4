namespace App.AI;

/// <summary>The legs of a person: turns the commands of whoever is in charge into steps.</summary>
public sealed class NavmeshWalker : AbstractAIScript, IResetable
{
    /// <summary>How many times as often as others someone far from the player looks where he goes; up to 30.</summary>
    public int kooficient = 1;

    /// <summary>Degrees a second, for a step aside.</summary>
    const float TurnSpeed = 180;

    NavigationAgent? agent;
    CharacterControl? characterControl;
    RandomPositionFinder? randomPositionFinder;
    Guide guide = null!;
    Attention attention = null!;
    WayOut wayOut = null!;
    SideStep sideStep = null!;
    Component? commander;
    Vector3 lastPosition, lastVelocity;
    bool isPlayer;

    public NavmeshWalkerState State { get; set; }
    public NavmeshWalkerMode Mode { get => guide.Mode; set => guide.SetMode(value); }
    public NavmeshWalkerSpeed Speed { get; set; }
    public Transform? TargetTransform { get; set; }
    public Transform? ChaserTransform { get; set; }

    /// <summary>Stands and keeps the command for later: at a kerb, say. Nobody waits who flees.</summary>
    public bool IsWaiting { get; set; }

    /// <summary>Somebody who stands is moved by others, this way and so fast: his legs go along.</summary>
    public Vector3 Steps { get; set; }

    /// <summary>Where it leads now; zero for somebody who stands.</summary>
    public Vector3 Course { get; private set; }

    /// <summary>Whoever only jogs has time all the same.</summary>
    bool IsHurried => Speed == NavmeshWalkerSpeed.RunFast || Speed == NavmeshWalkerSpeed.Run && State != NavmeshWalkerState.RandomWalk;

    protected override void OnCreated()
    {
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
        characterControl = ComponentsRoot.GetComponentSafe<CharacterControl>();
        randomPositionFinder = ServiceLocator.Get<RandomPositionFinder>();
        isPlayer = ComponentsRoot.Object.Tag == Tags.Player;
        guide = new(ComponentsRoot, agent, characterControl, isPlayer);
        attention = new(Transform);
        (wayOut, sideStep) = (new(this), new(this, characterControl));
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
        }
        else if (isPlayer)
        {
            Walk();
        }
        else if (attention.IsDue())
        {
            Walk();
            attention.Measure(kooficient);
        }
    }

    protected override void OnDisabled() => StopDetours();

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
        Command(commander, NavmeshWalkerState.FollowTarget, speed, target.Object.Whereabouts);
        TargetTransform = target;
    }

    /// <summary>Straight away from the chaser, whatever the ground, until another command comes.</summary>
    /// <param name="timeOut">Counts for nothing yet.</param>
    public void Flee(Component commander, Transform chaser, float timeOut = -1)
    {
        (this.commander, State, Speed) = (commander, NavmeshWalkerState.Flee, NavmeshWalkerSpeed.RunFast);
        (TargetTransform, ChaserTransform) = (null, chaser);
        guide.SetMode(NavmeshWalkerMode.Free);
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
        if (!isPlayer)
            guide.IsRotationBlocked = isBlocked;
    }

    public void SetMode(NavmeshWalkerMode mode) => guide.SetMode(mode);

    public bool IsOnNavmesh() => guide.IsOnNavmesh();

    /// <summary>Metres a second over the last physics step.</summary>
    public Vector3 GetLastVelocity() => lastVelocity;

    public void ResetStates()
    {
        Forget();
        StopDetours();
        BlockRotationUpdate(false);
    }

    /// <summary>The share of full speed, which is also the length of the step asked for.</summary>
    static float Pace(NavmeshWalkerSpeed speed) => speed switch
    {
        NavmeshWalkerSpeed.Walk => 0.5f,
        // Whoever runs fast is 1.3 times as fast.
        NavmeshWalkerSpeed.Run => 1 / 1.3f,
        NavmeshWalkerSpeed.RunFast => 1,
        _ => 0,
    };

    void Command(Component commander, NavmeshWalkerState state, NavmeshWalkerSpeed speed, Vector3 goal)
    {
        (this.commander, State, Speed) = (commander, state, speed);
        (TargetTransform, ChaserTransform) = (null, null);
        guide.LeadTo(goal);
    }

    void Forget()
    {
        (State, Speed, commander) = (NavmeshWalkerState.Stay, NavmeshWalkerSpeed.Stand, null);
        (TargetTransform, ChaserTransform, IsWaiting) = (null, null, false);
        Steps = Vector3.Zero;
        guide.Rest();
    }

    void StopDetours()
    {
        wayOut.End();
        sideStep.End();
    }

    void Walk()
    {
        if (!agent.Exists() || !agent.Enabled)
            return;
        if (!isPlayer && GoesAround())
            return;
        if (agent.HasPath)
            agent.NextPosition = ComponentsRoot.Position;
        if (State == NavmeshWalkerState.Flee && ChaserTransform.Exists())
            GoStraight(ComponentsRoot.Position - ChaserTransform.Position);
        else if (State == NavmeshWalkerState.Stay || IsWaiting && State != NavmeshWalkerState.Flee)
            Move(IsWaiting ? Vector3.Zero : Steps);
        else
            GoToGoal();
    }

    /// <summary>Something may be in the way that no path knows of: a car, say.</summary>
    bool GoesAround()
    {
        if (sideStep.IsHeldUp(State != NavmeshWalkerState.Stay && !IsWaiting) && !wayOut.TryClimb())
        {
            sideStep.Begin(Course, guide.NextGoal);
            guide.Rest();
        }
        if (State == NavmeshWalkerState.Stay || !sideStep.IsOn(out var aside))
            return false;
        // Legs only go ahead.
        if (aside != Vector3.Zero && !guide.IsRotationBlocked)
            ComponentsRoot.Rotation = Maths.RotateTowards(ComponentsRoot.Rotation, Maths.LookRotation(aside), TurnSpeed * attention.Span);
        Step(sideStep.HasGround(attention.Span) ? aside : Vector3.Zero);
        return true;
    }

    void GoToGoal()
    {
        if (State != NavmeshWalkerState.Flee)
            guide.FollowGround();
        if (State == NavmeshWalkerState.FollowTarget && TargetTransform.Exists())
            guide.Follow(TargetTransform.Object.Whereabouts);
        if (guide.Mode == NavmeshWalkerMode.Free)
        {
            GoStraight(guide.Goal - ComponentsRoot.Position);
            return;
        }
        Move(guide.StepAlongPath(Pace(Speed), IsHurried));
        if (guide.HasArrived)
            Stop();
    }

    void GoStraight(Vector3 way) => Move(Maths.Flat(Maths.SafeNormalize(way) * Pace(Speed)));

    void Move(Vector3 move)
    {
        if (!IsWaiting)
            Course = move;
        Step(move);
    }

    /// <summary>Whoever doesn't look where he goes in every frame stops and starts as quickly as others.</summary>
    void Step(Vector3 move) =>
        characterControl.OrNull()?.Move(move, false, false, false, Vector3.Zero, isPlayer ? Time.Delta : attention.Span);
}
