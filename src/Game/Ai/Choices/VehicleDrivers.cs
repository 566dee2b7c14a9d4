namespace App.AI;

/// <summary>A person's ways of using what one sees in the streets.</summary>
public sealed class VehicleDrivers(EngineObject person)
{
    public List<AbstractVehicleDriver> All { get; } = person.FindAll<AbstractVehicleDriver>();

    public CarDriver? Car { get; } = person.Find<CarDriver>();
    public BikeDriver? Bike { get; } = person.Find<BikeDriver>();

    /// <summary>Of cars and motorbikes.</summary>
    public List<AbstractVehicleDriver> OfMotors => field ??= All.FindAll(static driver => driver is CarDriver or BikeDriver);

    /// <summary>Of bicycles and boards.</summary>
    public List<AbstractVehicleDriver> OfStreetVehicles =>
        field ??= All.FindAll(static driver => driver is BicycleDriver or GyroboardDriver or SkateboardDriver);

    public bool IsAnyRunning => IsOneRunning(All);

    /// <summary>Sits in a vehicle that the water has closed over.</summary>
    public bool IsUnderWater => All.Exists(static driver => driver.SittingInVehicle && driver.Vehicle.OrNull()?.IsUnderWater == true);

    /// <summary>On a bicycle or a board.</summary>
    public bool IsRiding => IsOneRunning(OfStreetVehicles);

    /// <summary>The vehicle has suffered so much that its driver leaves it.</summary>
    public bool IsVehicleDamaged =>
        Car.Exists() && !Car.StayInCar && Car.ReceivedEnoughDamage() || Bike.Exists() && Bike.ReceivedEnoughDamage();

    public static AbstractVehicleDriver? Of(EngineObject person, VehicleType type)
    {
        foreach (var component in person.Object.Components)
            if (component is AbstractVehicleDriver driver && driver.DriverType == type)
                return driver;
        return null;
    }

    public AbstractVehicleDriver? For(VehicleType type)
    {
        foreach (var driver in All)
            if (driver.DriverType == type)
                return driver;
        return null;
    }

    public void StopAll() => Stop(All);

    public void StopMotorVehicles() => Stop(OfMotors);

    /// <summary>Falls out of whatever he drives or rides.</summary>
    public void FallOut()
    {
        foreach (var driver in All)
            if (driver.Running())
                driver.HandleKickOutOffVehicle(relocateCharacter: true, relocateForward: false);
    }

    static bool IsOneRunning(List<AbstractVehicleDriver> drivers)
    {
        foreach (var driver in drivers)
            if (driver.Running())
                return true;
        return false;
    }

    static void Stop(List<AbstractVehicleDriver> drivers)
    {
        foreach (var driver in drivers)
            if (driver.Running())
                driver.Stop();
    }
}
