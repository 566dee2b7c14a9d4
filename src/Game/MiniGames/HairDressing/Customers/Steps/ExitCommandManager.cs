/*
 * Lines up getting up, turning his back on the sitting direction and walking out to the
 * LeavePoint, so SpawnSetting must be set by then.
 */
namespace App.Minigames.HairDressing;

/// <summary>Out of the chair and away.</summary>
public sealed class ExitCommandManager(Customer customer) : CommandManagerBase(customer.Object)
{
    public override void Initialize()
    {
        base.Initialize();
        Add(new StartStandCommand(customer));
        Add(new RotateCommand(customer, customer.Chair.CameraDirection));
        Add(new ExitMoveCommand(customer, customer.SpawnSetting!.LeavePoint.Transform.Position));
    }
}
