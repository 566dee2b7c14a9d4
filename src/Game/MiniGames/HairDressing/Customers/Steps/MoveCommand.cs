namespace App.Minigames.HairDressing;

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
