namespace App.Vehicles;

/// <summary>Drives a tank with the player's keys.</summary>
public sealed class PlayerTankController : Component
{
    TankController tank = null!;
    TankManager manager = null!;
    float horizontalInput;

    /// <summary>1, 0 or -1, and 0 while the player doesn't drive it.</summary>
    internal int Throttle => manager.Active ? VehicleInputsHelper.GetVerticalInput() : 0;

    protected override void OnCreated()
    {
        tank = this.GetComponentSafe<TankController>()!;
        manager = this.GetComponentSafe<TankManager>()!;
    }

    protected override void OnEnabled() => horizontalInput = 0;

    protected override void OnPhysicsStep()
    {
        if (!manager.Active)
            return;
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput);
        tank.Move(Throttle, horizontalInput);
    }
}
