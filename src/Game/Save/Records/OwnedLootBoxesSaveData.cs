namespace App.Save;

/// <summary>The loot boxes that wait to be opened.</summary>
public sealed class OwnedLootBoxesSaveData
{
    public List<LootBoxSaveData> boxes = new(10);

    public void Add(LootBoxSaveData box) => boxes.Add(box);

    public void Remove(LootBoxSaveData box) => boxes.Remove(box);

    public LootBoxSaveData? FindLootBox(RarityType rarityType) => boxes.Find(box => box.Rarity == rarityType);

    public int GetCount(RarityType rarityType) => boxes.Count(box => box.Rarity == rarityType);

    public int GetCount() => boxes.Count;

    /// <summary>The rarest box, of several the first.</summary>
    public LootBoxSaveData? GetTopBox() => boxes.MaxBy(box => box.Rarity);
}
