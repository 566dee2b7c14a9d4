namespace App.Ads;

/// <summary>The places for advertising of the network for videos, which no edition uses at present.</summary>
public sealed class VideoAdsSettings
{
    /// <summary>By which the network knows the game.</summary>
    public string gameID = "";

    public List<AdItem> adItems =
        [new("VideoStart", AdType.Cross), new("rewardedVideo", AdType.Rewarded), new("video", AdType.Interstitial)];
}
