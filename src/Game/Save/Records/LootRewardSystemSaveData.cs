namespace App.Save;

/// <summary>Whether the player already got the boxes with which everybody begins.</summary>
public sealed class LootRewardSystemSaveData
{
    public bool hasReceivedStartLootRewards;
}
