namespace App.Save;

public sealed class HairDresserLevelSkillData
{
    /// <summary>The level reached, the first being 1.</summary>
    public int levelID = 1;
}
