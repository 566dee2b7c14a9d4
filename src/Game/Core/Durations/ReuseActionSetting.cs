namespace App.Core;

/// <summary>A cycle that goes on while the game is closed.</summary>
public sealed class ReuseActionSetting : Asset
{
    public DurationSettings reuseSetting = new();

    /// <summary>How much one reward shortens the running cycle; null when there is no such reward.</summary>
    public DurationSettings? rewardSetting;
}
