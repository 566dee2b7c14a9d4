namespace App.Minigames.HairDressing;

/// <summary>The levels of the salon. Beyond the last one they can go on for ever, each a fifth harder than the one before.</summary>
public sealed class LevelProvider : SalonPart
{
    const float Growth = 0.2f;

    public List<LevelSettings> levels = [];

    /// <summary>To try out endless levels from the first one on.</summary>
    public bool isTestEndLessLevel;

    int currentLevelID;

    /// <summary>A first one counts on from the number that was saved.</summary>
    public LevelSettings GetLevel(int levelID, bool isEndGameOnLastLevel, bool isFirst)
    {
        if (isFirst)
            currentLevelID = levelID;
        if (isTestEndLessLevel)
            return GetEndLessLevel(levelID, [levels[0]]);
        return levels.Find(level => level.levelID == levelID)
            ?? (isEndGameOnLastLevel ? levels[^1] : GetEndLessLevel(levelID, levels));
    }

    public LevelSettings GetNextLevel(bool isEndGameOnLastLevel) =>
        GetLevel(++currentLevelID, isEndGameOnLastLevel, isFirst: false);

    protected override void OnStart() => levels.MaxBy(static level => level.levelID)!.IsLastLevel = true;

    /// <summary>Made of the last level, which grows with every one that follows.</summary>
    static LevelSettings GetEndLessLevel(int levelID, List<LevelSettings> levels)
    {
        var level = levels[^1];
        if (level.levelID == levelID)
            return level;
        for (; level.levelID < levelID; level.levelID++)
        {
            level.requiredCosts += (int)(level.requiredCosts * Growth);
            level.requiredExperience += (int)(level.requiredExperience * Growth);
        }
        level.levelID = levelID;
        level.numberOfCustomersSuddenlyInSaloon = ServiceLocator.Get<SaloonManager>(showError: true)!.SaloonMaxCustomersCount;
        return level;
    }
}
