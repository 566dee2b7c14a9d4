namespace App.Minigames.HairDressing;

/// <summary>Looks into the mirror, and knows what he wants.</summary>
public sealed class SitCommand(Customer customer) : CommandBase(customer.Object)
{
    protected override void OnExecute(float deltaTime)
    {
        customer.StartWaiting();
        CommandStatus = CommandStatus.Done;
    }
}
