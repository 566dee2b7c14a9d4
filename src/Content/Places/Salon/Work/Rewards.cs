/*
 * Gives the salon its pay: price, experience, tip and the reward at the end of a level. Rated
 * creates the four providers, links them to the result manager and adds all five to the object. In
 * the tables the place of a number is its star count less one, so each row needs five numbers.
 */
using App.Minigames.HairDressing;
using Content.Money;

namespace Content.Places.Salon.Work;

/// <summary>What a haircut brings, by its stars.</summary>
static class Rewards
{
    /// <summary>
    /// Changes the object it is given and returns that same one, so it can end a chain.
    /// </summary>
    public static SceneObject Rated(this SceneObject salon)
    {
        // Shares of the price: three stars bring 60 percent.
        var price = new PriceProvider { settings = [From(1, Shares(10, 30, 60, 80, 100))] };
        var experience = new ExperienceProvider { settings = [From(1, Sums(1, 2, 4, 7, 10))] };
        // Tips start at index 0 and levels at 1, hence the added one.
        var tip = new PrivateBonusProvider
        {
            settings = [.. Economy.Tips.Select(static (tips, level) => From(level + 1, Sums(tips)))],
        };
        // From 20 percent for one star to 100 for five.
        var end = new LevelCompletedRewardProvider
        {
            settings = [new() { perStarSettings = [.. Enumerable.Range(1, 5).Select(static stars => new LevelCompletedRewardPerStarSettings
                { starsCount = stars, reward = stars * 20, isPercentFromPrice = true, totalReward = Economy.SalonCompleted })] }],
        };
        salon.AddAll(price, experience, tip, end, new HairCutResultManager
        {
            priceProvider = price, experienceProvider = experience, privateBonusProvider = tip, levelCompletedRewardProvider = end,
        });
        return salon;
    }

    static LevelSettingBase<PerStarSettingBase> From(int level, IEnumerable<PerStarSettingBase> stars) =>
        new() { levelID = level, perStarSettings = [.. stars] };

    /// <summary>For one star to five.</summary>
    static IEnumerable<PerStarSettingBase> Sums(params int[] rewards) =>
        rewards.Select(static (reward, i) => new PerStarSettingBase { starsCount = i + 1, reward = reward });

    /// <summary>In percent of the price.</summary>
    static IEnumerable<PerStarSettingBase> Shares(params int[] rewards) =>
        rewards.Select(static (reward, i) => new PerStarSettingBase { starsCount = i + 1, reward = reward, isPercentFromPrice = true });
}
