using System.Collections;

namespace App.Ads;

/// <summary>Everybody who wants to show advertising asks here. There is one, beside the music, in all scenes.</summary>
[CreationOrder(WakeOrder.Saves + 1)]
public sealed class Reklamaa : Component
{
    /// <summary>Game seconds in which nothing more comes by itself.</summary>
    const float LockSeconds = 70;

    static readonly string[] crossScenes =
        [SceneNames.DancingMinigameScene, SceneNames.Casino, SceneNames.HairdressingSaloonScene, SceneNames.AirTracksMinigameScene];

    PLENNIXAdsListener listener = null!;
    timeRekl? countdown;

    /// <summary>There was an interruption a short while ago.</summary>
    public bool Active { get; private set; }

    /// <summary>Told when a video has been watched to its end; whoever asks for the next one takes this place.</summary>
    public Action<AdsShowResultType>? Result { get; set; }

    static bool IsSwitchedOff => AdsUtils.IsBuyedNoAds(ServiceLocator.Get<SaveEntities>());

    /// <summary>An interruption that the player hasn't asked for.</summary>
    public void Reklam()
    {
        if (IsSwitchedOff || Active)
            return;
        Active = true;
        CancelInvoke(deActive);
        Invoke(deActive, LockSeconds);
        ShowAd(AdType.Interstitial);
        // The network may have got one that it hasn't told of.
        PlennixSDK.GetInstance()?.InterstitialAd();
    }

    /// <summary>For the publisher's other games.</summary>
    public void ReklamCross()
    {
        if (!IsSwitchedOff)
            ShowAd(AdType.Cross);
    }

    /// <summary>A video that the player wants to see, for a reward.</summary>
    public void reward()
    {
        if (GetLoadedVideoRewardsCount() > 0)
            ShowAd(AdType.Rewarded);
    }

    /// <summary>Never more than one.</summary>
    public int GetLoadedVideoRewardsCount() => GetFirstReadyAdItemLoadingInfo(AdType.Rewarded) is null ? 0 : 1;

    public AdItemLoadingInfo? GetFirstReadyAdItemLoadingInfo(AdType type) => listener.FindFirstReadyAdItemLoadingInfoByType(type);

    /// <summary>False when there is nothing of the kind.</summary>
    public bool ShowAd(AdType type)
    {
        if (GetFirstReadyAdItemLoadingInfo(type) is not { } item)
            return false;
        var provider = AdsListenersProvider.Instance;
        (provider.OnAdsShow, provider.OnAdsShowStart) = (AdsListenersProvider_OnAdsShow, AdsListenersProvider_OnAdsShowStart);
        listener.Show(item);
        return true;
    }

    public void OnResult(AdsShowResultType result) => Result?.Invoke(result);

    public void deActive() => Active = false;

    protected override void OnCreated()
    {
        countdown = Find<timeRekl>();
        InitPLENNIX();
    }

    protected override void OnEnabled() => SceneLoader.SceneLoaded += OnSceneLoaded;

    protected override void OnDisabled() => SceneLoader.SceneLoaded -= OnSceneLoaded;

    void InitPLENNIX()
    {
        listener = AdsListenersProvider.Instance.PlennixAdsListener;
        listener.Initialize(GameConfigProvider.Instance.GameConfig.AdsSettings.plennixAdsSettings);
    }

    void OnSceneLoaded(SceneInfo scene)
    {
        if (crossScenes.Contains(scene.Name))
            ReklamCross();
    }

    void AdsListenersProvider_OnAdsShowStart(AdsShowResult result)
    {
        if (ComesByItself(result.AdType))
            StartRoutine(PauseGame(isPaused: true));
    }

    void AdsListenersProvider_OnAdsShow(AdsShowResult result)
    {
        if (ComesByItself(result.AdType))
            StartRoutine(PauseGame(isPaused: false));
        deActive();
        OnResult(result.ResultType);
    }

    /// <summary>For networks that tell when they begin and end.</summary>
    IEnumerator PauseGame(bool isPaused)
    {
        yield return new WaitRealSeconds(0.1f);
        countdown.OrNull()?.SetPause(isPaused);
    }

    static bool ComesByItself(AdType type) => type is AdType.Cross or AdType.Interstitial;
}
