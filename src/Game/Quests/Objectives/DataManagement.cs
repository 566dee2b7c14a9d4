namespace App.Quests;

/// <summary>What an objective leaves behind of those before it.</summary>
public sealed class DataManagement
{
    public bool CleanVehicle, CleanNPC, CleanEnemies;
}
