/*
 * The catalogue of houses, in which HouseManager finds entries by house ID.
 */
namespace App.Houses;

public sealed class HouseSettings : SettingsAsset<HouseSettingsItem>;
