namespace App.Minigames.HairDressing;

/// <summary>Where a customer of the salon comes in, and where he goes out.</summary>
public sealed class CustomerInitializeSpawnSettings(SpawnPoint spawnPoint, SpawnPoint leavePoint) : InitializeSettingsBase
{
    public SpawnPoint SpawnPoint { get; } = spawnPoint;

    public SpawnPoint LeavePoint { get; } = leavePoint;
}
