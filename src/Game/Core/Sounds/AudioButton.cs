namespace App.Util;

/// <summary>Makes the button beside it heard: with its own source or, without one, with those of the screens.</summary>
public sealed class AudioButton : Component
{
    public AudioClip? clickSound;

    AudioSource? audio;
    CameraSounds? cameraSounds;

    protected override void OnFirstFrame()
    {
        audio = Find<AudioSource>();
        Find<Button>().AddClickListener(OnClick);
        if (!audio.Exists())
            cameraSounds = ServiceLocator.Get<CameraSounds>();
    }

    void OnClick()
    {
        if (audio.Exists())
            audio.Play();
        else if (clickSound is not null)
            cameraSounds.OrNull()?.PlayOneShot(clickSound);
    }
}
