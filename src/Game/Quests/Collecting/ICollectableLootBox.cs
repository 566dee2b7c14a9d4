namespace App.Quests;

/// <summary>A box that the player can be given, to open later.</summary>
public interface ICollectableLootBox : ICollectableItem
{
    ILootBoxSettingsItem LootBoxSettingsItem { get; }
}
