namespace App.AI;

/// <summary>A person's ways of using what one sees in the streets.</summary>
public sealed class VehicleDrivers(EngineObject person)
{
    readonly List<AbstractVehicleDriver> all = person.FindAll<AbstractVehicleDriver>();

    public CarDriver? Car { get; } = person.Find<CarDriver>();
    public BikeDriver? Bike { get; } = person.Find<BikeDriver>();

    public bool IsAnyRunning
    {
        get
        {
            foreach (var driver in all)
                if (driver.Running())
                    return true;
            return false;
        }
    }

    /// <summary>On a bicycle or a board.</summary>
    public bool IsRiding
    {
        get
        {
            foreach (var driver in all)
                if (driver is BicycleDriver or GyroboardDriver or SkateboardDriver && driver.Running())
                    return true;
            return false;
        }
    }

    /// <summary>The vehicle has suffered so much that its driver leaves it.</summary>
    public bool IsVehicleDamaged =>
        Car.Exists() && !Car.StayInCar && Car.ReceivedEnoughDamage() || Bike.Exists() && Bike.ReceivedEnoughDamage();

    public AbstractVehicleDriver? For(VehicleType type)
    {
        foreach (var driver in all)
            if (driver.DriverType == type)
                return driver;
        return null;
    }

    public void StopAll()
    {
        foreach (var driver in all)
            Stop(driver);
    }

    public void StopMotorVehicles()
    {
        Stop(Car);
        Stop(Bike);
    }

    static void Stop(AbstractVehicleDriver? driver)
    {
        if (driver.Exists() && driver.Running())
            driver.Stop();
    }
}
