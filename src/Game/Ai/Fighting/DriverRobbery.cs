namespace App.AI;

/// <summary>How somebody on foot gets at the hero who sits in a vehicle: he runs to its door and pulls him out.</summary>
sealed class DriverRobbery(AbstractAIScript robber, NavmeshWalker walker)
{
    /// <summary>Seconds at the door; less where there is none.</summary>
    const float DoorDelay = 0.8f, SaddleDelay = 0.4f;

    readonly DurationTimer openDoorsTimer = new();
    readonly VehicleDrivers drivers = new(robber.ComponentsRoot);
    readonly VehicleHandleSensor? handleSensor = robber.ComponentsRoot.GetComponentSafe<VehicleHandleSensor>();

    public void Stop() => openDoorsTimer.Stop();

    /// <summary>Answers true in the moment in which he lays hands on the driver.</summary>
    /// <param name="waits">Goes to the door, and leaves it closed for now.</param>
    public bool Update(VehicleComponents? vehicle, bool waits)
    {
        if (!vehicle.Exists() || DoorChoice.ToDriver(robber.ComponentsRoot.Position, vehicle).OrNull() is not { } handle
            || drivers.For(vehicle.type).OrNull() is not { } driver || driver.Running())
            return false;
        if (walker.TargetTransform != handle)
            walker.FollowTransform(robber, handle, NavmeshWalkerSpeed.Run);
        if (handleSensor.Exists() && handleSensor.GetTargetHandle() != handle)
            handleSensor.SetTargetHandle(handle);
        if (waits || !driver.Runnable(useTargetTrigger: true, checkOpenableVelocity: false) || !vehicle.OpenableVelocity)
        {
            openDoorsTimer.Stop();
            return false;
        }
        if (!openDoorsTimer.Running())
            openDoorsTimer.Run(vehicle.IsStreetVehicle ? SaddleDelay : DoorDelay);
        if (!openDoorsTimer.Done())
            return false;
        openDoorsTimer.Stop();
        walker.Stop();
        driver.Run(onlyThrowOutDriver: true, useTargetTrigger: true, isPassenger: false);
        return true;
    }
}
