namespace App.Save;

/// <summary>A box that the player owns and hasn't opened.</summary>
public sealed class LootBoxSaveData
{
    public string lootBoxID = "";
    public RarityType rarityType;
}
