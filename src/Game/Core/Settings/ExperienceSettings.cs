namespace App.Core;

/// <summary>How the hero gains experience and what it brings.</summary>
public sealed class ExperienceSettings
{
    public int ExpPerLevel = 1000;
    public int SkillPointsPerLevel = 1;
    public float ExpPerKill = 50;
    public float ExpPerOneMoneySpent = 1;
    public float ExpPerOneMoneyEarned = 1;
}
