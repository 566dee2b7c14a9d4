namespace App.Dogs;

/// <summary>Nobody has laid out ways over the hills: there it runs straight after its master, and straight back to the street.</summary>
sealed class DogAIStateRoam(DogAIController dog) : DogAIState(dog)
{
    /// <summary>Metres from its place beside him: content, running, and so far behind that it has found a short cut.</summary>
    const float Near = 2, Hurry = 5, Lost = 50;

    DogAIController Brain => (DogAIController)AIEntity;

    Vector3 Way => Maths.Flat(Dog.Spot.Transform.Position - Position);

    public override AIState? GetNextState() => IsValid() ? this : GetFollower<DogAIStateIdle>();

    protected override bool OnIsValid() => AIEntity.Health > 0 && Way.Length() > Near
        && (DogSpot.IsWild(Position) || DogSpot.IsWild(Dog.Owner.Transform.Position));

    protected override void OnEnter() => NavMeshAgent.OrNull()?.Enabled = false;

    protected override void OnUpdate(float deltaTime)
    {
        var (way, pace) = (Way, Way.Length() > Hurry ? Settings.runSpeed : Settings.walkSpeed);
        var next = way.Length() > Lost ? Dog.Spot.Transform.Position : Position + Maths.SafeNormalize(way) * (pace * deltaTime);
        var isFree = DogSpot.TryFindGround(next, out var ground) && !WaterManager.IsInsideWater(ground.Point);
        Brain.Pace = isFree ? pace : 0;
        Brain.RotateTo(next + way);
        if (isFree)
            Dog.Position = ground.Point;
    }

    protected override void OnExit()
    {
        Brain.Pace = 0;
        NavMeshAgent.OrNull()?.Enabled = true;
    }
}
