namespace App.Ads;

/// <summary>Who may be shown an advertisement, and who may ask for one.</summary>
public static class AdsUtils
{
    /// <summary>What an offer is called.</summary>
    public const int GetRewardTextID = 4161;

    /// <summary>No edition uses the network for videos at present.</summary>
    public static bool IsVideoAdsEnabled { get; internal set; }

    /// <summary>The player may be offered something for a video.</summary>
    public static bool IsRewardedAdsEnabled => true;

    /// <summary>The player has paid for playing without advertising.</summary>
    public static bool IsBuyedNoAds(SaveEntities? saveEntities) => saveEntities.Exists() && saveEntities.SettingsSave.reklamy == 1;

    /// <param name="isAllowedAdForBuyedNoAds">The player asks for it himself, so that it is there also for those who have paid.</param>
    public static bool CanShowAds(SaveEntities? saveEntities, bool isAllowedAdForBuyedNoAds) =>
        isAllowedAdForBuyedNoAds || !IsBuyedNoAds(saveEntities);
}
