namespace App.Save;

public sealed class LootBoxSaveData
{
    public string lootBoxID = "";
    public RarityType rarityType;
}
