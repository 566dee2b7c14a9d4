namespace App.Minigames.HairDressing;

/// <summary>What a haircut with so many stars earns.</summary>
public class PerStarSettingBase
{
    public int starsCount;
    public int reward;

    /// <summary>The reward is a share of the price, in percent.</summary>
    public bool isPercentFromPrice;

    public int RewardFor(int price) => isPercentFromPrice ? (int)(reward / 100f * price) : reward;
}
