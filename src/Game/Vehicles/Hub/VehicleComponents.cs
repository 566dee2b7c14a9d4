namespace App.Vehicles;

/// <summary>Stands on the top object of every vehicle; through it the rest of the game finds the vehicle's parts.</summary>
public sealed class VehicleComponents : Component
{
    public VehicleType type;

    /// <summary>Outside the driver's door, where people get in and land when they are thrown out.</summary>
    public Transform? handleTrigger;

    /// <summary>The seat; whoever drives hangs below it.</summary>
    public Transform? sitPoint;

    /// <summary>Off for vehicles that nobody can be thrown out of.</summary>
    public bool driverKickable = true;

    /// <summary>The person at the wheel, null when the vehicle is empty.</summary>
    public Transform? Driver { get; internal set; }

    public AbstractVehicleDriver? GetCurrentDriver() =>
        Driver.OrNull()?.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == DriverType);

    /// <summary>Throws the driver out and answers him; null when there is none or he can't be thrown out.</summary>
    public AbstractVehicleDriver? KickOffCurrentDriver(bool relocateCharacter, bool relocateForward)
    {
        if (!driverKickable || GetCurrentDriver().OrNull() is not { } driver)
            return null;
        driver.HandleKickOutOffVehicle(relocateCharacter, relocateForward);
        return driver;
    }

    /// <summary>Trains are driven like tanks.</summary>
    VehicleType DriverType => type == VehicleType.Train ? VehicleType.Tank : type;
}
