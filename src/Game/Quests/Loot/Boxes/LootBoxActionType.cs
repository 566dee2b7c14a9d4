namespace App.Quests;

/// <summary>What a box on show is doing. Each state has an effect of the same name, in small letters.</summary>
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
