namespace App.Save;

public sealed class LootRewardSystemSaveData
{
    public bool hasReceivedStartLootRewards;
}
