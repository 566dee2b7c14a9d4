namespace App.Quests;

/// <summary>What an objective leaves behind of those before it.</summary>
public sealed class DataManagement
{
    public bool CleanVehicle, CleanNPC, CleanEnemies;

    /// <summary>The vehicle waits where it is for whoever comes to it, and no arrow points there.</summary>
    public bool ParkVehicle;
}
