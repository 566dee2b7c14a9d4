namespace App.Minigames.HairDressing;

/// <summary>Works out one kind of reward.</summary>
public abstract class ProviderBase<T> : SalonPart where T : PerStarSettingBase
{
    public List<LevelSettingBase<T>> settings = [];

    /// <summary>Nothing where the settings say nothing.</summary>
    public int GetReward(LevelSettings level, int stars, HairDressingClothesItem? item) => GetRewardInt(level, stars, item);

    protected virtual int GetRewardInt(LevelSettings level, int stars, HairDressingClothesItem? item) =>
        FindPerStarSettings(level, stars)?.RewardFor(item.OrNull()?.Price ?? 0) ?? 0;

    /// <summary>Of the entries that hold already the one that began last.</summary>
    protected T? FindPerStarSettings(LevelSettings level, int stars) =>
        settings.Where(entry => entry.levelID <= level.levelID).MaxBy(static entry => entry.levelID)
            ?.perStarSettings.Find(entry => entry.starsCount == stars);
}
