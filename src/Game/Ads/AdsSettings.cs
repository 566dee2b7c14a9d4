namespace App.Ads;

/// <summary>An edition's advertising.</summary>
public sealed class AdsSettings : Asset
{
    /// <summary>Counts for nothing yet.</summary>
    public VideoAdsSettings videoAdsSettings = new();

    public PLENNIXAdsSettings plennixAdsSettings = new();

    /// <summary>Counts for nothing yet.</summary>
    public InterestitialAdSettings interestitialAdSettings = new();
}
