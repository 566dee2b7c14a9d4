using System.Text.Json.Serialization;

namespace App.Save;

public sealed class LootSystemSaveData
{
    /// <summary>Without it the whole record counts as unreadable, so the start reward is given again as well.</summary>
    [JsonRequired] public OwnedLootBoxesSaveData ownedLootBoxesSaveData = new();
    public LootRewardSystemSaveData lootRewardSystemSaveData = new();
}
