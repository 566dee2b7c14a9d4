/*
 * Holds the catalogue in which SkillsManager looks up skills by ID.
 */
namespace App.RPG.Skills;

public sealed class SkillSettings : SettingsAsset<SkillSettingsItem>;
