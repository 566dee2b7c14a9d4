/*
 * Keeps the dog halted while its health is exactly zero, and reports the death once on entering.
 */
namespace App.Dogs;

/// <summary>Lies there until it is brought back to life.</summary>
sealed class DogAIStateDead(DogAIController dog) : DogAIState(dog)
{
    public override AIState? GetNextState() => IsValid() ? this : GetFollower<DogAIStateIdle>();

    protected override bool OnIsValid() => AIEntity.Health == 0;

    protected override void OnEnter()
    {
        Halt(true);
        // Each Dog compares the data with itself, so only this one registers its death.
        ServiceLocator.SendMessage(MessageID.Dog.Died, this, Dog);
    }

    protected override void OnExit() => Halt(false);
}
