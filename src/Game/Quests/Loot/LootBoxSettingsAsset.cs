/*
 * Makes the generic settings asset concrete for kinds of loot box.
 */
namespace App.Quests;

public sealed class LootBoxSettingsAsset : SettingsAsset<LootBoxSettingsItem>;
