/*
 * Chases the target at running speed until he is within weapon range, where the attack state can
 * take over. Ticks plan a new way only when he has moved a quarter of a metre or more. As in
 * following, a failed search ends the state through isValid, and waiting bars it for a second.
 */
namespace App.Dogs;

/// <summary>Runs to whom it is to bite, and barks once on the way.</summary>
sealed class DogAIStateGoToAttackRange : DogAIState
{
    /// <summary>Metres.</summary>
    const float MinDistanceDifferenceToRepath = 0.25f;

    /// <summary>Seconds until it looks again for a way that was not there.</summary>
    const float Patience = 1;

    readonly DurationTimer timer = new(), waiting = new();
    Vector3 lastTargetPos;
    bool isValid = true;

    public DogAIStateGoToAttackRange(DogAIController dog) : base(dog) => TimerInterval = 0.25f;

    public override AIState? GetNextState() =>
        If<DogAIStateRoam>() ?? (IsValid() ? this : Duty ?? GetFollower<DogAIStateFollow>());

    protected override bool OnIsValid() => isValid && !waiting.InProgress() && !Blackboard.IsAttacking && AIEntity.Health > 0
        && Target.OrNull() is { } target && !IsInRange(target);

    protected override void OnEnter()
    {
        lastTargetPos = Vector3.Zero;
        isValid = true;
        SetPace(Settings.runSpeed, replansByItself: false);
        // Drawn anew at each entry; if the state ends before the time is up, this run passes
        // without a bark.
        timer.Run(Chance.Range(1f, 10f));
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (timer.TryFinish())
            Dog.Bark();
    }

    protected override void OnTimerTick()
    {
        if (Target.OrNull() is not { } target)
            return;
        // The way leads to the target himself, while the range is measured to PlaceOf, which for a
        // boss lies nearer, so the state can end before the way does.
        var place = target.Whereabouts;
        if (Vector3.Distance(place, lastTargetPos) < MinDistanceDifferenceToRepath)
            return;
        lastTargetPos = place;
        isValid = TryWalkTo(lastTargetPos);
        if (!isValid)
            waiting.Run(Patience);
    }

    protected override void OnExit()
    {
        isValid = true;
        SetPace(Settings.walkSpeed, replansByItself: true);
    }
}
