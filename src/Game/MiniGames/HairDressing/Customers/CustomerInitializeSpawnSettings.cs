namespace App.Minigames.HairDressing;

public sealed class CustomerInitializeSpawnSettings(SpawnPoint spawnPoint, SpawnPoint leavePoint) : InitializeSettingsBase
{
    public SpawnPoint SpawnPoint { get; } = spawnPoint;

    public SpawnPoint LeavePoint { get; } = leavePoint;
}
