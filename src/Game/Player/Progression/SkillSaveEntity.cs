/*
 * Keeps one skill's level above a floor, the level given at construction. Reads, writes, loading,
 * resets and cloud merges all go through Level, which applies that floor. SkillsManager raises and
 * resets it, and turns LearnedLevels into refunded points.
 */
namespace App.Save;

/// <summary>The level of one skill, never below what the edition gives for free.</summary>
public sealed class SkillSaveEntity : CloudSaveEntity<SkillSaveEntity>, ISkillData
{
    readonly int initialLevel;
    int level;

    public SkillSaveEntity(string parentKey, string key, int level)
    {
        GenerateEntityKey(parentKey, key);
        SettingsID = key;
        initialLevel = level;
        IsAlwaysLearned = level > 0;
    }

    public string SettingsID { get; set; }

    public bool IsAlwaysLearned { get; set; }

    public int Level
    {
        // The field starts at 0, so the floor is needed here too until something is written.
        get => Math.Max(initialLevel, level);
        set => level = Math.Max(initialLevel, value);
    }

    string ISkillData.ID => SettingsID;

    /// <summary>How many levels the player has paid for.</summary>
    public int LearnedLevels => Level - initialLevel;

    public void UpgradeLevel() => Level++;

    /// <summary>Answers how many levels the player loses.</summary>
    public int ResetLevel()
    {
        // Taken before the reset: with a floor of 1 and level 3 it is 2, and Level falls back to
        // 1.
        var lost = LearnedLevels;
        Level = 0;
        return lost;
    }

    protected override void Exchange(ValueExchange values)
    {
        var stored = Level;
        values.Value("Level", ref stored, absent: initialLevel);
        Level = stored;
    }

    protected override string Describe() => $"Entity Key: {EntityKey} SettingsID {SettingsID} Level: {Level}";

    protected override void OnCloudDataMerge(SkillSaveEntity cloudData)
    {
        if (cloudData.SettingsID == SettingsID)
            Level = Math.Max(Level, cloudData.Level);
    }
}
