namespace App.Util;

/// <summary>Lets the voice of the screens speak when its object is shown. It speaks on when that is quickly closed again.</summary>
public sealed class ShownSound : Component
{
    public AudioClip? clip;

    bool isNew;

    protected override void OnEnabled() => isNew = true;

    /// <summary>Screens are also opened and closed between two frames, to be ready, and nobody shall hear that.</summary>
    protected override void OnFrame()
    {
        if (isNew)
            ServiceLocator.Get<CameraSounds>().OrNull()?.PlayOneShot(clip);
        isNew = false;
    }
}
