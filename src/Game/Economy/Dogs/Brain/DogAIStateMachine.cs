/*
 * Creates one instance of each state a dog can take; idle must stay first in the list, because
 * DefaultState picks it by index.
 */
namespace App.Dogs;

/// <summary>All that a dog can be doing.</summary>
sealed class DogAIStateMachine(DogAIController dog) : AIStateMachine(dog)
{
    protected override AIState? DefaultState => States[0];

    protected override void GenerateStates(List<AIState> states) => states.AddRange(
        [new DogAIStateIdle(dog), new DogAIStateFollow(dog), new DogAIStateRoam(dog), new DogAIStateGoToAttackRange(dog),
            new DogAIStateAttack(dog), new DogAIStateDead(dog)]);
}
