namespace App.Ads;

/// <summary>
/// Stands in for the publisher's network: shows a plain card of the game's own for some seconds, and speaks to nobody outside.
/// </summary>
public sealed class PlennixSDK
{
    static readonly Kept<PlennixSDK> instance = new(() => new());

    /// <summary>Texts.</summary>
    const int PrivacyTitle = 31009, Contact = 31010, Privacy = 31011;

    readonly VideoSupply videos = new();
    AdCard? card;

    /// <summary>Off, it is as if nothing had come that could be shown.</summary>
    public bool IsAdsEnabled { get; set; } = true;

    public bool HasVideo => videos.Count > 0;

    /// <summary>Nobody is made to watch one in his first minutes, nor when he has chosen to see nearly all that there were.</summary>
    public bool HasInterruption => videos.Count > 1;

    /// <summary>It leaves the end of the game to the game.</summary>
    public bool ShouldUseSDKExit => false;

    bool IsShowing => card.Exists();

    /// <summary>None in editions without advertising.</summary>
    public static PlennixSDK? GetInstance() =>
        GameConfigProvider.Instance.GameConfig.AdsSettings.plennixAdsSettings.isOn ? instance.Value : null;

    /// <summary>One of the two is called; this network never fails.</summary>
    public void Init(Action succeeded, Action<string> failed)
    {
        videos.Begin();
        succeeded();
    }

    /// <summary>Between two stretches of play. Nobody hears of its end.</summary>
    public void InterstitialAd() => Show(null);

    /// <param name="loaded">It comes up.</param>
    /// <param name="completed">The player has watched it to its end; nothing is called when he hasn't.</param>
    public void RewardedVideoAd(Action loaded, Action completed)
    {
        if (HasVideo && Show(Watched))
            loaded();

        void Watched()
        {
            videos.Take();
            completed();
        }
    }

    /// <summary>One of the two is called; this network always has an answer.</summary>
    public void CSContactInformationAPI(Action<string> succeeded, Action failed) =>
        succeeded(LocalizationManager.GetLocalizedText(Contact));

    public void CSContactInformationDialog(string title, string text) =>
        ServiceLocator.SendMessage(MessageID.Game.Message, this, $"{title}\n\n{text}");

    public void PrivacyPolicy() =>
        CSContactInformationDialog(LocalizationManager.GetLocalizedText(PrivacyTitle), LocalizationManager.GetLocalizedText(Privacy));

    public void Exit() => Loop.Quit();

    /// <summary>While there is one on the screen nothing else comes.</summary>
    bool Show(Action? completed)
    {
        if (IsShowing || !IsAdsEnabled)
            return false;
        card = Resources.Load<SceneObject>("Ads/Card")!.Instantiate().Find<AdCard>()!;
        card.Begin(completed);
        return true;
    }
}
