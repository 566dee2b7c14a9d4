namespace App.RPG.Skills;

/// <summary>A skill that an edition has, and how much of it everybody gets.</summary>
public sealed class SkillPresetData
{
    public string skillID = "";

    /// <summary>What every player has for free; 0 for a skill that must be learned.</summary>
    public int level;
}
