/*
 * Sends the customer off on the first call only, then leaves it to the walker's arrival callback
 * to finish the step and despawn him.
 */
namespace App.Minigames.HairDressing;

/// <summary>He is gone when he is there.</summary>
public sealed class ExitMoveCommand(Customer customer, Vector3 goalPosition) : CommandBase(customer.Object)
{
    protected override void OnExecute(float deltaTime)
    {
        if (CommandStatus != CommandStatus.None)
            return;
        CommandStatus = CommandStatus.Executing;
        // Set before MoveTo, so that no arrival can miss it.
        customer.CustomerNavMeshWalker.OnLeavePosition = () =>
        {
            CommandStatus = CommandStatus.Done;
            customer.Despawn();
        };
        customer.CustomerNavMeshWalker.MoveTo(goalPosition, isLeavePoint: true);
    }
}
