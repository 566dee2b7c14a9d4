/*
 * Binds the generic settings asset to consumables, with no members of its own.
 */
namespace App.Settings.Consumables;

public sealed class ConsumableSettings : SettingsAsset<ConsumableSettingsItem>;
