/*
 * Runs one edition's boot screen. Initialize has to come before Activate, as it finds the guide
 * and the progress display and stores the consent contents that Activate opens. ShowPrivacyPolicy
 * puts the question and starts a timer; a click and the timer's end both lead to AcceptVideoAds,
 * which stores the answer that IsConsentReady reads.
 */
namespace App.Core;

/// <summary>An edition's boot screen: its guide, how far the start has come, and a question for consent if needed.</summary>
public sealed class InitialGameControl : Component
{
    public const string ConsentKey = "Contens";

    /// <summary>Seconds.</summary>
    const float AUTO_ACCPET_DURATION = 60;

    /// <summary>Seconds for which the question has no width yet.</summary>
    const float ConsentOpensAfter = 0.3f;

    public GameTitle gameTitle;

    readonly DurationTimer autoAcceptTimer = new();
    PlayersGuideControl? guideControl;
    Image? imageProgress;
    Label? textProgress;
    Action? policyAccepted;
    VideoAdsConsentContents? privacyVideoAds;

    public GameTitle GameTitle => gameTitle;

    /// <summary>
    /// Without video ads no answer is needed; otherwise the stored 1 counts, so consent given once
    /// also holds at later starts.
    /// </summary>
    public bool IsConsentReady => !AdsUtils.IsVideoAdsEnabled || Preferences.GetInt(ConsentKey) == 1;

    public bool GetIsConsentReady() => IsConsentReady;

    public void Initialize(VideoAdsConsentContents? consent)
    {
        privacyVideoAds = consent;
        privacyVideoAds.OrNull()?.SetActiveGUI(false);
        guideControl = FindBelow<PlayersGuideControl>(includeInactive: true);
        guideControl.OrNull()?.Initialize();
        guideControl.OrNull()?.Hide();
        imageProgress = this.GetComponentInChildren<Image>("ImageProgress", includeInactive: true);
        textProgress = this.GetComponentInChildren<Label>("TextProgress", includeInactive: true);
    }

    public void Activate()
    {
        SetProgress(0);
        Object.Active = true;
        if (!privacyVideoAds.Exists())
            return;
        privacyVideoAds.Object.Active = true;
        privacyVideoAds.Transform.LocalScale = new(0, 1, 1);
        Invoke(() => privacyVideoAds.Transform.LocalScale = Vector3.One, ConsentOpensAfter);
    }

    public void Deactivate() => Object.Active = false;

    public void ShowPrivacyPolicy(Action onAccepted)
    {
        // With video ads off, onAccepted is not called; nobody needs to wait for it, since
        // IsConsentReady is already true.
        if (!AdsUtils.IsVideoAdsEnabled)
            return;
        policyAccepted = onAccepted;
        ShowVideoAdsPolicy();
    }

    /// <summary>Who does not answer agrees after a minute.</summary>
    public void ShowVideoAdsPolicy()
    {
        privacyVideoAds.OrNull()?.SetActiveGUI(true);
        privacyVideoAds.OrNull()?.ButtonAccept.AddClickListener(OnVideoAdsAccpetButtonClicked);
        autoAcceptTimer.Run(AUTO_ACCPET_DURATION);
    }

    public void OnVideoAdsAccpetButtonClicked() => AcceptVideoAds();

    public void AcceptVideoAds()
    {
        // Click and timeout both end here, so the listener and the timer go first, to keep the
        // other from accepting again.
        privacyVideoAds.OrNull()?.ButtonAccept.RemoveAllListeners();
        autoAcceptTimer.Stop();
        // Stored before the callback, which therefore already finds IsConsentReady true.
        Preferences.SetInt(ConsentKey, 1);
        policyAccepted?.Invoke();
        privacyVideoAds.OrNull()?.SetActiveGUI(false);
    }

    public void ShowGuide() => guideControl.OrNull()?.Show(shuffle: true);

    public void SetProgress(float progress)
    {
        if (imageProgress.Exists())
            imageProgress.fillAmount = progress;
        // Takes a share from 0 to 1: P0 multiplies by 100 and rounds, so 0.456 reads as 46
        // percent.
        if (textProgress.Exists())
            textProgress.text = progress.ToString("P0");
    }

    protected override void OnFrame()
    {
        if (autoAcceptTimer.Done())
            AcceptVideoAds();
    }
}
