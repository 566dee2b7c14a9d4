namespace App.Ads;

/// <summary>An edition's advertising.</summary>
public sealed class AdsSettings : Asset
{
    public VideoAdsSettings videoAdsSettings = new();
    public PLENNIXAdsSettings plennixAdsSettings = new();
    public InterestitialAdSettings interestitialAdSettings = new();
}
