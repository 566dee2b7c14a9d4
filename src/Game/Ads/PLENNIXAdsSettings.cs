namespace App.Ads;

/// <summary>The places for advertising that the publisher fills.</summary>
public sealed class PLENNIXAdsSettings
{
    /// <summary>Off, the game offers nothing for videos and never shows any advertising.</summary>
    public bool isOn = true;

    public List<AdItem> adItems = [new("Rewarded", AdType.Rewarded), new("Interstitial", AdType.Interstitial)];
}
