namespace App.Quests;

public enum LootBoxActionType : byte
{
    Invisible = 0,
    Opening = 1,
    Spawning = 2,
    Spawned = 3,
    Opened = 4,
    Restart = 5,
    Default = 10,
}
