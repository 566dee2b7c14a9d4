namespace App.Spawn;

/// <summary>Knows which help the streets around the player lack: it comes before all other traffic.</summary>
sealed class EmergencyCalls
{
    /// <summary>Metres from the player to somebody who lies there.</summary>
    const float CareDistance = 80;

    /// <summary>However many stars.</summary>
    const int MostPoliceCars = 4;

    int ambulances, policeCars;

    public void Clear() => ambulances = policeCars = 0;

    /// <summary>This one is out already, with its crew in it or beside it.</summary>
    public void Count(VehicleComponents vehicle)
    {
        if (IsServing(vehicle, vehicle.ambulanceAI))
            ambulances++;
        if (IsServing(vehicle, vehicle.policeCarAI))
            policeCars++;
    }

    /// <summary>Null when nobody is missed.</summary>
    public TrafficRoll? Next()
    {
        if (ServiceLocator.Get<Manhunt>().OrNull() is { IsOn: true } hunt && policeCars < Math.Min(hunt.Stars, MostPoliceCars))
            return new(VehicleCategory.PoliceCar, VehicleSpawnType.Police);
        if (ambulances == 0 && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && ServiceLocator.Get<DeathEnemiesMonitor>().OrNull()?.FindHealthTarget(player.Position, CareDistance).IsValid == true)
            return new(VehicleCategory.AmbulanceCar, VehicleSpawnType.Ambulance);
        return null;
    }

    static bool IsServing(VehicleComponents vehicle, CrewVehicleAI? duty) =>
        duty.Exists() && duty.Enabled && (vehicle.Driver.Exists() || duty.IsAwaitingCrew);
}
