/*
 * Links the listeners with whoever waits for their answers: a Fire method calls the delegate in
 * the matching slot, and does nothing when that slot is empty.
 */
namespace App.Ads;

/// <summary>Has the listeners of all networks, from the first question to the end of the game.</summary>
public sealed class AdsListenersProvider : IAdsListenersProvider
{
    static readonly Kept<AdsListenersProvider?> instance = new(() => null);

    PLENNIXAdsListener? plennixAdsListener;

    public static AdsListenersProvider Instance => instance.Value ??= new();

    /// <summary>
    /// Made when first asked for, with this provider set in it, since the listener reports through
    /// that property and tells nobody when it is null.
    /// </summary>
    public PLENNIXAdsListener PlennixAdsListener => plennixAdsListener ??= new() { AdsListenersProvider = this };

    public Action<AdsInitializeResult>? OnAdsInitialize { get; set; }

    public Action<AdsLoadResult>? OnAdsLoad { get; set; }

    public Action<AdsShowResult>? OnAdsShow { get; set; }

    public Action<AdsShowResult>? OnAdsShowStart { get; set; }

    public void FireOnAdsShow(AdsShowResult result) => OnAdsShow?.Invoke(result);

    public void FireOnAdsInitialize(AdsInitializeResult result) => OnAdsInitialize?.Invoke(result);

    public void FireOnAdsLoad(AdsLoadResult result) => OnAdsLoad?.Invoke(result);

    public void FireOnAdsShowStart(AdsShowResult result) => OnAdsShowStart?.Invoke(result);
}
