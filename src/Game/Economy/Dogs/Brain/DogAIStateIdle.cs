namespace App.Dogs;

/// <summary>Stands beside its owner until there is something to do.</summary>
sealed class DogAIStateIdle(DogAIController dog) : DogAIState(dog)
{
    public override AIState? GetNextState() => Duty ?? If<DogAIStateFollow>() ?? this;

    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);
}
