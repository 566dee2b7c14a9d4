namespace App.Save;

public sealed class LootRewardSystemSaveData
{
    public bool hasReceivedStartLootRewards;

    public bool HasReceivedStartLootRewards
    {
        get => hasReceivedStartLootRewards;
        set => hasReceivedStartLootRewards = value;
    }
}
