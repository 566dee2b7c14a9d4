namespace App.AI;

/// <summary>Gets a person out of a vehicle that burns, has suffered too much, has toppled over or sinks.</summary>
sealed class VehicleTrouble(
    Transform person, VehicleDrivers drivers, TaxiRide taxiRide, Health health, AggressionTracker memory)
{
    /// <summary>Seconds for which one knows who shot.</summary>
    const float NoiseMemory = 4;

    /// <summary>Metres.</summary>
    const float BlameDistance = 12;

    /// <summary>Seconds for which one stays in a vehicle that lies on its side or under water.</summary>
    const float Dazed = 3;

    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    float wellAt;

    public void Watch(bool isBurning)
    {
        if (!drivers.IsAnyRunning || !VehicleComponents.IsToppled(person) && !drivers.IsUnderWater)
            wellAt = Time.Now;
        if (!drivers.IsAnyRunning)
            return;
        if (isBurning)
            drivers.StopAll();
        else if (drivers.IsVehicleDamaged)
            GiveUp();
        // No errand keeps anybody on the bottom of the sea.
        else if (Time.Now - wellAt > Dazed && (drivers.IsUnderWater || drivers.Car.OrNull()?.StayInCar != true))
            drivers.FallOut();
    }

    void GiveUp()
    {
        var wasAttacked = memory.AttackedRecently(Mood.Memory);
        var vehicle = VehicleComponents.CarrierOf(person.Object).Find<Health>();
        taxiRide.Fail(JobFailure.TooManyCrashes);
        if (drivers.Car.OrNull()?.WaitsForStop == true)
            return;
        drivers.StopMotorVehicles();
        // He still sits in it, for somebody is at the door: he tries again.
        if (drivers.IsVehicleDamaged)
            return;
        // He is as frightened as if he had been shot at.
        health.ApplyDamage(1, DamageTypes.Shot, null);
        if (LooksGuilty(player, vehicle))
            memory.SetAggresion();
        else if (!wasAttacked)
            memory.ClearAggresion();
    }

    /// <summary>
    /// Where nobody knows who damaged a vehicle, a hero who has just shot or drives beside it gets the blame, and not one who only stands
    /// there.
    /// </summary>
    internal static bool LooksGuilty(PlayerModel hero, Health? vehicle)
    {
        if (!vehicle.Exists() || !hero.Transform.Exists())
            return false;
        if (vehicle.LastAggressor.OrNull() is { } culprit)
            return culprit == hero.HeroObject || culprit == (hero.PlayerMonitor.OrNull()?.GetVehicle()).OrNull()?.Object;
        return Time.Now - AIScanner.LastNoiseTime < NoiseMemory
            || Vector3.Distance(vehicle.Transform.Position, hero.Transform.Position) < BlameDistance
                && hero.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true;
    }
}
