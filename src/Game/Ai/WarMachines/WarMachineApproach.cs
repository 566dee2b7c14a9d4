namespace App.AI;

/// <summary>Drives until it has the target in reach and before its eyes, and fires on the way when it can.</summary>
abstract class WarMachineApproach(IAIEntity machine, WarMachineStates states) : WarMachineState(machine, states)
{
    /// <summary>Metres: around the target for ground that can be reached, above the machine
    /// for a target that stands on something.</summary>
    const float MaximalDistance = 5;

    /// <summary>Seconds from one look for a way to the next: between two of the same length it would dither for good.</summary>
    const float LookEvery = 1;

    /// <summary>The share of its range at which it stops, at least.</summary>
    const float Nearest = 0.75f;

    float goToRange, nextLook;
    bool isMoving;

    protected override void OnEnter()
    {
        Halt(false);
        goToRange = Chance.Range(AIEntity.GetWeaponRange() * Nearest, AIEntity.GetWeaponRange());
        (isMoving, nextLook) = (true, 0);
    }

    protected override void OnUpdate(float deltaTime)
    {
        isMoving = TryFindGoal(out var goal);
        if (!isMoving)
            return;
        var target = Targets.GetVisibleTargetInRange();
        if (target.Exists())
            AIEntity.Attack(target);
        if (NavMeshAgent.Exists())
        {
            if (Time.Now >= nextLook && NavMeshAgent.SetDestination(goal))
                nextLook = Time.Now + LookEvery;
            AIEntity.Move(NavMeshAgent.Velocity);
        }
        isMoving = Vector3.Distance(goal, Position) > (target.Exists() ? goToRange : MaximalDistance);
    }

    protected override void OnExit() => Halt(true);

    protected override bool OnIsValid() => TryFindGoal(out var goal) && Vector3.Distance(goal, Position) > MaximalDistance;

    protected override AIState? Choose() => isMoving ? this : States.Idle;

    bool TryFindGoal(out Vector3 goal)
    {
        goal = default;
        if (Targets.GetTarget().OrNull() is not { } target)
            return false;
        var place = target.Transform.Position;
        if (place.Y > Position.Y + MaximalDistance)
            place.Y = Position.Y;
        return AIUtils.GetSafeNavmeshPosition(Position, place, NavigationAreas.All, out goal, MaximalDistance);
    }
}
