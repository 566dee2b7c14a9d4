namespace App.Spawn;

/// <summary>Knows which help the streets around the player lack: it comes before all other traffic.</summary>
sealed class EmergencyCalls
{
    /// <summary>Metres from the player to somebody who lies there.</summary>
    const float CareDistance = 80;

    /// <summary>However many stars.</summary>
    const int MostPoliceCars = 4;

    /// <summary>Police cars near a hero who drives, for one may be held up. Those whom he has left behind don't count.</summary>
    const int Pursuers = 2;

    /// <summary>Metres to a police car that can still catch up: a little more than those at which they come, and behind whoever drives
    /// fast.</summary>
    const float PoliceDistance = 150, Heels = 60;

    /// <summary>Seconds until others come for those who are lost to a hero on foot: long enough to get out of sight.</summary>
    const float Regrouping = 35;

    readonly DurationTimer regroupTimer = new();
    int ambulances, policeCars, pursuers, complete;

    static Manhunt? Hunt => ServiceLocator.Get<Manhunt>();

    /// <summary>Patrols only come when they are called.</summary>
    public static bool HasPatrols => Hunt.OrNull() is not { IsOn: true };

    /// <summary>Those who are called come to where the hero drives, and not just somewhere near.</summary>
    public static bool IsPursuit => Hunt.OrNull() is { IsPursuit: true };

    public void Clear() => ambulances = policeCars = pursuers = 0;

    /// <summary>This one is out already, with its crew in it or beside it.</summary>
    public void Count(VehicleComponents vehicle)
    {
        if (IsServing(vehicle.ambulanceAI))
            ambulances++;
        if (!IsServing(vehicle.policeCarAI))
            return;
        policeCars++;
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player && CanCatchUp(vehicle.Transform.Position - player.Position))
            pursuers++;
    }

    /// <summary>Null when nobody is missed.</summary>
    public TrafficRoll? Next()
    {
        if (LacksPolice())
            return new(VehicleCategory.PoliceCar, VehicleSpawnType.Police);
        if (ambulances == 0 && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && ServiceLocator.Get<DeathEnemiesMonitor>().OrNull()
                ?.FindHealthTarget(player.Position, CareDistance, AmbulanceAI.Reaches).IsValid == true)
            return new(VehicleCategory.AmbulanceCar, VehicleSpawnType.Ambulance);
        return null;
    }

    /// <summary>Whoever has driven out of sight has time to get away.</summary>
    bool LacksPolice() => Hunt.OrNull() is { IsPursuit: true } hunt
        ? hunt.IsSeen && pursuers < Pursuers && policeCars < MostPoliceCars : LacksPatrols();

    bool LacksPatrols()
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

    /// <param name="way">From the hero to it.</param>
    static bool CanCatchUp(Vector3 way) => way.Length() < (ServiceLocator.Get<Journey>().OrNull() is { IsFast: true } journey
        && Vector3.Dot(way, journey.Velocity) < 0 ? Heels : PoliceDistance);

    static bool IsServing(CrewVehicleAI? duty) => duty.OrNull() is { Enabled: true, HasCrew: true };
}
