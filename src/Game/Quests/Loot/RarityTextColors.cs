namespace App.Quests;

/// <summary>In which colour texts about loot speak of each rarity.</summary>
public sealed class RarityTextColors : Asset
{
    public List<RarityColor> rarityColors = [];
    public Color defaultColor = Color.White;

    public Color GetRarityColor(RarityType rarity) =>
        rarityColors.Find(entry => entry.rarity == rarity)?.color ?? defaultColor;

    public sealed record RarityColor(RarityType rarity, Color color);
}
