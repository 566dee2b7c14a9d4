namespace App.Ads;

/// <summary>Kinds of advertisements, by where they come and who asked for them.</summary>
public enum AdType
{
    /// <summary>Any kind will do.</summary>
    Test = 0,
    /// <summary>For other games of the publisher.</summary>
    Cross = 1,
    Interstitial = 2,
    /// <summary>The player asks for it and gets something for watching.</summary>
    Rewarded = 3,
    Banner = 4,
}
