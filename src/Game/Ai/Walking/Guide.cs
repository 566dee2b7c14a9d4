namespace App.AI;

/// <summary>Shows somebody the way to his goal: along a path over the navigation mesh or, beside it, straight ahead.</summary>
sealed class Guide(Transform person, NavigationAgent? agent, CharacterControl? body, bool isPlayer)
{
    /// <summary>Metres above his feet from which a goal may be on a roof or in the air, and around it for ground to wait on.</summary>
    const float Overhead = 3, Surroundings = 40;

    /// <summary>Metres that a goal may move before a new way is looked for.</summary>
    const float GoalSlack = 0.2f;

    /// <summary>Degrees a second of somebody who has time.</summary>
    const float Leisurely = 150;

    readonly float fastTurn = agent.Exists() ? agent.angularSpeed : 0;

    bool isDestinationSolved, isOverhead, isRotationBlocked;

    public NavmeshWalkerMode Mode { get; private set; }

    public Vector3 Goal { get; private set; }

    /// <summary>What he sees of the way.</summary>
    public Vector3 NextGoal => Mode == NavmeshWalkerMode.Navmesh && agent.Exists() && agent.HasPath ? agent.NextCorner : Goal;

    /// <summary>Something moves the body: no rule here turns it.</summary>
    public bool IsRotationBlocked
    {
        get => isRotationBlocked;
        set
        {
            isRotationBlocked = value;
            ShareRotation();
        }
    }

    /// <summary>Below whoever is on a roof or flies one only waits.</summary>
    public bool HasArrived =>
        agent.Exists() && agent.HasPath && !agent.PathPending && agent.RemainingDistance <= agent.stoppingDistance && !isOverhead;

    bool CanAskAgent => agent.Exists() && agent.IsOnMesh;

    public void LeadTo(Vector3 goal)
    {
        Goal = goal;
        SetMode(NavmeshWalkerMode.Navmesh);
        TrySolveDestination();
    }

    /// <summary>The goal walks, too.</summary>
    public void Follow(Vector3 goal)
    {
        if (Vector3.Distance(goal, Goal) > GoalSlack)
            (Goal, isDestinationSolved) = (goal, false);
    }

    public void SetMode(NavmeshWalkerMode mode)
    {
        Mode = mode;
        isDestinationSolved = false;
        if (mode == NavmeshWalkerMode.Free && CanAskAgent)
            agent!.IsStopped = true;
        if (!isPlayer)
            ShareRotation();
    }

    /// <summary>The mode that suits the ground below.</summary>
    public void FollowGround()
    {
        var mode = IsOnNavmesh() ? NavmeshWalkerMode.Navmesh : NavmeshWalkerMode.Free;
        if (mode != Mode)
            SetMode(mode);
    }

    public bool IsOnNavmesh() => NavigationMesh.SamplePosition(person.Position, 1, out _);

    public void Rest()
    {
        isDestinationSolved = false;
        if (CanAskAgent)
            agent!.IsStopped = true;
    }

    /// <summary>The next step of a path.</summary>
    /// <param name="isHurried">He turns as fast as he can.</param>
    public Vector3 StepAlongPath(float pace, bool isHurried)
    {
        if (!isDestinationSolved)
            TrySolveDestination();
        if (agent!.IsOnMesh && agent.HasPath)
        {
            agent.IsStopped = false;
            agent.speed = pace;
            agent.angularSpeed = isHurried ? fastTurn : MathF.Min(Leisurely, fastTurn);
        }
        return agent.DesiredVelocity;
    }

    void TrySolveDestination() => isDestinationSolved = CanAskAgent && agent!.SetDestination(Foothold(Goal));

    /// <summary>Whoever is on a roof or flies is followed below.</summary>
    Vector3 Foothold(Vector3 goal)
    {
        isOverhead = goal.Y - person.Position.Y > Overhead && !NavigationMesh.SamplePosition(goal, Overhead, out _);
        return isOverhead && NavigationMesh.SamplePosition(goal with { Y = person.Position.Y }, Surroundings, out var ground)
            ? ground.Position : goal;
    }

    /// <summary>Along a path the agent turns the body, off the mesh its own control does.</summary>
    void ShareRotation()
    {
        if (agent.Exists())
            agent.updateRotation = !isRotationBlocked && Mode == NavmeshWalkerMode.Navmesh;
        if (body.Exists())
            body.ApplyRotationForAI = !isRotationBlocked && Mode == NavmeshWalkerMode.Free;
    }
}
