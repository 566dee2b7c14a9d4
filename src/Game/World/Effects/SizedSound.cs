namespace App.Effects;

/// <summary>A larger effect sounds louder and deeper: splashes, explosions. Every one sounds a little different.</summary>
public sealed class SizedSound : Component
{
    /// <summary>Size at which the sound is at its loudest.</summary>
    public float loudestSize = 3;
    public float quietest = 0.35f;

    AudioSource source = null!;

    protected override void OnCreated() => source = Find<AudioSource>()!;

    protected override void OnEnabled()
    {
        var part = Math.Clamp((Transform.WorldScale.Y - 1) / (loudestSize - 1), 0, 1);
        source.volume = float.Lerp(quietest, 1, part);
        source.pitch = float.Lerp(1.15f, 0.8f, part) * Chance.Range(0.94f, 1.06f);
        source.Play();
    }
}
