namespace App.Dogs;

sealed class DogAIStateIdle(DogAIController dog) : DogAIState(dog)
{
    public override AIState? GetNextState() =>
        If<DogAIStateDead>() ?? If<DogAIStateAttack>() ?? If<DogAIStateGoToAttackRange>() ?? If<DogAIStateFollow>() ?? this;

    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);
}
