namespace App.Save;

/// <summary>What is kept on disk of what the hero has learned behind doors.</summary>
public sealed class PlayerSkillData
{
    public HairDresserLevelSkillData hairDresserLevelSkillData = new();
}
