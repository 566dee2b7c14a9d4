namespace App.Dogs;

/// <summary>
/// Nobody has laid out ways over the hills. There it runs straight after its master or at whom it is to bite, and to the nearest street
/// when they are in the city.
/// </summary>
sealed class DogAIStateRoam : DogAIState
{
    /// <summary>Metres from its place beside its master: content, and running; and from the end of the streets.</summary>
    const float Near = 2, Hurry = 5, Edge = 2;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 540;

    Vector3 heading;

    public DogAIStateRoam(DogAIController dog) : base(dog) => TimerInterval = 0.25f;

    Vector3 Goal => Target.OrNull() is { } target ? Brain.PlaceOf(target) : Dog.Spot.Transform.Position;

    bool IsThere => Target.OrNull() is { } target ? IsInRange(target) : FlatWayTo(Goal).Length() < Near;

    float Speed => Target.Exists() || FlatWayTo(Goal).Length() > Hurry ? Settings.runSpeed : Settings.walkSpeed;

    public override AIState? GetNextState() =>
        If<DogAIStateDead>() ?? If<DogAIStateAttack>() ?? (IsValid() ? this : GetFollower<DogAIStateIdle>());

    protected override bool OnIsValid() => AIEntity.Health > 0 && !Blackboard.IsAttacking && !IsThere
        && (DogSpot.IsWild(Position) || DogSpot.IsWild(Goal) && Vector3.Distance(DogSpot.StreetNear(Goal), Position) < Edge);

    protected override void OnEnter()
    {
        NavMeshAgent.OrNull()?.Enabled = false;
        heading = Position;
    }

    protected override void OnTimerTick()
    {
        if (Vector3.Distance(Dog.Spot.Transform.Position, Position) > DogSpot.Lost)
            Brain.TryTakeShortCut();
        heading = DogSpot.IsWild(Goal) ? Goal : DogSpot.StreetNear(Position);
    }

    protected override void OnUpdate(float deltaTime)
    {
        var next = Position + Maths.SafeNormalize(FlatWayTo(heading)) * (Speed * deltaTime);
        var isFree = DogSpot.TryFindGround(next, out var ground) && !WaterManager.IsInsideWater(ground.Point);
        Brain.Pace = isFree ? Speed : 0;
        if (!isFree)
            return;
        Dog.Position = ground.Point;
        LookAlong(FlatWayTo(heading), ground.Normal, deltaTime);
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

    Vector3 FlatWayTo(Vector3 place) => Maths.Flat(place - Position);
}
