namespace App.Save;

/// <summary>The loot boxes that wait to be opened.</summary>
public sealed class OwnedLootBoxesSaveData
{
    public List<LootBoxSaveData> boxes = [];

    public LootBoxSaveData? FindLootBox(RarityType rarityType) => boxes.Find(box => box.rarityType == rarityType);

    public int GetCount(RarityType rarityType) => boxes.Count(box => box.rarityType == rarityType);

    /// <summary>The rarest box, of several the first.</summary>
    public LootBoxSaveData? GetTopBox() => boxes.MaxBy(box => box.rarityType);
}
