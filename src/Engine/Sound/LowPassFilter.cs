namespace Engine.Sound;

/// <summary>While enabled, muffles everything placed in the world, as water does.</summary>
public sealed class LowPassFilter : Component
{
    /// <summary>Hertz from which on treble is lost.</summary>
    [Authored]
    public float cutoff
    {
        get;
        set
        {
            field = value;
            if (IsOn)
                SoundWorld.Mixer.Effects.LowPass = value;
        }
    } = 900;

    protected override void OnEnabled() => SoundWorld.Mixer.Effects.LowPass = cutoff;

    protected override void OnDisabled() => SoundWorld.Mixer.Effects.LowPass = 0;
}
