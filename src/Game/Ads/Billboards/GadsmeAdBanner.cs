namespace App.Util.Ads;

/// <summary>A board in the street whose pictures come through <see cref="GadsmeAdBannerProvider"/>.</summary>
public sealed class GadsmeAdBanner : AdBanner;
