namespace App.Ads;

public static class AdsUtils
{
    /// <summary>No edition uses the network for videos at present.</summary>
    public static bool IsVideoAdsEnabled { get; internal set; }

    /// <summary>The player has paid for playing without advertising.</summary>
    public static bool IsBuyedNoAds(SaveEntities? saveEntities) => saveEntities.Exists() && saveEntities.SettingsSave.reklamy == 1;
}
