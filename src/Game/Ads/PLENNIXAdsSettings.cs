namespace App.Ads;

/// <summary>The places for advertising that the publisher fills.</summary>
public sealed class PLENNIXAdsSettings
{
    public List<AdItem> adItems = [new("Rewarded", AdType.Rewarded), new("Interstitial", AdType.Interstitial)];
}
