namespace App.Dogs;

/// <summary>One thing that a dog can be doing.</summary>
abstract class DogAIState(DogAIController controller) : AIState(controller)
{
    /// <summary>Metres by which a way may end beside its goal: people who stand still take up some ground.</summary>
    const float Tolerance = 0.9f;

    readonly NavigationPath path = new();

    protected DogAIController Brain => controller;

    protected Dog Dog => controller.Dog;

    protected DogSettingsItem Settings => Dog.Settings;

    protected DogBlackboard Blackboard => (DogBlackboard)controller.Blackboard;

    protected SceneObject? Target => AIEntity.TargetManager.GetTarget().OrNull();

    /// <summary>What comes before everything else, if any of it is due.</summary>
    protected AIState? Duty =>
        If<DogAIStateDead>() ?? If<DogAIStateAttack>() ?? If<DogAIStateRoam>() ?? If<DogAIStateGoToAttackRange>();

    protected bool IsInRange(SceneObject target) =>
        Vector3.Distance(controller.PlaceOf(target), Position) <= AIEntity.GetWeaponRange();

    /// <summary>That state if it can begin now.</summary>
    protected AIState? If<T>() where T : AIState => GetFollower<T>() is { } next && next.IsValid() ? next : null;

    protected void Halt(bool isHalted) => NavMeshAgent.OrNull()?.IsStopped = isHalted;

    protected void SetPace(float speed, bool replansByItself)
    {
        if (NavMeshAgent.Exists())
            (NavMeshAgent.speed, NavMeshAgent.replansByItself) = (speed, replansByItself);
    }

    /// <summary>Into the hills as far as streets lead. False when no way leads there.</summary>
    protected bool TryWalkTo(Vector3 goal)
    {
        var hasWay = TryTakeWay(Hills.AreAt(goal) ? Hills.StreetBefore(goal, Position) : goal);
        // It got out on a roof, say, or in shallow sea, and its master is bitten below.
        if (hasWay || controller.IsStranded() && !TryTakeWay(Dog.Owner.Transform.Position) && controller.TryTakeShortCut())
            controller.FindWay();
        return hasWay;
    }

    bool TryTakeWay(Vector3 goal) => NavMeshAgent.Exists() && NavMeshAgent.CalculatePath(goal, path)
        && (path.Status == NavigationPathStatus.Complete || path.Corners.Count > 0 && Vector3.Distance(path.Corners[^1], goal) < Tolerance)
        && NavMeshAgent.SetPath(path);
}
