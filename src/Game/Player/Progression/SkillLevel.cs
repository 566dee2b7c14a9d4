namespace App.RPG.Skills;

/// <summary>What a skill does at one level.</summary>
public sealed class SkillLevel
{
    public AttributeData[] Data = [];
}
