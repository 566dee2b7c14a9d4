/*
 * Turns a finished haircut into stars and the stars into rewards. CheckResult compares the cut
 * with the wish, then asks three providers for money, experience and tip at the current level.
 * CheckTotalResult instead reads the average that levelCompletedRewardProvider has built up from
 * accepted results.
 */
namespace App.Minigames.HairDressing;

/// <summary>Compares a haircut with the wish: a star for having tried, and one for each word that fits.</summary>
public sealed class HairCutResultManager : SalonPart, IOnStartChildsInitialize
{
    public PrivateBonusProvider privateBonusProvider = null!;
    public PriceProvider priceProvider = null!;
    public ExperienceProvider experienceProvider = null!;
    public LevelCompletedRewardProvider levelCompletedRewardProvider = null!;

    public override bool IsOnStartInitialized => base.IsOnStartInitialized && IsChildsInitialized;

    public bool IsChildsInitialized => privateBonusProvider.IsOnStartInitialized && priceProvider.IsOnStartInitialized;

    static LevelSettings Level => ServiceLocator.Get<LevelManager>(showError: true)!.LevelSettings!;

    public ResultViewDataContext CheckResult(HairDressingClothesItem item, CustomerRequirement requirement)
    {
        var stars = CountStars(item.hairDefinition, requirement.HairDefinition);
        return new(stars, priceProvider.GetReward(Level, stars, item), experienceProvider.GetReward(Level, stars, item),
            privateBonusProvider.GetReward(Level, stars, item));
    }

    /// <summary>
    /// The zero stars and the null item are ignored here, since that provider's own GetRewardInt
    /// uses its average.
    /// </summary>
    public CompletedGameResultDataContext CheckTotalResult() =>
        new(levelCompletedRewardProvider.GetStarsCount(), levelCompletedRewardProvider.GetReward(Level, stars: 0, item: null));

    /// <summary>
    /// Ranges from 1 to 5: a cut that matches only in length and type gets 3. A star count without
    /// an entry in the settings earns nothing.
    /// </summary>
    static int CountStars(HairDefinition cut, HairDefinition wish) => 1
        + (cut.HairCutLookType == wish.HairCutLookType ? 1 : 0) + (cut.HairCutPriceType == wish.HairCutPriceType ? 1 : 0)
        + (cut.HairLengthType == wish.HairLengthType ? 1 : 0) + (cut.HairType == wish.HairType ? 1 : 0);
}
