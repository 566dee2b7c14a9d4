using System.Collections;

namespace App.Ads;

/// <summary>Counts down before the game is interrupted, so that nobody is caught in the middle of a jump.</summary>
public sealed partial class timeRekl : Component
{
    const int CaptionTextID = 4142, From = 3;
    const float PausedScale = 0.0001f;

    public SceneObject? Canvas;

    /// <summary>Hides itself when the time is over.</summary>
    public SceneObject? reklTime;
    public Label text = null!;

    /// <summary>Real seconds after which whatever was to interrupt the game has stopped it.</summary>
    const float Handover = 0.5f;

    Reklamaa? reklama;

    /// <summary>From the first second that is counted until the interruption holds the game.</summary>
    public bool IsCounting { get; private set; }

    public void ShowAdsWithCountDown() => StartRoutine(ShowAdsWithCountDown_Corountine());

    public void SetPause(bool isPaused)
    {
        Time.Scale = isPaused ? PausedScale : 1;
        if (Find<MusicPlayer>().OrNull() is { } music)
            music.IsPaused = isPaused;
        if (ServiceLocator.Get<AudioVolumeManager>().OrNull() is { } volumes)
            volumes.IsPaused = isPaused;
    }

    protected override void OnCreated() => reklama = Find<Reklamaa>();

    IEnumerator ShowAdsWithCountDown_Corountine()
    {
        IsCounting = true;
        yield return CountDown();
        Write(From);
        reklama.OrNull()?.Reklam();
        yield return new WaitRealSeconds(Handover);
        IsCounting = false;
    }

    IEnumerator CountDown()
    {
        Write(From);
        Canvas.SetActiveSafe(true);
        reklTime.SetActiveSafe(true);
        // The first number stands a second longer, or whoever plays would miss it. Real time: menus don't hold it up.
        yield return new WaitRealSeconds(1);
        for (var left = From; left > 0; left--)
        {
            Write(left);
            yield return new WaitRealSeconds(1);
        }
    }

    void Write(int secondsLeft) => text.text = $"{LocalizationManager.GetLocalizedText(CaptionTextID)} {secondsLeft}";
}
