/*
 * Names the asset type to which lootTableID refers in boxes and items.
 */
namespace App.Quests;

public sealed class LootTablesSettingsAsset : SettingsAsset<LootTableSettingsItem>;
