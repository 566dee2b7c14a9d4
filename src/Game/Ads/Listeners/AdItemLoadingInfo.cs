namespace App.Ads;

/// <summary>Whether there is something to show in a place for advertising.</summary>
public sealed class AdItemLoadingInfo(AdItem adItem, AdsProviderType adsProviderType)
{
    public AdItem AdItem => adItem;

    public AdsProviderType AdsProviderType => adsProviderType;

    public AdItemLoadState AdItemLoadingState { get; private set; }

    public void SetLoadingState(AdItemLoadState state) => AdItemLoadingState = state;

    public void Reset() => AdItemLoadingState = AdItemLoadState.None;
}
