/*
 * Holds the advertising places of one network and decides which can be shown now. The public
 * methods make the common checks and hand on to the _Internal methods, which a network's own class
 * can fill in. That class sets IsInitialized once its network is ready; until then LoadAds does
 * nothing and the search by type finds nothing. Answers go into one record for each kind, which is
 * used again.
 */
namespace App.Util;

/// <summary>Speaks for one advertising network: knows the places that it fills, and which have something to show.</summary>
public abstract partial class AdsListenerBase
{
    public virtual bool IsInitialized { get; protected set; }

    public abstract AdsProviderType AdsProviderType { get; }

    public IAdsListenersProvider? AdsListenersProvider { get; set; }

    public List<AdItemLoadingInfo> LoadingInfoItems { get; } = new(3);

    public AdsInitializeResult? AdsInitializeResult { get; private set; }

    public AdsShowResult? AdsShowResult { get; private set; }

    public AdsLoadResult? AdsLoadResult { get; private set; }

    public void Show(AdItemLoadingInfo item) => Show_Internal(item);

    public bool IsReady(AdItemLoadingInfo? item) => item is not null && IsReady_Internal(item);

    /// <summary>In the order of the edition's list.</summary>
    public AdItemLoadingInfo? FindFirstReadyAdItemLoadingInfo() => LoadingInfoItems.Find(IsReady);

    /// <summary>
    /// Test stands for any type: the first ready item is taken, whatever its own type is.
    /// </summary>
    public AdItemLoadingInfo? FindFirstReadyAdItemLoadingInfoByType(AdType type) =>
        !IsInitialized ? null
        : type == AdType.Test ? FindFirstReadyAdItemLoadingInfo()
        : LoadingInfoItems.Find(item => item.AdItem.AdType == type && IsReady(item));

    public AdItemLoadingInfo? FindAdItemLoadingInfoByID(string id) => LoadingInfoItems.Find(item => item.AdItem.ID == id);

    public void LoadAds()
    {
        if (IsInitialized)
            LoadAds_Internal();
    }

    protected abstract void Show_Internal(AdItemLoadingInfo item);

    protected abstract void LoadAds_Internal();

    protected virtual bool IsReady_Internal(AdItemLoadingInfo item) => item.AdItemLoadingState == AdItemLoadState.Ready;

    /// <summary>
    /// Makes the record at the first answer and overwrites it at later ones, so whoever keeps it
    /// sees it change. The constructor call leaves the message out; Initialize writes it, and a
    /// null one wipes the last message.
    /// </summary>
    protected AdsShowResult CreateOrInitializeResult(AdsShowResultType result, AdType type, string? message = null)
    {
        AdsShowResult ??= new(result, GetType(), type);
        AdsShowResult.Initialize(result, GetType(), type, message);
        return AdsShowResult;
    }

    protected AdsInitializeResult CreateOrInitializeResult(AdsInitializeResultType result, string? message = null)
    {
        AdsInitializeResult ??= new(result, GetType());
        AdsInitializeResult.Initialize(result, GetType(), message);
        return AdsInitializeResult;
    }

    protected AdsLoadResult CreateOrInitializeResult(AdsLoadResultType result, string? message = null)
    {
        AdsLoadResult ??= new(result, GetType());
        AdsLoadResult.Initialize(result, GetType(), message);
        return AdsLoadResult;
    }
}
