namespace App.RPG.Skills;

public sealed class SkillLevel
{
    public AttributeData[] Data = [];
}
