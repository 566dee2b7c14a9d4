namespace App.Spawn;

/// <summary>Knows which help the streets around the player lack: it comes before all other traffic.</summary>
sealed class EmergencyCalls
{
    /// <summary>Metres from the player to somebody who lies there.</summary>
    const float CareDistance = 80;

    /// <summary>However many stars.</summary>
    const int MostPoliceCars = 4;

    /// <summary>Seconds until others come for police cars that the hero has shaken off: long enough to get out of sight.</summary>
    const float Regrouping = 35;

    readonly DurationTimer regroupTimer = new();
    int ambulances, policeCars, complete;

    static Manhunt? Hunt => ServiceLocator.Get<Manhunt>();

    /// <summary>Patrols only come when they are called.</summary>
    public static bool HasPatrols => Hunt.OrNull() is not { IsOn: true };

    public void Clear() => ambulances = policeCars = 0;

    /// <summary>This one is out already, with its crew in it or beside it.</summary>
    public void Count(VehicleComponents vehicle)
    {
        if (IsServing(vehicle.ambulanceAI))
            ambulances++;
        if (IsServing(vehicle.policeCarAI))
            policeCars++;
    }

    /// <summary>Null when nobody is missed.</summary>
    public TrafficRoll? Next()
    {
        if (LacksPolice())
            return new(VehicleCategory.PoliceCar, VehicleSpawnType.Police);
        if (ambulances == 0 && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && ServiceLocator.Get<DeathEnemiesMonitor>().OrNull()?.FindHealthTarget(player.Position, CareDistance).IsValid == true)
            return new(VehicleCategory.AmbulanceCar, VehicleSpawnType.Ambulance);
        return null;
    }

    bool LacksPolice()
    {
        var wanted = Hunt.OrNull() is { IsOn: true } hunt ? Math.Min(hunt.Stars, MostPoliceCars) : 0;
        if (policeCars >= wanted)
        {
            complete = wanted;
            regroupTimer.Stop();
            return false;
        }
        if (wanted > complete)
            return true;
        if (!regroupTimer.Running())
            regroupTimer.Run(Regrouping);
        return regroupTimer.Done();
    }

    static bool IsServing(CrewVehicleAI? duty) => duty.OrNull() is { Enabled: true, HasCrew: true };
}
