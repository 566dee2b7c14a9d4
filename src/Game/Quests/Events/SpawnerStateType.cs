namespace App.Quests;

/// <summary>What a place that hands out things during an event is doing.</summary>
public enum SpawnerStateType
{
    None = 10,
    WaitingToSpawnTime = 20,
    SpawnItems = 30,
    GameEventDone = 50,
}
