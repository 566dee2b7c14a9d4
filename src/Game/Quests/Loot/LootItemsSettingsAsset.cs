/*
 * Names the asset type to which a table row's lootItemID refers.
 */
namespace App.Quests;

public sealed class LootItemsSettingsAsset : SettingsAsset<LootItemSettingsItem>;
