namespace App.RPG.Skills;

public sealed class SkillPresetData
{
    public string skillID = "";

    /// <summary>What every player has for free; 0 for a skill that must be learned.</summary>
    public int level;
}
