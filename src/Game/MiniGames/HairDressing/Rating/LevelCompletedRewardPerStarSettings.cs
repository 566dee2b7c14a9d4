namespace App.Minigames.HairDressing;

public sealed class LevelCompletedRewardPerStarSettings : PerStarSettingBase
{
    /// <summary>Takes the place of a price.</summary>
    public int totalReward = 100;
}
