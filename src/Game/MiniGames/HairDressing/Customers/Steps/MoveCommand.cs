namespace App.Minigames.HairDressing;

/// <summary>A step of a customer's visit: he walks to a place.</summary>
public sealed class MoveCommand(Customer customer, Vector3 goalPosition) : CommandBase(customer.Object)
{
    protected override void OnExecute(float deltaTime)
    {
        if (CommandStatus != CommandStatus.None)
            return;
        CommandStatus = CommandStatus.Executing;
        customer.CustomerNavMeshWalker.OnStandPosition = () => CommandStatus = CommandStatus.Done;
        customer.CustomerNavMeshWalker.MoveTo(goalPosition, isLeavePoint: false);
    }
}
