/*
 * Switches a vehicle's tank manager on and off for the person at the controls, and asks that same
 * manager whether it is driven and which weapons it has; no state is kept here.
 */
namespace App.Player;

/// <summary>How a person uses tanks and trains.</summary>
public sealed class TankDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Tank;

    public override CharacterMode CharacterMode => CharacterMode.Tank;

    /// <summary>
    /// Null without a vehicle, so both weapon queries answer false then.
    /// </summary>
    TankManager? Tank => Vehicle.OrNull()?.tankManager;

    public bool HasMinigun() => Tank.OrNull() is { HasMinigun: true };

    public bool HasRockets() => Tank.OrNull() is { HasRockets: true };

    protected override bool IsDriven(VehicleComponents vehicle) => vehicle.tankManager.OrNull() is { Active: true };

    protected override void TakeControls(VehicleComponents vehicle)
    {
        if (!vehicle.tankManager.Exists())
            return;
        vehicle.tankManager.Activate();
        vehicle.tankManager.Owner = Object;
    }

    protected override void LeaveControls(VehicleComponents vehicle) => vehicle.tankManager.OrNull()?.Deactivate();
}
