namespace App.Util;

/// <summary>Lets the voice of the screens speak when its object is shown. It speaks on when that is quickly closed again.</summary>
public sealed class ShownSound : Component
{
    public AudioClip? clip;

    protected override void OnEnabled() => ServiceLocator.Get<CameraSounds>().OrNull()?.PlayOneShot(clip);
}
