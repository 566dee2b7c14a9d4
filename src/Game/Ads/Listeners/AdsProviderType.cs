namespace App.Ads;

/// <summary>The networks that can fill a place for advertising.</summary>
public enum AdsProviderType
{
    VideoAds = 1,
    Chartboost = 2,
    Plennix = 3,
}
