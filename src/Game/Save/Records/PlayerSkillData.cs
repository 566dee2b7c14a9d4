namespace App.Save;

public sealed class PlayerSkillData
{
    public HairDresserLevelSkillData hairDresserLevelSkillData = new();
}
