/*
 * Closes the generic settings asset over clothing item settings, adding no members.
 */
namespace App.Clothing;

public sealed class ClothingItemsSettingsAsset : SettingsAsset<ClothingItemSettingsItem>;
