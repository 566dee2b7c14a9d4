namespace App.Save;

public sealed class LootBoxSaveData
{
    public string lootBoxID = "";
    public RarityType rarityType;

    public LootBoxSaveData() { }

    public LootBoxSaveData(string lootBoxID, RarityType rarityType)
    {
        this.lootBoxID = lootBoxID;
        this.rarityType = rarityType;
    }

    public string LootBoxID => lootBoxID;

    public RarityType Rarity => rarityType;
}
