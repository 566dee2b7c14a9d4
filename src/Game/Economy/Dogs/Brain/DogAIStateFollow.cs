/*
 * Leads the dog to its spot beside the hero, planning a new way on a timer tick when the spot has
 * moved. It holds while there is no target and the spot is farther off than followRange. A failed
 * search clears isValid, which ends the state, and starts waiting, which keeps it from being
 * entered again for a second.
 */
namespace App.Dogs;

/// <summary>Comes after the hero: walking when he is near, running when he gets away.</summary>
sealed class DogAIStateFollow : DogAIState
{
    /// <summary>Metres.</summary>
    const float MinDistanceToRepath = 0.25f, MinDistanceToRun = 5, SearchRadius = 2;

    /// <summary>Seconds until it looks again for a way that was not there.</summary>
    const float Patience = 1;

    /// <summary>Metres from its place beside the hero at which it is content: others each time.</summary>
    static readonly (float Least, float Most) FollowRange = (1.5f, 3);

    readonly DurationTimer waiting = new();
    Vector3 lastDestination;
    float followRange = (FollowRange.Least + FollowRange.Most) / 2;
    bool isValid = true;

    public DogAIStateFollow(DogAIController dog) : base(dog) => TimerInterval = 0.25f;

    float Distance => Vector3.Distance(Dog.Spot.Transform.Position, Position);

    public override AIState? GetNextState() =>
        If<DogAIStateRoam>() ?? (IsValid() ? this : Duty ?? GetFollower<DogAIStateIdle>());

    protected override bool OnIsValid() => isValid && !waiting.InProgress() && !Blackboard.IsAttacking && AIEntity.Health > 0
        && !Target.Exists() && Distance > followRange;

    protected override void OnEnter()
    {
        // Forgets the last goal, so that the first tick plans a way even if the spot hasn't moved
        // since the last visit.
        lastDestination = Vector3.Zero;
        isValid = true;
        SetPace(Settings.walkSpeed, replansByItself: false);
    }

    protected override void OnTimerTick()
    {
        var destination = Dog.Spot.Transform.Position;
        if (Vector3.Distance(destination, lastDestination) < MinDistanceToRepath)
            return;
        lastDestination = destination;
        if (Distance > DogSpot.Lost && Brain.TryTakeShortCut())
            return;
        // With no walkable ground within 2 metres of the spot, the hero's own position is the
        // goal. Hills are left out, as TryWalkTo handles them.
        if (!Hills.AreAt(destination)
            && !NavigationMesh.SamplePosition(destination, SearchRadius, NavMeshAgent.OrNull()?.areaMask ?? NavigationAreas.All, out _))
            destination = Dog.Owner.Transform.Position;
        isValid = TryWalkTo(destination);
        if (!isValid)
            waiting.Run(Patience);
        NavMeshAgent.OrNull()?.speed = Distance > MinDistanceToRun ? Settings.runSpeed : Settings.walkSpeed;
    }

    protected override void OnExit()
    {
        // Drawn on leaving, so that it is already in force when the next start is weighed.
        followRange = Chance.Range(FollowRange.Least, FollowRange.Most);
        // The failure has done its work by now; from here on only the waiting timer holds the
        // state back.
        isValid = true;
        SetPace(Settings.walkSpeed, replansByItself: true);
    }
}
