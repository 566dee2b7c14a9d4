/*
 * Lines up walking, turning, sliding onto the seat and making a wish, for which the customer's
 * Chair must be set before Initialize reads it.
 */
namespace App.Minigames.HairDressing;

/// <summary>From the door into the chair.</summary>
public sealed class EnterCommandManager(Customer customer) : CommandManagerBase(customer.Object)
{
    public override void Initialize()
    {
        base.Initialize();
        Add(new MoveCommand(customer, customer.Chair.StayPosition));
        Add(new RotateCommand(customer, customer.Chair.SitDirection));
        Add(new StartSitCommand(customer));
        Add(new SitCommand(customer));
    }
}
