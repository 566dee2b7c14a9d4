namespace App.Player;

/// <summary>The wings' clips call it with every beat.</summary>
public sealed class WingsAudio : Component
{
    AudioSource? voice;

    protected override void OnCreated() => voice = Find<AudioSource>();

    public void OnSound() => voice.OrNull()?.Play();
}
