/*
 * Moves the customer a little closer to the seat at each call, until he is exactly on it.
 */
namespace App.Minigames.HairDressing;

/// <summary>Slides back onto the seat while sitting down.</summary>
public sealed class StartSitCommand(Customer customer) : CommandBase(customer.Object)
{
    internal static readonly NameHash sitDownParamID = "SitDown";

    protected override void OnExecute(float deltaTime)
    {
        var seat = customer.Chair.SitPosition;
        customer.Animator.SetBool(sitDownParamID, true);
        // At a SitSpeed of 2 and a frame of 0.02 seconds, he slides at most 0.04 metres.
        var next = Maths.MoveTowards(Owner.Transform.Position, seat, customer.SitSpeed * deltaTime);
        Owner.Transform.Position = next;
        if (next == seat)
            CommandStatus = CommandStatus.Done;
    }
}
