namespace App.Util;

/// <summary>Makes the button beside it heard: with its own source or, without one, with those of the screens.</summary>
public sealed class AudioButton : Component, IPointerClick
{
    public AudioClip? clickSound;

    AudioSource? audio;
    CameraSounds? cameraSounds;

    protected override void OnFirstFrame()
    {
        audio = Find<AudioSource>();
        if (!audio.Exists())
            cameraSounds = ServiceLocator.Get<CameraSounds>();
    }

    /// <summary>Not among the button's listeners: screens take all of those off when they go.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (TryFind(out Control? control) && !control.IsInteractable)
            return;
        if (audio.Exists())
            audio.Play();
        else if (clickSound is not null)
            cameraSounds.OrNull()?.PlayOneShot(clickSound);
    }
}
