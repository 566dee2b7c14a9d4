/*
 * Twice a second, asks the adverts component on the music player's object whether a rewarded video
 * is loaded, and switches the button and two sets of objects to match.
 */
namespace App.Ads;

/// <summary>Keeps the button beside it greyed while there is no video to watch.</summary>
public sealed class CheckRewardedads : Component
{
    /// <summary>
    /// In seconds; the short first wait corrects the display almost at once after each enabling,
    /// not half a second later.
    /// </summary>
    const float FirstCheck = 0.01f, CheckInterval = 0.5f;

    /// <summary>Seen with a video, and without.</summary>
    public List<SceneObject> Available = [], Unavailable = [];

    readonly DurationTimer timer = new(TimeType.Unscaled);
    Reklamaa? adverts;
    Button? button;

    public void AvailableMethod(bool isAvailable)
    {
        Show(Available, isAvailable);
        if (button.Exists())
            button.interactable = isAvailable;
    }

    public void UnavailableMethod(bool isUnavailable) => Show(Unavailable, isUnavailable);

    protected override void OnCreated()
    {
        adverts = ServiceLocator.GetGameObject(Tags.MusicPlayer).OrNull()?.Find<Reklamaa>();
        button = Find<Button>();
    }

    protected override void OnEnabled() => timer.Run(FirstCheck);

    protected override void OnFrame()
    {
        if (!timer.Done())
            return;
        timer.Run(CheckInterval);
        // Without an adverts component this is false, so the button is greyed.
        var isAvailable = adverts.Exists() && adverts.GetLoadedVideoRewardsCount() > 0;
        AvailableMethod(isAvailable);
        // Runs last, so an object in both lists follows this call.
        UnavailableMethod(!isAvailable);
    }

    static void Show(List<SceneObject> objects, bool isShown)
    {
        foreach (var piece in objects)
            piece.SetActiveSafe(isShown);
    }
}
