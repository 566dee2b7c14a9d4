namespace App.AirTracks.Rewards;

/// <summary>Opens the way past a difficult stretch when the player has watched a video to its end.</summary>
public sealed class AirTracksAdSkipManager : RewardManagerBase, AirTracksAdSkipContext
{
    public string Message { get; set; } = "";

    public void Finish(bool showAd)
    {
        if (showAd)
            ShowAd();
    }

    protected override void OnAdResult(AdsShowResultType result)
    {
        if (result == AdsShowResultType.Completed)
            ServiceLocator.SendMessage(MessageID.AirTracks.CheckpointSkipped, this);
    }
}
