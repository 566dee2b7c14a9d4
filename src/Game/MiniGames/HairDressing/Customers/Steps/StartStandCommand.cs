/*
 * Slides the customer back to where he stood before sitting, and only there gives up the chair.
 */
namespace App.Minigames.HairDressing;

/// <summary>Gets up, and leaves the chair to the next.</summary>
public sealed class StartStandCommand(Customer customer) : CommandBase(customer.Object)
{
    /// <summary>Metres a second.</summary>
    const float Speed = 2;

    protected override void OnExecute(float deltaTime)
    {
        var floor = customer.Chair.StayPosition;
        customer.Animator.SetBool(StartSitCommand.sitDownParamID, false);
        var next = Maths.MoveTowards(Owner.Transform.Position, floor, Speed * deltaTime);
        Owner.Transform.Position = next;
        if (next != floor)
            return;
        // Told before the release, so whoever listens still finds the chair taken, and frees it
        // for others only afterwards.
        customer.OnLeaveChair?.Invoke(customer);
        customer.Chair.Release();
        CommandStatus = CommandStatus.Done;
    }
}
