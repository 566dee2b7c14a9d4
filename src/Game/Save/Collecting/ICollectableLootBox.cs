/*
 * A collectable that also gives access to its loot box's settings.
 */
namespace App.Save;

public interface ICollectableLootBox : ICollectableItem
{
    ILootBoxSettingsItem LootBoxSettingsItem { get; }
}
