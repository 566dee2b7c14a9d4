namespace App.GUI;

/// <summary>A picture of the loot box of each rarity.</summary>
public sealed class LootBoxTextures : Asset
{
    public LootBoxTextureByType[] lootBoxTextures = [];

    public LootBoxTextureByType? GetLootBoxTexture(RarityType rarity) =>
        Array.Find(lootBoxTextures, entry => entry.RarityType == rarity);
}

public sealed record LootBoxTextureByType(RarityType RarityType, Picture Texture);
