namespace App.GUI;

/// <summary>A box that is for sale, as a button shows it.</summary>
/// <param name="IsDefaultBox">Stands for all that the player can't afford.</param>
public sealed record LootBoxPrice(LootBoxTextureByType? LootBoxTextureByType, int Price, bool IsDefaultBox = false);
