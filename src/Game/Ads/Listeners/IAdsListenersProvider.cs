namespace App.Ads;

/// <summary>Passes on what the networks answer. Each slot has room for one: who comes last is told.</summary>
public interface IAdsListenersProvider
{
    Action<AdsInitializeResult>? OnAdsInitialize { get; set; }
    Action<AdsLoadResult>? OnAdsLoad { get; set; }
    Action<AdsShowResult>? OnAdsShow { get; set; }
    Action<AdsShowResult>? OnAdsShowStart { get; set; }

    void FireOnAdsShow(AdsShowResult result);
    void FireOnAdsInitialize(AdsInitializeResult result);
    void FireOnAdsLoad(AdsLoadResult result);
    void FireOnAdsShowStart(AdsShowResult result);
}
