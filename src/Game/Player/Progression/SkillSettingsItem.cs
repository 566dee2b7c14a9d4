namespace App.RPG.Skills;

/// <summary>A skill that the player can learn, level by level.</summary>
public sealed class SkillSettingsItem : SettingsItem
{
    public Picture? icon;
    public int nameID;
    public int descriptionID;

    /// <summary>The skill unlocks the power named by <see cref="abilityID"/>.</summary>
    public bool isAbility;
    [SettingsID(typeof(AbilitySettings))] public string abilityID = "";
    public SkillLevel[] levels = [];

    /// <summary>Everything the skill does at a level, the first being 1; null for a level it does not have.</summary>
    public AttributeData[]? GetAttributesData(int level) => level >= 1 && level <= levels.Length ? levels[level - 1].Data : null;
}
