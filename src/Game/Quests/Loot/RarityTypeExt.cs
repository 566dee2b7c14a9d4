namespace App.Quests;

/// <summary>How boxes are called.</summary>
public static class RarityTypeExt
{
    const int LootBoxTextID = 12913;

    /// <summary>The name of a loot box of that rarity.</summary>
    public static string GetLootBoxString(this RarityType rarity) => rarity switch
    {
        RarityType.Common => LocalizationManager.GetLocalizedText(12901),
        RarityType.Rare => LocalizationManager.GetLocalizedText(12902),
        RarityType.Epic => LocalizationManager.GetLocalizedText(12903),
        RarityType.Legendary => LocalizationManager.GetLocalizedText(12904),
        _ => $"{rarity} {LocalizationManager.GetLocalizedText(LootBoxTextID)}",
    };
}
