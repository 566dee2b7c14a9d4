namespace App.Minigames.HairDressing;

/// <summary>What a whole level in the salon is worth, by its stars.</summary>
public sealed class LevelCompletedRewardPerStarSettings : PerStarSettingBase
{
    /// <summary>Takes the place of a price.</summary>
    public int totalReward = 100;
}
