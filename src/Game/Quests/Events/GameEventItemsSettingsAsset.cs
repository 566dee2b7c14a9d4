/*
 * Holds the catalogue of GameEventSettingsItem entries, with its behaviour inherited from
 * SettingsAsset.
 */
namespace App.Quests;

public sealed class GameEventItemsSettingsAsset : SettingsAsset<GameEventSettingsItem>;
