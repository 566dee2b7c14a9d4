using System.Collections;

namespace App.Ads;

/// <summary>Counts down before the game is interrupted, so that nobody is caught in the middle of a jump.</summary>
public sealed class timeRekl : Component
{
    const int CaptionTextID = 4142, From = 3;
    const float PausedScale = 0.0001f;

    public SceneObject? Canvas;

    /// <summary>Hides itself when the time is over.</summary>
    public SceneObject? reklTime;
    public Label text = null!;

    Reklamaa? reklama;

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
        Write(From);
        Canvas.SetActiveSafe(true);
        reklTime.SetActiveSafe(true);
        // Real time: menus don't hold it up.
        yield return new WaitRealSeconds(1);
        for (var left = From; left > 0; left--)
        {
            Write(left);
            yield return new WaitRealSeconds(1);
        }
        Write(From);
        reklama.OrNull()?.Reklam();
    }

    void Write(int secondsLeft) => text.text = $"{LocalizationManager.GetLocalizedText(CaptionTextID)} {secondsLeft}";
}
