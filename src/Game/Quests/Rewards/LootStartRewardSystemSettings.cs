namespace App.Quests;

/// <summary>The loot boxes with which a new player begins.</summary>
public sealed class LootStartRewardSystemSettings : RewardSystemSettings
{
    [SettingsID(typeof(LootBoxSettingsAsset))] public string[] lootBoxIDs = [];

    /// <summary>Seconds after the scene has come.</summary>
    public float startDelay;
    public RarityTextColors rarityTextColors = new();
}
