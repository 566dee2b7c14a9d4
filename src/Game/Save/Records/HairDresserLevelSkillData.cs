namespace App.Save;

/// <summary>How far the hero has come in the salon.</summary>
public sealed class HairDresserLevelSkillData
{
    /// <summary>The level reached, the first being 1.</summary>
    public int levelID = 1;
}
