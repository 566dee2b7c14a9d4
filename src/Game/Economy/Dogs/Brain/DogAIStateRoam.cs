namespace App.Dogs;

/// <summary>
/// Nobody has laid out ways over the hills: there it runs straight after its master, or at whom it is to bite, and straight back to the
/// street.
/// </summary>
sealed class DogAIStateRoam(DogAIController dog) : DogAIState(dog)
{
    /// <summary>Metres from its place beside its master: content, and running; and from the end of the streets.</summary>
    const float Near = 2, Hurry = 5, Edge = 2;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 540;

    Vector3 Goal => Target.OrNull() is { } target ? Brain.PlaceOf(target) : Dog.Spot.Transform.Position;

    Vector3 Way => Maths.Flat(Goal - Position);

    bool IsThere => Target.OrNull() is { } target ? IsInRange(target) : Way.Length() < Near;

    float Speed => Target.Exists() || Way.Length() > Hurry ? Settings.runSpeed : Settings.walkSpeed;

    public override AIState? GetNextState() =>
        If<DogAIStateDead>() ?? If<DogAIStateAttack>() ?? (IsValid() ? this : GetFollower<DogAIStateIdle>());

    protected override bool OnIsValid() => AIEntity.Health > 0 && !Blackboard.IsAttacking && !IsThere
        && (Hills.AreAt(Position) || Hills.AreAt(Goal) && Vector3.Distance(Hills.StreetBefore(Goal, Position), Position) < Edge);

    protected override void OnEnter() => NavMeshAgent.OrNull()?.Enabled = false;

    protected override void OnUpdate(float deltaTime)
    {
        if (Vector3.Distance(Dog.Spot.Transform.Position, Position) > DogSpot.Lost && Brain.TryTakeShortCut())
            return;
        var (way, speed) = (Way, Speed);
        var isFree = Hills.TryFindGround(Position + Maths.SafeNormalize(way) * (speed * deltaTime), out var ground)
            && !WaterManager.IsInsideWater(ground.Point);
        Brain.Pace = isFree ? speed : 0;
        if (!isFree)
            return;
        Dog.Position = ground.Point;
        LookAlong(way, ground.Normal, deltaTime);
    }

    protected override void OnExit()
    {
        Brain.Pace = 0;
        NavMeshAgent.OrNull()?.Enabled = true;
    }

    /// <summary>Up and down with the slope, so that all four paws are on it.</summary>
    void LookAlong(Vector3 way, Vector3 slope, float deltaTime)
    {
        if (way != Vector3.Zero)
            Dog.Transform.Rotation = Maths.RotateTowards(
                Dog.Transform.Rotation, Maths.LookRotation(way - slope * Vector3.Dot(way, slope)), TurnSpeed * deltaTime);
    }
}
